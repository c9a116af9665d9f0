import { area, FirstLevel, levelScene, mask, picture, stir, wobble } from '#kit';

const scene = levelScene('油漆洒到路上了，快把路面弄干净', {
  road: picture('road', { y: -40 }),
  cover: picture('manholeCover', { x: 89, y: 131, springy: false }),
  mainSpill: picture('line', { x: -150, y: 130, springy: false }),
  coverRim: mask({ x: 89, y: 131, radius: 108 }, { coverSpill: picture('line', { height: 220, springy: false }) }),
  /** The part of the manhole cover that has to be rubbed. */
  coverMiddle: area({ x: 89, y: 131, width: 120, height: 220 }),
  painter: picture(
    { sorry: 'brush', keen: 'painterKeen', relieved: 'painterRelieved' },
    { x: -95, y: -245, life: 'breathe' },
  ),
  barrel: picture('barrel', { x: 120, y: -320 }),
  offer: picture('offer', { x: 60, y: -95, active: false }),
});

const STROKES = 6;

/** "Paint was spilt on the road. Clean it up." Rub both spills away with the finger: more paint is of no help. */
export class Level2_17 extends FirstLevel.on(scene) {
  openTouch() {
    const { mainSpill, coverSpill, coverMiddle, painter, barrel, offer } = this;
    for (const [spill, over] of [
      [mainSpill, mainSpill],
      [coverSpill, coverMiddle],
    ] as const) {
      const fade = (share: number) => {
        spill.opacity = 255 - 170 * share;
      };
      this.rub(
        this.node,
        STROKES,
        { over, axis: 'both', silent: true, when: () => spill.active, progress: fade },
        () => {
          spill.active = false;
          if (mainSpill.active || coverSpill.active) return;
          this.right({ x: 0, y: 87 });
          painter.picture = 'relieved';
        },
      );
    }
    stir(barrel);
    // A rub may begin on these two as well, so the level hears their touches too.
    this.decoy([painter, barrel], { on: 'tap', pass: true, afterWin: false }, (_touch, thing) => {
      thing.runIfIdle(wobble());
      this.react(painter, 'keen');
      this.showBriefly(offer);
    });
  }
}
