import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import { glide } from './carrying';
import { meet } from './overlap';

/**
 * Things that stand on one another in a fixed order. They may be joined in any order, and either of two neighbours may
 * be brought to the other. A thing that rides on another is its child and moves with it. The level judges.
 * @example
 * const tower = new Stack([bear, dog, cat], [{ x: 0, y: 120 }, { x: 0, y: 80 }]);
 * this.drag(tower.things, {
 *   when: (thing) => !tower.rides(thing),
 *   drop: (touch, thing) => {
 *     if (!tower.drop(thing)) this.reject(touch, thing);
 *     else if (tower.complete) this.right(touch);
 *   },
 * });
 */
export class Stack<T extends Node = Node> {
  constructor(
    /** The things, from the bottom to the top. */
    readonly things: readonly T[],
    /** For each thing but the lowest, its position in the space of the thing below it. */
    private readonly seats: readonly Point[],
  ) {}

  /** Whether every thing but the lowest rides on the one below it. */
  get complete(): boolean {
    return this.things.slice(1).every((thing) => this.rides(thing));
  }

  /** Whether `thing` stands on the one below it. */
  rides(thing: T): boolean {
    const below = this.#below(thing);
    return below !== undefined && thing.parent === below;
  }

  /** Whether another thing stands on `thing`. */
  carries(thing: T): boolean {
    const above = this.#above(thing);
    return above !== undefined && this.rides(above);
  }

  /** The lowest thing of the pile that `thing` belongs to: the thing itself, unless it rides. */
  footOf(thing: T): T {
    const below = this.#below(thing);
    return below && this.rides(thing) ? this.footOf(below) : thing;
  }

  /**
   * Joins the pile of a dropped thing to the next lower pile if they overlap, or else to the next higher one. The
   * higher of the two is set onto the lower at once. Returns whether two piles were joined; if not, nothing has moved.
   */
  drop(thing: T): boolean {
    const foot = this.footOf(thing);
    const below = this.#below(foot);
    const nextFoot = this.things.slice(this.things.indexOf(foot) + 1).find((one) => !this.rides(one));
    const rider = below && meet(foot, this.footOf(below)) ? foot : nextFoot && meet(foot, nextFoot) && nextFoot;
    if (!rider) return false;
    const carrier = this.things.indexOf(rider) - 1;
    this.things[carrier]!.add(rider);
    glide(rider, this.seats[carrier]!, 0);
    return true;
  }

  #below(thing: T): T | undefined {
    return this.things[this.things.indexOf(thing) - 1];
  }

  #above(thing: T): T | undefined {
    return this.things[this.things.indexOf(thing) + 1];
  }
}
