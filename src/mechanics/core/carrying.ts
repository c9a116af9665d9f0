/** Things that follow a finger, and glide where they belong. */
import { moveTo } from '#engine/actions';
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import { furthestPlace, gripOf, placeInReach } from './bounds';
import { type FingerLock, fingersOn } from './holding';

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
    const fingers = options.average ? fingersOn(event.owner) : 1;
    const way = thing.parent?.vectorFromWorld(event.step) ?? event.step;
    const [x, y] = [way.x / fingers, way.y / fingers];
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
    // The pause shows whether the level moves the thing itself. A hop ends where it began.
    const stop = level.every(0.1, () => {
      if (!standsAt(thing, droppedAt)) {
        if (!thing.busy) stop();
      } else if (thing.inPlay && options.comesBack()) {
        stop();
        thing.runAs(GLIDE, moveTo(axis ? { [axis]: inReach[axis] } : inReach, 0.2), () => moved?.(event));
      }
    });
  };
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
