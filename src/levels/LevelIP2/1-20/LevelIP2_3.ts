import {
  fadeTo,
  isTap,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  offer,
  picture,
  pulse,
  scaleTo,
  set,
  show,
  together,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('小羊太重飞不起来，怎样让他马上变轻？', {
  hills: picture('hills', { y: -40 }),
  weighing: picture('weighing', { y: -325 }),
  sheep: picture(
    { worried: 'sheep', pulling: 'sheepPulling', flying: 'sheepFlying', stranded: 'sheepStranded' },
    { y: 32, life: 'breathe' },
  ),
  bubble: picture('bubble', { y: -340 }),
  zero: picture('zero', { y: -340, life: 'sway' }),
  remark: picture({ none: null, shorn: 'shorn', nothingLeft: 'nothingLeft' }, { y: 100 }),
  howDown: picture('howDown', { y: -20, active: false }),
});

/** Where the sheep hangs in the sky at last. */
const UP_HIGH = { x: 20, y: 205 };
/** The strokes that rub the nought out. */
const STROKES = 5;

/**
 * "The sheep is too heavy to fly. How does he get light at once?" Drag the nought out of the scale's reading. It can be
 * rubbed out as well.
 */
export class LevelIP2_3 extends WriteLevel.on(scene) {
  openTouch() {
    const { weighing, sheep, bubble, zero, remark, howDown } = this;
    const takeOff = () => {
      this.right(bubble, 2.4);
      zero.run(fadeTo(0, 0.1));
      // Up and away, until he wonders about the way back.
      sheep.run(
        'flying',
        set({ life: 'float' }),
        moveBy({ y: 40 }, 0.4),
        together(moveTo(UP_HIGH, 0.8), scaleTo(0.62, 0.8)),
        'stranded',
      );
      howDown.run(wait(1.2), show(), pulse());
    };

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
    this.rubTargetCrash({
      elementNode: zero,
      crashNode: bubble,
      maxMoveCount: STROKES,
      axis: 'any',
      progressCallback: (share) => {
        zero.opacity = 255 * (1 - 0.7 * share);
      },
      rubCallback: takeOff,
      endCallback: (event) => {
        if (!isTap(event) && !meetAlone(zero, bubble)) return takeOff();
        this.wrong(event, 'click');
        this.react(sheep, 'pulling');
        if (isTap(event)) offer(zero);
        else this.moveTargetTo(zero);
      },
    });
  }
}
