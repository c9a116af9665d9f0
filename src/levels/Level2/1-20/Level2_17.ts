import {
  area,
  bob,
  eased,
  FirstLevel,
  hopTo,
  levelScene,
  mask,
  moveTo,
  picture,
  scaleTo,
  squash,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('油漆洒到路上了，快把路面弄干净', {
  road: picture('road', { y: -40 }),
  shaft: picture('shaft', { x: 89, y: 131, active: false }),
  cover: picture('manholeCover', { x: 89, y: 131, springy: false }),
  mainSpill: picture('line', { x: -150, y: 130, springy: false }),
  coverRim: mask({ x: 89, y: 131, radius: 108 }, { coverSpill: picture('line', { height: 220, springy: false }) }),
  /** The part of the manhole cover that has to be rubbed. */
  coverMiddle: area({ x: 89, y: 131, width: 120, height: 220 }),
  sparkles: [
    picture('sparkles', { x: -150, y: 130, active: false, life: 'flicker' }),
    picture('sparkles', { x: 89, y: 131, active: false, life: 'flicker' }),
  ],
  mole: picture('mole', { x: 80, y: 38, anchorY: 0, scale: 0, active: false }),
  giggle: picture({ none: null, tickled: 'tickled', awake: 'awake' }, { x: 60, y: 305 }),
  flood: picture('flood', { x: -10, y: -90, scale: 0 }),
  painter: picture(
    { sorry: 'brush', keen: 'painterKeen', relieved: 'painterRelieved', shocked: 'painterShocked' },
    { x: -80, y: -245, life: 'breathe' },
  ),
  barrel: picture('barrel', { x: 120, y: -320 }),
  remark: picture({ none: null, offering: 'offer', urging: 'urge', again: 'again' }, { x: 45, y: -28 }),
});

const STROKES = 5;
/** The taps that wipe a spill away as well. */
const TAPS = 4;

/**
 * "Paint was spilt on the road. Clean it up." Rub or dab both spills away with the finger: more paint is of no help.
 * Somebody lives under the manhole cover, and is ticklish.
 */
export class Level2_17 extends FirstLevel.on(scene) {
  openTouch() {
    const { mainSpill, coverSpill, coverMiddle, cover, shaft, mole, giggle, painter, barrel, sparkles, remark, flood } =
      this;
    const tickle = () => {
      this.react(giggle, 'tickled', 1);
      cover.runIfIdle(wobble(1, 2));
    };
    for (const [spill, over, sparkle] of [
      [mainSpill, mainSpill, sparkles[0]],
      [coverSpill, coverMiddle, sparkles[1]],
    ] as const) {
      let taps = 0;
      const fade = (share: number, wearsOff = false) => {
        spill.opacity = 255 - 200 * Math.sqrt(Math.max(share, taps / TAPS));
        if (wearsOff) this.react(remark, 'urging');
        else if (spill === coverSpill && share > 0) tickle();
      };
      const wipeAway = () => {
        spill.active = false;
        sparkle.active = true;
        if (mainSpill.active || coverSpill.active) return;
        this.right({ x: 0, y: 87 }, 2.8);
        for (const each of sparkles) each.active = each === sparkles[0];
        shaft.active = true;
        cover.stopRuns();
        cover.run(moveTo({ x: 130, y: 190 }, 0.25));
        mole.active = true;
        mole.run(wait(0.15), scaleTo(1, 0.25));
        giggle.picture = 'awake';
        painter.picture = 'relieved';
        painter.run(bob(3));
        // He jumps for joy, and against the bucket.
        barrel.run(wait(1), together(hopTo({ x: 150, y: -160 }, 0.4, { height: 60 }), turnTo(-105, 0.4)), () => {
          flood.run(eased(scaleTo(1, 0.35), 'out'));
          painter.picture = 'shocked';
          remark.picture = 'again';
          giggle.picture = 'none';
          for (const each of sparkles) each.active = false;
        });
      };
      this.rub(
        this.node,
        STROKES,
        { over, axis: 'both', silent: true, when: () => spill.active, progress: fade },
        wipeAway,
      );
      this.touch(spill === mainSpill ? mainSpill : cover, { on: 'tap', silent: true, pass: true }, () => {
        if (!spill.active) return;
        taps += 1;
        fade(0);
        if (taps === TAPS) wipeAway();
      });
    }
    stir(barrel);
    this.touch(cover, { on: 'tap', silent: true, pass: true }, tickle);
    this.touch(mainSpill, { on: 'tap', silent: true, pass: true }, () => mainSpill.runIfIdle(squash()));
    // A rub may begin on these two as well, so the level hears their touches too.
    const offerMorePaint = () => {
      this.react(painter, 'keen');
      this.react(remark, 'offering');
    };
    this.touch([painter, barrel], { on: 'move', pass: true }, offerMorePaint);
    this.decoy([painter, barrel], { on: 'tap', pass: true }, (_touch, thing) => {
      thing.runIfIdle(wobble());
      offerMorePaint();
    });
  }
}
