import { levelScene, type Point, picture, pulse, Sorn13Level, show, wait, wobble } from '#kit';

const scene = levelScene('下面哪种颜色最多？', {
  panel: picture('panel', { y: 40 }),
  circles: [1, 2, 3, 4, 5, 6, 7, 8, 1].map((colour, i) =>
    picture(
      { own: `circle${colour}`, copied: 'copied' },
      { x: 138 * (i % 3) - 138, y: 178 - 138 * Math.floor(i / 3), life: 'breathe' },
    ),
  ),
  remark: picture({ none: null, ball: 'ballModest', board: 'boardModest' }),
  page: picture('page', { y: -320, active: false, life: 'breathe' }),
});

/** The radius of a ball. The corners of its picture show the white board. */
const RADIUS = 66;

/**
 * "Which colour is there most of?" That of the page: touch it anywhere beside the panel. Then all the balls want to be
 * of that colour too.
 */
export class LevelSorn13_90 extends Sorn13Level.on(scene) {
  openTouch() {
    const { panel, circles, remark, page } = this;
    const say = (look: 'ball' | 'board', { x, y }: Point) => {
      remark.position = { x: 0.6 * x, y: y + 65 };
      this.react(remark, look);
    };
    const touchBoard = (touch: Point) => say('board', touch);
    this.touch(panel, { on: 'release', silent: true }, touchBoard);
    this.touch(circles, { on: 'release', silent: true }, (touch, circle) => {
      if (Math.hypot(touch.x - circle.x, touch.y - circle.y) > RADIUS) return touchBoard(touch);
      this.wrong(touch, 'click');
      circle.runIfIdle(wobble());
      say('ball', circle);
    });
    this.touch(this.node, 'release', (touch) => {
      this.right(touch, 2.8);
      page.run(show(), pulse());
      for (const [i, circle] of circles.entries()) circle.run(wait(0.6 + 0.15 * i), 'copied');
    });
  }
}
