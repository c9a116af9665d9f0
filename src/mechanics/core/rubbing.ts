/** Rubbing: its strokes, a layer that wears off, and a rub that goes on after a short lift. */
import type { Cancel } from '#engine/clock';
import { TICK } from '#engine/engine';
import { type Finger, type FingerEvent, isTap } from '#engine/fingers';
import { lengthOf } from '#engine/geometry';
import type { Node } from '#engine/node';
import type { Level } from '#level/level';
import type { Progress } from './progress';

/**
 * Counts the strokes of a rub: the first movement is one, and each change of direction is one more. Each finger changes
 * its own direction, so two that spread or pinch don't rub, and one that rests on the thing doesn't disturb another's rub.
 */
export class Strokes {
  /** The strokes since the last `reset`. Not whole once some have worn off. */
  count = 0;
  /** The finger that made the latest stroke. */
  finger: Finger | undefined;
  /** The direction of the latest stroke, by whichever finger: -1 or 1, and 0 before the first. */
  #direction = 0;
  /** The direction in which each finger moves. */
  #directions = new WeakMap<Finger, number>();

  constructor(
    /**
     * The axis along which strokes count. With `'both'`, right and up are one direction. With `'any'`, each step counts
     * along the axis on which it is longer. Default: `'x'`.
     */
    readonly axis: 'x' | 'y' | 'both' | 'any' = 'x',
    /** Only steps longer than this along the axis count, in units. Default: 0. */
    readonly longer = 0,
  ) {}

  /** Counts the step of a `'move'` (`touch.event`). Returns whether it begins a new stroke. */
  add({ finger, step: { x, y } }: Pick<FingerEvent, 'finger' | 'step'>): boolean {
    const longer = Math.abs(x) >= Math.abs(y) ? x : y;
    const step = { x, y, any: longer, both: Math.max(x, y, 0) || Math.min(x, y) }[this.axis];
    const direction = Math.sign(step);
    if (Math.abs(step) <= this.longer || direction === this.#directions.get(finger)) return false;
    this.#directions.set(finger, direction);
    if (direction === this.#direction) return false;
    this.finger = finger;
    this.#direction = direction;
    this.count += 1;
    return true;
  }
  /** Counts a tap where the thing has to be rubbed: whoever taps has found the place, and taps enough are a rub too. */
  tap({ finger }: Pick<FingerEvent, 'finger'>): void {
    this.finger = finger;
    this.count += STROKES_OF_A_TAP;
  }
  /** Sets the count back to 0 and forgets all directions. */
  reset(): void {
    this.count = 0;
    this.#direction = 0;
    this.#directions = new WeakMap();
  }
}

/** A tap on what has to be rubbed is worth so many strokes. */
const STROKES_OF_A_TAP = 2;
/** A tap on what has to be worn off is worth so many steps of the finger. */
export const STEPS_OF_A_TAP = 10;

/** The units that a rubbing finger has to cover to wear a layer off by one step. */
const WEARING_WAY = 7;

/** Tells which moves of a finger wear a layer off: each long one, and of a gentle finger those that complete the way. */
export class Wearing {
  /** The units that each finger has covered since its latest wearing step. */
  #ways = new WeakMap<Finger, number>();

  /** Adds the step of a `'move'`. Returns whether it wears the layer off. */
  add({ finger, step }: Pick<FingerEvent, 'finger' | 'step'>): boolean {
    const way = (this.#ways.get(finger) ?? 0) + lengthOf(step);
    const wears = way > WEARING_WAY;
    this.#ways.set(finger, wears ? 0 : way);
    return wears;
  }
}

/** For so many seconds after a lift, a rub stays as it is. */
const RUB_STAYS = 0.5;
/** In so many seconds after that, it wears off. */
const RUB_WEARS_OFF = 1;

/** For each thing that is rubbed, the tests of whether a finger has begun a rub that is not yet done. */
const begunRubs = new WeakMap<Node, ((finger: Finger) => boolean)[]>();

/** Tells `onceGivenUp` of a rub of `thing`, which `hasBegun` says a finger has begun and not yet done. */
export function noteRub(thing: Node, hasBegun: (finger: Finger) => boolean): void {
  begunRubs.set(thing, [...(begunRubs.get(thing) ?? []), hasBegun]);
}

/**
 * Answers the lift of a finger from `thing`: at once, or for a lift in the middle of a rub once the rub is given up. That
 * is half a second later, unless a finger is back on the thing by then.
 * @param afterEnd Whether the reply comes even if the level is over by then. Default: false.
 */
export function onceGivenUp(
  level: Level,
  thing: Node,
  { finger }: FingerEvent,
  reply: () => void,
  afterEnd = false,
): void {
  if (begunRubs.get(thing)?.some((hasBegun) => hasBegun(finger))) unlessBack(level, thing, reply, afterEnd);
  else reply();
}

/**
 * Calls `reply` half a second after a lift in the middle of a rub, unless a finger is back on `thing` by then or the level
 * is over. A finger that only taps isn't back. `rub` and its like do so by themselves; use it where the level counts the
 * strokes.
 * @param afterEnd Whether `reply` is called even if the level is over by then. Default: false.
 * @example
 * this.drag(balloon, { miss: 'stay', missed: () => unlessBack(this, balloon, () => this.wrong(balloon)) });
 */
export function unlessBack(level: Level, thing: Node, reply: () => void, afterEnd = false): void {
  const cancel = level.after(RUB_STAYS, () => {
    forget();
    if (afterEnd || !level.gameOver) reply();
  });
  const forget = thing.on('start', ({ finger }) => {
    forget();
    cancel();
    const forgetLift = thing.on(['end', 'cancel'], (event) => {
      if (event.finger !== finger) return;
      forgetLift();
      if (event.taken || isTap(event)) unlessBack(level, thing, reply, afterEnd);
    });
  });
}

/**
 * Undoes a rub slowly after a lift, so that the player can go on: nothing happens for half a second, and then `worn` gets,
 * in each tick, the part that is left, from 1 down to 0 within a second. The end of the level stops it.
 * Returns a function that stops it too, for when a finger is back.
 * @example
 * stop = wearOffSlowly(this, (left) => (smoke.scale = left * reached));
 */
export function wearOffSlowly(level: Level, worn: (left: number) => void): Cancel {
  let seconds = -RUB_STAYS;
  const stop = level.every(0, () => {
    seconds += TICK;
    const left = Math.max(0, 1 - seconds / RUB_WEARS_OFF);
    if (left === 0 || level.gameOver) stop();
    if (left < 1 && !level.gameOver) worn(left);
  });
  return stop;
}

/**
 * Lets a rub of `thing` go on after a short lift. When the finger that rubs has lifted, `strokes` wear off slowly, until a
 * finger comes down on the thing again. The first movement of each touch is a stroke. Once all are made, a lift forgets them.
 * What else answers the lift, such as a lost drop, waits until the strokes wear off.
 * @param needed The strokes that the rub needs.
 * @param progress Called in each tick while the strokes wear off.
 * @example
 * forgetSlowly(this, face, strokes, 6, (share) => (paint.opacity = 255 * (1 - share)));
 */
export function forgetSlowly(level: Level, thing: Node, strokes: Strokes, needed: number, progress?: Progress): void {
  let stop = () => {};
  // A single stroke may be the way to another place.
  noteRub(thing, (finger) => finger === strokes.finger && strokes.count > 1 && strokes.count < needed);
  thing.on('start', () => stop());
  thing.on(['end', 'cancel'], ({ finger }) => {
    if (finger !== strokes.finger && strokes.finger?.down) return;
    const made = strokes.count;
    strokes.reset();
    stop();
    if (made === 0 || made >= needed) return;
    strokes.count = made;
    stop = wearOffSlowly(level, (left) => {
      // Another finger that was on the thing all the time may have gone on.
      if (strokes.finger?.down) return stop();
      strokes.count = made * left;
      progress?.(strokes.count / needed, true);
    });
  });
}

/** The share, from 0 to 1, by which a rubbed layer has come from full opacity down to the opacity `until`. */
export const wornShare = (layer: Node, until: number): number => Math.min(1, (255 - layer.opacity) / (255 - until));
