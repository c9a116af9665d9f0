import { KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('窗外有鬼，好可怕！怎么办？', {
  bedroom: picture('bg', { y: -20 }),
  darkness: picture('darkness', { y: -20 }),
  window: picture('window', { x: 8, y: 95 }),
  fruit: picture('fruit', { x: 8, y: 92 }),
  bars: picture('bars', { x: 8, y: 103 }),
  curtain: picture({ closed: 'curtain_1', open: 'curtain_2' }, { y: 100 }, { ghost: picture('role_2', { y: 18 }) }),
  rod: picture('rod', { y: 300 }),
  boy: picture({ scared: 'role_1', laughing: 'role_3' }, { y: -210 }),
});

/** A sideways step of the finger opens the curtain if it is longer than this, in units. */
const SWIPE_STEP = 5;
/** How far a slow pull moves the curtain to either side, in units. */
const SWAY = 20;

/**
 * "A ghost at the window, how scary! What now?" Swipe the curtain aside: the ghost is only the shadow of some fruit in
 * the moonlight.
 */
export class LevelKa9_17 extends KaLevel.on(scene) {
  openTouch() {
    const { bedroom, darkness, curtain, ghost, boy } = this;
    this.decoy(bedroom);
    // A slow pull moves the curtain a little, and it falls back when the finger lifts.
    this.touch(curtain, 'move', ({ way }) => {
      curtain.x = Math.max(-SWAY, Math.min(way.x / 2, SWAY));
    });
    this.touch(curtain, 'lift', (touch) => {
      this.put(curtain, { x: 0 }, 0.2);
      this.wrong(touch);
    });
    this.swipe(curtain, 'x', SWIPE_STEP, (touch) => {
      curtain.x = 0;
      curtain.picture = 'open';
      darkness.active = false;
      ghost.active = false;
      boy.picture = 'laughing';
      this.right(touch, 2);
    });
  }
}
