import { animal, bubble, bust, draw, type Face, fill, flower, group, melt, placeCard, rect, states, vase } from '#draw';

const man = (face: Face) => bust('man', 108, { face });
const [earX, earY] = man('pout').spot('leftEar');

/** The cells of the shape on the tray, by column and row from the upper left. */
const CELLS = [
  [0, 0],
  [1, 0],
  [2, 0],
  [3, 0],
  [1, 1],
  [2, 1],
  [1, 2],
] as const;
const cell = (column: number, row: number) => [47 * column - 70.5, 70.5 - 47 * row] as const;

export const pictures = {
  table: placeCard(
    'restaurant',
    { ground: 0.66, colouring: 'cream' },
    melt(rect(474, 250, 'wood', 40), rect(474, 232, 'tan', 40).at(0, 9))
      .ink()
      .at(0, 100),
  ),
  ...states({
    man: man('calm'),
    manPuzzled: man('puzzled'),
    manHappy: man('happy'),
    manStartled: man('shock'),
    manFlowered: group(
      man('pout').ink(),
      flower(80, 'rose')
        .turn(-16)
        .ink()
        .at(earX - 2, earY + 16),
    ),
  }),
  /** Pieces of chocolate on a square tray of sixteen fields. */
  square1: group(
    rect(208, 208, 'wood', 18).ink(),
    ...Array.from({ length: 16 }, (_, i) =>
      rect(43, 43, 'sand', 5)
        .plain()
        .at(...cell(i % 4, Math.floor(i / 4))),
    ),
    ...CELLS.map(([column, row]) =>
      melt(rect(43, 43, 'bark', 6), rect(27, 27, 'tan', 4))
        .ink()
        .at(...cell(column, row)),
    ),
  ),
  ...states({
    vase: vase(130, { content: flower(110, 'rose') }),
    vaseFrog: group(flower(80, 'rose').ink().at(0, 70), animal('frog', 130, { face: 'shock' }).ink()),
    frogWizard: animal('frog', 130, { face: 'smug' }),
  }),
  /** "It's a real one!" */
  itWorks: bubble('真会变魔法！', 'left'),
  /** "Let's swap!" */
  swap: bubble('跟你换着戴！', 'middle'),
  squareBG: rect(76, 76, 'white', 12),
  squareBT: melt(rect(76, 76, 'bark', 12), rect(50, 50, 'tan', 8)),
  /**
   * What the shape looks like from his side: a brim, a cone, and a tip that bends to the right. It covers the lit
   * boxes.
   */
  wizardHat: group(
    melt(
      fill(
        'M-168 132Q-168 92 -84 92L-76 6Q-40 -10 -8 -66Q16 -96 84 -82Q92 -74 80 -66Q62 -56 70 -8L86 92Q168 92 168 132Q168 168 0 168T-168 132Z',
        'purple',
      ),
      fill('M-84 92L-81 58Q0 84 81 58L86 92Q0 122 -84 92Z', 'gold'),
    ),
    draw('⭐', 58).at(6, -14),
  ),
  asking: bubble('这形状真逗！', 'left'),
  notQuite: bubble('我看到的不一样', 'left'),
  exactly: bubble('对，就长这样！', 'left'),
  /** "A hat, and it fits!" */
  myHat: bubble('帽子，正合适！', 'left'),
};
