import { area, KaLevel, levelScene, meet, picture } from '#kit';

const scene = levelScene('移动黑洞，吞掉所有星星', {
  space: picture('space', { y: -20 }),
  stars: [
    [-180, 220],
    [-70, 90],
    [70, 230],
    [180, 60],
    [-170, -60],
  ].map(([x = 0, y = 0]) => picture('star', { x, y })),
  hole: picture('hole', { x: 60, y: -210 }, { core: area({ y: -22, width: 60, height: 44 }) }),
});

/** Nothing can go wrong here. */
export class LevelKa9_3 extends KaLevel.on(scene) {
  openTouch() {
    const { stars, hole, core } = this;
    this.drag(hole, {
      moved: (touch) => {
        for (const star of stars) if (star.active && meet(star, core)) star.active = false;
        if (stars.every((star) => !star.active)) this.right(touch, 1.55);
      },
      miss: 'stay',
    });
  }
}
