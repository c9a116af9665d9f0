import { area, bob, hopTo, levelScene, meetAlone, picture, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('奶奶一条鱼也没钓着，帮帮她！', {
  lake: picture('lake', { y: -40 }),
  rods: [picture('rod', { x: -190, y: 41 }), picture('rod', { x: 55, y: 41 })],
  grandma: picture({ sad: 'girl_1', happy: 'girl_2' }, { x: -95, y: 90, life: 'breathe' }),
  hug: picture('hug', { x: 15, y: 90, active: false, life: 'breathe' }),
  grandpa: picture('boy', { x: 150, y: 90, life: 'breathe' }),
  farWater: picture('water_1', { y: -40 }),
  basket: picture('kep_1', { x: -85, y: -45 }),
  fullBasket: picture('kep_2', { x: 180, y: -65 }),
  fish: picture('fish', { x: 60, y: -310, life: 'float' }),
  firstGrip: area({ x: 60, y: -310, width: 160, height: 130 }),
  nearWater: picture('water_2', { y: -40 }),
  teasing: picture('teasing', { x: -95, y: -215, active: false }),
  mine: picture('mine', { x: 135, y: 290, active: false }),
});

/** Where the fish swims once it has slipped out of the player's fingers. */
const ESCAPE = { x: -110, y: -310 };

/**
 * "Grandma hasn't caught a single fish. Help her!" No rod is needed: take the fish out of the water, and drop it into the
 * basket in front of her. It slips away from the first grip.
 */
export class LevelKa12_94 extends WriteLevel.on(scene) {
  openTouch() {
    const { grandma, hug, grandpa, rods, fullBasket, basket, fish, firstGrip, teasing, mine } = this;
    const tease = () => {
      this.showBriefly(teasing);
      fish.runIfIdle(wobble());
    };

    this.clickTarget({
      elementNode: firstGrip,
      stopPropagation: true,
      endType: 'none',
      startCallback: () => {
        firstGrip.active = false;
        fish.startPos = ESCAPE;
        fish.run(hopTo(ESCAPE, 0.45, { height: 130 }), () => this.showBriefly(teasing));
      },
    });
    this.clickError({ elementNode: grandma });
    for (const thing of [basket, ...rods]) {
      stir(thing);
      this.clickError({ elementNode: thing, wrongCallback: tease });
    }
    stir(fullBasket);
    this.clickError({ elementNode: fullBasket });
    this.clickTarget({ elementNode: fullBasket, endType: 'none', startCallback: () => this.showBriefly(mine) });
    this.clickTarget({
      elementNode: grandpa,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(grandpa, grandma),
      endCallback: () => {
        hug.active = true;
        grandpa.active = false;
        rods[1]!.active = false;
      },
    });
    this.clickTarget({
      elementNode: fish,
      orBring: basket,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(fish, basket),
      endCallback: () => {
        fish.position = { x: basket.x, y: basket.y + 20 };
        this.right(fish, 1.5);
        firstGrip.active = false;
        grandma.picture = 'happy';
        grandma.run(bob(2));
      },
    });
  }
}
