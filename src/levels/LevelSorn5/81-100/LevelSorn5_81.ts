import {
  beyondEdge,
  layer,
  levelScene,
  meet,
  middleOf,
  type Node,
  offer,
  picture,
  SornLevel,
  scaleTo,
  show,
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
    more: picture('more', { x: 20, y: -30, active: false, life: 'float' }),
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

/**
 * "Put all the toys into the box." Drop the three toys into it, and then the word "toys" of the question too. The
 * banana off the screen to the left is no toy, but a monkey is fond of it. In the end the box eats the rest of the
 * question as well.
 */
export class LevelSorn5_81 extends SornLevel.on(scene) {
  openTouch() {
    const { question, mainLayer, head, swallowed, packed, box, more, burp } = this;
    const { horse, blocks, teddy, banana, toysWord } = this;
    const inBox = new Set<Node>();
    const isOut = (thing: Node) => !inBox.has(thing);
    const overBox = (thing: Node) => meet(thing, middleOf(box, 0.8));
    const pout = () => this.react(box, 'pouting');
    const putIn = (touch: Touch, thing: Node) => {
      inBox.add(thing);
      thing.run(spinAway(box, 0.5, { degrees: 720 }));
      if (inBox.size < TOYS) {
        // With three of them in it, something is still missing.
        if (inBox.size === TOYS - 1) {
          box.run(wait(0.5), 'pouting', squash());
          more.run(wait(0.5), show());
        } else box.run(wait(0.5), squash());
        return;
      }
      this.right(touch, 2.6);
      head.active = false;
      more.active = false;
      packed.run(wait(0.5), show());
      // Once it has tasted a word, it wants the whole question.
      question.z = 1;
      question.run(wait(0.8), spinAway(box.placeIn(this.node), 0.5, { degrees: 360 }));
      for (const part of [swallowed, burp]) part.run(wait(1.3), show());
      box.run('full', wait(1.3), squash());
    };

    beyondEdge(banana, 'left', banana.width / 2);
    this.scroll(mainLayer, -this.node.width / 2, this.node.width / 2);
    this.touch(box, { silent: true }, pout);
    this.touch(head, { silent: true }, () => this.react(head, 'startled', 1));
    // A mistake with a toy costs a loss; the word may be tried for free.
    this.drag([horse, blocks, teddy, toysWord], {
      when: isOut,
      tap: (touch, thing) => {
        if (thing === toysWord) this.play('click');
        else this.wrong(touch, 'click');
        offer(thing);
      },
      to: box,
      orBring: box,
      fits: overBox,
      miss: 'home',
      hit: (touch, thing) => {
        if (thing === toysWord) mainLayer.adopt(toysWord);
        putIn(touch, thing);
      },
      missed: (touch, thing) => {
        if (thing === toysWord) return;
        this.wrong(touch);
        pout();
      },
    });
    this.drag(banana, {
      fits: overBox,
      hit: () => {
        banana.ignoresTouches = true;
        this.put(mainLayer, { x: 0 });
        banana.run(spinAway(box, 0.2, { degrees: 720 }));
        head.run(wait(0.2), scaleTo(1, 0.2), squash(0.25), wait(0.5), squash(0.25));
      },
      missed: pout,
    });
  }

  /** Keeps the back of the box and the monkey in it together with the front, which the player may carry. */
  override update() {
    const { box, boxBack, head } = this;
    boxBack.position = box.position;
    head.position = { x: box.x, y: box.y + 85 };
  }
}
