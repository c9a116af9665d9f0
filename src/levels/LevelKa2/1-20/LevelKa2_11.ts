import { area, bob, eased, Ka1Level, levelScene, mask, picture, set, type Touch, turnBy, wait, wobble } from '#kit';

const scene = levelScene('钱不够了，怎么一次推倒四栋楼？', {
  hills: picture('hills', { y: -40 }),
  ground: mask(
    { y: -40, width: 506, height: 816 },
    {
      houses: ([1, 2, 3, 4] as const).map((k) =>
        picture(
          { standing: `house_${k}_1`, rubble: `house_${k}_2` },
          { x: 98 * k - 245, y: -175, anchorY: 0, springy: false },
        ),
      ),
    },
  ),
  beforeRow: area({ x: -312, y: -40, width: 230, height: 820 }),
  behindRow: area({ x: 312, y: -40, width: 230, height: 820 }),
  foreman: picture(
    { broke: 'foreman', cheering: 'foremanCheering', treated: 'foremanTreated', aghast: 'foremanAghast' },
    { x: -110, y: -325, life: 'breathe', emptyCorners: { upper: [75, 40] } },
  ),
  hut: picture('hut', { x: 172, y: -438, anchorY: 0, springy: false }),
  complaint: picture({ budget: 'budget', saved: 'saved', honey: 'honey', myHut: 'myHut' }, { x: 90, y: -272 }),
});

/** The seconds from the fall of one house to that of the next. */
const DOMINO = 0.2;
/** The units that a finger must cover to push a house, and in the empty space beside the row. */
const PUSH = 10;
const SWIPE = 30;

/**
 * "The money won't do. How do you bring down four houses at once?" Push the outermost one onto the others, as dominoes.
 * The foreman buys honey from what is left.
 */
export class LevelKa2_11 extends Ka1Level.on(scene) {
  openTouch() {
    const { houses, beforeRow, behindRow, foreman, hut, complaint } = this;
    let falling = false;
    const fall = (house: (typeof houses)[number], way: 1 | -1) => {
      const { x } = house;
      house.anchorX = way > 0 ? 1 : 0;
      house.x += (way * house.width) / 2;
      house.run(eased(turnBy(90 * way, 1), 'in'), set({ rotation: 0, anchorX: 0.5, x }), 'rubble');
    };
    /** Topples the houses from `first` to the end of the row: to the right if `way` is 1, else to the left. */
    const topple = (first: number, way: 1 | -1, touch: Touch) => {
      if (falling) return;
      falling = true;
      const row = way > 0 ? houses.slice(first) : houses.slice(0, first + 1).reverse();
      for (const [i, house] of row.entries()) this.after(DOMINO * i, () => fall(house, way));
      this.after(DOMINO * row.length, () => {
        if (row.length < houses.length) return this.wrong(touch, 1);
        this.right(touch, 3.3);
        foreman.run('cheering', wait(1.5), 'treated', bob(1));
        complaint.run('saved', wait(1.5), 'honey');
      });
    };

    this.oneChance();
    const when = () => !falling;
    // A press only clicks.
    this.touch([...houses, beforeRow, behindRow], { when }, () => {});
    this.touch(houses, { on: 'lift', silent: true, when }, (touch, house) => {
      if (Math.abs(touch.way.x) > PUSH) return topple(houses.indexOf(house), touch.way.x > 0 ? 1 : -1, touch);
      if (touch.event.phase === 'cancel') return;
      falling = true;
      house.picture = 'rubble';
      this.wrong(touch);
    });
    // This one isn't up for demolition.
    this.touch(hut, { when }, () => {
      hut.runIfIdle(wobble(2, 4));
      this.react(foreman, 'aghast', 1.5);
      this.react(complaint, 'myHut', 1.5);
    });
    this.touch(foreman, { when }, () => foreman.runIfIdle(bob(1)));
    this.touch([beforeRow, behindRow], { on: 'move', when }, (touch, side) => {
      if (Math.abs(touch.way.x) < SWIPE) return;
      topple(side === beforeRow ? 0 : houses.length - 1, touch.way.x > 0 ? 1 : -1, touch);
    });
  }
}
