import type { Point } from './box';

/**
 * How far a drawing extends along four axes: x, y, x + y and x - y. Eight numbers: the minimum and the maximum of each.
 * They describe an octagon, which stays close to the drawing when it is turned; the corners of a box do not.
 */
export type Extents = readonly number[];

const axes = [([x]: Point) => x, ([, y]: Point) => y, ([x, y]: Point) => x + y, ([x, y]: Point) => x - y];

export const extentsOf = (points: readonly Point[]): Extents =>
  axes.flatMap((along) => {
    const all = points.map(along);
    return [Math.min(...all), Math.max(...all)];
  });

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
