/**
 * The arithmetic and bookkeeping of gestures, without marks, sounds or results.
 * `TrickLevel` and `WriteLevel` both build their operations on it.
 */
import { moveTo } from '#engine/actions';
import type { Cancel } from '#engine/clock';
import type { Component } from '#engine/component';
import { engine, TICK } from '#engine/engine';
import { type Finger, type FingerEvent, isTap } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import type { Level } from '#level/level';
import { CaptionButton } from '#level/scene/buttons';
import { furthestPlace, gripOf, placeInReach } from './bounds';
import { offer } from './rewards';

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

/** The options of `followFinger`. */
export interface FollowOptions {
  /** Only the finger that holds this lock moves the thing. Default: every finger does. */
  readonly lock?: FingerLock | undefined;
  /** Whether the thing follows this event's finger. */
  readonly follows: (event: FingerEvent) => boolean;
  /** Whether the thing may stand at `place`, in its parent's space. A step ends at the bound. Default: anywhere. */
  readonly within?: (place: Point) => boolean;
  /** Several fingers on the thing carry it by the average of their ways. Default: each moves it by its own way. */
  readonly average?: boolean | undefined;
  /** The part of the finger's way that the thing follows. Default: 1. */
  readonly share?: ((event: FingerEvent) => number) | undefined;
  /** The only axis along which the thing moves. Default: both. */
  readonly axis?: 'x' | 'y' | undefined;
  /** Called when a finger comes down on the thing. */
  readonly picked?: (event: FingerEvent) => void;
  /** Called after each step of the thing, once it is back in reach, and once it is put back for a finger taken away. */
  readonly moved?: (event: FingerEvent) => void;
  /** Called, after `moved`, for each step of the finger that would have taken the thing beyond its bounds. */
  readonly blocked?: (event: FingerEvent) => void;
  /** Called when the finger lifts, over the thing or not. */
  readonly dropped: (event: FingerEvent) => void;
  /** Called in place of `dropped` when the finger is taken away, after `moved`. */
  readonly taken?: (event: FingerEvent) => void;
  /** Whether a thing that was dropped out of reach may glide back now. Asked again while it lies there. */
  readonly comesBack: () => boolean;
  /** Listens in the capture phase, before the thing's children do. Default: false. */
  readonly capture?: boolean | undefined;
}

/** Makes `thing` follow the finger, and sets its `startPos` to where it stands now. */
export function followFinger(level: Component, thing: Node, options: FollowOptions): void {
  const { lock, follows, within = () => true, axis, picked, moved, blocked, dropped, capture = false } = options;
  thing.startPos = thing.position;
  let pickedAt = thing.position;
  /** Whether the thing stood within its bounds then. On a narrow screen it may begin beside them. */
  let pickedWithin = true;
  let pickedGrip = 0;
  /** Where the finger's latest step has left the thing; `undefined` while it has not moved it. */
  let carriedTo: Point | undefined;

  const pick = (event: FingerEvent) => {
    if (lock && !lock.take(event)) return;
    // A thing that is caught while it glides keeps the place where it last rested.
    if (!thing.busy) pickedAt = thing.position;
    pickedWithin = within(pickedAt);
    pickedGrip = gripOf(thing);
    carriedTo = undefined;
    picked?.(event);
  };
  const move = (event: FingerEvent) => {
    if (lock && !lock.isHeldBy(event)) return;
    // A level may move the thing itself, from within `follows`.
    const before = thing.position;
    if (follows(event)) step(event);
    if (!standsAt(thing, before)) carriedTo = thing.position;
  };
  const step = (event: FingerEvent) => {
    const share = (options.share?.(event) ?? 1) / (options.average ? fingersOn(event.owner) : 1);
    const [x, y] = [event.step.x * share, event.step.y * share];
    const wanted = { x: thing.x + (axis === 'y' ? 0 : x), y: thing.y + (axis === 'x' ? 0 : y) };
    const place = furthestPlace(thing.position, wanted, within);
    if (place === wanted || !standsAt(thing, place)) {
      // A finger that rests may report a step of no length. It is still a tap, so the thing glides on.
      if (x !== 0 || y !== 0) glide(thing, place, 0);
      moved?.(event);
    }
    if (place !== wanted) blocked?.(event);
  };
  const drop = (event: FingerEvent) => {
    if (lock && !lock.isHeldBy(event)) return;
    if (!event.taken) {
      if (carriedTo) bringBack(event, carriedTo);
      dropped(event);
      return;
    }
    if (!standsAt(thing, pickedAt) && follows(event) && (within(pickedAt) || !pickedWithin)) {
      // The browser took the finger away, so this is no drop. `moved` lets the level undo what it moved along.
      glide(thing, pickedAt, 0);
      moved?.(event);
    }
    options.taken?.(event);
  };
  const bringBack = (event: FingerEvent, droppedAt: Point) => {
    const inReach = placeInReach(thing, pickedGrip);
    if (!inReach) return;
    // The pause shows whether the level moves the thing itself.
    const stop = level.every(0.1, () => {
      if (!standsAt(thing, droppedAt)) stop();
      else if (thing.inPlay && options.comesBack()) {
        stop();
        thing.runAs(GLIDE, moveTo(axis ? { [axis]: inReach[axis] } : inReach, 0.2), () => moved?.(event));
      }
    });
  };
  noteFollower(thing);
  engine.fingers.carry(thing, follows);
  thing.on('start', pick, { capture });
  thing.on('move', move, { capture });
  thing.on(['end', 'cancel'], drop, { capture });
}

const standsAt = (thing: Node, { x, y }: Point): boolean => thing.x === x && thing.y === y;

const GLIDE = 'glide';

/**
 * Moves `thing` to a place in its parent's space in `seconds`, or at once for 0. A missing `x` or `y` stays as it is.
 * The glide ends early when a finger drags the thing, or when another glide begins.
 */
export function glide(thing: Node, place: Partial<Point>, seconds: number): void {
  if (seconds > 0) thing.runAs(GLIDE, moveTo(place, seconds));
  else {
    thing.stopRuns(GLIDE);
    thing.position = { ...thing.position, ...place };
  }
}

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

/** Quick taps end when a finger neither comes down nor lifts for this many seconds. So two unhurried taps a second count. */
export const TAP_PAUSE = 0.75;

/** Further quick taps land no further than this from the one before, in units, or else on the same thing. */
const TAP_SPREAD = 60;

/**
 * Swallows the taps that go on after the last quick tap that was needed, since nobody counts along. They only click, until
 * the player pauses. Drags, and taps elsewhere, are answered.
 * @param last The event of the last tap that was needed.
 */
export function swallowFurtherTaps(level: Level, thing: Node, last: FingerEvent): void {
  let { point } = last;
  let cancel = () => {};
  const waitForPause = () => {
    cancel();
    cancel = level.after(TAP_PAUSE, stop);
  };
  const swallow = (event: FingerEvent) => {
    if (level.gameOver || (event.owner !== thing && distance(event.point, point) > TAP_SPREAD)) return;
    point = event.point;
    waitForPause();
    if (event.phase !== 'end' || !isTap(event)) return;
    // What has heard of the press must hear of the lift too.
    if (event.owner !== thing && event.owner.handlersOf('start').length > 0) return;
    event.stop();
    level.play('click');
  };
  const stop = level.node.on(['start', 'end'], swallow, { capture: true });
  waitForPause();
}

/**
 * Shows how far a gesture has come. `share` runs from 0 (not begun, or given up) to 1 (done). `wearsOff` is true while a rub
 * that was given up is undone, in each tick: what answers the player's movements, such as a wobble, then rests.
 */
export type Progress = (share: number, wearsOff?: boolean) => void;

/** The share, from 0 to 1, by which a rubbed layer has come from full opacity down to the opacity `until`. */
export const wornShare = (layer: Node, until: number): number => Math.min(1, (255 - layer.opacity) / (255 - until));

/**
 * Tells `progress` in each tick for which share of `seconds` the finger has been down, and 0 once it lifts.
 * Returns a function that ends the report: with 1 for a hold that has succeeded, or else with 0.
 */
export function reportHold(level: Component, finger: Finger, seconds: number, progress?: Progress) {
  let reporting = true;
  let time = 0;
  const end = (held: boolean): void => {
    if (reporting) progress?.(held ? 1 : 0);
    reporting = false;
    stop();
  };
  const stop = level.every(0, () => {
    time += TICK;
    if (finger.down) progress?.(Math.min(1, time / seconds));
    else end(false);
  });
  return end;
}

/** The length of a vector, such as `touch.step` or `touch.way`. */
export const lengthOf = ({ x, y }: Point): number => Math.hypot(x, y);
/** The distance between two points of the same space. */
export const distance = (a: Point, b: Point): number => lengthOf({ x: a.x - b.x, y: a.y - b.y });

/**
 * The factor by which the distance between two fingers has grown in a move event: above 1 for a spread, below 1 for a
 * pinch. It is 1 with one finger, and with two that were at one point.
 */
export function spread({ previous, point, fingers: [, other] }: FingerEvent): number {
  const before = other ? distance(previous, other.point) : 0;
  return other && before > 0 ? distance(point, other.point) / before : 1;
}

/**
 * Multiplies a thing's scale by `factor`, kept from `min` to `max`, and returns the new scale.
 * A mirrored thing stays mirrored, and its scale counts without the sign.
 * @param axis The only axis that is scaled. Default: both.
 */
export function scaleWithin(thing: Node, factor: number, min: number, max: number, axis?: 'x' | 'y'): number {
  const scale = Math.min(max, Math.max(min, Math.abs(axis === 'y' ? thing.scaleY : thing.scaleX) * factor));
  if (axis !== 'y') thing.scaleX = thing.scaleX < 0 ? -scale : scale;
  if (axis !== 'x') thing.scaleY = thing.scaleY < 0 ? -scale : scale;
  return scale;
}

/**
 * The angle by which a finger went round the point `about` in its last step: degrees clockwise, -180 to 180.
 * @param space The node in whose space `about` lies and the angle is measured. Default: the world.
 */
export function turned(about: Point, { point, previous }: Pick<Finger, 'point' | 'previous'>, space?: Node): number {
  const bearing = (place: Point) => {
    const { x, y } = space?.fromWorld(place) ?? place;
    return (-Math.atan2(y - about.y, x - about.x) * 180) / Math.PI;
  };
  const by = bearing(point) - bearing(previous);
  return by > 180 ? by - 360 : by < -180 ? by + 360 : by;
}

/** A finger that changes its direction by more than this in one step, in degrees, goes back rather than round. */
const TURN_BACK = 135;

/**
 * Adds up how far a finger circles, for a thing that is dragged or stands still while the finger turns it. The middle of
 * the circles may lie anywhere, and rubbing to and fro adds nothing.
 * Returns a function that tells the angle for the finger that came down on `thing` last: degrees clockwise, which may be
 * negative or more than a turn. Call it before `drag`, so that `moved` knows of its step.
 * @example
 * const circled = circling(shark);
 * this.touch(shark, 'lift', (touch) => Math.abs(circled()) > 90 && this.right(touch));
 */
export function circling(thing: Node): () => number {
  let circled = 0;
  let circler: Finger | undefined;
  let heading: Point | undefined;
  noteFollower(thing);
  thing.on('start', ({ finger }) => {
    circled = 0;
    circler = finger;
    heading = undefined;
  });
  thing.on('move', ({ finger, step }) => {
    if (finger !== circler || lengthOf(step) === 0) return;
    const by = heading ? turned({ x: 0, y: 0 }, { previous: heading, point: step }) : 0;
    if (Math.abs(by) <= TURN_BACK) circled += by;
    heading = step;
  });
  return () => circled;
}

/** Reduces an angle in degrees to one turn: from 0 up to, but not including, 360. */
export const withinTurn = (angle: number): number => ((angle % 360) + 360) % 360;

/**
 * Whether the `rotation` of `thing` is at most `tolerance` degrees from `angle`, whole turns aside: 355 is 10 from 5.
 * @param angle Degrees clockwise; -20 and 340 are the same.
 * @example
 * this.touch(arrow, 'lift', (touch) => pointsAt(arrow, 90, 15) && this.right(touch));
 */
export const pointsAt = (thing: Node, angle: number, tolerance: number): boolean =>
  Math.abs(withinTurn(thing.rotation - angle + 180) - 180) <= tolerance;
