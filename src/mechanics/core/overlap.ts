/** Where things lie on the screen. A thing counts with what it carries and shows. */
import { type Box, holds, meets, shrink } from '#engine/geometry';
import { deepBox, Node } from '#engine/node';
import { distance } from './gestures';

const boxOf = (thing: Node | Box): Box => (thing instanceof Node ? deepBox(thing) : thing);

/** Whether two things touch; an edge is enough. */
export const meet = (a: Node | Box, b: Node | Box): boolean => meets(boxOf(a), boxOf(b));
/** Whether one thing hides the other wholly. */
export const covers = (a: Node | Box, b: Node | Box): boolean => holds(boxOf(a), boxOf(b));
/** The middle of a thing: this part of its width and height. */
export const middleOf = (thing: Node, width: number, height = width): Box => shrink(deepBox(thing), width, height);
/** Whether the places of two things are nearer to each other than this. */
export const near = (a: Node, b: Node, far: number): boolean =>
  distance(a.toWorld({ x: 0, y: 0 }), b.toWorld({ x: 0, y: 0 })) < far;
