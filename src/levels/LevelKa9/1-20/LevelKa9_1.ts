import { bob, eased, hopBy, KaLevel, leaning, levelScene, type Motion, picture, turnTo, wobble } from '#kit';

/** The degrees by which the loose arrow leans for a full pull of gravity to the side. */
const LEAN = 40;

const scene = levelScene('面馆在左边，怎样让路牌指对？', {
  forest: picture('forest', { y: -40 }),
  guide: picture({ lost: 'guide', dizzy: 'guideDizzy', proud: 'guideProud' }, { x: 115, y: -130 }),
  arrow: picture('direction', { x: 8, y: 110, anchorY: 0.1, life: 'sway' }),
  hen: picture(
    { flapping: 'hen', flappingDown: 'henFlapping', fallen: 'henFallen', off: 'henOff' },
    { x: -125, y: -305, life: 'breathe' },
  ),
  remark: picture({ doubt: 'doubt', relief: 'relief' }, { x: -130, y: -150, life: 'float' }),
});

/** "The noodle shop is on the left. How do you make the sign point to it?" Turn the phone on its left side. */
export class LevelKa9_1 extends KaLevel.on(scene) {
  openTouch() {
    const { guide, arrow, hen, remark } = this;
    this.decoy([guide, arrow], () => {
      arrow.runIfIdle(wobble(3, 14));
      this.react(guide, 'dizzy');
      this.react(hen, 'fallen');
      hen.runIfIdle(bob(1, 70));
    });
    this.touch(hen, () => {
      hen.flip(['flapping', 'flappingDown'], { fps: 10, times: 3 });
      hen.runIfIdle(bob(2, 40));
    });
    this.tilt(leaning('left'), () => {
      this.right(arrow, 1.5);
      arrow.stopRuns();
      arrow.run(eased(turnTo(-90, 0.3), 'in'), wobble(2, 5));
      guide.picture = 'proud';
      remark.picture = 'relief';
      hen.picture = 'off';
      hen.run(hopBy({ x: -35 }, 0.9, { height: 25, hops: 3 }));
    });
  }

  override onAccelerometerChange(reading: Motion) {
    if (!this.gameOver && !this.arrow.busy) this.arrow.rotation = reading.x * LEAN;
    super.onAccelerometerChange(reading);
  }
}
