/** The width and height of a square of the maze, and so the length of a step, in units. */
export const STEP = 60;
const COLUMNS = 8;
const ROWS = 7;
/** The maze's walls. The tadpole starts in the upper left corner, and its mother sits in the lower right one. */
const PLAN = [
  '+--+--+--+--+--+--+--+--+',
  '|           |           |',
  '+--+--+--+  +--+  +  +--+',
  '|  |     |     |  |     |',
  '+  +  +  +--+  +--+--+  +',
  '|     |  |     |        |',
  '+--+--+  +  +--+  +--+--+',
  '|        |  |  |        |',
  '+  +--+  +  +  +  +--+  +',
  '|  |     |  |  |     |  |',
  '+  +--+  +  +  +  +--+  +',
  '|     |  |  |     |     |',
  '+  +  +--+  +--+--+  +  +',
  '|  |                    |',
  '+--+--+--+--+--+--+--+--+',
];

/** The middle of a square, from that of the maze. */
export const squareAt = (column: number, row: number) => ({
  x: (column - (COLUMNS - 1) / 2) * STEP,
  y: ((ROWS - 1) / 2 - row) * STEP,
});
export const START = squareAt(0, 0);
export const GOAL = squareAt(COLUMNS - 1, ROWS - 1);

/** All walls, each as long as a square, from the middle of the maze. */
export const WALLS: readonly { x: number; y: number; width: number; height: number }[] = PLAN.flatMap((line, i) => {
  const between = i % 2 === 0;
  return Array.from({ length: COLUMNS + (between ? 0 : 1) }, (_, column) => ({
    stands: line[3 * column + (between ? 1 : 0)] !== ' ',
    ...(between
      ? { ...squareAt(column, i / 2 - 0.5), width: STEP + 8, height: 8 }
      : { ...squareAt(column - 0.5, (i - 1) / 2), width: 8, height: STEP + 8 }),
  }));
}).flatMap(({ stands, ...wall }) => (stands ? [wall] : []));

/** Whether no wall lies between the square at `from` and the one that `step` leads to. */
export const isOpen = (from: { x: number; y: number }, step: { x: number; y: number }): boolean =>
  !WALLS.some(({ x, y }) => Math.hypot(x - from.x - step.x / 2, y - from.y - step.y / 2) < 1);
