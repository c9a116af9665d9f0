import {
  area,
  beyondEdge,
  layer,
  levelScene,
  meet,
  middleOf,
  type Node,
  picture,
  SornLevel,
  scaleTo,
  spinAway,
  squash,
  type Touch,
  wait,
} from '#kit';

const scene = levelScene('', {
  question: picture('title1', { y: 430 }),
  mainLayer: layer({
    livingRoom: picture('livingRoom', { y: -40 }),
    boxBack: picture('boxBack', { y: -290 }),
    head: picture({ grinning: 'head', startled: 'headStartled' }, { y: -205, anchorY: 0, scale: 0, life: 'sway' }),
    swallowed: picture('swallowed', { x: -50, y: -95, active: false }),
    packed: picture('packed', { y: -165, active: false }),
    box: picture({ hungry: 'box', pouting: 'boxPouting', full: 'boxFull' }, { y: -290 }),
    monkeyPeeping: area({ y: -140, width: 150, height: 130, active: false }),
    more: picture('more', { x: 20, y: -75, active: false, life: 'float' }),
    burp: picture('burp', { x: 30, y: 0, active: false }),
    horse: picture('horse', { x: -145, y: -40 }),
    teddy: picture('toy', { x: 15, y: -65 }),
    blocks: picture('letters', { x: 165, y: -70 }),
    banana: picture('banana', { y: -250 }),
  }),
  toysWord: picture('title2', { x: -58, y: 430, springy: false }),
});

/** The things that belong into the box: three toys, and the word. */
const TOYS = 4;
/** Where the speech bubble floats when a monkey looks out of the box. */
const ABOVE_MONKEY_Y = -30;

/**
 * "Put all the toys into the box." Drop the three toys into it, and then the word "toys" of the question too. The
 * banana off the screen to the left is no toy, but a monkey is fond of it. In the end the box eats the rest of the
 * question as well.
 */
export class LevelSorn5_81 extends SornLevel.on(scene) {
  openTouch() {
    const { mainLayer, monkeyPeeping, more, head, packed, box, horse, blocks, teddy, banana, toysWord } = this;
    const { question, swallowed, burp } = this;
    const toys = [horse, blocks, teddy];
    const inBox = new Set<Node>();
    let eaten = false;
    const isOut = (thing: Node) => !inBox.has(thing);
    const overBox = (thing: Node) => meet(thing, middleOf(box, 0.8));
    const pout = () => this.react(box, 'pouting');
    const swallow = (thing: Node) => {
      inBox.add(thing);
      thing.run(spinAway(box, 0.5, { degrees: 720 }), () => {
        box.runIfIdle(squash());
        packed.active = inBox.size === TOYS;
        // Something is still missing.
        if (inBox.size !== TOYS - 1) return;
        box.picture = 'pouting';
        more.active = true;
        // The monkey says it, if it is there.
        if (eaten) more.y = ABOVE_MONKEY_Y;
      });
      return inBox.size === TOYS;
    };
    const finish = (touch: Touch) => {
      this.right(touch, 2.6);
      box.picture = 'full';
      head.active = false;
      monkeyPeeping.active = false;
      more.active = false;
      // Once it has tasted a word, it wants the whole question.
      this.after(0.8, () => {
        question.z = 1;
        question.run(spinAway(box.placeIn(this.node), 0.5, { degrees: 360 }), () => {
          swallowed.active = burp.active = true;
          box.run(squash());
        });
      });
    };

    beyondEdge(banana, 'left', banana.width / 2);
    this.scroll(mainLayer, -this.node.width / 2, this.node.width / 2);
    this.touch(box, { silent: true }, pout);
    // Pushed back into the box, the monkey pops up again.
    const duck = () => {
      this.react(head, 'startled', 1);
      head.runIfIdle(scaleTo(0.15, 0.12), wait(0.35), scaleTo(1, 0.15), squash(0.25));
    };
    this.touch(monkeyPeeping, 'move', duck);
    this.touch(monkeyPeeping, { silent: true }, duck);
    this.drag(toys, {
      when: isOut,
      to: box,
      orBring: box,
      fits: overBox,
      hit: (touch, thing) => {
        if (swallow(thing)) finish(touch);
      },
      missed: pout,
    });
    this.drag(toysWord, {
      when: isOut,
      tap: 'offer',
      fits: overBox,
      miss: 'home',
      hit: (touch) => {
        mainLayer.adopt(toysWord);
        if (swallow(toysWord)) finish(touch);
      },
    });
    this.drag(banana, {
      when: () => !eaten,
      fits: overBox,
      hit: () => {
        eaten = true;
        monkeyPeeping.active = true;
        this.put(mainLayer, { x: 0 });
        banana.run(spinAway(box, 0.2, { degrees: 720 }), () =>
          head.run(scaleTo(1, 0.2), squash(0.25), wait(0.5), squash(0.25)),
        );
      },
      missed: pout,
    });
  }
}
