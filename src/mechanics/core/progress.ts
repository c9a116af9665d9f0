/** Reports of how far a gesture has come. */
import type { Component } from '#engine/component';
import { TICK } from '#engine/engine';
import type { Finger } from '#engine/fingers';

/**
 * Shows how far a gesture has come. `share` runs from 0 (not begun, or given up) to 1 (done). `wearsOff` is true while
 * the trace of a rub that was given up fades, in each tick: what answers the player's movements, such as a wobble, then
 * rests.
 */
export type Progress = (share: number, wearsOff?: boolean) => void;

/**
 * Tells `progress` in each tick for which share of `seconds` the finger has been down, and 0 once it lifts. Returns a
 * function that ends the report: with 1 for a hold that has succeeded, or else with 0.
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
