/** Tests of where drawn lines meet, without nodes. A line is a list of points that are joined by straight pieces. */
import { type Box, cornersOf, type Point } from '#engine/geometry';

/** A straight piece of a line, by its ends. */
export type Segment = readonly [from: Point, to: Point];

/** Whether two segments have a point in common; their ends count. Parallel segments never meet. */
export function segmentsMeet([a, b]: Segment, [c, d]: Segment): boolean {
  const across = cross(a, b, c, d);
  if (across === 0) return false;
  const [first, second] = [cross(a, c, c, d) / across, cross(a, c, a, b) / across];
  return first >= 0 && first <= 1 && second >= 0 && second <= 1;
}

/** The cross product of the ways from `a` to `b` and from `c` to `d`: 0 if they are parallel. */
const cross = (a: Point, b: Point, c: Point, d: Point): number => (b.x - a.x) * (d.y - c.y) - (b.y - a.y) * (d.x - c.x);

/** Whether a segment meets an edge of a box. One that lies wholly inside the box doesn't. */
export function meetsEdge(segment: Segment, box: Box): boolean {
  return segmentsOf([...cornersOf(box), box]).some((edge) => segmentsMeet(segment, edge));
}

/** Whether two lines meet anywhere, their ends included. A line of fewer than two points meets nothing. */
export function linesMeet(first: readonly Point[], second: readonly Point[]): boolean {
  const others = segmentsOf(second);
  return segmentsOf(first).some((segment) => others.some((other) => segmentsMeet(segment, other)));
}

const segmentsOf = (line: readonly Point[]): Segment[] => line.slice(1).map((to, i) => [line[i] as Point, to]);
