import {
  hopTo,
  KaLevel,
  layer,
  levelScene,
  moveTo,
  picture,
  place,
  pulse,
  scaleTo,
  set,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';
import { BALLOON, tryBalloons } from './toughestBalloon';

/** A balloon with its string, and the face on it. */
const balloonAt = (x: number, mood: 'fierce' | 'cool' | 'timid') =>
  picture(
    { whole: 'balloon', bursting: 'explode1', burst: 'explode2' },
    { x, y: 130, life: 'float', outline: BALLOON, exact: true },
    { mood: picture(mood, { y: 62 }), pride: picture('proud', { y: 62, active: false }) },
  );

const scene = levelScene('哪个气球最坚强？', {
  desert: picture('desert', { y: -40 }),
  thorns: layer(
    {
      hearts: [-160, 0, 160].map((x) =>
        picture({ sly: 'heart', amazed: 'heartAmazed', moved: 'heartMoved' }, { x, life: 'sway' }),
      ),
    },
    { y: -325 },
  ),
  remark: picture(
    { dare: 'dare', fierce: 'lastFierce', cool: 'lastCool', timid: 'lastTimid', awe: 'awe', hug: 'hug' },
    { y: -165 },
  ),
  balloons: [balloonAt(-165, 'fierce'), balloonAt(0, 'cool'), balloonAt(165, 'timid')],
});

/** The last words of the balloons, from the left. */
const LAST_WORDS = ['fierce', 'cool', 'timid'] as const;
/** Where the hearts stand round the balloon, in places of their layer. */
const HUG = [
  { x: -132, y: 70 },
  { x: 0, y: -12 },
  { x: 132, y: 70 },
];

/**
 * "Which balloon is the toughest?" Try them on the thorny hearts, one after the other: the last one holds, and is
 * hugged by all three.
 */
export class LevelKa6_19 extends KaLevel.on(scene) {
  openTouch() {
    const { thorns, hearts, remark, balloons } = this;
    const burst = (balloon: (typeof balloons)[number]) => {
      balloon.child('mood')!.active = false;
      remark.x = Math.max(-140, Math.min(140, balloon.x));
      this.react(remark, LAST_WORDS[balloons.indexOf(balloon)]!);
    };
    const endure = (balloon: (typeof balloons)[number]) => {
      balloon.child('mood')!.active = false;
      balloon.child('pride')!.active = true;
      balloon.run(scaleTo(1.3, 0.4), pulse());
      balloon.run(moveTo({ x: 0, y: 80 }, 0.4), wait(0.8), moveTo({ x: 0, y: -195 }, 0.3));
      // Nobody has ever been able to hug them. They do it in front of its string.
      thorns.run(wait(1.2), set({ z: 1 }));
      for (const [i, heart] of hearts.entries()) {
        const embrace = together(hopTo(HUG[i]!, 0.4, { height: 60 }), turnTo(12 * (1 - i), 0.4));
        heart.run(wobble());
        heart.run('amazed', wait(1.2), 'moved', embrace);
      }
      remark.run('awe', place({ x: 0 }), wait(1.2), place({ x: -95, y: 35 }), 'hug');
    };
    this.touch(hearts, (_touch, heart) => heart.runIfIdle(wobble()));
    tryBalloons(this, balloons, thorns, ['whole', 'bursting', 'burst'], burst, endure, 2.4);
  }
}
