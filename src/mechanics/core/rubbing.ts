/** Rubbing: its strokes, a layer that wears off, and a rub that goes on after a short lift. */
import type { Cancel } from '#engine/clock';
import { TICK } from '#engine/engine';
import type { Finger, FingerEvent } from '#engine/fingers';
import { distance, lengthOf, type Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import type { Level } from '#level/level';
import { RUB_PAUSE } from './hands';
import type { Progress } from './progress';

/** How far a finger that only rests on the screen may slip during another one's rub, in units. */
const REST = 30;
/** The seconds in which the trace of a rub that is given up fades. */
const FADE = 0.3;

/**
 * Counts the strokes of a rub: the first movement is one, and each turn back is one more. A finger turns back when it
 * moves against the way that it has made since its last turn. So a rub to and fro counts the same in each direction, a
 * circle counts as to and fro, and a finger on its way to another place makes one stroke, even if it trembles.
 *
 * Each finger turns for itself, so two that spread or pinch don't rub, and one that rests on the thing doesn't disturb
 * another's rub.
 */
export class Strokes {
  /** The strokes since the last `reset`. Not whole once some have worn off. */
  count = 0;
  /** The finger that made the latest stroke. */
  finger: Finger | undefined;
  /** The way of each finger since it last turned back. */
  #ways = new WeakMap<Finger, Point>();

  constructor(
    /** The only axis along which movements count. Default: `'any'` direction. */
    readonly axis: 'x' | 'y' | 'any' = 'any',
    /** Only steps longer than this count, in units. Default: 0. */
    readonly longer = 0,
  ) {}

  /** Counts the step of a `'move'` (`touch.event`). Returns whether it begins a new stroke. */
  add({ finger, step }: Pick<FingerEvent, 'finger' | 'step'>): boolean {
    const [x, y] = [this.axis === 'y' ? 0 : step.x, this.axis === 'x' ? 0 : step.y];
    const isAgainst = (way: Point) => x * way.x + y * way.y < 0;
    if (lengthOf({ x, y }) <= this.longer) return false;
    const way = this.#ways.get(finger);
    const latest = this.finger && this.#ways.get(this.finger);
    if (way && !isAgainst(way)) {
      this.#ways.set(finger, { x: way.x + x, y: way.y + y });
      return false;
    }
    this.#ways.set(finger, { x, y });
    // Fingers that rub together make one stroke.
    if (latest && !isAgainst(latest)) return false;
    this.finger = finger;
    this.count += 1;
    // A single stroke may be the way to another place.
    finger.rubs = this.count > 1;
    return true;
  }
  /** Sets the count and forgets all ways, so that the next movement is a stroke. Default: 0. */
  reset(count = 0): void {
    this.count = count;
    this.#ways = new WeakMap();
  }
}

/** Whether the event's finger is the only one that moves. Others may rest. */
export const movesAlone = ({ finger, fingers }: FingerEvent): boolean =>
  fingers.every((one) => one === finger || distance(one.start, one.point) <= REST);

/** Whether a step of a rubbing finger wears a layer off: each does that is longer than 7 units. */
export const wears = ({ step }: Pick<FingerEvent, 'step'>): boolean => lengthOf(step) > 7;

/** The share, from 0 to 1, by which a rubbed layer has come from full opacity down to the opacity `until`. */
export const wornShare = (layer: Node, until: number): number => Math.min(1, (255 - layer.opacity) / (255 - until));

/** Answers the lift of a finger from `thing`: at once, or in the middle of a rub only once that is given up. */
export function onceGivenUp(level: Level, thing: Node, { finger }: FingerEvent, reply: () => void): void {
  if (finger.rubs && !finger.finished) unlessBack(level, thing, reply);
  else reply();
}

/**
 * Calls `reply` half a second after a lift in the middle of a rub, unless a finger moves on `thing` again by then or
 * the level is over. `rub` and its like do so by themselves; use it where the level counts the strokes.
 * @example
 * this.drag(balloon, { miss: 'stay', missed: () => unlessBack(this, balloon, () => this.wrong(balloon)) });
 */
export function unlessBack(level: Level, thing: Node, reply: () => void): void {
  const cancel = level.after(RUB_PAUSE, () => {
    stopListening();
    if (!level.gameOver) reply();
  });
  const stopListening = thing.on('move', () => {
    stopListening();
    cancel();
  });
}

/**
 * Undoes a rub that is given up: nothing happens for half a second after the lift, and then `undo` gets, in each tick,
 * the part that is left, from 1 down to 0 within 0.3 s. The end of the level stops it. Returns a function for when a
 * finger is back: it keeps the rub in that half second, and undoes it at once afterwards.
 * @example
 * goOn = undoRub(this, (left) => (smoke.scale = left * reached));
 */
export function undoRub(level: Level, undo: (left: number) => void): Cancel {
  let seconds = -RUB_PAUSE;
  const stop = level.every(0, () => {
    seconds += TICK;
    if (seconds >= FADE || level.gameOver) stop();
    if (seconds > 0 && !level.gameOver) undo(Math.max(0, 1 - seconds / FADE));
  });
  return () => {
    stop();
    if (seconds > 0 && seconds < FADE && !level.gameOver) undo(0);
    seconds = FADE;
  };
}

/**
 * Lets a rub of `thing` go on after a lift of up to half a second, and forgets its strokes after a longer one. The
 * first movement of each touch is a stroke. Once all are made, a lift forgets them.
 * @param needed The strokes that the rub needs.
 * @param progress Called in each tick while the trace of forgotten strokes fades.
 * @example
 * forgetStrokes(this, face, strokes, 6, (share) => (paint.opacity = 255 * (1 - share)));
 */
export function forgetStrokes(level: Level, thing: Node, strokes: Strokes, needed: number, progress?: Progress): void {
  let goOn = () => {};
  thing.on('start', () => goOn());
  thing.on(['end', 'cancel'], ({ finger }) => {
    // A finger that only rested leaves the other's rub alone.
    if (finger !== strokes.finger && strokes.finger?.down) return;
    const made = strokes.count < needed ? strokes.count : 0;
    strokes.reset(made);
    goOn();
    if (made === 0) return;
    goOn = undoRub(level, (left) => {
      strokes.count = made * left;
      progress?.(strokes.count / needed, true);
    });
  });
}
