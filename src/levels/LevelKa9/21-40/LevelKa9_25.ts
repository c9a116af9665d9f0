import {
  bob,
  hide,
  hopTo,
  KaLevel,
  lengthOf,
  levelScene,
  meet,
  type Node,
  picture,
  set,
  shaken,
  type Touch,
  turnBy,
  wait,
  wobble,
} from '#kit';

/** A step of the pen is a jolt if it is longer than this, in units. */
const JOLT_STEP = 7;
/** The jolts that bring the ink down to the nib. The pen writes at its next step. */
const JOLTS = 51;
/** The jolts after which the cat sees the ink move. */
const FIRST_JOLTS = 5;
/** A pen that is put down farther than this from where it was taken, in units, was carried and not shaken. */
const CARRIED = 100;
/** One more blot lands on the paper after each run of this many jolts. */
const JOLTS_PER_BLOT = 12;
/** The y of the ink in the pen: stuck at the top, and down at the nib. */
const INK_Y = { stuck: 78, flowing: -8 };

const scene = levelScene('动动手指，让钢笔写出字来', {
  desk: picture('desk', { y: -40 }),
  cat: picture(
    { stuck: 'cat', cross: 'catCross', splashed: 'catSplashed', hungry: 'catHungry' },
    { x: -60, y: 170, life: 'breathe' },
  ),
  paper: picture(
    'paper',
    { x: -65, y: -215 },
    {
      firstLine: picture('line_1', { y: 105 }),
      restOfText: picture('line_2', { x: -12, y: -30, active: false }),
    },
  ),
  blots: [
    { x: 60, y: -380 },
    { x: -200, y: -55, rotation: 70 },
    { x: -185, y: -375, rotation: 160 },
    { x: 65, y: -50, rotation: 250 },
  ].map((place) => picture({ dry: 'blot', alive: 'squid' }, { ...place, active: false })),
  inkwell: picture('inkwell', { x: 178, y: -30 }),
  remark: picture(
    { none: null, empty: 'empty', stuck: 'stuck', moves: 'moves', goOn: 'goOn', inkFish: 'inkFish' },
    { x: 80, y: 300 },
  ),
  pen: picture('pen', { x: 172, y: -272, rotation: 12 }, { ink: picture('ink', { y: INK_Y.stuck, life: 'shiver' }) }),
});

/** Where the three fish of the cat's wish lie at the end. */
const FISH = [
  { x: -182, y: -376 },
  { x: -66, y: -382 },
  { x: 50, y: -376 },
];

/**
 * "Lift a finger and make the pen write." Shake it to and fro, or the phone: it isn't empty, the ink is only stuck at
 * the top. Its blots come alive as the fish that the cat has written down.
 */
export class LevelKa9_25 extends KaLevel.on(scene) {
  openTouch() {
    const { cat, paper, restOfText, blots, inkwell, remark, pen, ink } = this;
    const complain = (words: 'empty' | 'stuck') => {
      this.react(cat, 'cross');
      this.react(remark, words);
    };
    const tryInkwell = () => {
      inkwell.runIfIdle(turnBy(-180, 0.25), wobble(3), turnBy(180, 0.25));
      complain('empty');
    };
    this.decoy(paper, () => complain('stuck'));
    this.touch(cat, () => complain('stuck'));
    this.touch(inkwell, tryInkwell);

    let jolts = 0;
    const jolt = (made: number) => {
      jolts = made;
      ink.y = INK_Y.stuck + ((INK_Y.flowing - INK_Y.stuck) * jolts) / JOLTS;
      for (const blot of blots.slice(0, Math.floor(jolts / JOLTS_PER_BLOT))) blot.active = true;
    };
    const write = (at: Touch | Node) => {
      this.right(at, 2.8);
      restOfText.active = true;
      this.put(pen, { x: 105, y: -190 }, 0.3);
      // The cat has wished for three fish, and in Chinese a squid is an "ink fish".
      cat.run('splashed', bob(1), wait(0.9), 'hungry');
      remark.run(wait(1.2), 'inkFish');
      for (const [i, blot] of blots.entries())
        if (i < FISH.length)
          blot.run(wait(1.2), 'alive', set({ rotation: 0, z: 1 }), hopTo(FISH[i]!, 0.4, { height: 60 }), wobble(2, 12));
        else blot.run(wait(1.2), hide());
    };
    const shakePhone = (share: number) => {
      jolt(Math.max(jolts, share * JOLTS));
      pen.runIfIdle(wobble(1));
    };
    this.tilt(shaken({ progress: shakePhone }), () => write(pen));
    this.drag(pen, {
      within: ({ x, y }) => Math.abs(x) < 215 && y > -330 && y < 250,
      moved: (touch) => {
        if (jolts >= JOLTS) write(touch);
        else if (lengthOf(touch.step) > JOLT_STEP) jolt(jolts + 1);
      },
      drop: ({ way }) => {
        const isCarried = lengthOf(way) > CARRIED;
        if (isCarried && jolts < JOLTS / 2 && meet(pen, inkwell)) tryInkwell();
        else if (jolts >= FIRST_JOLTS) {
          this.react(remark, jolts < JOLTS / 2 ? 'moves' : 'goOn');
          cat.runIfIdle(bob());
        } else if (meet(pen, paper)) complain('stuck');
      },
    });
  }
}
