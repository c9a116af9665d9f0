/*
 * Sets up the shop and answers taps in it. A sweet shows its bite, the pig chews and names the
 * flavour, and the bat peeks, which is the hint. Tapping the pig only makes it protest. The bat or
 * its plate solves the level and starts two timed sequences, one for the bat and one for the
 * speech bubble, that have to stay in step.
 */
import { bob, hopTo, levelScene, moveTo, picture, place, SornLevel, set, wait, wobble } from '#kit';

const scene = levelScene('甜品店里，哪一个不能吃？', {
  shop: picture('shop', { y: -40 }),
  cake: picture({ whole: 'cake', bitten: 'cakeBitten' }, { x: -120, y: 192 }),
  iceCream: picture({ whole: 'icecream', bitten: 'icecreamBitten' }, { x: 120, y: 216, life: 'breathe' }),
  pudding: picture({ whole: 'pudding', bitten: 'puddingBitten' }, { x: -120, y: -18, life: 'breathe' }),
  plate: picture('plate', { x: 120, y: -86 }),
  pig: picture(
    { hungry: 'pig', chewing: 'pigChewing', indignant: 'pigIndignant', startled: 'pigStartled' },
    { x: -100, y: -310, life: 'breathe' },
  ),
  bat: picture(
    { napping: 'bat', peeking: 'batPeeking', awake: 'batAwake', hungry: 'batHungry' },
    { x: 120, y: -10, life: 'breathe' },
  ),
  remark: picture(
    {
      none: null,
      cake: 'isCake',
      ice: 'isIce',
      pudding: 'isPudding',
      customer: 'customer',
      flown: 'flown',
      strawberry: 'strawberry',
    },
    { x: 105, y: -230 },
  ),
});

/**
 * "Which thing in the sweet shop can't be eaten?" Tap the chocolate: it is a sleeping bat, and the odd things are
 * sweets.
 */
export class LevelSorn17_249 extends SornLevel.on(scene) {
  openTouch() {
    const { cake, iceCream, pudding, plate, pig, bat, remark } = this;
    this.decoy([cake, iceCream, pudding], (_touch, sweet) => {
      sweet.picture = 'bitten';
      sweet.run(wobble());
      pig.run(bob(1, 70));
      this.react(pig, 'chewing');
      this.react(bat, 'peeking', 1.2);
      // Pudding is what remains after the other two, so a fourth sweet in the list would be called
      // a pudding too.
      this.react(remark, sweet === cake ? 'cake' : sweet === iceCream ? 'ice' : 'pudding');
    });
    this.touch(pig, () => {
      pig.runIfIdle(wobble(2, 8));
      this.react(pig, 'indignant');
      this.react(remark, 'customer');
    });
    this.touch([bat, plate], (touch) => {
      this.right(touch, 2.8);
      pig.picture = 'startled';
      // It looks at the pig as the pig had looked at it.
      const fly = hopTo({ x: 10, y: 95 }, 0.6, { height: 40, hops: 3 });
      bat.run('awake', set({ life: 'float' }), fly, wait(0.7), 'hungry', moveTo({ x: 95, y: -275 }, 0.4));
      // Keeps time with the bat: the bubble empties at 1.3, when the bat turns hungry (0.6 + 0.7),
      // and returns at 1.7, when it reaches the pig. It moves while empty, so the jump isn't seen.
      remark.run('flown', wait(1.3), 'none', wait(0.4), place({ x: 110, y: -150 }), 'strawberry');
    });
  }
}
