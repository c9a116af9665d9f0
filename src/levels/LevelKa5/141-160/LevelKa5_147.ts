import { KaLevel, levelScene, type Node, picture, pulse, type Touch } from '#kit';

const scene = levelScene('找出两处不同', {
  rooms: [168, -248].map((y) => picture('picture', { y })),
  thirstyCat: picture(
    { waiting: 'cat', longing: 'catLonging', lapping: 'catLapping', puzzled: 'catPuzzled', glad: 'catGlad' },
    { x: -120, y: 118, life: 'breathe' },
  ),
  otherCat: picture(
    { waiting: 'cat', lapping: 'catLapping', puzzled: 'catPuzzled', glad: 'catGlad' },
    { x: -120, y: -298, life: 'breathe' },
  ),
  texts: [picture('text_1', { x: 105, y: 212 }), picture('text_2', { x: 105, y: -204 })],
  milk: picture({ full: 'milk_1', empty: 'milk_2' }, { x: 145, y: 62, springy: false }),
  otherMilk: picture({ full: 'milk_1', empty: 'milk_2' }, { x: 145, y: -354, springy: false }),
  ring: picture('circle', { active: false }),
  burp: picture('burp', { x: -10, y: 73, active: false }),
});

/** Where the cat drinks from the tipped glass. */
const AT_THE_MOUTH = { x: -30, y: 125 };

/**
 * "Spot the two differences." One cat says 渴 (thirsty), the other 喝 (drink). The second difference has to be made: give
 * the thirsty one its milk, and one glass is empty.
 */
export class LevelKa5_147 extends KaLevel.on(scene) {
  openTouch() {
    const { rooms, thirstyCat, otherCat, texts, milk, otherMilk, ring, burp } = this;
    const milks = [milk, otherMilk];
    const served = () => milk.picture === 'empty';
    const unserved = () => !served();
    const found = new Set<readonly Node[]>();
    const find = (touch: Touch, pair: readonly Node[]) => {
      if (found.has(pair)) return;
      found.add(pair);
      for (const thing of pair) {
        const mark = thing.add(ring.copy());
        mark.active = true;
        mark.run(pulse());
      }
      if (found.size < 2) {
        if (unserved()) this.react(thirstyCat, 'longing');
        return;
      }
      this.right(touch);
      this.sendHome(milk, 0.2);
      // The full one burps, and that is a third difference.
      thirstyCat.picture = 'glad';
      otherCat.picture = 'puzzled';
      burp.active = true;
      burp.run(pulse());
    };

    this.decoy(rooms);
    this.decoy([thirstyCat, otherCat], (_touch, cat) => this.react(cat, 'puzzled'));
    this.touch(texts, (touch) => find(touch, texts));
    this.touch(milks, { when: served }, (touch) => find(touch, milks));
    this.decoy(otherMilk, { when: unserved }, () => this.react(thirstyCat, 'longing'));
    this.drag(milk, {
      when: unserved,
      to: thirstyCat,
      missed: () => this.react(thirstyCat, 'longing'),
      hit: () => {
        milk.picture = 'empty';
        this.react(thirstyCat, 'lapping');
        this.put(milk, AT_THE_MOUTH, 0.1);
        this.flash(milk, { rotation: -70 }, 0.7);
        this.after(0.7, () => this.sendHome(milk, 0.2));
      },
    });
  }
}
