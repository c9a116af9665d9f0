import {
  area,
  INK,
  KaLevel,
  levelScene,
  markFound,
  moveTo,
  picture,
  pulse,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  sky: picture('sky', { y: -40 }),
  opening: picture('text_1', { x: -206, y: 430 }),
  rest: picture('text_3', { x: 38, y: 430 }),
  bright: picture('text_2', { x: -168, y: 430, tint: INK }),
  rabbit: picture(
    { gazing: 'rabbit', dazzled: 'rabbitDazzled', glad: 'rabbitGlad' },
    { x: -90, y: -265, life: 'float' },
  ),
  sun: picture(
    { proud: 'sun', laughing: 'sunLaughing', aghast: 'sunAghast', robbed: 'sunRobbed' },
    { x: -90, y: 130, life: 'breathe' },
  ),
  moon: picture(
    { meek: 'moon', puffing: 'moonPuffing', triumphant: 'moonTriumphant' },
    { x: 160, y: 20, life: 'float' },
  ),
  grumble: picture('grumble', { x: -118, y: 318, active: false }),
  // 月比日 in the question.
  moonOrSun: area({ x: 98, y: 430, width: 124, height: 84 }),
  hint: picture({ none: null, close: 'close' }, { x: 30, y: -115 }),
  sunHalf: picture('sunHalf', { x: -90, y: 130, active: false }),
  moonHalf: picture('moonHalf', { x: 160, y: 20, active: false }),
});

/**
 * "Clever you, where is the moon bigger than the sun?" Tap 明 in the question: it is written with a small 日, the sun,
 * and a large 月, the moon.
 */
export class LevelKa9_79 extends KaLevel.on(scene) {
  openTouch() {
    const { bright, rabbit, sun, moon, sunHalf, moonHalf, grumble, moonOrSun, hint } = this;

    this.touch(rabbit, () => this.react(rabbit, 'dazzled'));
    this.drag([sun, moon], {
      oneFinger: true,
      missed: () => {
        this.react(sun, 'laughing');
        this.react(moon, 'puffing');
        this.react(rabbit, 'dazzled');
        moon.runIfIdle(wobble(3));
      },
    });
    this.touch(moonOrSun, () => this.react(hint, 'close'));
    this.touch(bright, (touch) => {
      markFound(bright);
      this.right(touch, 2.4);
      rabbit.picture = 'glad';
      sun.run('aghast', together(moveTo({ x: -125, y: 195 }, 0.6), scaleTo(0.5, 0.6)), wait(0.4), 'robbed');
      moon.run('triumphant', together(moveTo({ x: 96, y: 228 }, 0.6), scaleTo(2.05, 0.6)));
      grumble.run(wait(1), show(), pulse());
      sunHalf.run(show(), moveTo({ x: -8, y: -18 }, 0.6));
      moonHalf.run(show(), moveTo({ x: 110, y: -42 }, 0.6));
    });
  }
}
