import { area, bob, KaLevel, levelScene, mask, moveBy, moveTo, picture, stir, wobble } from '#kit';

const scene = levelScene('懒虫们赖在被窝里，怎么钓起来？', {
  bedroom: picture('bedroom', { y: -40 }),
  wardrobe: picture('mountain', { y: -40 }),
  pig: picture({ asleep: 'fish1', up: 'pigUp' }, { x: -155, y: -252, life: 'breathe' }),
  dog: picture({ asleep: 'fish3', up: 'dogUp' }, { x: 155, y: -252, life: 'breathe' }),
  sheep: picture({ asleep: 'fish2', up: 'sheepUp' }, { x: 0, y: -252, life: 'breathe' }),
  cat: picture({ bored: 'cat', delighted: 'catDelighted' }, { x: -38, y: 170, life: 'breathe' }),
  // The mask keeps the falling quilt from running out over the card's lower edge.
  bed: mask({ y: -40, width: 510, height: 816 }, { quilt: picture('water', { springy: false }) }),
  quiltArea: area({ y: -348, width: 510, height: 200 }),
  bunHook: area({ x: 79, y: 20, width: 20, height: 20 }),
  remark: picture({ none: null, refusal: 'refusal', tooSlow: 'tooSlow', surrender: 'surrender' }, { x: -80, y: -70 }),
});

/** The units by which the quilt gives way to a slow finger. */
const GIVES_WAY = 50;

/**
 * "The lazybones won't leave their bed. How can they be fished out?" Sweep the quilt down and away: without it, breakfast
 * on a hook is the better choice.
 */
export class LevelKa6_14 extends KaLevel.on(scene) {
  openTouch() {
    const { cat, quilt, quiltArea, bunHook, pig, sheep, dog, remark } = this;
    stir(cat);
    this.drag([pig, sheep, dog], {
      missed: (_touch, sleeper) => {
        this.react(remark, 'refusal');
        sleeper.runIfIdle(wobble());
      },
    });

    this.touch(quiltArea, 'move', ({ way }) => {
      this.put(quilt, { y: -Math.min(GIVES_WAY, Math.max(0, -way.y / 3)) });
    });
    this.touch(quiltArea, 'lift', () => {
      if (quilt.y < 0) this.react(remark, 'tooSlow');
      this.put(quilt, { y: 0 }, 0.2);
    });
    this.touch(quiltArea, 'taken', () => this.put(quilt, { y: 0 }));
    this.swipe(quiltArea, 'down', 10, (touch) => {
      this.right(touch, 2);
      quilt.run(moveBy({ y: -600 }, 1));
      sheep.run(moveTo({ x: bunHook.x, y: bunHook.y - 156 }, 0.5));
      for (const sleeper of [pig, sheep, dog]) sleeper.picture = 'up';
      for (const sleeper of [pig, dog]) sleeper.run(bob(2));
      cat.picture = 'delighted';
      remark.picture = 'surrender';
    });
  }
}
