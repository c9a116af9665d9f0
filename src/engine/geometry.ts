/** Points and boxes in design units, y up. */
export interface Point {
  readonly x: number;
  readonly y: number;
}
/** `x` and `y`: the lower left corner. */
export interface Box extends Point {
  readonly width: number;
  readonly height: number;
}
export interface Size {
  readonly width: number;
  readonly height: number;
}

/** Whether two boxes touch; an edge is enough. */
export const meets = (a: Box, b: Box): boolean =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/** Whether the outer box holds the whole inner box, or the point. */
export function holds(outer: Box, inner: Box | Point): boolean {
  const { width = 0, height = 0 } = inner as Partial<Box>;
  return (
    inner.x >= outer.x &&
    inner.x + width <= outer.x + outer.width &&
    inner.y >= outer.y &&
    inner.y + height <= outer.y + outer.height
  );
}

/** The box about the same centre, with this part of its width and height. */
export const shrink = ({ x, y, width, height }: Box, fx: number, fy: number): Box => ({
  x: x + (width * (1 - fx)) / 2,
  y: y + (height * (1 - fy)) / 2,
  width: width * fx,
  height: height * fy,
});

export const cornersOf = ({ x, y, width, height }: Box): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

/** The smallest box around all points. */
export function around(points: readonly Point[]): Box {
  let [left, bottom, right, top] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { x, y } of points) {
    left = Math.min(left, x);
    right = Math.max(right, x);
    bottom = Math.min(bottom, y);
    top = Math.max(top, y);
  }
  return { x: left, y: bottom, width: right - left, height: top - bottom };
}
