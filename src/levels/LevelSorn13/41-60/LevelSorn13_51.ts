import {
  bob,
  label,
  levelScene,
  meet,
  moveTo,
  picture,
  Sorn13Level,
  show,
  stir,
  type Touch,
  wait,
  widenGrip,
  wobble,
} from '#kit';

const scene = levelScene(
  { title: '如何进入', nextLevel: '下一关' },
  {
    room: picture('room', { y: -40 }),
    screen: picture('screen', { y: 170 }),
    monster: picture('monster', { x: -45, y: 150, active: false }),
    sign: picture('bt', { x: -31, y: 189 }, { caption: label('上一关', { y: 4, fontSize: 50 }) }),
    table: picture('table', { x: 116, y: -335 }),
    boy: picture(
      { puzzled: 'boy', pouting: 'boyPouting', cheering: 'boyCheering', amazed: 'boyAmazed' },
      { x: -120, y: -210, life: 'breathe' },
    ),
    game: picture('game', { x: 118, y: -210 }),
    notReady: picture('notReady', { x: 126, y: 326, active: false }),
    remark: picture(
      { none: null, backwards: 'backwards', flat: 'flat', tooBig: 'tooBig', oneChannel: 'oneChannel', loose: 'loose' },
      { x: 92, y: -70 },
    ),
  },
);

/** "How to get to / the next level?" Drag the words "next level" onto the button "previous level", and press it. */
export class LevelSorn13_51 extends Sorn13Level.on(scene) {
  openTouch() {
    const { nextLevel, screen, monster, sign, caption, boy, game, notReady, remark } = this;
    let renamed = false;
    const pout = (words: 'backwards' | 'flat' | 'tooBig' | 'oneChannel') => {
      this.react(boy, 'pouting');
      this.react(remark, words);
    };
    const enter = () => {
      this.right(sign, 2.6);
      // The monster of the next level hasn't expected anybody so soon.
      for (const part of [sign, nextLevel]) part.run(wait(0.8), moveTo({ x: sign.x, y: 122 }, 0.2));
      monster.run(wait(0.8), show(), moveTo({ x: monster.x, y: 205 }, 0.3));
      notReady.run(wait(1.1), show());
      // If another finger still holds him, he goes home first.
      boy.run('cheering', wait(0.2), bob(), 'amazed');
    };
    const press = (touch: Touch) => {
      // Another finger may be carrying the words off.
      if (renamed && meet(nextLevel, caption)) return enter();
      this.wrong(touch);
      pout('backwards');
    };

    this.drag([game, boy], {
      tap: 'drop',
      missed: (_touch, thing) => {
        thing.runIfIdle(wobble(1));
        pout(thing === game ? 'flat' : 'tooBig');
      },
    });
    this.touch(screen, () => pout('oneChannel'));
    stir(sign);
    this.touch(sign, press);
    nextLevel.z = 1;
    widenGrip(nextLevel, 190);
    this.drag(nextLevel, {
      // The words lie over the button, so a tap on them presses it.
      tap: (touch) => {
        if (renamed) {
          this.play('click');
          return press(touch);
        }
        nextLevel.runIfIdle(wobble());
        this.react(remark, 'loose');
      },
      // Two words on top of each other can't be read.
      moved: () => {
        caption.opacity = meet(nextLevel, caption) ? 0 : 255;
      },
      drop: () => {
        renamed = meet(nextLevel, caption);
        caption.active = !renamed;
        if (renamed) this.put(nextLevel, sign);
        else this.sendHome(nextLevel);
      },
    });
  }
}
