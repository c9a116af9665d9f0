import { hopBy, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('图里什么最重？', {
  bg: picture('bg', { y: -20 }),
  elephant: picture('elephant', { x: 130, y: 110 }),
  missing: picture('missing', { x: 5, y: -69, active: false }),
  tree: picture('tree', { x: -124, y: 118 }),
  fruit: picture('fruit', { x: -140, y: -250 }),
  tangerine: picture(['tangerine', 'tangerine_2'], { x: 112, y: -255 }),
});

/** 大橘为重: the big tangerine weighs most, as the saying sounds. */
export class LevelKa8_138 extends KaLevel.on(scene) {
  openTouch() {
    const { bg, elephant, missing, tree, fruit, tangerine } = this;
    this.decoy(bg);
    this.touch(tangerine, () => {
      this.right(tangerine, 1.5);
      tangerine.picture = 'tangerine_2';
      missing.active = true;
      tangerine.run(hopBy({}, 0.4, { height: 60, hops: 1 }), () => {
        for (const thing of [elephant, tree, fruit]) thing.run(hopBy({}, 0.4, { height: 40, hops: 1 }));
      });
    });
  }
}
