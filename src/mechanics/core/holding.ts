/** What each finger has done, which fingers hold a thing, and a lock that only one of them can have. */
import { engine } from '#engine/engine';
import type { Finger, FingerEvent } from '#engine/fingers';
import type { Node } from '#engine/node';

declare module '#engine/node' {
  /** What a finger has done since it came down, noted by the gesture kit for whoever judges its lift. */
  interface Finger {
    /** It has finished a gesture or ended the level. Its lift is no touch and no tap. */
    finished?: boolean;
    /** It has moved a thing. */
    dragged?: boolean;
    /** It has carried a thing away by a grip that is only lent. Its lift over that is no touch. */
    carriedOff?: boolean;
    /** Some rule has answered its way, so it hasn't pulled in vain. */
    answered?: boolean;
    /** It has begun a rub. Until that is done, its lift is judged only once the rub is given up. */
    rubs?: boolean;
    /** It belongs to a scene that plays out, and reaches none of the level's parts. */
    ignored?: boolean;
    /** The thing that keeps its events from the thing's parents. */
    keeper?: Node;
    /** Sends home what it carries, if a drop would. */
    letGo?: () => void;
  }
}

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
