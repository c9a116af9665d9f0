import { around, type Point } from './box';

/**
 * How far a drawing extends along four axes: x, y, x + y and x - y. Eight numbers: the minimum and the maximum of each.
 * They describe an octagon, which stays close to the drawing when it is turned; the corners of a box do not.
 */
export type Extents = readonly number[];

export function extentsOf(points: readonly Point[]): Extents {
  const upright = around(points);
  const diagonal = around(points.map(([x, y]) => [x + y, x - y]));
  return [upright, diagonal].flatMap(({ left, right, bottom, top }) => [left, right, bottom, top]);
}

/** The eight corners of the octagon that the extents describe. */
export function hullOf(extents: Extents): Point[] {
  const [minX = 0, maxX = 0, minY = 0, maxY = 0, minSum = 0, maxSum = 0, minDifference = 0, maxDifference = 0] =
    extents;
  return [
    [minX, minSum - minX],
    [minSum - minY, minY],
    [maxDifference + minY, minY],
    [maxX, maxX - maxDifference],
    [maxX, maxSum - maxX],
    [maxSum - maxY, maxY],
    [minDifference + maxY, maxY],
    [minX, minX - minDifference],
  ];
}
