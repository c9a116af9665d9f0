/** Tests of where things lie on the screen, whatever their parents are. */
import { type Box, holds, meets, shrink } from '#engine/geometry';
import { deepBox, Node } from '#engine/node';
import { distance } from './gestures';

const boxOf = (thing: Node | Box): Box => (thing instanceof Node ? deepBox(thing) : thing);

/**
 * Whether the boxes of two things overlap; a shared edge is enough.
 * A node's box includes its active children. Pass `worldBox(node)` to test the node alone.
 */
export const meet = (a: Node | Box, b: Node | Box): boolean => meets(boxOf(a), boxOf(b));
/** Whether the box of `inner` lies wholly within that of `outer`. A node's box includes its active children. */
export const covers = (outer: Node | Box, inner: Node | Box): boolean => holds(boxOf(outer), boxOf(inner));
/**
 * The middle of a thing's box, for a stricter `meet` or `covers`.
 * @param width The share of the box's width to keep, from 0 to 1.
 * @param height The share of its height. Default: as `width`.
 * @example
 * if (meet(ball, middleOf(basket, 0.5))) this.right(basket);
 */
export const middleOf = (thing: Node, width: number, height = width): Box => shrink(deepBox(thing), width, height);
/** Whether the anchors of two things (as a rule their middles) are less than `limit` units apart on the screen. */
export const near = (a: Node, b: Node, limit: number): boolean =>
  distance(a.toWorld({ x: 0, y: 0 }), b.toWorld({ x: 0, y: 0 })) < limit;
