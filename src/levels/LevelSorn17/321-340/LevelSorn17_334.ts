import { bob, label, levelScene, type Node, pickInOrder, picture, place, SornLevel, wait, wobble } from '#kit';

/**
 * The places of the mice in the kitchen that look like the one in the question, and of those that look the other way.
 */
const ALIKE = [
  [-165, -95],
  [165, 10],
  [0, -205],
  [165, -325],
] as const;
const MIRRORED = [
  [-165, 20],
  [0, -20],
  [165, -115],
  [-165, -225],
  [-165, -350],
  [0, -360],
] as const;

const scene = levelScene('', {
  kitchen: picture('kitchen', { y: -40 }),
  prompt: label('点出5只这样的老鼠：', { x: -70, y: 428, fontSize: 40 }),
  sample: picture({ calm: 'mouse', hungry: 'mouseHungry' }, { x: 190, y: 418, life: 'breathe' }),
  cat: picture(
    { counting: 'cat', giggling: 'catGiggling', amazed: 'catAmazed', serving: 'catServing' },
    { x: -90, y: 175, life: 'breathe' },
  ),
  remark: picture(
    { counting: 'counting', missing: 'missing', bravo: 'bravo', order: 'order' },
    { x: 100, y: 205, life: 'float' },
  ),
  alike: ALIKE.map(([x, y]) => picture({ calm: 'mouse', hungry: 'mouseHungry' }, { x, y, life: 'breathe' })),
  mirrored: MIRRORED.map(([x, y]) => picture('mouse', { x, y, scaleX: -1, life: 'breathe' })),
  numerals: [1, 2, 3, 4, 5].map((number) => picture(`number_${number}`, { active: false })),
});

/** "Tap five mice like this one." Tap the four that look the same way, and the one in the question. */
export class LevelSorn17_334 extends SornLevel.on(scene) {
  openTouch() {
    const { sample, cat, remark, alike, mirrored, numerals } = this;
    const giggle = () => {
      this.react(cat, 'giggling');
      cat.runIfIdle(wobble(2, 3));
    };
    this.touch(cat, { silent: true }, giggle);
    const wanted = new Set<Node>([sample, ...alike]);
    const picks = pickInOrder(this, [...wanted, ...mirrored], {
      numerals,
      count: 5,
      offset: { x: -50 },
      picked: (_mouse, index) => {
        numerals[index]!.y += 20 - (index % 3) * 20;
      },
      full: () => {
        if (picks.things.every((mouse) => wanted.has(mouse))) {
          this.right(undefined, 2.6);
          // Whoever has a number is served.
          for (const mouse of [sample, ...alike]) mouse.run(wait(1.2), 'hungry', bob());
          cat.run('amazed', wait(1.2), 'serving');
          cat.run(bob());
          remark.run('bravo', wait(1.2), place({ x: 115, y: 288 }), 'order');
          return;
        }
        this.wrong();
        this.after(0.4, picks.clear);
        giggle();
        this.react(remark, 'missing');
      },
    });
  }
}
