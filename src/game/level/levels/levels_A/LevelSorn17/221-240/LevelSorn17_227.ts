import { bob, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('三条蛇练瑜伽，哪条一伸直会打结？', {
  gym: picture('gym', { y: -40 }),
  tie1: picture({ coiled: 'tie1', stretched: 'tie1Stretched' }, { x: -121, y: 175 }),
  tie2: picture({ coiled: 'tie2', stretched: 'tie2Stretched' }, { x: 121, y: 175 }),
  tie3: picture({ coiled: 'tie3', stretched: 'tie3Stretched' }, { x: -121, y: -270 }),
  coach: picture(
    { watching: 'coach', disappointed: 'coachDisappointed', proud: 'coachProud' },
    { x: 112, y: -225, life: 'breathe' },
  ),
  remark: picture({ none: null, again: 'again', fullMarks: 'fullMarks' }, { x: 95, y: 0 }),
  plea: picture('plea', { x: -130, y: 255, active: false }),
});

/**
 * "Three snakes do yoga. Which one gets a knot when it stretches?" Tap the top left one: only it goes over and under
 * by turns.
 */
export class LevelSorn17_227 extends SornLevel.on(scene) {
  openTouch() {
    const { tie1, tie2, tie3, coach, remark, plea } = this;
    this.decoy([tie2, tie3], (_touch, snake) => {
      this.react(snake, 'stretched');
      this.react(coach, 'disappointed');
      this.react(remark, 'again');
    });
    this.touch(tie1, (touch) => {
      this.right(touch);
      if (coach.picture === 'proud') return;
      for (const snake of [tie1, tie2, tie3]) snake.picture = 'stretched';
      tie1.run(wobble(3, 6));
      coach.picture = 'proud';
      coach.run(bob(2, 30));
      remark.picture = 'fullMarks';
      plea.active = true;
    });
  }
}
