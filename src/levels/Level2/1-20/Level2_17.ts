import {
  area,
  bob,
  engine,
  FirstLevel,
  levelScene,
  mask,
  moveTo,
  picture,
  scaleTo,
  show,
  squash,
  stir,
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
  mole: picture({ glad: 'mole', puzzled: 'molePuzzled' }, { x: 80, y: 38, anchorY: 0, scale: 0, active: false }),
  giggle: picture({ none: null, tickled: 'tickled', awake: 'awake', whereIsPink: 'whereIsPink' }, { x: 60, y: 305 }),
  painter: picture(
    { sorry: 'brush', keen: 'painterKeen', relieved: 'painterRelieved' },
    { x: -80, y: -245, life: 'breathe' },
  ),
  barrel: picture('barrel', { x: 120, y: -320 }),
  remark: picture({ none: null, offering: 'offer', urging: 'urge' }, { x: 45, y: -28 }),
});

const STROKES = 6;

/**
 * "Paint was spilt on the road. Clean it up." Rub both spills away with the finger: more paint is of no help. Somebody
 * lives under the manhole cover, is ticklish, and wants the pink roof back.
 */
export class Level2_17 extends FirstLevel.on(scene) {
  openTouch() {
    const { mainSpill, coverSpill, coverMiddle, cover, shaft, mole, giggle, painter, barrel, sparkles, remark } = this;
    const tickle = () => {
      this.react(giggle, 'tickled', 1);
      cover.runIfIdle(wobble(1, 2));
    };
    for (const [spill, over, sparkle] of [
      [mainSpill, mainSpill, sparkles[0]],
      [coverSpill, coverMiddle, sparkles[1]],
    ] as const) {
      const fade = (share: number, wearsOff = false) => {
        spill.opacity = 255 - 200 * Math.sqrt(share);
        if (wearsOff) this.react(remark, 'urging');
        else if (spill === coverSpill && share > 0) tickle();
      };
      const wipeAway = () => {
        spill.active = false;
        sparkle.active = true;
        if (mainSpill.active || coverSpill.active) return;
        this.right({ x: 0, y: 87 }, 2.8);
        sparkles[1].active = false;
        shaft.active = true;
        cover.stopRuns();
        cover.run(moveTo({ x: 130, y: 190 }, 0.25));
        // Somebody liked the colour.
        mole.run(wait(0.15), show(), scaleTo(1, 0.25), wait(0.9), 'puzzled');
        giggle.run('awake', wait(1.3), 'whereIsPink');
        painter.run('relieved', bob(3), wait(0.6), 'keen');
      };
      this.rub(this.node, STROKES, { over, silent: true, when: () => spill.active, progress: fade }, wipeAway);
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
    this.touch([painter, barrel], { on: 'tap', pass: true }, (touch, thing) => {
      // A second finger costs nothing.
      if (touch.event.finger === engine.fingers.down[0]) this.wrong(touch);
      thing.runIfIdle(wobble());
      offerMorePaint();
    });
  }
}
