import { KaLevel, levelScene, mask, moveBy, picture } from '#kit';

const scene = levelScene('蜡烛烧完了，怎么继续看书？', {
  bg: picture(['bg', 'light'], { y: -20 }),
  house: mask({ width: 446, height: 590, y: -8 }, { wall: picture('wall', { anchorY: 0.565 }) }),
  role: picture(['role', 'reads'], { x: -95, y: -115 }),
  desk: picture('desk', { y: -262 }),
  candle: picture('candle', { x: 148, y: -172 }),
});

/** In the old tale a boy bores a hole into the wall, to read by his neighbour's light. Here all of it comes down. */
export class LevelKa9_49 extends KaLevel.on(scene) {
  openTouch() {
    const { bg, wall, role, candle } = this;
    this.decoy([role, candle]);
    this.drag(wall, {
      axis: 'y',
      within: ({ y }) => y > -600 && y <= 10,
      moved: (touch) => {
        if (wall.y > -560) return;
        this.put(wall, { y: -580 }, 0.2);
        bg.picture = 'light';
        role.picture = 'reads';
        this.right(touch, 2);
      },
      // It gives a little.
      tap: () => wall.run(moveBy({ y: -14 }, 0.1), moveBy({ y: 14 }, 0.3)),
      miss: 'stay',
    });
  }
}
