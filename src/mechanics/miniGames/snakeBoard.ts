/** The rules of the snake's board, without nodes: which places are cells, and which cells are neighbours. */

/** A board of cells and holes. */
export interface BoardData {
  /** The number of rows. */
  readonly rowCount: number;
  /** The number of places in a row. */
  readonly columnCount: number;
  /** Every place of the board, row after row from the top: 1 for a cell, 0 for a hole. */
  readonly data: readonly number[];
}

/** The places of a board by row and column, both from 0 at the top left. */
export type Matrix<T> = readonly (readonly T[])[];

/** A side of a cell. */
export type Side = 'top' | 'bottom' | 'left' | 'right';

/** The sides, in the order in which they are searched. */
export const SIDES: readonly Side[] = ['top', 'bottom', 'left', 'right'];

const STEPS = { top: [-1, 0], bottom: [1, 0], left: [0, -1], right: [0, 1] } as const;

/** Returns the places of a board by row and column. */
export const matrixOf = ({ rowCount, columnCount, data }: BoardData): Matrix<number> =>
  Array.from({ length: rowCount }, (_, row) => data.slice(row * columnCount, (row + 1) * columnCount));

/** Returns what lies beside a place; `undefined` beyond the edge of the board. */
export function beside<T>(matrix: Matrix<T>, row: number, column: number, side: Side): T | undefined {
  const [down, right] = STEPS[side];
  return matrix[row + down]?.[column + right];
}

/** Returns the sides on which a place has a cell as its neighbour. */
export const openSides = (matrix: Matrix<number>, row: number, column: number): Side[] =>
  SIDES.filter((side) => beside(matrix, row, column, side) === 1);
