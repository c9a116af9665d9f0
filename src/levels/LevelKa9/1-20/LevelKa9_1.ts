import {
  bob,
  distance,
  eased,
  hopBy,
  KaLevel,
  leaning,
  levelScene,
  type Motion,
  picture,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The degrees by which the loose arrow leans for a full pull of gravity to the side. */
const LEAN = 40;

/** The nail that the arrow hangs on, and how near to it a finger means it, in units. */
const NAIL = { x: 8, y: 107 };
const FINGER = 36;

/** The bear and the post, without the forest beside the post. */
const BEAR = [
  [-127, 264],
  [-80, 264],
  [-80, 115],
  [127, 115],
  [127, -264],
  [-127, -264],
] as const;

const scene = levelScene('面馆在左边，怎样让路牌指对？', {
  forest: picture('forest', { y: -40 }),
  guide: picture(
    { lost: 'guide', dizzy: 'guideDizzy', proud: 'guideProud' },
    { x: 115, y: -130, outline: BEAR, exact: true },
  ),
  arrow: picture('direction', { x: 8, y: 110, anchorY: 0.1, life: 'sway' }),
  hen: picture(
    { flapping: 'hen', flappingDown: 'henFlapping', fallen: 'henFallen', off: 'henOff', served: 'henServed' },
    { x: -125, y: -305, life: 'breathe' },
  ),
  loose: picture({ none: null, arrow: 'loose', nail: 'worn' }, { x: 153, y: 165 }),
  remark: picture(
    { doubt: 'doubt', below: 'below', relief: 'relief', another: 'another' },
    { x: -130, y: -150, life: 'float' },
  ),
});

/**
 * "The noodle shop is on the left. How do you make the sign point to it?" Turn the phone on its left side. The arrow
 * hangs on one loose nail: whoever touches it or the bear sees it drop, and be set up again.
 */
export class LevelKa9_1 extends KaLevel.on(scene) {
  openTouch() {
    const { guide, arrow, hen, loose, remark } = this;
    this.decoy([guide, arrow], (touch) => {
      this.react(guide, 'dizzy');
      this.react(hen, 'fallen');
      hen.runIfIdle(bob(1, 70));
      this.react(remark, 'below');
      this.react(loose, distance(touch, NAIL) < FINGER ? 'nail' : 'arrow', 2.6);
      arrow.runIfIdle(eased(turnTo(-180, 0.4), 'in'), wobble(2, 8), wait(0.8), turnTo(0, 0.4));
    });
    this.touch(hen, () => {
      hen.flip(['flapping', 'flappingDown'], { fps: 10, times: 3 });
      hen.runIfIdle(bob(2, 40));
    });
    this.tilt(leaning('left'), () => {
      this.right(arrow, 3);
      arrow.stopRuns();
      arrow.run(eased(turnTo(-90, 0.3), 'in'), wobble(2, 5));
      guide.picture = 'proud';
      // She comes back with her noodles: the owner of the shop stands here and holds the sign.
      hen.run(
        'off',
        hopBy({ x: -330 }, 0.9, { height: 25, hops: 3 }),
        wait(0.3),
        'served',
        hopBy({ x: 295 }, 0.6, { height: 25, hops: 2 }),
      );
      remark.run('relief', wait(1.8), 'another');
    });
  }

  override onAccelerometerChange(reading: Motion) {
    const { guide, arrow, hen } = this;
    if (!this.gameOver && leaning('right')(reading)) {
      this.react(guide, 'dizzy', 1);
      this.react(hen, 'fallen', 1);
    }
    if (!this.gameOver && !arrow.busy) arrow.rotation = reading.x * LEAN;
    super.onAccelerometerChange(reading);
  }
}
