/** Kind answers to a tap or a pull where the level asks for another gesture. */
import type { FingerEvent } from '#engine/fingers';
import { lengthOf } from '#engine/geometry';
import type { Node } from '#engine/node';
import { CaptionButton } from '#level/scene/buttons';
import { offer } from './rewards';

/** How far a finger may pull at a thing that can't follow it and still have touched it, in units. */
const PULL = 150;

/** The nodes whose rules follow a finger on its way, as a drag, a rub or a pan does. */
const followers = new WeakSet<Node>();

/** Tells `isPull` that a rule follows fingers on `node`, or on what lies in it. */
export function noteFollower(node: Node): void {
  followers.add(node);
}

/**
 * Whether a finger that lifts has pulled a little at `thing` in vain: no rule follows it there. That is as good as a tap,
 * except on a button, where a finger that slides off has changed its mind.
 * @param reach The most units from where the finger came down to where it lifts. Default: 150.
 */
export function isPull({ start, point, taken }: FingerEvent, thing: Node, reach = PULL): boolean {
  if (taken || thing instanceof CaptionButton || lengthOf({ x: point.x - start.x, y: point.y - start.y }) > reach)
    return false;
  for (let node: Node | undefined = thing; node; node = node.parent) if (followers.has(node)) return false;
  return true;
}

/** What a tap does at each node where another gesture leads on. */
const worked = new WeakMap<Node, (event: FingerEvent) => void>();

/**
 * Notes that `node` has to be rubbed, held, swiped, turned or pinched. A tap there has found the right place and only isn't
 * the right gesture, so it is no mistake.
 * @param tap Called for a tap that would else be a mistake. Default: the node hops.
 */
export function noteWorked(node: Node, tap: (event: FingerEvent) => void = () => offer(node)): void {
  if (!worked.has(node)) worked.set(node, tap);
}

/** Answers a tap on `thing` if it has to be worked in another way. Returns whether it has. */
export function tapWorked(thing: Node, event: FingerEvent): boolean {
  const tap = worked.get(thing);
  tap?.(event);
  return tap !== undefined;
}
