import { area, levelScene, meet, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('小猫睡不着，怎么哄它？', {
  classroom: picture('classroom', { y: -40 }),
  sun: picture({ shining: 'sun', cool: 'sunCool', moon: 'moon' }, { x: 148, y: 222, life: 'breathe' }),
  water: picture({ calm: 'water', splashing: 'waterSplash' }, { x: -125, y: -130 }),
  wool: picture('circle', { x: 130, y: -140 }),
  kitten: picture(
    { awake: 'girl1', asleep: 'girl2' },
    { x: -35, y: 55, life: 'breathe', emptyCorners: { upperRight: [118, 160] } },
    {
      eyes: picture({ open: 'eyes', wide: 'eyesWide' }, { x: -55, y: 15, springy: false }),
      face: area({ x: -55, y: 15, width: 180, height: 130 }),
    },
  ),
  cloth: picture('towel', { y: -275 }),
  remark: picture(
    {
      none: null,
      notTheSun: 'notTheSun',
      fish: 'fish',
      play: 'play',
      stroked: 'stroked',
      blurred: 'blurred',
      blanket: 'blanket',
    },
    { x: -85, y: 240 },
  ),
});

/** The strokes that wipe the kitten's eyes away. */
const STROKES = 6;

/**
 * "The kitten can't sleep. How do you lull it?" Wipe its open eyes off the blackboard with the cloth: it is only drawn
 * in chalk. The sun has to turn into a moon then.
 */
export class LevelSorn5_57 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, water, wool, kitten, eyes, face, cloth, remark } = this;
    const stare = (words: typeof remark.picture) => {
      this.react(eyes, 'wide');
      this.react(remark, words);
    };
    this.decoy(sun, 'tap', () => {
      this.react(sun, 'cool');
      stare('notTheSun');
    });
    this.decoy(water, 'tap', () => {
      this.react(water, 'splashing');
      stare('fish');
    });
    this.decoy(wool, 'tap', () => {
      wool.runIfIdle(wobble());
      stare('play');
    });
    this.decoy(kitten, 'tap', () => stare('stroked'));
    this.drag(cloth, { missSound: 'click', missed: () => stare(meet(cloth, face) ? 'blurred' : 'blanket') });
    const wear = (share: number) => {
      eyes.opacity = 255 * (1 - 0.8 * share);
    };
    this.rub(cloth, STROKES, { over: face, silent: true, progress: wear }, () => {
      this.right(kitten, 2.2);
      eyes.active = false;
      kitten.picture = 'asleep';
      sun.run('moon', wobble(2));
      this.sendHome(cloth);
    });
  }
}
