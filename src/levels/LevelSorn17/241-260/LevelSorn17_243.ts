import {
  bob,
  hopTo,
  levelScene,
  meet,
  moveTo,
  outlinesMeet,
  picture,
  SornLevel,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** Where the bananas come to lie, from the ground up to the orangutan's chin. */
const PILE = [6, 5, 4, 3].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => ({ x: 72 * (i - (count - 1) / 2) - 10, y: -405 + 44 * row })),
);

const scene = levelScene('猩猩最喜欢哪种线？给它来一组', {
  savannah: picture('savannah', { y: -40 }),
  board: picture('board', { y: 97 }),
  ape: picture(
    { hungry: 'apeHungry', cross: 'apeCross', feasting: 'apeFeasting' },
    { x: -15, y: -226, scale: 1.3, life: 'breathe' },
  ),
  remark: picture({ dream: 'dream', parallel: 'parallel', none: null }, { x: 170, y: -25, life: 'float' }),
  lines: [
    picture('line1', { x: -110, y: 270 }),
    picture('line2', { x: -110, y: 180 }),
    picture('line3', { x: 75, y: 225, rotation: 100 }),
    picture('line4', { x: 165, y: 225, rotation: 100 }),
  ],
  bananas: PILE.map(() => picture('banana', { y: 185, active: false })),
  noRescue: picture('noRescue', { x: -15, y: 45, active: false }),
});

/** The shape of a line as it is drawn, without the margin for the finger. */
const SHAPE = [
  [-102, -9],
  [102, -9],
  [102, 9],
  [-102, 9],
] as const;

/** Where the lines end up, and where they cross there. */
const GRID = [{ y: 262 }, { y: 192 }, { x: -42, y: 227 }, { x: 42, y: 227 }].map((place) => ({ x: 0, ...place }));
const CROSSINGS = [-42, 42].flatMap((x) => [192, 262].map((y) => ({ x, y })));

/** "Which lines does the orangutan like best?" Lay one across another: "相交", to cross, sounds like "香蕉", banana. */
export class LevelSorn17_243 extends SornLevel.on(scene) {
  openTouch() {
    const { ape, remark, lines, bananas, noRescue } = this;
    for (const line of lines) line.outline = SHAPE;
    const refuse = () => {
      this.react(ape, 'cross');
      this.react(remark, 'parallel');
      ape.run(wobble(2, 4));
    };
    this.touch([ape, ...lines], { on: 'tap', silent: true }, refuse);
    this.drag(lines, {
      within: 'middle',
      miss: 'stay',
      fits: () => lines.some((line) => lines.some((other) => other !== line && outlinesMeet(line, other))),
      missed: (_touch, line) => meet(line, ape) && refuse(),
      hit: () => {
        this.right(undefined, 2.4);
        // The bubble waits, because the tick covers its place at first.
        noRescue.run(wait(0.5), show());
        remark.picture = 'none';
        ape.run('feasting', bob());
        // The other lines want to cross too: four crossings, and all of them drop bananas.
        for (const [i, line] of lines.entries())
          line.run(together(moveTo(GRID[i]!, 0.4), turnTo(i < 2 ? 0 : 100, 0.4)));
        for (const [i, banana] of bananas.entries()) {
          banana.position = CROSSINGS[i % CROSSINGS.length]!;
          banana.run(wait(0.4 + 0.06 * i), show(), hopTo(PILE[i]!, 0.5, { height: 40 }));
        }
      },
    });
  }
}
