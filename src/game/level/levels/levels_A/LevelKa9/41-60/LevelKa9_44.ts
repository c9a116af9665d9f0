import { KaLevel, levelScene, picture } from '#kit';

/** The y of the head at the start. */
const START_Y = 40;
/** The y at which the head reaches the leaves, and the neck has the full length of its picture. */
const LEAVES_Y = 200;
/** The y between which the head can be pulled. */
const HEAD_Y = { min: 24, max: 250 };
/** How much of its scale the neck loses for each unit that the head is below the leaves. */
const SHRINK_PER_UNIT = 0.0035;

/** The `scaleY` with which the neck reaches a head at this y. */
const neckScale = (headY: number) => 1 - (LEAVES_Y - headY) * SHRINK_PER_UNIT;

const scene = levelScene('长颈鹿够不到树叶，怎么办？', {
  savanna: picture('savanna', { y: -20 }),
  tree: picture('tree', { x: 114, y: 54 }),
  neck: picture('giraffe_2', { x: -59, y: -86, anchorY: 0, scaleY: neckScale(START_Y) }),
  body: picture('giraffe_3', { x: -119, y: -175 }),
  head: picture({ hungry: 'giraffe_1', chewing: 'headChewing' }, { x: -49, y: START_Y }),
});

/** "The giraffe can't reach the leaves. What now?" Pull its head up: its neck is far too short, and stretches. */
export class LevelKa9_44 extends KaLevel.on(scene) {
  openTouch() {
    const { tree, head, neck, body } = this;
    this.decoy([tree, neck, body]);
    this.drag(head, {
      axis: 'y',
      within: ({ y }) => y > HEAD_Y.min && y < HEAD_Y.max,
      moved: (touch) => {
        neck.scaleY = neckScale(head.y);
        if (head.y < LEAVES_Y) return;
        head.picture = 'chewing';
        this.right(touch, 2);
      },
      miss: 'stay',
    });
  }
}
