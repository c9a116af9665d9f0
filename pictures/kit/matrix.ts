import { around, type Box, cornersOf, type Point } from './box';

/** An affine transform with y up: (x, y) goes to (a·x + c·y + e, b·x + d·y + f). */
export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

export const transformPoint = ([a, b, c, d, e, f]: Matrix, [x, y]: Point): Point => [
  a * x + c * y + e,
  b * x + d * y + f,
];

/** The smallest upright box that holds the transformed box. */
export const transformBox = (matrix: Matrix, box: Box): Box =>
  around(cornersOf(box).map((corner) => transformPoint(matrix, corner)));

export function invert([a, b, c, d, e, f]: Matrix): Matrix {
  const det = a * d - b * c;
  return [d / det, -b / det, -c / det, a / det, (c * f - d * e) / det, (b * e - a * f) / det];
}

/** The factor by which a matrix scales lengths, or undefined if it stretches one direction visibly more than the other. */
export function uniformScale([a, b, c, d]: Matrix): number | undefined {
  const [x, y] = [Math.hypot(a, b), Math.hypot(c, d)];
  return Math.abs(x / y - 1) < 0.05 ? Math.min(x, y) : undefined;
}
