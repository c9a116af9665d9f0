import { bob, hopTo, lengthOf, levelScene, offer, picture, SornLevel, stir, type Touch, wobble } from '#kit';

const scene = levelScene('全都切开看看，哪个水果最好吃？', {
  garden: picture('garden', { y: -40 }),
  farmer: picture(
    { pondering: 'farmer', shrugging: 'farmerShrugging', shocked: 'farmerShocked', delighted: 'farmerDelighted' },
    { y: 45, life: 'breathe' },
  ),
  table: picture('table', { y: -335 }),
  apple: picture({ whole: 'apple1', cut: 'apple2', vacated: 'appleVacated' }, { x: -166, y: -172 }),
  watermelon: picture({ whole: 'watermelon1', cut: 'watermelon2' }, { y: -172 }),
  pear: picture({ whole: 'pear1', cut: 'pear2' }, { x: 166, y: -172 }),
  here: picture('here', { x: -146, y: -22, active: false }),
  noHere: picture('noHere', { x: 92, y: -22, active: false }),
  choose: picture('choose', { y: 290, active: false }),
  worm: picture('worm', { x: -166, y: -160, active: false }),
  moving: picture('moving', { x: 150, y: -5, active: false }),
});

/** How far a stroke must go in any direction to cut a fruit, in units. */
const CUT = 80;
/** How near the middle of a fruit such a stroke goes if it began elsewhere, in units. */
const BLADE = 45;

/**
 * "Cut them all open: which fruit tastes best?" Slice all three, then tap the spotty pear: only it has no worm, yet.
 */
export class LevelSorn17_265 extends SornLevel.on(scene) {
  openTouch() {
    const { garden, farmer, table, apple, watermelon, pear, here, noHere, choose, worm, moving } = this;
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
    // A stroke that comes from elsewhere cuts each fruit through whose middle it goes.
    this.touch([garden, farmer, table, ...fruits], 'move', (touch, start) => {
      for (const fruit of fruits)
        if (fruit !== start && Math.hypot(touch.x - fruit.x, touch.y - fruit.y) < BLADE) cutOpen(fruit);
    });
    for (const fruit of fruits) {
      stir(fruit, 8);
      for (const direction of ['up', 'down', 'left', 'right'] as const)
        this.swipe(fruit, direction, CUT, () => cutOpen(fruit));
    }
    const pickPear = (touch: Touch) => {
      this.right(touch, 2.4);
      farmer.picture = 'delighted';
      farmer.run(bob());
      // Now the worm knows, too, which one is best.
      this.after(0.5, () => {
        apple.picture = 'vacated';
        worm.active = true;
        worm.run(hopTo({ x: 150, y: -165 }, 0.8, { height: 60, hops: 3 }), () => {
          farmer.picture = 'shocked';
          moving.active = true;
        });
      });
    };
    this.touch(farmer, { silent: true }, () => this.react(farmer, 'shrugging'));
    // Once all are cut, a pull at the pear picks it like a tap.
    let picking = false;
    this.touch(pear, { on: 'press', silent: true }, () => {
      picking = allCut();
    });
    this.touch(pear, { on: 'lift', silent: true, when: () => picking }, (touch) => {
      if (lengthOf(touch.way) > 0) pickPear(touch);
    });
    this.touch(fruits, 'tap', (touch, fruit) => {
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
