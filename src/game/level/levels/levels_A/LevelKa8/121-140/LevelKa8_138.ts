import { hopBy, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('图里什么最重？', {
  bg: picture('bg', { y: -20 }),
  tree: picture('tree', { x: -120, y: 95 }),
  fruit: picture('fruit', { x: -130, y: -250 }),
  tangerine: picture(['tangerine', 'tangerine_2'], { x: 120, y: -245 }),
});

/** 大橘为重: the big tangerine weighs most, as the saying sounds. */
export class LevelKa8_138 extends KaLevel.on(scene) {
  openTouch() {
    const { bg, tree, fruit, tangerine } = this;
    this.decoy(bg);
    this.touch(tangerine, () => {
      this.right(tangerine, 1.5);
      tangerine.picture = 'tangerine_2';
      tangerine.run(hopBy({}, 0.4, { height: 60, hops: 1 }), () => {
        for (const thing of [tree, fruit]) thing.run(hopBy({}, 0.4, { height: 40, hops: 1 }));
      });
    });
  }
}
