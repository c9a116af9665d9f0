import type { Point } from '#kit';

/** The width and height of a square of the board, in the board's own units. */
export const STEP = 48;
/** The board's squares from the top: `#` a flower bed, `b` a ball, `m` the monkey, `p` the place of the party. */
const ROWS = [
  '..#....p', //
  'b......p',
  '.#...#.p',
  '.mb....p',
  '.#...#.p',
  'b......p',
  '....#..p',
] as const;

const middleOfSquare = (column: number, row: number): Point => ({
  x: (column - 3.5) * STEP,
  y: (3 - row) * STEP,
});
/** The middles of all squares of one kind. */
export const middles = (kind: string): Point[] =>
  ROWS.flatMap((row, j) => [...row].flatMap((square, i) => (square === kind ? [middleOfSquare(i, j)] : [])));
/** Half the width and height of the board. */
export const HALF = { x: 4 * STEP, y: 3.5 * STEP };
