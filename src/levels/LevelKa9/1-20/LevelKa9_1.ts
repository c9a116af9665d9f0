import {
  bob,
  eased,
  held,
  hopBy,
  isTap,
  KaLevel,
  leaning,
  levelScene,
  type Motion,
  picture,
  pointsAt,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The degrees by which the loose arrow leans for a full pull of gravity to the side. */
const LEAN = 40;
/** A finger has set the arrow right if it points left, give or take so many degrees. */
const NEARLY_LEFT = 50;

const scene = levelScene('面馆在左边，怎样让路牌指对？', {
  forest: picture('forest', { y: -40 }),
  guide: picture({ lost: 'guide', dizzy: 'guideDizzy', proud: 'guideProud' }, { x: 115, y: -130 }),
  arrow: picture('direction', { x: 8, y: 110, anchorY: 0.1, life: 'sway' }),
  hen: picture(
    { flapping: 'hen', flappingDown: 'henFlapping', fallen: 'henFallen', off: 'henOff', back: 'henBack' },
    { x: -125, y: -305, life: 'breathe' },
  ),
  loose: picture('loose', { x: 153, y: 165, active: false }),
  remark: picture(
    { doubt: 'doubt', below: 'below', relief: 'relief', closed: 'closed' },
    { x: -130, y: -150, life: 'float' },
  ),
});

/**
 * "The noodle shop is on the left. How do you make the sign point to it?" Turn the phone on its left side. A finger
 * that turns the arrow sees it drop from its loose nail, and has to do it once more.
 */
export class LevelKa9_1 extends KaLevel.on(scene) {
  openTouch() {
    const { guide, arrow, hen, loose, remark } = this;
    const bewilder = () => {
      this.react(guide, 'dizzy');
      this.react(hen, 'fallen');
      hen.runIfIdle(bob(1, 70));
    };
    this.decoy(guide, () => {
      arrow.runIfIdle(wobble(3, 14));
      bewilder();
    });
    // A finger can turn the arrow, but a single nail doesn't hold it there: it drops, and the guide sets it up again.
    this.turn(arrow, { when: () => !arrow.busy });
    let dropped = false;
    this.touch(arrow, { on: 'lift', silent: true, when: () => !arrow.busy }, (touch) => {
      if (dropped && pointsAt(arrow, 270, NEARLY_LEFT)) return pointLeft();
      bewilder();
      this.showBriefly(loose, 2.6);
      if (isTap(touch.event)) {
        this.wrong(touch);
        arrow.run(wobble(3, 14));
        return;
      }
      dropped = true;
      this.react(remark, 'below');
      const upright = arrow.rotation > 180 ? 360 : 0;
      arrow.run(eased(turnTo(180, 0.4), 'in'), wobble(2, 8), wait(0.8), turnTo(upright, 0.4), () => {
        arrow.rotation = 0;
      });
    });
    this.touch(hen, () => {
      hen.flip(['flapping', 'flappingDown'], { fps: 10, times: 3 });
      hen.runIfIdle(bob(2, 40));
    });
    const pointLeft = () => {
      this.right(arrow, 3);
      arrow.stopRuns();
      arrow.run(eased(turnTo(arrow.rotation > 90 ? 270 : -90, 0.3), 'in'), wobble(2, 5));
      guide.picture = 'proud';
      remark.picture = 'relief';
      hen.picture = 'off';
      // She goes to see, and is soon back.
      hen.run(
        hopBy({ x: -330 }, 0.9, { height: 25, hops: 3 }),
        wait(0.3),
        hopBy({ x: 330 }, 0.6, { height: 25, hops: 2 }),
        () => {
          hen.picture = 'back';
          guide.picture = 'lost';
          remark.picture = 'closed';
        },
      );
    };
    this.tilt(leaning('left'), pointLeft);
  }

  override onAccelerometerChange(reading: Motion) {
    if (!this.gameOver && leaning('right')(reading)) {
      this.react(this.guide, 'dizzy', 1);
      this.react(this.hen, 'fallen', 1);
    }
    if (!this.gameOver && !this.arrow.busy && !held(this.arrow)) this.arrow.rotation = reading.x * LEAN;
    super.onAccelerometerChange(reading);
  }
}
