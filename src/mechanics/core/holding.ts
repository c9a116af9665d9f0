/** Which fingers hold a thing, and a lock that only one of them can have. */
import { engine } from '#engine/engine';
import type { Finger, FingerEvent } from '#engine/fingers';
import type { Node } from '#engine/node';

/** A lock that one finger holds at a time. It is free again as soon as that finger is no longer down. */
export class FingerLock {
  #finger: Finger | undefined;

  /** Gives the lock to the event's finger if it is free. Returns whether that finger holds it now. */
  take({ finger }: FingerEvent): boolean {
    if (!this.#finger?.down) this.#finger = finger;
    return this.#finger === finger;
  }
  /** Whether the event's finger is the one that took the lock last. */
  isHeldBy({ finger }: FingerEvent): boolean {
    return this.#finger === finger;
  }
}

/** The fingers that came down on `thing` itself and are still down, wherever they are now. */
export const holdersOf = (thing: Node): readonly Finger[] =>
  engine.fingers.down.filter((finger) => engine.fingers.ownerOf(finger) === thing);

/** How many fingers that came down on `thing` itself are still down, wherever they are now. */
export const fingersOn = (thing: Node): number => holdersOf(thing).length;

/** Whether a finger that came down on `thing` itself is still down, wherever it is now. False for a hidden thing. */
export const held = (thing: Node): boolean => thing.inPlay && fingersOn(thing) > 0;
