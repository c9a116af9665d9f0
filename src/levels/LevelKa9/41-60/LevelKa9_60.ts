import { bob, INK, KaLevel, levelScene, markFound, picture, row, squash, wobble } from '#kit';

const scene = levelScene('', {
  stage: picture('stage', { y: -40 }),
  tenMillion: picture('role_text_5', { y: 430, tint: INK }),
  restOfQuestion: picture('role_text_4', { y: 430 }),
  animals: [1, 2, 3].map((n) =>
    picture(
      { proud: `role_${n}`, outdone: `outdone_${n}` },
      { x: 162 * (n - 2), y: n === 2 ? -190 : -300, anchorY: 0, life: 'breathe' },
    ),
  ),
  signs: [1, 2, 3].map((n) => picture(`role_text_${n}`, { x: 162 * (n - 2), y: n === 2 ? 130 : 10, life: 'float' })),
  banner: picture('banner', { y: 265, active: false }),
});

/**
 * "Whatever you do, choose well: which number is the largest?" Tap the question's first word.
 * The Chinese for "whatever you do" is "ten million".
 */
export class LevelKa9_60 extends KaLevel.on(scene) {
  openTouch() {
    const { tenMillion, restOfQuestion, animals, signs, banner } = this;
    row([tenMillion, restOfQuestion], -16, -8);
    for (const [i, animal] of animals.entries()) {
      const sign = signs[i]!;
      this.decoy([animal, sign], () => {
        this.react(animal, 'outdone');
        animal.runIfIdle(squash());
        sign.runIfIdle(wobble(3, 12));
      });
    }
    this.touch(tenMillion, (touch) => {
      this.right(touch, 1.5);
      markFound(tenMillion);
      banner.active = true;
      for (const animal of animals) {
        animal.picture = 'outdone';
        animal.runIfIdle(bob(1));
      }
    });
  }
}
