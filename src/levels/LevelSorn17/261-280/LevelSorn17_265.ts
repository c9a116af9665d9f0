import { bob, levelScene, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('全都切开看看，哪个水果最好吃？', {
  garden: picture('garden', { y: -40 }),
  farmer: picture(
    { pondering: 'farmer', shrugging: 'farmerShrugging', shocked: 'farmerShocked', delighted: 'farmerDelighted' },
    { y: 45, life: 'breathe' },
  ),
  table: picture('table', { y: -335 }),
  apple: picture({ whole: 'apple1', cut: 'apple2' }, { x: -166, y: -172 }),
  watermelon: picture({ whole: 'watermelon1', cut: 'watermelon2' }, { y: -172 }),
  pear: picture({ whole: 'pear1', cut: 'pear2' }, { x: 166, y: -172 }),
  here: picture('here', { x: -146, y: -22, active: false }),
  noHere: picture('noHere', { x: 92, y: -22, active: false }),
  sparkles: picture('sparkles', { x: 190, y: -50, active: false, life: 'flicker' }),
});

/** How far a stroke must go up or down to cut a fruit, in units. */
const CUT = 100;

/** "Cut them all open: which fruit tastes best?" Slice all three, then tap the spotty pear: only it has no worm. */
export class LevelSorn17_265 extends SornLevel.on(scene) {
  openTouch() {
    const { farmer, apple, watermelon, pear, here, noHere, sparkles } = this;
    const fruits = [apple, watermelon, pear];

    for (const fruit of fruits) {
      const cutOpen = () => {
        if (fruit.picture === 'cut') return;
        fruit.picture = 'cut';
        if (fruit === pear) return;
        this.react(farmer, 'shocked');
        this.showBriefly(fruit === apple ? here : noHere, 3);
      };
      stir(fruit, 8);
      this.swipe(fruit, 'up', CUT, cutOpen);
      this.swipe(fruit, 'down', CUT, cutOpen);
    }
    this.touch(fruits, 'tap', (touch, fruit) => {
      if (fruit === pear && fruits.every((one) => one.picture === 'cut')) {
        this.right(touch);
        farmer.picture = 'delighted';
        farmer.run(bob());
        sparkles.active = true;
        return;
      }
      this.wrong(touch);
      fruit.run(wobble());
      if (fruit !== pear && fruit.picture === 'cut') this.showBriefly(fruit === apple ? here : noHere);
      this.react(farmer, fruit !== pear && fruit.picture === 'cut' ? 'shocked' : 'shrugging');
    });
  }
}
