/**
 * What fingers do to things, without marks, sounds or results.
 * The kit of the hand-written levels and `WriteLevel` both stand on it.
 */
import { moveTo } from '#engine/actions';
import { engine } from '#engine/engine';
import type { Finger, FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';

/** One finger at a time for all who share this. Once it has been lifted, however that came, the next one may. */
export class OneFinger {
  #finger: Finger | undefined;

  take({ finger }: FingerEvent): boolean {
    if (!this.#finger?.down) this.#finger = finger;
    return this.#finger === finger;
  }
  holds({ finger }: FingerEvent): boolean {
    return this.#finger === finger;
  }
}

/** Whether a finger that came down on this is still down. */
export const held = (thing: Node): boolean =>
  thing.inPlay && engine.fingers.down.some((finger) => engine.fingers.ownerOf(finger) === thing);

export interface Carry {
  readonly only?: OneFinger | undefined;
  /** Whether the thing takes this step, and so stands at this place. A refused step is dropped whole. */
  readonly takes: (place: Point, event: FingerEvent) => boolean;
  readonly axis?: 'x' | 'y' | undefined;
  readonly picked?: (event: FingerEvent) => void;
  readonly moved?: (event: FingerEvent) => void;
  /** Lifted, over the thing or not. */
  readonly dropped: (event: FingerEvent) => void;
  /** Hears the touches of what lies in the thing too, and before it does. */
  readonly capture?: boolean | undefined;
}

/** The thing follows the finger. Where it stands now is its home. */
export function carry(thing: Node, { only, takes, axis, picked, moved, dropped, capture = false }: Carry): void {
  thing.startPos = thing.position;
  let found = thing.position;
  const options = { capture };

  const pick = (event: FingerEvent) => {
    if (only && !only.take(event)) return;
    // What is still on its way belongs where it was before.
    if (!thing.busy) found = thing.position;
    picked?.(event);
  };
  const move = (event: FingerEvent) => {
    if (only && !only.holds(event)) return;
    const place = { x: thing.x + event.step.x, y: thing.y + event.step.y };
    if (!takes(place, event)) return;
    thing.stopRuns(GLIDE);
    if (axis !== 'y') thing.x = place.x;
    if (axis !== 'x') thing.y = place.y;
    moved?.(event);
  };
  const drop = (event: FingerEvent) => {
    if (only && !only.holds(event)) return;
    if (!event.taken) dropped(event);
    else if (takes(found, event)) {
      // Nobody let go of it: it is back as if it had not been touched, and so is whatever moves along with it.
      glide(thing, found, 0);
      moved?.(event);
    }
  };
  thing.on('start', pick, options);
  thing.on('move', move, options);
  thing.on(['end', 'cancel'], drop, options);
}

const GLIDE = 'glide';

/** Takes a thing to a place, with `x` or `y` alone along one axis. A finger that carries it off on its way wins. */
export function glide(thing: Node, place: Partial<Point>, seconds: number): void {
  if (seconds > 0) thing.runAs(GLIDE, moveTo(place, seconds));
  else {
    thing.stopRuns(GLIDE);
    thing.position = { ...thing.position, ...place };
  }
}

/** Counts strokes to and fro: the first one and each change of direction. */
export class Strokes {
  count = 0;
  #way = 0;

  constructor(
    /** With both, right and up are one direction. */
    readonly axis: 'x' | 'y' | 'both' = 'x',
    /** Only steps longer than this count. */
    readonly longer = 0,
  ) {}

  /** Whether this step begins a new stroke. */
  add({ x, y }: Point): boolean {
    const step = this.axis === 'both' ? Math.max(x, y, 0) || Math.min(x, y) : this.axis === 'x' ? x : y;
    if (Math.abs(step) <= this.longer || Math.sign(step) === this.#way) return false;
    this.#way = Math.sign(step);
    this.count += 1;
    return true;
  }
  reset(): void {
    this.count = 0;
    this.#way = 0;
  }
}

export const lengthOf = ({ x, y }: Point): number => Math.hypot(x, y);
export const distance = (a: Point, b: Point): number => lengthOf({ x: a.x - b.x, y: a.y - b.y });

/**
 * By what factor two fingers went apart in this step: 1 if they kept their distance, and where it can't be told:
 * with one finger, with both at one point, or when they have passed each other.
 */
export function spread({ fingers, moved }: FingerEvent): number {
  const [a, b] = fingers;
  if (!a || !b) return 1;
  const apart = { x: a.point.x - b.point.x, y: a.point.y - b.point.y };
  const axis = Math.abs(apart.x) > Math.abs(apart.y) ? 'x' : 'y';
  if (Math.abs(apart[axis]) < 1) return 1;
  const factor = (apart[axis] + moved(a)[axis] - moved(b)[axis]) / apart[axis];
  return factor > 0 ? factor : 1;
}

/** Degrees, clockwise, by which a finger went round a point of the world in its last step. */
export function turned(about: Point, { point, previous }: Pick<Finger, 'point' | 'previous'>): number {
  const bearing = ({ x, y }: Point) => (-Math.atan2(y - about.y, x - about.x) * 180) / Math.PI;
  const by = bearing(point) - bearing(previous);
  return by > 180 ? by - 360 : by < -180 ? by + 360 : by;
}
