import {
  bob,
  curveBy,
  KaLevel,
  levelScene,
  moveTo,
  type Outline,
  picture,
  pulse,
  scaleTo,
  together,
  turnTo,
  wobble,
} from '#kit';
import { BALLOON, tryBalloons } from './toughestBalloon';

/** The sun, without the sky in the corners. */
const SUN: Outline = [
  [-118, -49],
  [-118, 49],
  [-49, 118],
  [49, 118],
  [118, 49],
  [118, -49],
  [49, -118],
  [-49, -118],
];

/** A balloon with its string, and the face on it. */
const balloonAt = (x: number, mood: 'brave' | 'sleepy' | 'shy') =>
  picture(
    {
      whole: 'balloon',
      swelling: 'balloon_explode1',
      bursting: 'balloon_explode2',
      burst: 'balloon_explode3',
    },
    { x, y: -275, life: 'float', outline: BALLOON, exact: true },
    { mood: picture(mood, { y: 60 }), pride: picture('proud', { y: 60, active: false }) },
  );

const scene = levelScene('三个气球里，哪个最顽强？', {
  beach: picture('beach', { y: -40 }),
  sun: picture({ smug: 'sun', beaten: 'sunBeaten' }, { x: 0, y: 195, life: 'breathe', outline: SUN }),
  remark: picture({ dare: 'dare', popped: 'popped', beaten: 'beaten' }, { x: 0, y: 30 }),
  balloons: [balloonAt(-165, 'sleepy'), balloonAt(0, 'brave'), balloonAt(165, 'shy')],
  // The brave one's: it outlives its balloon.
  headband: picture('headband', { active: false }),
});

/** How high above the middle of its balloon the headband sits, in units. */
const ON_ITS_HEAD = 106;
const ON_THE_SAND = { x: -120, y: -398 };

/** "Which of the balloons is the toughest?" Take them up to the sun, one after the other: the last one holds. */
export class LevelKa6_6 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, remark, balloons, headband } = this;
    type Balloon = (typeof balloons)[number];
    const burst = (balloon: Balloon) => {
      balloon.child('mood')!.active = false;
      this.react(remark, 'popped');
      if (balloon !== balloons[1]) return;
      headband.position = { x: balloon.x, y: balloon.y + ON_ITS_HEAD };
      headband.active = true;
      headband.run(
        together(curveBy({ x: -110, y: -60 }, { x: 90, y: -170 }, { x: -60, y: -260 }, 1), turnTo(-25, 1)),
        together(moveTo(ON_THE_SAND, 0.6), turnTo(8, 0.6)),
      );
    };
    const endure = (balloon: Balloon) => {
      balloon.child('mood')!.active = false;
      balloon.child('pride')!.active = true;
      balloon.run(scaleTo(1.25, 0.3), bob());
      this.put(balloon, { x: 0, y: -200 }, 0.5);
      sun.run('beaten', wobble());
      remark.picture = 'beaten';
    };
    this.touch(sun, () => {
      sun.runIfIdle(wobble());
      remark.runIfIdle(pulse());
    });
    tryBalloons(this, balloons, sun, ['swelling', 'bursting', 'burst'], burst, endure);
  }
}
