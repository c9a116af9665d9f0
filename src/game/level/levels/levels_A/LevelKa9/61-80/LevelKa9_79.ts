import { INK, KaLevel, levelScene, markFound, moveTo, picture, scaleTo, together, wobble } from '#kit';

const scene = levelScene('', {
  sky: picture('sky', { y: -40 }),
  opening: picture('text_1', { x: -206, y: 430 }),
  rest: picture('text_3', { x: 38, y: 430 }),
  bright: picture('text_2', { x: -168, y: 430, tint: INK }),
  rabbit: picture(
    { gazing: 'rabbit', dazzled: 'rabbitDazzled', glad: 'rabbitGlad' },
    { x: -20, y: -270, life: 'float' },
  ),
  sun: picture({ proud: 'sun', laughing: 'sunLaughing', written: 'sunWritten' }, { x: -90, y: 130, life: 'breathe' }),
  moon: picture({ meek: 'moon', puffing: 'moonPuffing', written: 'moonWritten' }, { x: 160, y: 20, life: 'float' }),
});

/**
 * "Clever you, where is the moon bigger than the sun?" Tap 明 in the question: it is written with a small 日, the sun,
 * and a large 月, the moon.
 */
export class LevelKa9_79 extends KaLevel.on(scene) {
  openTouch() {
    const { bright, rabbit, sun, moon } = this;

    this.drag([sun, moon], {
      miss: (touch, thing) => {
        this.reject(touch, thing);
        this.react(sun, 'laughing');
        this.react(moon, 'puffing');
        this.react(rabbit, 'dazzled');
        moon.runIfIdle(wobble(3));
      },
    });
    this.touch(bright, { afterWin: false }, (touch) => {
      markFound(bright);
      this.right(touch, 2);
      sun.picture = 'written';
      moon.picture = 'written';
      rabbit.picture = 'glad';
      sun.run(together(moveTo({ x: -145, y: 100 }, 0.6), scaleTo(0.62, 0.6)));
      moon.run(together(moveTo({ x: 80, y: 80 }, 0.6), scaleTo(2.2, 0.6)));
    });
  }
}
