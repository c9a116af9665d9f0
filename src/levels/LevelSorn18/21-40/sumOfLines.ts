/** The rule of a number figure, without its nodes: seven circles on three lines that cross in the middle one. */

/** The sum that the three numbers of each line must have. */
const SUM = 12;
/** The circles of each line. Circle 3 is the middle; the others are numbered row by row. */
const LINES: readonly (readonly number[])[] = [
  [0, 3, 6],
  [1, 3, 5],
  [2, 3, 4],
];

/**
 * Returns the lines whose three numbers have the right sum. `numbers` are those in the circles; a free one has none.
 */
export const rightLines = (numbers: readonly (number | undefined)[]): readonly (readonly number[])[] =>
  LINES.filter((line) => line.reduce((sum, circle) => sum + (numbers[circle] ?? Number.NaN), 0) === SUM);

/** Whether all three lines are right. */
export const solved = (numbers: readonly (number | undefined)[]): boolean =>
  rightLines(numbers).length === LINES.length;
