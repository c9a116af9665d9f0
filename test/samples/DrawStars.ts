/*
 * Builds a level in which one stroke has to pass through seven stars, while a tap on the moon is a
 * mistake. The stars are laid out from a table of positions, whose order is also the order in
 * which the finished figure is joined. `openTouch` hands them to `drawnSuitableGraphics`; on a
 * win, the callback lights them and draws the figure into a sketch of its own before it calls
 * `right`.
 */
import { sketch } from '#engine/scene';
import { levelScene, picture, wobble } from '#kit';
import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
import type { Plays } from '../table';

const dipper = [
  [-200, 210],
  [-115, 245],
  [-45, 180],
  [20, 120],
  [30, 20],
  [160, 10],
  [180, 115],
] as const;

const scene = levelScene('一笔连起北斗七星', {
  sky: picture('sky', { y: -40 }),
  moon: picture({ asleep: 'moon', woken: 'moonWoken' }, { x: 160, y: 270 }),
  figure: sketch(),
  graphicsCom: sketch({ lineWidth: 12, strokeColor: 0xfff2b0 }),
  stars: dipper.map(([x, y]) => picture({ dim: 'star', lit: 'starLit' }, { x, y, life: 'flicker' })),
});

/** "Join the seven stars in one stroke": `drawnSuitableGraphics`. The figure is drawn with `drawLine`. */
export class DrawStars extends WriteLevel_1.on(scene) {
  openTouch() {
    const { stars, moon, figure } = this;
    this.drawnSuitableGraphics({
      checkNodeArr: stars,
      winCallback: (event) => {
        for (const [i, star] of stars.entries()) {
          star.picture = 'lit';
          // The last star has no successor and is joined to itself: for i = 6, `stars[7]` is
          // undefined, and the line has no length.
          const next = stars[i + 1] ?? star;
          const ends = { prePointPos: star.position, currentPointPos: next.position };
          this.drawLine({ graphicsNode: figure, ...ends, strokeColor: 0xfff2b0, lineWidth: 6 });
        }
        this.right(event);
      },
    });
    this.clickError({
      elementNode: moon,
      stopPropagation: true,
      wrongCallback: () => {
        this.react(moon, 'woken');
        moon.run(wobble());
      },
    });
  }
}

/**
 * Two strokes that cover the seven stars between them don't win: in the second play star 3 stays
 * dim.
 */
export const plays: Plays = {
  'drag stars.0 via stars.1 stars.2 stars.3 stars.4 stars.5 stars.6, see stars.3 lit': 'tick won',
  'drag stars.0 via stars.1 stars.2 stars.3, drag stars.3 via stars.4 stars.5 stars.6, see stars.3 dim': '',
  'tap moon, see moon woken': 'click cross lost',
};
