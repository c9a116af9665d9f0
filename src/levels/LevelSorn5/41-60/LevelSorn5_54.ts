import { area, levelScene, meet, type Node, picture, SornLevel, wait } from '#kit';

const emptied = 'glass4';

const scene = levelScene('怎样让三杯草莓奶一样多？', {
  kitchen: picture('kitchen', { y: -40 }),
  cat: picture(
    { thirsty: 'girl1', drinking: 'girl2', puzzled: 'girlPuzzled', full: 'girlFull' },
    { y: 15, life: 'breathe' },
    { mouth: area({ x: 17, y: 65, width: 310, height: 190 }) },
  ),
  table: picture('table', { y: -335 }),
  glasses: [
    picture({ milk: 'glass1', empty: emptied }, { x: -160, y: -160 }),
    picture({ milk: 'glass2', empty: emptied }, { y: -160 }),
    picture({ milk: 'glass3', empty: emptied }, { x: 160, y: -160 }),
  ],
  remark: picture({ none: null, uneven: 'uneven', patience: 'patience' }, { x: 40, y: 215 }),
});

/** How long the cat drinks from a glass. */
const DRINK = 0.7;

/** "How do the three glasses get equal amounts of strawberry milk?" Give them all to the cat: empty is equal too. */
export class LevelSorn5_54 extends SornLevel.on(scene) {
  openTouch() {
    const { cat, mouth, table, glasses, remark } = this;
    const drunk = new Set<Node>();
    let isDrinking = false;
    this.decoy([cat, table], 'tap');
    this.drag(glasses, {
      when: (glass) => glass.opacity > 0 && !drunk.has(glass),
      to: mouth,
      orBring: cat,
      hit: (_touch, glass) => {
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
        if (isLast) this.right(cat);
      },
      missed: (_touch, glass) => {
        this.react(cat, 'puzzled');
        if (glasses.some((other) => other !== glass && meet(glass, other))) this.react(remark, 'uneven');
      },
    });
  }
}
