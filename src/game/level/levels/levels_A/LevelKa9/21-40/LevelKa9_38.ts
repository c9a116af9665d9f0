import { area, hopTo, KaLevel, levelScene, moveBy, moveTo, picture, turnTo } from '#kit';

const scene = levelScene('小小熊躲在哪儿？', {
  hills: picture('hills', { y: -20 }),
  tree: picture('tree', { x: -144, y: 30 }),
  honey: picture('bear_honey', { x: -57, y: 16 }),
  cub: picture({ hiding: 'bear_2', found: 'cubFound' }, { x: 166, y: -214, rotation: 28 }),
  bear: picture({ sitting: 'bear_1', walking: 'bearWalking', eating: 'bearEating' }, { x: 116, y: -142 }),
  // The cub's ear peeps out inside the big bear's box, and needs an area in front of it to be touched.
  cubEar: area({ x: 212, y: -185, width: 80, height: 100 }),
});

/**
 * "Where is the little bear hiding?" Tap the honey, then the cub: it hides behind the big bear, who walks off to the
 * fallen pot. Tapping the ear that peeps out wins too.
 */
export class LevelKa9_38 extends KaLevel.on(scene) {
  openTouch() {
    const { honey, bear, cub, cubEar } = this;
    let honeyFell = false;
    const lureBearAway = () => {
      bear.picture = 'walking';
      // The cub has nobody to peep round any more, and stands upright.
      cub.run(turnTo(0, 0.6));
      bear.run(moveTo({ x: honey.x }, 1), () => {
        bear.picture = 'eating';
        honey.active = false;
      });
    };

    this.decoy(bear);
    this.touch([cub, cubEar], (touch) => {
      cub.z = 1;
      cub.picture = 'found';
      cub.rotation = 0;
      cub.run(hopTo({ x: 185, y: -245 }, 0.4, { height: 50, hops: 1 }));
      this.right(touch, 1.5);
    });
    this.touch(honey, { when: () => !honeyFell }, () => {
      honeyFell = true;
      honey.run(moveBy({ y: -286 }, 1), lureBearAway);
    });
  }
}
