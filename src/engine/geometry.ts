/** Points, sizes and axis-aligned boxes, in design units with y up. */

/** A position or a distance. */
export interface Point {
  /** Design units to the right. */
  readonly x: number;
  /** Design units upwards. */
  readonly y: number;
}

/** An axis-aligned rectangle; `x` and `y` are its lower left corner. */
export interface Box extends Point {
  /** The extent to the right of `x`, in design units. */
  readonly width: number;
  /** The extent above `y`, in design units. */
  readonly height: number;
}

/** The extent of something, without a position. */
export interface Size {
  /** The width in design units. */
  readonly width: number;
  /** The height in design units. */
  readonly height: number;
}

/** The corners of a polygon, in order, each as `[x, y]`. The polygon may have dents. */
export type Outline = readonly (readonly [x: number, y: number])[];

/** The corners that a drawing leaves empty, each the size of a triangle. `upper` and `lower` stand for both sides. */
export type EmptyCorners = Partial<
  Record<
    'upper' | 'lower' | 'upperLeft' | 'upperRight' | 'lowerLeft' | 'lowerRight',
    readonly [width: number, height: number]
  >
>;

/**
 * The part of a rectangle that a drawing takes up, with a margin for fingers: two digits for each row from the top,
 * which are the first and the last of 36 columns.
 */
export type Silhouette = string;

/** Whether two boxes overlap; touching edges count. */
export const meets = (a: Box, b: Box): boolean =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/** Whether `outer` contains the whole box or the point `inner`; its edges count as inside. */
export function holds(outer: Box, inner: Box | Point): boolean {
  const { width = 0, height = 0 } = inner as Partial<Box>;
  return (
    inner.x >= outer.x &&
    inner.x + width <= outer.x + outer.width &&
    inner.y >= outer.y &&
    inner.y + height <= outer.y + outer.height
  );
}

/** Returns the box with the same centre, and its width and height multiplied by `fx` and `fy`. */
export const shrink = ({ x, y, width, height }: Box, fx: number, fy: number): Box => ({
  x: x + (width * (1 - fx)) / 2,
  y: y + (height * (1 - fy)) / 2,
  width: width * fx,
  height: height * fy,
});

/** Returns a box's four corners, counter-clockwise from the lower left. */
export const cornersOf = ({ x, y, width, height }: Box): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

/** Returns the smallest box that contains all the points. */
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

/** The length of a vector, such as `touch.step` or `touch.way`. */
export const lengthOf = ({ x, y }: Point): number => Math.hypot(x, y);
/** The distance between two points of the same space. */
export const distance = (a: Point, b: Point): number => lengthOf({ x: a.x - b.x, y: a.y - b.y });

/** Whether a point of a box lies in the silhouette of its drawing, rather than beside it. */
export function inSilhouette({ x, y, width, height }: Box, silhouette: Silhouette, point: Point): boolean {
  const rows = silhouette.length / 2;
  const row = Math.min(rows - 1, Math.floor((1 - (point.y - y) / height) * rows));
  const column = Math.min(35, Math.floor(((point.x - x) / width) * 36));
  const [from, to] = [...silhouette.slice(2 * row, 2 * row + 2)].map((digit) => Number.parseInt(digit, 36));
  return column >= (from ?? 0) && column <= (to ?? 35);
}

/** Whether a point of a box lies in one of its empty corners. */
export function inEmptyCorner({ x, y, width, height }: Box, empty: EmptyCorners, point: Point): boolean {
  const [left, lower] = [point.x - x, point.y - y];
  const [right, upper] = [width - left, height - lower];
  const {
    upperLeft = empty.upper,
    upperRight = empty.upper,
    lowerLeft = empty.lower,
    lowerRight = empty.lower,
  } = empty;
  return (
    [
      [upperLeft, left, upper],
      [upperRight, right, upper],
      [lowerLeft, left, lower],
      [lowerRight, right, lower],
    ] as const
  ).some(([corner, along, up]) => corner && along / corner[0] + up / corner[1] < 1);
}
