import {
  area,
  bob,
  hide,
  hopTo,
  levelScene,
  meetAlone,
  middleOf,
  type Node,
  picture,
  set,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('奶奶一条鱼也没钓着，帮帮她！', {
  lake: picture('lake', { y: -40 }),
  rods: [picture('rod', { x: -190, y: 41 }), picture('rod', { x: 55, y: 41 })],
  grandma: picture({ sad: 'girl_1', pouting: 'grandmaPouting', happy: 'girl_2' }, { x: -95, y: 90, life: 'breathe' }),
  besideHer: area({ x: -75, y: 90, width: 190, height: 280 }),
  hug: picture('hug', { x: 15, y: 90, active: false, life: 'breathe' }),
  grandpa: picture({ proud: 'boy', robbed: 'boyRobbed', smitten: 'boySmitten' }, { x: 150, y: 90, life: 'breathe' }),
  farWater: picture('water_1', { y: -40 }),
  floats: [-221, 24].map((x) => picture('float', { x, y: -182, life: 'float' })),
  basket: picture({ roomy: 'kep_1', crowded: 'kepCrowded' }, { x: -85, y: -45 }),
  fullBasket: picture({ full: 'kep_2', empty: 'kep_3' }, { x: 180, y: -65 }),
  fish: picture(
    { sly: 'fish', spitting: 'fishSpitting', caught: 'fishCaught' },
    { x: 60, y: -310, life: 'float' },
    { teasing: picture('teasing', { x: 30, y: 95, active: false }) },
  ),
  deserter: picture('deserter', { x: 180, y: -50, active: false }),
  nearWater: picture('water_2', { y: -40 }),
  mine: picture({ boasting: 'mine', robbed: 'robbed', hooked: 'hooked' }, { x: 135, y: 290, active: false }),
});

/** Where Grandpa's words stand when he sits in the basket. */
const BESIDE_BASKET = { x: 130, y: 105 };

/**
 * "Grandma hasn't caught a single fish. Help her!" No rod is needed, for the fish only spits out the hook: take it out
 * of the water, and drop it into the basket in front of her. Then Grandpa's fish wants to go there too, and Grandpa
 * after it.
 */
export class LevelKa12_94 extends WriteLevel.on(scene) {
  openTouch() {
    const { grandma, besideHer, hug, grandpa, rods, floats, fullBasket, basket, fish, deserter, teasing, mine } = this;
    const tease = () => {
      this.showBriefly(teasing);
      fish.runIfIdle(wobble());
    };

    /** The fish leaps at the float of the rod, spits the hook out, and swims home. */
    const nibble = (rod: Node) => {
      if (fish.busy) return;
      fish.run(
        hopTo({ x: rod.x + 60, y: -205 }, 0.35, { height: 60 }),
        () => {
          this.react(fish, 'spitting', 1.2);
          this.showBriefly(teasing);
        },
        wait(1.2),
        hopTo(fish.startPos, 0.35, { height: 60 }),
      );
    };
    this.clickError({ elementNode: grandma, wrongCallback: () => this.react(grandma, 'pouting') });
    this.clickError({ elementNode: basket, wrongCallback: tease });
    for (const [i, rod] of rods.entries()) {
      this.clickError({ elementNode: rod, wrongCallback: () => nibble(rod) });
      floats[i]!.on('start', () => nibble(rod));
    }
    this.clickError({ elementNode: fullBasket, wrongCallback: () => this.showBriefly(mine) });
    this.clickTarget({
      elementNode: grandpa,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(grandpa, besideHer),
      endCallback: () => {
        hug.active = true;
        grandpa.active = false;
        rods[1]!.active = false;
        floats[1]!.active = false;
      },
    });
    this.clickTarget({
      elementNode: fish,
      startCallback: () => fish.stopRuns(),
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      // The basket's picture leaves room for Grandpa's head.
      crashResultFun: () => meetAlone(fish, middleOf(basket, 0.9, 0.7)),
      wrongCallback: tease,
      endCallback: () => {
        fish.position = { x: basket.x - 30, y: basket.y + 20 };
        this.right(fish, 3.2);
        fish.picture = 'caught';
        grandma.run('happy', bob(2));
        fullBasket.run(wait(0.5), 'empty');
        deserter.run(wait(0.5), show(), hopTo({ x: basket.x + 48, y: basket.y + 30 }, 0.6, { height: 130 }));
        if (!grandpa.active) return;
        // Grandpa goes after his fish.
        grandpa.run(
          wait(0.5),
          'robbed',
          wait(1.2),
          'smitten',
          hopTo({ x: basket.x, y: 60 }, 0.5, { height: 90 }),
          hide(),
        );
        for (const thing of [rods[1]!, floats[1]!]) thing.run(wait(1.7), hide());
        basket.run(wait(2.2), 'crowded');
        mine.run(wait(0.5), 'robbed', show(), wait(1.2), hide(), wait(0.5), 'hooked', set(BESIDE_BASKET), show());
      },
    });
  }
}
