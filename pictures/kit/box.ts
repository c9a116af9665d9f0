/** A position in design units: x points right, y points up, as in a scene. */
export type Point = readonly [x: number, y: number];

/** An upright rectangle, by the positions of its edges in design units. y points up, so `top` is the greater. */
export interface Box {
  readonly left: number;
  readonly right: number;
  readonly bottom: number;
  readonly top: number;
}

/** A box of this size, centred on the origin. */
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

/** The smallest box that holds all boxes. */
export function union(boxes: readonly Box[]): Box {
  let [left, right, bottom, top] = [Infinity, -Infinity, Infinity, -Infinity];
  for (const box of boxes) {
    left = Math.min(left, box.left, box.right);
    right = Math.max(right, box.left, box.right);
    bottom = Math.min(bottom, box.bottom, box.top);
    top = Math.max(top, box.bottom, box.top);
  }
  return { left, right, bottom, top };
}

/** The box with `x` added on the left and on the right, and `y` above and below. */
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

/** The area that two boxes share. Only meaningful if they overlap. */
export const intersection = (a: Box, b: Box): Box => ({
  left: Math.max(a.left, b.left),
  right: Math.min(a.right, b.right),
  bottom: Math.max(a.bottom, b.bottom),
  top: Math.min(a.top, b.top),
});

export const overlaps = (a: Box, b: Box): boolean =>
  a.left < b.right && b.left < a.right && a.bottom < b.top && b.bottom < a.top;

/** Whether `inner` lies inside `outer`, give or take a rounding error. */
export function contains(outer: Box, inner: Box): boolean {
  const { left, right, bottom, top } = grown(outer, 0.01);
  return left <= inner.left && inner.right <= right && bottom <= inner.bottom && inner.top <= top;
}
