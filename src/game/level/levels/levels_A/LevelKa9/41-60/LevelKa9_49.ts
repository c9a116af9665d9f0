import { KaLevel, levelScene, mask, moveBy, picture } from '#kit';

const scene = levelScene('蜡烛烧完了，怎么继续看书？', {
  nextDoor: picture({ hidden: 'bg', revealed: 'light' }, { y: -20 }),
  wallFrame: mask({ width: 446, height: 590, y: -8 }, { wall: picture('wall', { anchorY: 0.565 }) }),
  boy: picture({ worried: 'role', reading: 'boyReading' }, { x: -95, y: -115 }),
  desk: picture('desk', { y: -262 }),
  candle: picture('candle', { x: 148, y: -172 }),
});

/** The y between which the wall slides in its frame. */
const WALL_Y = { min: -600, max: 10 };
/** The y at which the wall is low enough to let the light in. */
const DOWN_Y = -560;

/**
 * "The candle has burnt down. How can he go on reading?" Pull the wall all the way down: the neighbour's lamp is on.
 * In an old tale a poor boy bores a hole into the wall to read by such light.
 */
export class LevelKa9_49 extends KaLevel.on(scene) {
  openTouch() {
    const { nextDoor, wall, boy, candle } = this;
    const showWallIsLoose = () => wall.run(moveBy({ y: -14 }, 0.1), moveBy({ y: 14 }, 0.3));
    this.decoy([boy, candle]);
    this.drag(wall, {
      axis: 'y',
      within: ({ y }) => y > WALL_Y.min && y <= WALL_Y.max,
      moved: (touch) => {
        if (wall.y > DOWN_Y) return;
        this.put(wall, { y: -580 }, 0.2);
        nextDoor.picture = 'revealed';
        boy.picture = 'reading';
        this.right(touch, 2);
      },
      tap: showWallIsLoose,
      miss: 'stay',
    });
  }
}
