import { bob, levelScene, picture, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('三条蛇练瑜伽，哪条一伸直会打结？', {
  floor: picture('floor', { y: -40 }),
  yellow: picture({ coiled: 'tie1', stretched: 'tie1Stretched' }, { x: -124, y: 175, scale: 0.94 }),
  pink: picture({ coiled: 'tie2', stretched: 'tie2Stretched' }, { x: 124, y: 175, scale: 0.94 }),
  blue: picture({ coiled: 'tie3', stretched: 'tie3Stretched' }, { x: -124, y: -270, scale: 0.94 }),
  coach: picture(
    { watching: 'coach', disappointed: 'coachDisappointed', proud: 'coachProud', knotted: 'coachKnotted' },
    { x: 112, y: -225, life: 'breathe' },
  ),
  again: picture('again', { x: 95, y: 22, active: false }),
  plea: picture('plea', { x: -130, y: 255, active: false }),
});

/**
 * "Three snakes do yoga. Which one gets a knot when it stretches?" Tap the top left one: only it goes over and under by
 * turns. The coach tries it too, with both ears.
 */
export class LevelSorn17_227 extends SornLevel.on(scene) {
  openTouch() {
    const { yellow, pink, blue, coach, again, plea } = this;
    this.decoy([pink, blue], 'lift', (_touch, snake) => {
      this.react(snake, 'stretched');
      this.react(coach, 'disappointed');
      this.showBriefly(again);
    });
    // However far it is pulled.
    this.touch(yellow, 'lift', (touch) => {
      this.right(touch, 2.5);
      for (const snake of [yellow, pink, blue]) snake.picture = 'stretched';
      yellow.run(wobble(3, 6));
      coach.run('proud', bob(2, 30), wait(0.5), 'knotted', wobble(3, 8));
      plea.active = true;
    });
  }
}
