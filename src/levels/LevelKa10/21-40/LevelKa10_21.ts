import {
  area,
  hosts,
  inTurn,
  KaLevel,
  layer,
  levelScene,
  type Motion,
  moveTo,
  picture,
  set,
  show,
  times,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The swings of the phone, in turn to the left and to the right, that loosen the neck. */
const SWINGS = 8;
/** The units that the head moves at each swing. */
const HEAD_STEP = 10;

/** Whether the phone leans to one side, in g. */
const leans = ({ x }: Motion) => Math.abs(x) > 0.1;
/** A phone that leans by more than this is meant to, in g. */
const CLEARLY = 0.25;
/** A phone whose screen faces up or down by more than this lies rather than hangs, in g. */
const LYING = 0.3;
/** Whether the phone is held up like a picture on a wall. Android phones may lean back. */
const hangs = ({ y, z }: Motion) =>
  hosts.system === 'android' ? Math.abs(y) > 0.3 : Math.abs(y) > 0.7 && Math.abs(z) < LYING;

/** The head, without the corners beside the crown, where the painting is seen. */
const HEAD = [
  [-100, -15],
  [-100, 165],
  [-64, 182],
  [-64, 275],
  [64, 275],
  [64, 182],
  [100, 165],
  [100, -15],
] as const;

const scene = levelScene('让画里的王子左右扭扭脖子', {
  gallery: picture('gallery', { y: -40 }),
  painting: picture('role_2', { y: 105 }),
  coat: area({ y: -43, width: 230, height: 106, emptyCorners: { upper: [60, 40] } }),
  // Anchored on his chest, where the tick goes.
  prince: layer(
    {
      head: picture(
        { stiff: 'role_1', cross: 'headCross', loosening: 'headLoosening', happy: 'headHappy' },
        { y: 85, anchorY: 0.05, rotation: 14, life: 'shiver', outline: HEAD, exact: true },
      ),
    },
    { x: 5, y: -65 },
  ),
  barrier: picture('keep_out', { x: -92, y: -310 }),
  mouse: picture('mouse', { x: -130, y: -402, life: 'breathe' }),
  watchman: picture(
    { calm: 'watchman', furious: 'guardFurious', dizzy: 'guardDizzy', stiff: 'guardStiff' },
    { x: 145, y: -285, life: 'breathe' },
  ),
  warning: picture('warning', { x: 85, y: -115, active: false }),
  meNow: picture('meNow', { x: 105, y: -112, active: false }),
  remark: picture(
    {
      none: null,
      rocked: 'rocked',
      lying: 'lying',
      crooked: 'crooked',
      otherSide: 'otherSide',
      more: 'more',
      halfway: 'halfway',
      relief: 'relief',
    },
    { y: 325 },
  ),
});

/**
 * "Make the prince in the painting wiggle his neck." Hold the phone up and rock it from side to side: the painting must
 * not be touched.
 */
export class LevelKa10_21 extends KaLevel.on(scene) {
  openTouch() {
    const { painting, coat, prince, head, barrier, mouse, watchman, warning, remark, meNow } = this;
    const scold = () => {
      this.react(watchman, 'furious');
      watchman.runIfIdle(wobble());
      this.showBriefly(warning);
    };
    this.decoy([head, coat], () => {
      this.react(head, 'cross');
      scold();
    });
    this.touch([painting, watchman], scold);

    let swings = 0;
    const remarkOn = (what: 'rocked' | 'lying' | 'crooked' | 'otherSide') => {
      if (swings === 0 && remark.picture === 'none') this.react(remark, what);
    };
    for (const thing of [barrier, mouse])
      this.touch(thing, () => {
        thing.runIfIdle(wobble());
        remarkOn('rocked');
      });

    let lastSide = 1;
    const swingHead = (reading: Motion) => {
      const side = Math.sign(reading.x);
      if (!leans(reading) || !hangs(reading) || side === lastSide) {
        // Whoever has the idea hears what is amiss.
        if (Math.abs(reading.x) <= CLEARLY) return false;
        if (hangs(reading)) remarkOn('otherSide');
        else remarkOn(Math.abs(reading.z) < LYING ? 'crooked' : 'lying');
        return false;
      }
      lastSide = side;
      swings += 1;
      prince.x += lastSide * HEAD_STEP;
      head.picture = 'loosening';
      remark.picture = swings < SWINGS / 2 ? 'more' : 'halfway';
      head.runAs('swing', turnTo(lastSide * (6 + 2 * swings), 0.15));
      return swings >= SWINGS;
    };
    const slide = (side: number) => together(moveTo({ x: 36 * side }, 0.18), turnTo(-8 * side, 0.18));
    this.tilt(swingHead, () => {
      this.right(prince, 2.8);
      head.runAs('swing', 'happy', set({ life: 'breathe' }), times(5, inTurn(slide(-1), slide(1))));
      // He has kept his eyes on the picture all the time.
      watchman.run('dizzy', set({ life: 'sway' }), wait(1.2), 'stiff', set({ life: 'shiver' }));
      meNow.run(wait(1.2), show());
      remark.run('relief', wait(1.2), 'none');
    });
  }
}
