/** Tests of where things lie on the screen, whatever their parents are. */
import type { FingerEvent } from '#engine/fingers';
import { type Box, distance, holds, meets, shrink } from '#engine/geometry';
import { deepBox, Node, worldBox } from '#engine/node';
import { outlineHolds } from '#engine/outline';

const boxOf = (thing: Node | Box): Box => (thing instanceof Node ? deepBox(thing) : thing);
const ownBoxOf = (thing: Node | Box): Box => (thing instanceof Node ? worldBox(thing) : thing);

/**
 * Whether the boxes of two things overlap; a shared edge is enough. A node's box includes its active children;
 * `meetAlone` leaves them out.
 */
export const meet = (a: Node | Box, b: Node | Box): boolean => meets(boxOf(a), boxOf(b));
/**
 * Whether the own boxes of two things overlap, without their children; a shared edge is enough.
 * @example
 * if (meetAlone(ladder, wall)) this.right(ladder); // the cat on the ladder doesn't count
 */
export const meetAlone = (a: Node | Box, b: Node | Box): boolean => meets(ownBoxOf(a), ownBoxOf(b));
/**
 * The first of `others` that is shown and overlaps `thing`, by `meet`. The thing itself is passed over, so things of
 * one list can be merged or stacked.
 * @param fits A further test, such as for being of the same size. Default: none.
 * @example
 * const twin = firstMet(drop, drops, (other) => other.picture === drop.picture);
 */
export const firstMet = <T extends Node>(
  thing: Node,
  others: readonly T[],
  fits?: (other: T) => boolean,
): T | undefined =>
  others.find((other) => other !== thing && other.inPlay && meet(thing, other) && (fits?.(other) ?? true));
/** Whether the box of `inner` lies wholly within that of `outer`. A node's box includes its active children. */
export const covers = (outer: Node | Box, inner: Node | Box): boolean => holds(boxOf(outer), boxOf(inner));
/**
 * The middle of a thing's box, for a stricter `meet` or `covers`.
 * @param width The share of the box's width to keep, from 0 to 1.
 * @param height The share of its height. Default: as `width`.
 * @example
 * if (meet(ball, middleOf(basket, 0.5))) this.right(basket);
 */
export const middleOf = (thing: Node | Box, width: number, height = width): Box => shrink(boxOf(thing), width, height);
/** Whether the anchors of two things (as a rule their middles) are less than `limit` units apart on the screen. */
export const near = (a: Node, b: Node, limit: number): boolean =>
  distance(a.toWorld({ x: 0, y: 0 }), b.toWorld({ x: 0, y: 0 })) < limit;
/**
 * Whether the finger of a touch or an event is inside a thing's `outline`, or its turned rectangle if it has none.
 * @example
 * this.touch(webs, 'press', (touch, web) => (inOutline(web, touch) ? this.right(touch) : this.wrong(touch)));
 */
export const inOutline = (thing: Node, touch: FingerEvent | { readonly event: FingerEvent }): boolean =>
  outlineHolds(thing, ('event' in touch ? touch.event : touch).point);
