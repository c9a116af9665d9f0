import {
  bob,
  eased,
  hopTo,
  INK,
  KaLevel,
  levelScene,
  markFound,
  moveTo,
  picture,
  row,
  scaleTo,
  shield,
  show,
  squash,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  stage: picture('stage', { y: -40 }),
  tenMillion: picture('role_text_5', { y: 430, tint: INK }),
  restOfQuestion: picture('role_text_4', { y: 430 }),
  animals: [1, 2, 3].map((n) =>
    picture(
      { proud: `role_${n}`, outdone: `outdone_${n}`, squashed: `squashed_${n}` },
      { x: 162 * (n - 2), y: n === 2 ? -190 : -300, anchorY: 0, life: 'breathe' },
    ),
  ),
  signs: [1, 2, 3].map((n) => picture(`role_text_${n}`, { x: 162 * (n - 2), y: n === 2 ? 130 : 10, life: 'float' })),
  banner: picture('banner', { y: 620, active: false, springy: false }),
});

/** Where the largest number lands on the three heads, and what is left of the winner's height. */
const LANDED = 2;
const FLATTENED = 0.52;

/**
 * "Whatever you do, choose well: which number is the largest?" Tap the question's first word. The Chinese for "whatever
 * you do" is "ten million".
 */
export class LevelKa9_60 extends KaLevel.on(scene) {
  openTouch() {
    const { tenMillion, restOfQuestion, animals, signs, banner } = this;
    row([tenMillion, restOfQuestion], -16, -8);
    shield(restOfQuestion);
    for (const [i, animal] of animals.entries()) {
      const sign = signs[i]!;
      this.decoy([animal, sign], () => {
        this.react(animal, 'outdone');
        animal.runIfIdle(squash());
        sign.runIfIdle(wobble(3, 12));
      });
    }
    this.touch(tenMillion, (touch) => {
      this.right(touch, 2.4);
      markFound(tenMillion);
      // So large a number is heavy: it presses the winner down to the others.
      banner.run(show(), eased(moveTo({ y: LANDED }, 0.6), 'in'), bob(1, 12));
      for (const [i, animal] of animals.entries()) {
        const pressed = i === 1 ? { x: 1.25, y: FLATTENED } : { x: 1, y: 1 };
        animal.life = undefined;
        animal.run('outdone', wait(0.6), 'squashed', scaleTo(pressed, 0.12));
        const fall = hopTo({ x: 160 * (i - 1), y: -392 }, 0.6, { height: 60 });
        signs[i]?.run(wait(0.6), together(fall, turnTo(8 * (i - 1) + 4, 0.6)));
      }
    });
  }
}
