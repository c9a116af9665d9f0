import { area, bob, hopTo, KaLevel, levelScene, meet, type Node, near, picture, set, show, wait, wobble } from '#kit';

/** The y of the equation's middle line. */
const MIDDLE = 140;
/** The y of a digit's upper and lower upright matches, and of its three lying ones. */
const UPPER = MIDDLE + 42;
const LOWER = MIDDLE - 42;
const BARS = [MIDDLE + 84, MIDDLE, MIDDLE - 84];

/** The scale of a match in a digit, and in a sign. */
const SCALE = { digit: 0.88, sign: 0.52 };

const upright = (x: number, y: number) => picture('match', { x, y, scale: SCALE.digit });
const lying = (x: number, y: number, scale = SCALE.digit) => picture('match', { x, y, rotation: 90, scale });
/** The middle of a place that lacks its match. A match that belongs next to it doesn't reach it. */
const gap = (x: number) => area({ x, y: LOWER, width: 24, height: 24 });

const scene = levelScene('移动一根火柴，让等式成立', {
  mat: picture('mat', { y: MIDDLE }),
  matchbox: picture('matchbox', { x: 70, y: -370 }),
  hen: picture({ puzzled: 'hen', dizzy: 'henDizzy', glad: 'henGlad' }, { x: 80, y: -222, life: 'breathe' }),
  remark: picture(
    { none: null, muddle: 'muddle', unequal: 'unequal', counted: 'counted', notMe: 'notMe' },
    { x: -115, y: -100 },
  ),
  nine: [...BARS.map((y) => lying(-187, y)), upright(-150, UPPER), upright(-150, LOWER)],
  three: [...BARS.map((y) => lying(0, y)), upright(37, UPPER), upright(37, LOWER)],
  five: [...BARS.map((y) => lying(187, y)), upright(150, UPPER), upright(224, LOWER)],
  signs: [lying(-94, MIDDLE, SCALE.sign), ...[16, -16].map((y) => lying(94, MIDDLE + y, SCALE.sign))],
  nineShoulder: upright(-224, UPPER),
  plusStem: upright(-94, MIDDLE),
  gapInNine: gap(-224),
  gapInFive: gap(150),
  eggs: Array.from({ length: 6 }, () =>
    picture({ whole: 'egg', hatched: 'eggHatched' }, { x: 80, y: -270, active: false }),
  ),
});

/**
 * "Move one match to make the equation true." 9 + 3 = 5 has three solutions: the stem of the plus makes 8 − 3 = 5 or 9
 * − 3 = 6, and the upper left match of the 9 makes 3 + 3 = 6.
 */
export class LevelKa8_141 extends KaLevel.on(scene) {
  openTouch() {
    const { eggs, matchbox, hen, remark, nine, three, five, signs, nineShoulder, plusStem, gapInNine, gapInFive } =
      this;
    const solutions: [match: Node, gap: Node][] = [
      [plusStem, gapInNine],
      [plusStem, gapInFive],
      [nineShoulder, gapInFive],
    ];
    const cackle = (words: 'muddle' | 'unequal' = 'muddle') => {
      this.react(hen, 'dizzy');
      this.react(remark, words);
      hen.runIfIdle(wobble());
    };
    this.touch([hen, matchbox], () => cackle());
    this.drag([...nine, ...three, ...five, ...signs, nineShoulder, plusStem], {
      drop: (touch, dropped) => {
        const solution = solutions.find(([match, gap]) => meet(match, gap));
        if (!solution) {
          cackle(dropped === plusStem && near(plusStem, signs[1]!, 45) ? 'unequal' : 'muddle');
          this.reject(touch, dropped);
          return;
        }
        this.right(touch, 2.6);
        this.put(...solution);
        hen.run('glad', bob(3, 40));
        // She lays as many eggs as the sum says. Then one of them is no egg any more.
        const laid = eggs.slice(solution[1] === gapInNine ? 1 : 0);
        for (const [i, egg] of laid.entries())
          egg.run(wait(0.1 * i), show(), hopTo({ x: 77 * i - 172, y: -435 }, 0.5, { height: 60 }));
        laid[0]!.run(wait(1.6), 'hatched', set({ scale: 1.25 }));
        remark.run('counted', wait(1.6), 'notMe', set({ x: -165, y: -320 }));
      },
    });
  }
}
