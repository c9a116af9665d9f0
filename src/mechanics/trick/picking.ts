/** Rules in which the player touches several things in turn: toggling a pattern, and picking in order. */
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import type { TouchLevel } from './touchLevel';
import type { Touch, TouchOptions } from './touchOptions';

/** The options of `toggle`. The others are those of `touch`. */
export interface ToggleOptions<T extends Node> extends TouchOptions<T> {
  /** The things that must be switched, that is, not as they were at the start. All others must not be. */
  readonly pattern: readonly T[];
  /** Shows a thing after each switch. Default: its opacity turns from 255 to 0, or from 0 to 255. */
  readonly show?: (thing: T, switched: boolean) => void;
  /** Called after a switch that completes the pattern. */
  readonly matched: (touch: Touch) => void;
}

/**
 * Lets each touch switch one of `things` to and fro until the level is over. Returns a function that switches all back.
 * @example
 * const reset = toggle(this, fingers, { pattern: [thumb, ringFinger], matched: () => this.right(hand) });
 */
export function toggle<T extends Node>(level: TouchLevel, things: readonly T[], options: ToggleOptions<T>): () => void {
  const { pattern, matched, show = invertOpacity } = options;
  const switched = new Set<T>();
  const flip = (thing: T) => {
    if (!switched.delete(thing)) switched.add(thing);
    show(thing, switched.has(thing));
  };
  level.touch(things, options, (touch, thing) => {
    flip(thing);
    if (switched.size === pattern.length && pattern.every((one) => switched.has(one))) matched(touch);
  });
  return () => {
    for (const thing of [...switched]) flip(thing);
  };
}

function invertOpacity(thing: Node): void {
  thing.opacity = 255 - thing.opacity;
}

/** The options of `pickInOrder`. The others are those of `touch`. */
export interface PickOptions<T extends Node> extends TouchOptions<T> {
  /** The number of picks after which touches are ignored until `clear`. Default: as many as there are things. */
  readonly count?: number;
  /** Lets a thing be picked more than once. Default: false. */
  readonly again?: boolean;
  /** Hidden nodes, of which the first appears on the first pick, the second on the second, and so on. Default: none. */
  readonly numerals?: readonly Node[];
  /** How far a numeral lies from the anchor of its thing, in units. Default: on it. */
  readonly offset?: Partial<Point>;
  /** Called at each pick. `index` is 0 for the first. */
  readonly picked?: (thing: T, index: number) => void;
  /** Called after the last pick, for the level to judge. */
  readonly full?: (touch: Touch) => void;
}

/** The picks of `pickInOrder` so far. */
export interface Picks<T extends Node> {
  /** The picked things, in the order of their picks. */
  readonly things: readonly T[];
  /** Whether exactly these things have been picked, in this order. */
  readonly are: (things: readonly T[]) => boolean;
  /** Forgets all picks and hides the numerals. */
  readonly clear: () => void;
}

/**
 * Lets the player pick `things` one after the other, and numbers them.
 * @example
 * const picks = pickInOrder(this, ages, {
 *   numerals,
 *   full: () => {
 *     if (picks.are([child, adult, elder])) return this.right();
 *     this.wrong();
 *     this.after(0.4, picks.clear);
 *   },
 * });
 */
export function pickInOrder<T extends Node>(
  level: TouchLevel,
  things: readonly T[],
  options: PickOptions<T>,
): Picks<T> {
  const { count = things.length, again, numerals = [], offset: { x = 0, y = 0 } = {} } = options;
  const picks: T[] = [];
  const when = (thing: T) =>
    picks.length < count && (again || !picks.includes(thing)) && (options.when?.(thing) ?? true);
  level.touch(things, { ...options, when }, (touch, thing) => {
    const numeral = numerals[picks.length];
    if (numeral) {
      const place = thing.placeIn(numeral.parent ?? thing);
      Object.assign(numeral, { x: place.x + x, y: place.y + y, active: true });
    }
    picks.push(thing);
    options.picked?.(thing, picks.length - 1);
    if (picks.length === count) options.full?.(touch);
  });
  return {
    things: picks,
    are: (right) => right.length === picks.length && right.every((thing, i) => thing === picks[i]),
    clear: () => {
      picks.length = 0;
      for (const numeral of numerals) numeral.active = false;
    },
  };
}
