import { area, levelScene, meet, type Node, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('小猫睡不着，怎么哄它？', {
  classroom: picture('classroom', { y: -40 }),
  sun: picture({ shining: 'sun', cool: 'sunCool' }, { x: 148, y: 222, life: 'breathe' }),
  water: picture({ calm: 'water', splashing: 'waterSplash' }, { x: -125, y: -130 }),
  wool: picture('circle', { x: 130, y: -140 }),
  kitten: picture(
    { awake: 'girl1', asleep: 'girl2' },
    { x: -35, y: 55, life: 'breathe' },
    {
      eyes: picture({ open: 'eyes', wide: 'eyesWide' }, { x: -55, y: 15, springy: false }),
      face: area({ x: -55, y: 20, width: 280, height: 220 }),
    },
  ),
  cloth: picture('towel', { y: -275 }),
});

/** The strokes that wipe the kitten's eyes away. */
const STROKES = 6;

/** "The kitten can't sleep. How do you lull it?" Wipe its open eyes off the blackboard: it is only drawn in chalk. */
export class LevelSorn5_57 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, water, wool, kitten, eyes, face, cloth } = this;
    /** How each drawing answers a wrong touch. Where two overlap, the cloth wipes the first of this list. */
    const jokes = new Map<Node, () => void>([
      [sun, () => this.react(sun, 'cool')],
      [water, () => this.react(water, 'splashing')],
      [wool, () => wool.runIfIdle(wobble())],
      [kitten, () => this.react(eyes, 'wide')],
    ]);
    this.decoy([...jokes.keys()], 'tap', (_touch, drawing) => jokes.get(drawing)?.());
    this.drag(cloth, {
      missSound: 'click',
      missed: () => {
        const wiped = [...jokes.keys()].find((drawing) => meet(cloth, drawing));
        if (wiped) jokes.get(wiped)?.();
      },
    });
    this.rub(
      cloth,
      STROKES,
      {
        over: face,
        axis: 'both',
        silent: true,
        progress: (share) => {
          eyes.opacity = 255 * (1 - 0.8 * share);
        },
      },
      () => {
        this.right(kitten, 2.2);
        eyes.active = false;
        kitten.picture = 'asleep';
        this.sendHome(cloth);
      },
    );
  }
}
