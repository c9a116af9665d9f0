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

/** The smallest box that holds all points. */
export function around(points: readonly Point[]): Box {
  let [left, right, bottom, top] = [Infinity, -Infinity, Infinity, -Infinity];
  for (const [x, y] of points) {
    left = Math.min(left, x);
    right = Math.max(right, x);
    bottom = Math.min(bottom, y);
    top = Math.max(top, y);
  }
  return { left, right, bottom, top };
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
