import { KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('窗外有鬼，好可怕！怎么办？', {
  bg: picture('bg', { y: -20 }),
  mask: picture('mask', { y: -20 }),
  window: picture('window', { x: 8, y: 95 }),
  fruit: picture('fruit', { x: 8, y: 92 }),
  bars: picture('bars', { x: 8, y: 103 }),
  curtain: picture(['curtain_1', 'curtain_2'], { y: 100 }, { role_2: picture('role_2', { y: 18 }) }),
  rod: picture('rod', { y: 300 }),
  role_1: picture(['role_1', 'role_3'], { y: -210 }),
});

/** Draw the curtain with one sweep: the ghost is a bowl of fruit in the moonlight. */
export class LevelKa9_17 extends KaLevel.on(scene) {
  openTouch() {
    const { bg, mask, curtain, role_1, role_2 } = this;
    this.decoy(bg);
    // A slow pull moves it a little, and it falls back.
    this.touch(curtain, 'move', ({ way }) => {
      curtain.x = Math.max(-20, Math.min(way.x / 2, 20));
    });
    this.touch(curtain, 'lift', (touch) => {
      this.put(curtain, { x: 0 }, 0.2);
      this.wrong(touch);
    });
    this.swipe(curtain, 'x', 5, (touch) => {
      curtain.x = 0;
      curtain.picture = 'curtain_2';
      mask.active = false;
      role_2.active = false;
      role_1.picture = 'role_3';
      this.right(touch, 2);
    });
  }
}
