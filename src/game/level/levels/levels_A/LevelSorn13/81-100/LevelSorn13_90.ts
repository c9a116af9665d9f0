import { levelScene, picture, pulse, Sorn13Level, shield, wobble } from '#kit';

const scene = levelScene('下面哪种颜色最多？', {
  panel: picture('panel', { y: 40 }),
  circles: [1, 2, 3, 4, 5, 6, 7, 8, 1].map((colour, i) =>
    picture(`circle${colour}`, { x: 138 * (i % 3) - 138, y: 178 - 138 * Math.floor(i / 3), life: 'breathe' }),
  ),
  modest: picture('modest', { active: false }),
  page: picture('page', { y: -320, active: false, life: 'breathe' }),
});

/** "Which colour is there most of?" That of the page: touch it anywhere beside the panel. */
export class LevelSorn13_90 extends Sorn13Level.on(scene) {
  openTouch() {
    const { panel, circles, modest, page } = this;
    shield(panel);
    this.decoy(circles, 'release', (_touch, circle) => {
      circle.runIfIdle(wobble());
      modest.position = { x: 0.6 * circle.x, y: circle.y + 65 };
      this.showBriefly(modest);
    });
    this.touch(this.node, { on: 'release', afterWin: false }, (touch) => {
      this.right(touch);
      page.active = true;
      page.run(pulse());
    });
  }
}
