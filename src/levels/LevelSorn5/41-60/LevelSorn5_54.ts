import { area, levelScene, meet, moveBy, type Node, picture, pulse, SornLevel, together, turnTo, wait } from '#kit';

const emptied = 'glass4';

const scene = levelScene('怎样让三杯草莓奶一样多？', {
  kitchen: picture('kitchen', { y: -40 }),
  cat: picture(
    { thirsty: 'girl1', drinking: 'girl2', puzzled: 'girlPuzzled', full: 'girlFull', burping: 'girlBurping' },
    { y: 15, life: 'breathe' },
    { mouth: area({ x: 17, y: 65, width: 310, height: 190 }) },
  ),
  table: picture('table', { y: -335 }),
  glasses: [
    picture({ milk: 'glass1', empty: emptied }, { x: -160, y: -160 }),
    picture({ milk: 'glass2', empty: emptied }, { y: -160 }),
    picture({ milk: 'glass3', empty: emptied }, { x: 160, y: -160 }),
  ],
  burp: picture('burp', { x: 160, y: 318, active: false }),
  remark: picture({ none: null, uneven: 'uneven', patience: 'patience', mine: 'mine' }, { x: 40, y: 215 }),
});

/** Below this y a glass is about to be poured away. */
const POURED = -265;
/** How long the cat drinks from a glass. */
const DRINK = 0.7;

/**
 * "How do the three glasses get equal amounts of strawberry milk?" Give them all to the cat, by a pull or a tap: empty
 * is equal too, also after the burp that upsets them. Who would rather pour them away gives them to the cat as well.
 */
export class LevelSorn5_54 extends SornLevel.on(scene) {
  openTouch() {
    const { cat, mouth, table, glasses, burp, remark } = this;
    const drunk = new Set<Node>();
    let isDrinking = false;
    const feed = (glass: (typeof glasses)[number]) => {
      if (isDrinking) {
        this.sendHome(glass);
        this.react(remark, 'patience');
        return;
      }
      isDrinking = true;
      drunk.add(glass);
      glass.picture = 'empty';
      glass.opacity = 0;
      cat.picture = 'drinking';
      const isLast = drunk.size === glasses.length;
      cat.run(wait(DRINK), () => {
        isDrinking = false;
        glass.position = glass.startPos;
        glass.opacity = 255;
        cat.picture = isLast ? 'full' : 'thirsty';
      });
      if (!isLast) return;
      this.right(cat, 3);
      // Such a burp upsets every glass.
      this.after(1.6, () => {
        cat.picture = 'burping';
        burp.active = true;
        burp.run(pulse());
        for (const one of glasses) one.run(together(moveBy({ y: -28 }, 0.3), turnTo(90, 0.3)));
      });
    };
    this.decoy([cat, table], 'tap');
    this.drag(glasses, {
      when: (glass) => glass.opacity > 0 && !drunk.has(glass),
      to: mouth,
      orBring: cat,
      tap: (_touch, glass) => {
        this.play('click');
        feed(glass);
      },
      hit: (_touch, glass) => feed(glass),
      miss: 'home',
      missed: (touch, glass) => {
        if (glass.y < POURED) {
          if (!isDrinking) this.react(remark, 'mine');
          feed(glass);
          return;
        }
        this.wrong(touch);
        this.react(cat, 'puzzled');
        if (glasses.some((other) => other !== glass && meet(glass, other))) this.react(remark, 'uneven');
      },
    });
  }
}
