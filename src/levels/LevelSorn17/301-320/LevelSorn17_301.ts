import {
  bob,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  picture,
  pulse,
  SornLevel,
  show,
  spinAway,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('把垃圾都扔进回收站', {
  room: picture('room', { y: -40 }),
  desk: picture('desk', { x: 100, y: 70 }),
  recycle: picture({ empty: 'recycle', full: 'recycleFull' }, { x: 170, y: 145 }),
  cat: picture({ asleep: 'cat', angry: 'catAngry', pleased: 'catPleased' }, { x: -135, y: -88, life: 'breathe' }),
  dustbin: picture('dustbin', { x: -135, y: -130 }),
  boy: picture(
    { puzzled: 'boy', startled: 'boyStartled', cheering: 'boyCheering' },
    { x: 150, y: -170, life: 'breathe' },
  ),
  protest: picture('protest', { x: -135, y: 165, active: false }),
  burp: picture('burp', { x: 170, y: 320, active: false }),
  question: picture({ asked: 'emptyIt', refused: 'emptyItRefused' }, { x: -12, y: 255, active: false }),
  paw: picture('paw', { x: -77, y: 87, active: false, springy: false }),
  can: picture('apple', { x: -165, y: -365 }),
  bag: picture('bag', { x: -15, y: -330, life: 'sway' }),
  carton: picture('fish', { x: 145, y: -370 }),
});

/**
 * "Throw all the rubbish into the recycle bin." Drag it onto the icon on the computer: the big bin is a dustbin. Its
 * cat doesn't want any bin emptied.
 */
export class LevelSorn17_301 extends SornLevel.on(scene) {
  openTouch() {
    const { recycle, cat, dustbin, boy, protest, burp, question, paw, can, bag, carton } = this;
    const lying = new Set<Node>([can, bag, carton]);
    const wakeCat = () => {
      cat.runIfIdle(hopTo(cat, 1, { height: 130 }));
      dustbin.runIfIdle(wobble(2, 4));
      this.react(cat, 'angry');
      this.react(boy, 'startled');
      this.showBriefly(protest);
    };

    this.touch(boy, { on: 'lift', silent: true }, () => this.react(boy, 'startled', 1));
    this.touch(cat, { silent: true }, wakeCat);
    this.decoy(dustbin, wakeCat);
    this.decoy(recycle);
    this.drag([...lying], {
      to: recycle,
      // The icon's box leaves room for what will stick out of it.
      by: (piece) => middleOf(piece, 0.7),
      when: (piece) => lying.has(piece),
      hit: (_touch, piece) => {
        lying.delete(piece);
        piece.run(spinAway(recycle, 0.2));
        recycle.run(pulse(1, 1.3));
        if (lying.size > 0) return;
        this.right(recycle, 3.4);
        // The computer asks whether to empty the bin. Whoever lives in one has an opinion on that.
        recycle.picture = 'full';
        burp.run(show(), wait(1.1), hide());
        question.run(wait(1.1), show(), pulse(1, 1.1), wait(0.8), 'refused');
        cat.stopRuns();
        cat.run('pleased', moveTo({ y: 10 }, 0.2), wait(0.9), 'angry');
        paw.run(wait(2.2), show());
        boy.run('cheering', bob(), wait(0.5), 'puzzled', wait(1.1), 'startled');
      },
      missed: (_touch, piece) => meet(piece, dustbin) && wakeCat(),
    });
  }
}
