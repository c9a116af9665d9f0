import { bob, levelScene, type Node, offer, picture, SornLevel, show, stir, type Touch, wait, wobble } from '#kit';

const scene = levelScene('全都切开看看，哪个水果最好吃？', {
  garden: picture('garden', { y: -40 }),
  farmer: picture(
    { pondering: 'farmer', shrugging: 'farmerShrugging', shocked: 'farmerShocked', delighted: 'farmerDelighted' },
    { y: 45, life: 'breathe' },
  ),
  table: picture('table', { y: -335 }),
  apple: picture({ whole: 'apple1', cut: 'apple2', packed: 'applePacked' }, { x: -166, y: -169 }),
  watermelon: picture({ whole: 'watermelon1', cut: 'watermelon2' }, { y: -149 }),
  pear: picture({ whole: 'pear1', cut: 'pear2' }, { x: 166, y: -150 }),
  here: picture('here', { x: -146, y: -22, active: false }),
  noHere: picture('noHere', { x: 92, y: -22, active: false }),
  choose: picture('choose', { y: 290, active: false }),
  moving: picture('moving', { x: -132, y: -22, active: false }),
});

/** How far up or down a stroke must go to cut a fruit, in units. */
const CUT = 100;
/** The height of the empty room above and below each fruit, where a stroke may begin, in units. */
const ROOM = 40;
/** Whether something at the height `y` is on the fruit itself, not in the room above or below it. */
const isOn = (fruit: Node, y: number) => Math.abs(y - fruit.y) <= fruit.height / 2 - ROOM;

/** "Cut them all open: which fruit tastes best?" Slice all three, then tap the spotty pear: only it has no worm. */
export class LevelSorn17_265 extends SornLevel.on(scene) {
  openTouch() {
    const { farmer, apple, watermelon, pear, here, noHere, choose, moving } = this;
    const fruits = [apple, watermelon, pear];
    const allCut = () => fruits.every((one) => one.picture === 'cut');

    const cutOpen = (fruit: (typeof fruits)[number]) => {
      if (fruit.picture === 'cut') return;
      fruit.picture = 'cut';
      if (allCut()) this.showBriefly(choose, 4);
      if (fruit === pear) return;
      this.react(farmer, 'shocked');
      this.showBriefly(fruit === apple ? here : noHere, 3);
    };
    const pickPear = (touch: Touch) => {
      this.right(touch, 2.4);
      farmer.run('delighted', bob());
      // Now the worm knows, too, which one is best.
      apple.run(wait(0.8), 'packed');
      moving.run(wait(1.3), show());
    };

    for (const fruit of fruits) stir(fruit, 8);
    this.touch(fruits, { on: 'lift', silent: true }, ({ y, way }, fruit) => {
      const start = y - way.y;
      const leadsOver = isOn(fruit, start) || (fruit.y - start) * way.y > 0;
      if (leadsOver && Math.abs(way.y) >= CUT) cutOpen(fruit);
    });
    this.touch(farmer, { silent: true }, () => this.react(farmer, 'shrugging'));
    this.touch(fruits, 'tap', (touch, fruit) => {
      if (!isOn(fruit, touch.y)) return;
      if (fruit === pear && allCut()) return pickPear(touch);
      this.wrong(touch);
      // A whole one only has to be cut.
      if (fruit.picture === 'whole') return offer(fruit);
      fruit.run(wobble());
      if (fruit !== pear) this.showBriefly(fruit === apple ? here : noHere);
      this.react(farmer, fruit === pear ? 'shrugging' : 'shocked');
    });
  }
}
