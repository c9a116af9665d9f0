import { hopBy, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('图里什么最重？', {
  hills: picture('bg', { y: -20 }),
  elephant: picture('elephant', { x: 130, y: 110 }),
  missingWord: picture('missingWord', { x: 5, y: -69, active: false }),
  tree: picture('tree', { x: -124, y: 118 }),
  melon: picture('fruit', { x: -140, y: -250 }),
  tangerine: picture({ plain: 'tangerine', mighty: 'tangerineMighty' }, { x: 112, y: -255 }),
});

/**
 * "What in the picture weighs most?" Tap the tangerine: the signpost's saying, "the big picture weighs most", has a gap
 * at a word that sounds like "tangerine" in Chinese.
 */
export class LevelKa8_138 extends KaLevel.on(scene) {
  openTouch() {
    const { hills, elephant, missingWord, tree, melon, tangerine } = this;
    const shakeGround = () => {
      for (const thing of [elephant, tree, melon]) thing.run(hopBy({}, 0.4, { height: 40, hops: 1 }));
    };
    this.decoy(hills);
    this.touch(tangerine, () => {
      this.right(tangerine, 1.5);
      tangerine.picture = 'mighty';
      missingWord.active = true;
      tangerine.run(hopBy({}, 0.4, { height: 60, hops: 1 }), shakeGround);
    });
  }
}
