import { area, levelScene, type Motion, meet, type Node, picture, SornLevel, wobble } from '#kit';
import { wipeOff } from './wiping';

const scene = levelScene('小猫睡不着，怎么哄它？', {
  classroom: picture('classroom', { y: -40 }),
  sun: picture({ shining: 'sun', cool: 'sunCool', moon: 'moon' }, { x: 148, y: 222, life: 'breathe' }),
  water: picture({ calm: 'water', splashing: 'waterSplash' }, { x: -125, y: -130 }),
  wool: picture('circle', { x: 130, y: -140 }),
  kitten: picture(
    { awake: 'girl1', asleep: 'girl2' },
    { x: -35, y: 55, life: 'breathe' },
    {
      eyes: picture({ open: 'eyes', wide: 'eyesWide', drowsy: 'eyesDrowsy' }, { x: -55, y: 15, springy: false }),
      face: area({ x: -55, y: 20, width: 280, height: 220 }),
    },
  ),
  cloth: picture('towel', { y: -275 }),
});

/** The strokes that wipe the kitten's eyes away. */
const STROKES = 6;

/**
 * "The kitten can't sleep. How do you lull it?" Wipe its open eyes off the blackboard, with the cloth or a finger: it
 * is only drawn in chalk, and what is wiped stays wiped. The sun has to turn into a moon then. Stroked elsewhere, it is
 * drowsy for a moment.
 */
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
      to: face,
      hit: () => this.sendHome(cloth),
      missSound: 'click',
      missed: () => {
        const wiped = [...jokes.keys()].find((drawing) => meet(cloth, drawing));
        if (wiped) jokes.get(wiped)?.();
      },
    });
    const rock = ({ x }: Motion) => {
      if (Math.abs(x) > 0.4) {
        wool.runIfIdle(wobble(2));
        this.react(eyes, 'wide', 1);
      }
      return false;
    };
    this.tilt(rock, () => {});
    let fingerOnEyes = false;
    this.touch(kitten, 'move', (touch) => {
      fingerOnEyes = touch.over(eyes);
      if (fingerOnEyes) return;
      kitten.runIfIdle(wobble(1));
      if (eyes.picture === 'open') this.react(eyes, 'drowsy', 1.5);
    });
    const wipe = (share: number) => {
      eyes.picture = 'drowsy';
      eyes.opacity = 255 * (0.75 - 0.5 * share);
    };
    const when = (tool: Node) => tool === cloth || fingerOnEyes;
    wipeOff(this, [cloth, kitten], { strokes: STROKES, over: face, when, progress: wipe }, () => {
      this.right(kitten, 2.2);
      eyes.active = false;
      kitten.picture = 'asleep';
      sun.picture = 'moon';
      sun.run(wobble(2));
      this.sendHome(cloth);
    });
  }
}
