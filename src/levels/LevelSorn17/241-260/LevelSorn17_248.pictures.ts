import {
  bubble,
  column,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  type Point,
  person,
  rect,
  row,
  states,
  word,
} from '#draw';

/** Four cuts that all cross one another: each has an angle, and a distance from the middle as a share of the radius. */
const CUTS: readonly (readonly [angle: number, distance: number])[] = [
  [-6, 0.18],
  [72, 0.18],
  [138, 0.2],
  [213, 0.2],
];
/** The middles of the pieces into which the four cuts divide the large pancake. */
const PIECES: readonly Point[] = [
  [50, 78],
  [-50, 73],
  [118, 50],
  [-123, 28],
  [39, 17],
  [0, 0],
  [90, -22],
  [22, -34],
  [-78, -39],
  [6, -95],
  [73, -101],
];

const pancake = (radius: number, cuts: number) =>
  melt(
    oval(2 * radius + 8, 2 * radius + 8, 'tan'),
    oval(2 * radius - 8, 2 * radius - 8, 'lemon'),
    ...CUTS.slice(0, cuts).map(([angle, distance]) =>
      rect(2 * Math.sqrt(1 - distance ** 2) * radius + 6, 3.5, 'bark')
        .at(0, distance * radius)
        .turn(angle),
    ),
  ).ink();

const example = (cuts: number, pieces: number | '？') =>
  column([word(`${cuts}刀`, 30), pancake(52, cuts), word(`${pieces}块`, 40, { colour: 'crimson' })], 10);

const cook = (face: Face) =>
  person('cook', 310, { face, pose: face === 'happy' ? 'wave' : face === 'smug' ? 'fold' : 'shrug' });

const tinySlice = fill('M-11 -18H11L0 6Z', 'lemon', 3).ink();

export const pictures = {
  guest: person('pig', 220, { face: 'cry', pose: 'wave', hold: tinySlice }),
  /** "Why do I get piece 3? It's tiny!" */
  complaint: bubble('我分到3号，也太小啦！', 'left'),
  /** "Shall I cut once more?" */
  offer: bubble('要不，再切一刀？', 'right'),
  /** "No peeping!" */
  noPeeping: bubble('不许偷看！', 'right'),
  /** "It doesn't double!" */
  notDoubled: bubble('又不是翻倍！', 'right'),
  icon: row([example(0, 1), example(1, 2), example(2, 4), example(3, '？')], 10),
  iconCounted: row([example(0, 1), example(1, 2), example(2, 4), example(3, 7)], 10),
  cutUp: group(
    pancake(140, 4),
    ...PIECES.map((middle, i) => word(String(i + 1), i === 2 ? 26 : 32, { colour: 'crimson' }).at(...middle)),
  ),
  lid: frame(
    320,
    320,
    melt(
      oval(304, 304, 'silver'),
      oval(264, 264, 'smoke'),
      fill('M-108 -30Q-96 -92 -36 -108Q-84 -82 -108 -30Z', 'white', 6),
    ).ink(),
    word('4刀', 44).at(0, 66),
    word('？块', 76, { colour: 'crimson' }).at(0, -24),
  ),
  ...states({
    cook: cook('smug'),
    cookPuzzled: cook('puzzled'),
    cookScolding: person('cook', 310, { face: 'angry', pose: 'hips' }),
    cookCheering: cook('happy'),
  }),
};
