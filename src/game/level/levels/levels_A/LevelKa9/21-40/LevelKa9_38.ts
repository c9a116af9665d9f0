import { area, KaLevel, levelScene, moveBy, moveTo, picture } from '#kit';

const scene = levelScene('小小熊躲在哪儿？', {
  hills: picture('hills', { y: -20 }),
  tree: picture('tree', { x: -125, y: 20 }),
  bear_honey: picture('bear_honey', { x: -125, y: 130 }),
  bear_2: picture(['bear_2', 'found'], { x: 130, y: -250 }),
  bear_1: picture(['bear_1', 'hungry', 'eating'], { x: 90, y: -120 }),
  ear: area({ x: 195, y: -250, width: 80, height: 130 }),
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
      this.right(touch, 1.5);
    });
    this.touch(bear_honey, { when: () => !fallen }, () => {
      fallen = true;
      bear_honey.run(moveBy({ y: -400 }, 1), () => {
        bear_1.picture = 'hungry';
        bear_1.run(moveTo({ x: bear_honey.x }, 1), () => {
          bear_1.picture = 'eating';
          bear_honey.active = false;
        });
      });
    });
  }
}
