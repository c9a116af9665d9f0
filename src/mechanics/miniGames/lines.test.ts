/*
 * Runs `linesMeet` and `meetsEdge` on coordinates small enough to work out by hand, chiefly at the
 * border between meeting and missing: shared ends, near misses, overlaps and lines without length.
 */
import { expect, test } from 'vitest';
import type { Point } from '#engine/geometry';
import { linesMeet, meetsEdge } from './lines';

const line = (...places: readonly (readonly [number, number])[]): Point[] => places.map(([x, y]) => ({ x, y }));

test.each([
  ['cross', line([0, 0], [10, 10]), line([0, 10], [10, 0]), true],
  ['cross at a later piece', line([0, 0], [0, 5], [10, 5]), line([7, 0], [7, 4], [7, 9]), true],
  ['share an end', line([0, 0], [10, 0]), line([10, 0], [10, 10]), true],
  ['touch with an end', line([0, 0], [10, 0]), line([5, 0], [5, 10]), true],
  ['end just before each other', line([0, 0], [10, 0]), line([5, 0.1], [5, 10]), false],
  ['would cross further on', line([0, 0], [10, 0]), line([12, -5], [12, 5]), false],
  ['lie on each other', line([0, 0], [10, 0]), line([5, 0], [15, 0]), false],
  ['have no length', line([0, 0]), line([0, -5], [0, 5]), false],
])('lines that %s', (_, a, b, meet) => {
  // Swapping the lines swaps the two fractions that `segmentsMeet` compares, so both orders must
  // give the same answer.
  expect([linesMeet(a, b), linesMeet(b, a)]).toEqual([meet, meet]);
});

// The last piece is at height 10.5 where it reaches x = 0, so it misses the corner (0, 10) by half
// a unit.
test.each([
  ['passes through', [-5, 5], [15, 5], true],
  ['ends inside', [-5, 5], [5, 5], true],
  ['lies inside', [2, 5], [8, 5], false],
  ['passes by', [-5, 5], [5, 16], false],
] as const)('a piece that %s a box', (_, from, to, meets) => {
  const [a, b] = line(from, to) as [Point, Point];
  expect(meetsEdge([a, b], { x: 0, y: 0, width: 10, height: 10 })).toBe(meets);
});
