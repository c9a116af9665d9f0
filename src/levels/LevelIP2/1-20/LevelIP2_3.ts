import {
  fadeTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  offer,
  picture,
  pulse,
  scaleTo,
  together,
  WriteLevel,
  wobble,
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
  shorn: picture('shorn', { y: 100, active: false }),
  howDown: picture('howDown', { y: -20, active: false }),
  nothingLeft: picture('nothingLeft', { y: 100, active: false }),
});

/** Where the sheep hangs in the sky at last. */
const UP_HIGH = { x: 20, y: 205 };
/** Left of this x, the nought stands before the 8. */
const BEFORE_EIGHT = -82;
/** The strokes that rub the nought out, and the share of them at which the player is seen to rub. */
const STROKES = 5;
const SEEN = 0.5;

/**
 * "The sheep is too heavy to fly. How does he get light at once?" Drag the nought out of the scale's reading, or to its
 * front: 08 is 8. It can be rubbed out as well.
 */
export class LevelIP2_3 extends WriteLevel.on(scene) {
  openTouch() {
    const { weighing, sheep, bubble, zero, shorn, nothingLeft, howDown } = this;
    const pull = () => {
      this.react(sheep, 'pulling', 0.9);
      sheep.runIfIdle(wobble(2));
    };

    const takeOff = () => {
      this.right(bubble, 2.4);
      nothingLeft.active = shorn.active = false;
      zero.run(fadeTo(0, 0.1));
      sheep.picture = 'flying';
      sheep.life = 'float';
      // Up and away, until he wonders about the way back.
      sheep.run(moveBy({ y: 40 }, 0.4), together(moveTo(UP_HIGH, 0.8), scaleTo(0.62, 0.8)), () => {
        sheep.picture = 'stranded';
        howDown.active = true;
        howDown.run(pulse());
      });
    };

    for (const thing of [weighing, bubble, sheep]) this.clickError({ elementNode: thing, wrongCallback: pull });
    this.clickTarget({
      elementNode: sheep,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => {
        pull();
        this.showBriefly(shorn);
      },
    });
    this.clickTarget({
      elementNode: bubble,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => {
        bubble.runIfIdle(wobble(2));
        this.showBriefly(nothingLeft);
      },
    });
    this.clickTarget({
      elementNode: zero,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          return offer(zero);
        }
        if (!meet(middleOf(zero, 0.1), bubble) || zero.x < BEFORE_EIGHT) return takeOff();
        this.moveTargetTo(zero);
        if (rubbed < SEEN) this.wrong(event, 'click');
        rubbed = 0;
      },
    });
    let rubbed = 0;
    this.rubTargetCrash({
      elementNode: zero,
      crashNode: bubble,
      needMovePostion: false,
      maxMoveCount: STROKES,
      axis: 'any',
      progressCallback: (share, wearsOff) => {
        if (!wearsOff) rubbed = share;
        zero.opacity = 255 * (1 - 0.7 * share);
      },
      rubCallback: takeOff,
    });
  }
}
