import { bob, levelScene, picture, SornLevel, type Touch, wobble } from '#kit';

const scene = levelScene('三条蛇练瑜伽，哪条一伸直会打结？', {
  floor: picture('floor', { y: -40 }),
  yellow: picture({ coiled: 'tie1', stretched: 'tie1Stretched' }, { x: -124, y: 175, scale: 0.94 }),
  pink: picture({ coiled: 'tie2', stretched: 'tie2Stretched' }, { x: 124, y: 175, scale: 0.94 }),
  blue: picture({ coiled: 'tie3', stretched: 'tie3Stretched' }, { x: -124, y: -270, scale: 0.94 }),
  coach: picture(
    { watching: 'coach', disappointed: 'coachDisappointed', proud: 'coachProud', knotted: 'coachKnotted' },
    { x: 112, y: -225, life: 'breathe' },
  ),
  remark: picture({ none: null, again: 'again', fullMarks: 'fullMarks', meToo: 'meToo' }, { x: 95, y: 22 }),
  plea: picture('plea', { x: -130, y: 255, active: false }),
});

/**
 * "Three snakes do yoga. Which one gets a knot when it stretches?" Tap the top left one: only it goes over and under by
 * turns. The coach tries it too, with both ears.
 */
export class LevelSorn17_227 extends SornLevel.on(scene) {
  openTouch() {
    const { yellow, pink, blue, coach, remark, plea } = this;
    const fail = (_touch: Touch, snake: typeof pink) => {
      this.react(snake, 'stretched');
      this.react(coach, 'disappointed');
      this.react(remark, 'again');
    };
    this.decoy([pink, blue], fail);
    this.touch([pink, blue], 'move', fail);
    // However far it is pulled.
    this.touch(yellow, 'lift', (touch) => {
      this.right(touch, 2.6);
      if (coach.picture === 'proud' || coach.picture === 'knotted') return;
      for (const snake of [yellow, pink, blue]) snake.picture = 'stretched';
      yellow.run(wobble(3, 6));
      coach.picture = 'proud';
      coach.run(bob(2, 30));
      remark.picture = 'fullMarks';
      plea.active = true;
      this.after(1.3, () => {
        coach.picture = 'knotted';
        coach.run(wobble(3, 8));
        remark.picture = 'meToo';
      });
    });
  }
}
