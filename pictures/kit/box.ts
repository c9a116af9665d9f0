import type { Point } from './outline';

/** Edges around the origin, in design units; y points up, as in a scene. */
export interface Box {
  readonly left: number;
  readonly right: number;
  readonly bottom: number;
  readonly top: number;
}

export const boxOf = (width: number, height: number): Box =>
  around([
    [width / 2, height / 2],
    [-width / 2, -height / 2],
  ]);

/** The smallest box that holds all points, and so much more on each side. */
export function around(points: readonly Point[], more = 0): Box {
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  const box = { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
  return grown(box, more);
}

export const cornersOf = ({ left, right, bottom, top }: Box): readonly Point[] => [
  [left, top],
  [right, top],
  [left, bottom],
  [right, bottom],
];

export const union = (boxes: readonly Box[]): Box => around(boxes.flatMap(cornersOf));

export const grown = ({ left, right, bottom, top }: Box, x: number, y = x): Box => ({
  left: left - x,
  right: right + x,
  bottom: bottom - y,
  top: top + y,
});

export const shifted = ({ left, right, bottom, top }: Box, x: number, y: number): Box => ({
  left: left + x,
  right: right + x,
  bottom: bottom + y,
  top: top + y,
});
