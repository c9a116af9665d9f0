/** The actions that the sentences of `sentences.ts` are made of, and a player that does them without a screen. */
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import type { Motion } from '#engine/motion';
import type { Play } from '#play';
import { aim, locate, see, seeAt, toWorld, typing } from './sight';
import type { Target } from './words';

/** Acts on a game. Points are in design units from the middle of the scene. Any method may return a promise. */
export interface Player {
  /** The middle of a place. */
  locate(place: Target): Point | Promise<Point>;
  /** Where to press a place: see `aim` in sight.ts. */
  aim(place: Target, lean: Point): Point | Promise<Point>;
  press(at: Point): Pointer | Promise<Pointer>;
  /** Enters a text into a part, or into what takes a text at a point, and presses its "确定" if it has one. */
  type(into: Target, text: string): unknown;
  /** Holds the phone in this position from now on. */
  tilt(reading: Motion): unknown;
  wait(seconds: number): unknown;
  /** Fails unless a part is in this state: see `see` in sight.ts. */
  see(part: string, state: string): unknown;
  /** Fails unless a part is shown at this place. */
  seeAt(part: string, place: Target): unknown;
}

/** One finger that is down. A move and the lift each take one tick. */
export interface Pointer {
  move(to: Point): unknown;
  lift(): unknown;
}

/** A player that acts on a game without a screen. */
export const headless = (play: Play): Player => ({
  locate: (place) => locate(play, place),
  aim: (place, lean) => aim(play, place, lean),
  press(at) {
    const hand = play.press(toWorld(at));
    return {
      move: (to) => hand.move(onScreen(toWorld(to)), Number.POSITIVE_INFINITY),
      lift: () => hand.lift(),
    };
  },
  type(into, text) {
    const { box, keys, ok } = typing(play, into, text);
    const before = play.record.length;
    if (box) play.type(box, text);
    for (const key of keys) play.tap(key);
    if (!ok) return;
    // The clicks of the keys before "确定" are left out of the record.
    play.record.push(...play.record.splice(before).filter((note) => note !== 'click'));
    play.tap(ok);
  },
  tilt: (reading) => play.tilt(reading),
  wait: (seconds) => play.wait(seconds),
  see: (part, state) => see(play, part, state),
  seeAt: (part, place) => seeAt(play, part, place),
});

/** A finger can't leave the screen: it stays at the edge. */
function onScreen({ x, y }: Point): Point {
  const { width, height } = engine.stage;
  return { x: Math.max(0, Math.min(width, x)), y: Math.max(0, Math.min(height, y)) };
}
