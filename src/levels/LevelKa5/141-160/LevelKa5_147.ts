import { KaLevel, levelScene, meet, type Node, picture, pulse, type Touch, wobble } from '#kit';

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
  burp: picture('burp', { active: false }),
});

/** Where a cat drinks from the tipped glass, from its own middle. */
const AT_THE_MOUTH = { x: 90, y: 7 };
/** Where a cat burps, from its own middle. */
const BURP = { x: 110, y: -45 };

/**
 * "Spot the two differences." One cat says 渴 (thirsty), the other 喝 (drink). The second difference has to be made: give
 * one of the cats its milk, and one glass is empty.
 */
export class LevelKa5_147 extends KaLevel.on(scene) {
  openTouch() {
    const { rooms, thirstyCat, otherCat, texts, milk, otherMilk, ring, burp } = this;
    const milks = [milk, otherMilk];
    const served = () => milks.some(({ picture }) => picture === 'empty');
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
        if (!served()) this.react(thirstyCat, 'longing');
        return;
      }
      this.right(touch);
      for (const glass of milks) this.sendHome(glass, 0.2);
      // The full one burps, and that is a third difference.
      const [full, hungry] = milk.picture === 'empty' ? [thirstyCat, otherCat] : [otherCat, thirstyCat];
      full.picture = 'glad';
      hungry.picture = 'puzzled';
      burp.position = { x: full.x + BURP.x, y: full.y + BURP.y };
      burp.active = true;
      burp.run(pulse());
    };

    this.decoy(rooms);
    this.decoy([thirstyCat, otherCat], (_touch, cat) => this.react(cat, 'puzzled'));
    this.touch(texts, (touch) => find(touch, texts));
    // Either cat may empty its own glass.
    for (const [glass, cat] of [
      [milk, thirstyCat],
      [otherMilk, otherCat],
    ] as const)
      this.drag(glass, {
        picked: (touch) => {
          if (served()) find(touch, milks);
        },
        tap: (touch) => {
          if (served()) return;
          this.wrong(touch);
          glass.runIfIdle(wobble());
          this.react(thirstyCat, 'longing');
        },
        drop: () => {
          if (meet(glass, cat) && !served()) {
            glass.picture = 'empty';
            this.react(cat, 'lapping');
            this.put(glass, { x: cat.x + AT_THE_MOUTH.x, y: cat.y + AT_THE_MOUTH.y }, 0.1);
            this.flash(glass, { rotation: -70 }, 0.7);
            this.after(0.7, () => this.sendHome(glass, 0.2));
            return;
          }
          this.sendHome(glass, 0.2);
        },
      });
  }
}
