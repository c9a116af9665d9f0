import { KaLevel, levelScene, picture } from '#kit';

/** Where the head is when the neck has its full length, and how much of it each unit below takes away. */
const TOP = 200;
const SHORTER = 0.0035;
const START = 40;

const scene = levelScene('长颈鹿够不到树叶，怎么办？', {
  savanna: picture('savanna', { y: -20 }),
  tree: picture('tree', { x: 114, y: 54 }),
  giraffe_2: picture('giraffe_2', { x: -59, y: -86, anchorY: 0, scaleY: 1 - (TOP - START) * SHORTER }),
  giraffe_3: picture('giraffe_3', { x: -119, y: -175 }),
  giraffe_1: picture(['giraffe_1', 'full'], { x: -49, y: START }),
});

/** Its neck has only to be pulled out. */
export class LevelKa9_44 extends KaLevel.on(scene) {
  openTouch() {
    const { tree, giraffe_1: head, giraffe_2: neck, giraffe_3: body } = this;
    this.decoy([tree, neck, body]);
    this.drag(head, {
      axis: 'y',
      within: ({ y }) => y > 24 && y < 250,
      moved: (touch) => {
        neck.scaleY = 1 - (TOP - head.y) * SHORTER;
        if (head.y < TOP) return;
        head.picture = 'full';
        this.right(touch, 2);
      },
      miss: 'stay',
    });
  }
}
