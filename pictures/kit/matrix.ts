import type { Box, Point } from './box';

/** An affine transform with y up: (x, y) goes to (a·x + c·y + e, b·x + d·y + f). */
export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

export const transformPoint = ([a, b, c, d, e, f]: Matrix, [x, y]: Point): Point => [
  a * x + c * y + e,
  b * x + d * y + f,
];

/** The smallest upright box that holds the transformed box. */
export function transformBox([a, b, c, d, e, f]: Matrix, { left, right, bottom, top }: Box): Box {
  const xs = [a * left + c * top + e, a * right + c * top + e, a * left + c * bottom + e, a * right + c * bottom + e];
  const ys = [b * left + d * top + f, b * right + d * top + f, b * left + d * bottom + f, b * right + d * bottom + f];
  return { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
}

export function invert([a, b, c, d, e, f]: Matrix): Matrix {
  const det = a * d - b * c;
  return [d / det, -b / det, -c / det, a / det, (c * f - d * e) / det, (b * e - a * f) / det];
}

/**
 * The factor by which a matrix scales lengths, or undefined if it stretches one direction visibly more than the other.
 */
export function uniformScale([a, b, c, d]: Matrix): number | undefined {
  const [x, y] = [Math.hypot(a, b), Math.hypot(c, d)];
  return Math.abs(x / y - 1) < 0.05 ? Math.min(x, y) : undefined;
}
