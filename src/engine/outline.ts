/** Tests with the outlines of nodes, for things that are slanted or far from rectangular. */
import { cornersOf, type Point } from './geometry';
import type { Node } from './node';

type Polygon = readonly Point[];
type Edge = readonly [Point, Point];

/** The corners of a node's `outline` in world space. Without one, those of its rectangle, turned as it is drawn. */
const outlineOf = (node: Node): Point[] =>
  (node.outline?.map(([x, y]) => ({ x, y })) ?? cornersOf(node.rectangle)).map((corner) => node.toWorld(corner));

/**
 * Whether a point lies inside a node's `outline`, or inside its turned rectangle if it has none.
 * @param point A point in world space, such as `event.point`.
 */
export const outlineHolds = (node: Node, point: Point): boolean => encloses(outlineOf(node), point);

/**
 * Whether the outlines of two nodes touch or overlap, whatever their parents are. A node without an `outline` counts
 * with its turned rectangle. Children don't count.
 * @example
 * if (parked.some((other) => outlinesMeet(car, other))) this.wrong(car);
 */
export function outlinesMeet(a: Node, b: Node): boolean {
  const [first, second] = [outlineOf(a), outlineOf(b)];
  const edges = edgesOf(second);
  return (
    edgesOf(first).some((edge) => edges.some((other) => cross(edge, other))) ||
    first.some((corner) => encloses(second, corner)) ||
    second.some((corner) => encloses(first, corner))
  );
}

const edgesOf = (polygon: Polygon): Edge[] =>
  polygon.map((corner, i) => [corner, polygon[(i + 1) % polygon.length] as Point]);

/** Whether a point is inside a polygon: a ray from it to the right then crosses an odd number of edges. */
export function encloses(polygon: Polygon, { x, y }: Point): boolean {
  const crossed = edgesOf(polygon).filter(
    ([a, b]) => a.y > y !== b.y > y && x < a.x + ((y - a.y) / (b.y - a.y)) * (b.x - a.x),
  );
  return crossed.length % 2 === 1;
}

/** Whether two edges cross or touch. Parallel edges never do: where they overlap, their neighbours touch. */
const cross = (a: Edge, b: Edge): boolean => straddles(a, b) && straddles(b, a);

/** Whether the second edge reaches or crosses the straight line through the first. */
function straddles([from, to]: Edge, [a, b]: Edge): boolean {
  const side = ({ x, y }: Point) => Math.sign((to.x - from.x) * (y - from.y) - (to.y - from.y) * (x - from.x));
  return side(a) !== side(b);
}
