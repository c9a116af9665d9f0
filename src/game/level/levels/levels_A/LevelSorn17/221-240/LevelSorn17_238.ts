import { levelScene, picture, SornLevel, turnTo } from '#kit';

const scene = levelScene('哪只鞋增高最多？', {
  shelves: [195, -45, -315].map((y) => picture('shelf', { y })),
  lowShoes: [
    picture('shoe1', { x: -170, y: 259 }),
    picture('shoe2', { x: 170, y: 286 }),
    picture('shoe3', { x: -170, y: 5 }),
    picture('shoe5', { x: 170, y: 26 }),
    picture('shoe6', { x: 170, y: -232 }),
  ],
  fallenShoe: picture('shoe4', { y: -236, rotation: 90 }),
});

/** How far beyond the left edge of the screen the middle of the fallen shoe starts, in units. */
const BEYOND_EDGE = 115;

/** "Which shoe makes you tallest?" Pull the fallen shoe into view and tap it: its heel reaches far off the screen. */
export class LevelSorn17_238 extends SornLevel.on(scene) {
  openTouch() {
    const { lowShoes, fallenShoe } = this;
    const halfWidth = this.node.width / 2;
    fallenShoe.x = -halfWidth - BEYOND_EDGE;
    let pulled = false;

    this.decoy(lowShoes, 'tap');
    // Any pull counts, even one that the shoe doesn't follow.
    this.touch(fallenShoe, 'move', () => {
      pulled = true;
    });
    this.drag(fallenShoe, {
      within: ({ x, y }) => x >= fallenShoe.startPos.x && x <= halfWidth && Math.abs(y) <= this.node.height / 2,
      miss: 'stay',
      tap: (touch) => {
        this.play('click');
        if (!pulled) return this.wrong(touch);
        this.right(touch);
        fallenShoe.run(turnTo(0, 0.4));
        this.put(fallenShoe, { x: 0, y: -44 }, 0.4);
      },
    });
  }
}
