import {
  area,
  fadeTo,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  picture,
  pulse,
  scaleTo,
  set,
  show,
  together,
  WriteLevel,
  wait,
} from '#kit';

/** The balloons, whose knots hang down on both sides of the sheep's head. */
const ABOVE_SHEEP = [
  [-185, 138],
  [185, 138],
  [185, -138],
  [76, -138],
  [76, -117],
  [55, -102],
  [-55, -102],
  [-76, -117],
  [-76, -138],
  [-185, -138],
] as const;

const scene = levelScene('小羊太重飞不起来，怎样让他马上变轻？', {
  hills: picture('hills', { y: -40 }),
  weighing: picture('weighing', { y: -325 }),
  sheep: picture(
    { worried: 'sheep', pulling: 'sheepPulling', flying: 'sheepFlying' },
    { y: 32, life: 'breathe', emptyCorners: { lower: [120, 345] } },
  ),
  balloons: area({ y: 162, width: 370, height: 276, outline: ABOVE_SHEEP, exact: true }),
  // The nought has air around it: it is out of the display as soon as it is seen to be.
  bubble: picture('bubble', { y: -340 }, { display: area({ width: 250, height: 80 }) }),
  zero: picture('zero', { y: -340, life: 'sway' }),
  remark: picture({ none: null, shorn: 'shorn', nothingLeft: 'nothingLeft' }, { y: 100 }),
  heavyNought: picture('heavyNought', { y: -20, active: false }),
});

/** Where the sheep hangs in the sky at last. */
const UP_HIGH = { x: 20, y: 205 };

/** "The sheep is too heavy to fly. How does he get light at once?" Drag the nought out of the scale's reading. */
export class LevelIP2_3 extends WriteLevel.on(scene) {
  openTouch() {
    const { weighing, sheep, balloons, bubble, display, zero, remark, heavyNought } = this;
    balloons.on('start', () => this.react(sheep, 'pulling'));
    this.clickError({ elementNode: weighing, wrongCallback: () => this.react(sheep, 'pulling') });
    for (const [thing, words] of [
      [sheep, 'shorn'],
      [bubble, 'nothingLeft'],
    ] as const)
      this.clickError({
        elementNode: thing,
        wrongCallback: () => {
          this.react(sheep, 'pulling');
          this.react(remark, words);
        },
      });
    this.clickTarget({
      elementNode: zero,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(zero, display),
      wrongCallback: () => this.react(sheep, 'pulling'),
      endCallback: () => {
        this.right(bubble, 2.6);
        zero.run(fadeTo(0, 0.1));
        sheep.run(
          'flying',
          set({ life: 'float' }),
          moveBy({ y: 40 }, 0.4),
          together(moveTo(UP_HIGH, 0.8), scaleTo(0.62, 0.8)),
        );
        heavyNought.run(wait(1.2), show(), pulse());
      },
    });
  }
}
