import { area, KaLevel, levelScene, mask, moveBy, moveTo, picture, stir, turnBy, wobble } from '#kit';

const scene = levelScene('小鱼仗着水多不上钩，怎么钓到它？', {
  shore: picture('shore', { y: -40 }),
  mountain: picture('mountain', { y: -40 }),
  cat: picture({ bored: 'cat', delighted: 'catDelighted' }, { x: -38, y: 20, life: 'breathe' }),
  // The mask keeps the falling water from running out over the card's lower edge.
  lake: mask({ y: -40, width: 510, height: 816 }, { water: picture('water', { springy: false }) }),
  lakeSurface: area({ y: -270, width: 510, height: 350 }),
  fishHook: area({ x: 66, y: -185, width: 20, height: 20 }),
  fish1: picture({ swimming: 'fish1', ashore: 'fish1Ashore' }, { x: -165, y: -375, life: 'float' }),
  fish2: picture({ swimming: 'fish2', ashore: 'fish2Ashore' }, { x: 175, y: -250, life: 'float' }),
  fish3: picture({ swimming: 'fish3', ashore: 'fish3Ashore' }, { x: 90, y: -385, life: 'float' }),
  remark: picture({ none: null, refusal: 'refusal', tooSlow: 'tooSlow', surrender: 'surrender' }, { x: 75, y: -60 }),
});

/** The units by which the water gives way to a slow finger. */
const GIVES_WAY = 50;

/**
 * "With so much water around, the fish won't bite. How can they be caught?" Sweep the water down and away: on dry land
 * a fish is glad of the hook.
 */
export class LevelKa6_14 extends KaLevel.on(scene) {
  openTouch() {
    const { cat, water, lakeSurface, fishHook, fish1, fish2, fish3, remark } = this;
    stir(cat);
    this.drag([fish1, fish2, fish3], {
      missed: (_touch, fish) => {
        this.react(remark, 'refusal');
        fish.runIfIdle(wobble());
      },
    });

    this.touch(lakeSurface, 'move', ({ way }) => {
      this.put(water, { y: -Math.min(GIVES_WAY, Math.max(0, -way.y / 3)) });
    });
    this.touch(lakeSurface, 'lift', () => {
      if (water.y < 0) this.react(remark, 'tooSlow');
      this.put(water, { y: 0 }, 0.2);
    });
    this.touch(lakeSurface, 'taken', () => this.put(water, { y: 0 }));
    this.swipe(lakeSurface, 'down', 10, (touch) => {
      this.right(touch, 2);
      water.run(moveBy({ y: -600 }, 1));
      fish2.run(moveTo(fishHook, 0.5), turnBy(90, 0.5));
      fish2.picture = 'ashore';
      for (const fish of [fish1, fish3]) {
        fish.picture = 'ashore';
        fish.run(moveTo({ y: -400 }, 0.6), wobble(3, 4));
      }
      cat.picture = 'delighted';
      remark.picture = 'surrender';
    });
  }
}
