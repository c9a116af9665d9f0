import { area, hopTo, KaLevel, levelScene, moveBy, moveTo, picture, turnTo } from '#kit';

const scene = levelScene('小小熊躲在哪儿？', {
  hills: picture('hills', { y: -20 }),
  tree: picture('tree', { x: -144, y: 30 }),
  bear_honey: picture('bear_honey', { x: -57, y: 16 }),
  bear_2: picture(['bear_2', 'found'], { x: 166, y: -214, rotation: 28 }),
  bear_1: picture(['bear_1', 'hungry', 'eating'], { x: 116, y: -142 }),
  ear: area({ x: 212, y: -185, width: 80, height: 100 }),
});

/** The big bear stands in front of it, and goes where the honey is. */
export class LevelKa9_38 extends KaLevel.on(scene) {
  openTouch() {
    const { bear_honey, bear_1, bear_2, ear } = this;
    let fallen = false;
    this.decoy(bear_1);
    this.touch([bear_2, ear], (touch) => {
      bear_2.z = 1;
      bear_2.picture = 'found';
      bear_2.rotation = 0;
      bear_2.run(hopTo({ x: 185, y: -245 }, 0.4, { height: 50, hops: 1 }));
      this.right(touch, 1.5);
    });
    this.touch(bear_honey, { when: () => !fallen }, () => {
      fallen = true;
      bear_honey.run(moveBy({ y: -286 }, 1), () => {
        bear_1.picture = 'hungry';
        // No need to lean out any more.
        bear_2.run(turnTo(0, 0.6));
        bear_1.run(moveTo({ x: bear_honey.x }, 1), () => {
          bear_1.picture = 'eating';
          bear_honey.active = false;
        });
      });
    });
  }
}
