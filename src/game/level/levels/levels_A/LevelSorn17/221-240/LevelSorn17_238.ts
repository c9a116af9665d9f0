import { levelScene, picture, SornLevel, turnTo } from '#kit';

const scene = levelScene('哪只鞋增高最多？', {
  shelves: [195, -45, -315].map((y) => picture('shelf', { y })),
  shoe1: picture('shoe1', { x: -170, y: 259 }),
  shoe2: picture('shoe2', { x: 170, y: 286 }),
  shoe3: picture('shoe3', { x: -170, y: 5 }),
  shoe5: picture('shoe5', { x: 170, y: 26 }),
  shoe6: picture('shoe6', { x: 170, y: -232 }),
  shoe4: picture('shoe4', { y: -236, rotation: 90 }),
});

/** The heel of the one that has fallen over reaches far off the screen. */
export class LevelSorn17_238 extends SornLevel.on(scene) {
  openTouch() {
    const { shoe1, shoe2, shoe3, shoe4, shoe5, shoe6 } = this;
    const edge = -this.node.width / 2;
    shoe4.x = edge - 115;
    let seen = false;

    this.decoy([shoe1, shoe2, shoe3, shoe5, shoe6], 'tap');
    // Any pull counts, also one that the shoe doesn't follow.
    this.touch(shoe4, 'move', () => {
      seen = true;
    });
    this.drag(shoe4, {
      within: ({ x, y }) => x >= shoe4.startPos.x && x <= -edge && Math.abs(y) <= this.node.height / 2,
      miss: 'stay',
      tap: (touch) => {
        this.play('click');
        if (!seen) {
          this.wrong(touch);
          return;
        }
        this.right(touch);
        shoe4.run(turnTo(0, 0.4));
        this.put(shoe4, { x: 0, y: -44 }, 0.4);
      },
    });
  }
}
