import {
  area,
  levelScene,
  meet,
  moveBy,
  type Node,
  picture,
  place,
  pulse,
  SornLevel,
  set,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const emptied = 'glass4';

const scene = levelScene('怎样让三杯草莓奶一样多？', {
  kitchen: picture('kitchen', { y: -40 }),
  cat: picture(
    { thirsty: 'girl1', drinking: 'girl2', puzzled: 'girlPuzzled', full: 'girlFull', burping: 'girlBurping' },
    { y: 15, life: 'breathe' },
    { mouth: area({ x: 15, y: 25, width: 120, height: 90 }) },
  ),
  table: picture('table', { y: -335 }),
  glasses: [
    picture({ milk: 'glass1', empty: emptied }, { x: -160, y: -160 }),
    picture({ milk: 'glass2', empty: emptied }, { y: -160 }),
    picture({ milk: 'glass3', empty: emptied }, { x: 160, y: -160 }),
  ],
  burp: picture('burp', { x: 150, y: -36, active: false }),
  uneven: picture('uneven', { x: 40, y: 215, active: false }),
});

/** How long the cat drinks from a glass. */
const DRINK = 0.7;

/**
 * "How do the three glasses get equal amounts of strawberry milk?" Give them all to the cat, one after the other: empty
 * is equal too, also after the burp that upsets them.
 */
export class LevelSorn5_54 extends SornLevel.on(scene) {
  openTouch() {
    const { cat, mouth, table, glasses, burp, uneven } = this;
    const drunk = new Set<Node>();
    this.decoy([cat, table], 'tap', () => this.react(cat, 'puzzled'));
    this.drag(glasses, {
      to: mouth,
      fits: () => !cat.busy,
      missed: (_touch, glass) => {
        this.react(cat, 'puzzled');
        if (glasses.some((other) => other !== glass && meet(glass, other))) this.showBriefly(uneven);
      },
      hit: (_touch, glass) => {
        drunk.add(glass);
        glass.runUntouched('empty', set({ opacity: 0 }), wait(DRINK), place(glass.startPos), set({ opacity: 255 }));
        if (drunk.size < glasses.length) {
          cat.run('drinking', wait(DRINK), 'thirsty');
          return;
        }
        this.right(cat, 3);
        // Such a burp upsets every glass.
        cat.run('drinking', wait(DRINK), 'full', wait(0.9), 'burping');
        burp.run(wait(1.6), show(), pulse());
        for (const one of glasses) one.run(wait(1.6), together(moveBy({ y: -28 }, 0.3), turnTo(90, 0.3)));
      },
    });
  }
}
