import { area, bob, hopTo, KaLevel, layer, levelScene, meet, middleOf, type Node, picture, wobble } from '#kit';

/** The y of the equation's middle line. */
const MIDDLE = 140;
/** The y of a digit's upper and lower upright matches, and of its three lying ones. */
const UPPER = MIDDLE + 48;
const LOWER = MIDDLE - 48;
const BARS = [MIDDLE + 96, MIDDLE, MIDDLE - 96];
/** The scale of the equation. */
const SCALE = 0.93;

const upright = (x: number, y: number) => picture('match', { x, y });
const lying = (x: number, y: number, scale = 1) => picture('match', { x, y, rotation: 90, scale });

const scene = levelScene('移动一根火柴，让等式成立', {
  mat: picture('mat', { y: MIDDLE }),
  matchbox: picture('matchbox', { x: 70, y: -370 }),
  egg: picture({ whole: 'egg', hatched: 'eggHatched' }, { x: 80, y: -270, active: false }),
  hen: picture({ puzzled: 'hen', dizzy: 'henDizzy', glad: 'henGlad' }, { x: 80, y: -222, life: 'breathe' }),
  remark: picture({ none: null, muddle: 'muddle', praise: 'praise', noHomework: 'noHomework' }, { x: -115, y: -100 }),
  // A little smaller than the mat, so that nothing touches its edge.
  equation: layer(
    {
      nine: [...BARS.map((y) => lying(-192, y)), upright(-150, UPPER), upright(-150, LOWER)],
      three: [...BARS.map((y) => lying(-2, y)), upright(42, UPPER), upright(42, LOWER)],
      five: [...BARS.map((y) => lying(192, y)), upright(150, UPPER), upright(234, LOWER)],
      signs: [lying(-96, MIDDLE, 0.8), lying(96, MIDDLE + 18, 0.8), lying(96, MIDDLE - 18, 0.8)],
      nineShoulder: upright(-234, UPPER),
      plusStem: upright(-96, MIDDLE),
      gapInNine: area({ x: -234, y: LOWER, width: 60, height: 50 }),
      gapInFive: area({ x: 150, y: LOWER, width: 60, height: 50 }),
    },
    { y: MIDDLE * (1 - SCALE), scale: SCALE },
  ),
});

/**
 * "Move one match to make the equation true." 9 + 3 = 5 has three solutions: the stem of the plus makes 8 − 3 = 5 or 9
 * − 3 = 6, and the upper left match of the 9 makes 3 + 3 = 6.
 */
export class LevelKa8_141 extends KaLevel.on(scene) {
  openTouch() {
    const { egg, hen, remark, nine, three, five, signs, nineShoulder, plusStem, gapInNine, gapInFive } = this;
    const solutions: [match: Node, gap: Node][] = [
      [plusStem, gapInNine],
      [plusStem, gapInFive],
      [nineShoulder, gapInFive],
    ];
    this.drag([...nine, ...three, ...five, ...signs, nineShoulder, plusStem], {
      drop: (touch, dropped) => {
        // A whole match would reach from one place into the next.
        const solution = solutions.find(([match, gap]) => meet(middleOf(match, 0.4, 0.7), gap));
        if (!solution) {
          this.reject(touch, dropped);
          this.react(hen, 'dizzy');
          this.react(remark, 'muddle');
          hen.runIfIdle(wobble());
          return;
        }
        this.right(touch, 2.6);
        this.put(...solution);
        hen.picture = 'glad';
        hen.run(bob(3, 40));
        egg.active = true;
        egg.run(hopTo({ x: -120, y: -385 }, 0.7, { height: 60 }), wobble(2, 12), () => {
          // The first thing that the chick sees of the world is sums.
          egg.picture = 'hatched';
          egg.scale = 1.25;
          egg.y = -375;
          remark.picture = 'noHomework';
          remark.y = -250;
        });
        remark.picture = 'praise';
      },
    });
  }
}
