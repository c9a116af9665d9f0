/** The gesture of holding two things with two fingers at the same time. */
import type { Component } from './component';
import type { Finger, FingerEvent } from './fingers';
import type { Node } from './node';

const HOLD_SECONDS = 0.2;

/** The options of `heldTogether`. */
export interface HeldTogetherOptions {
  /** The node whose touches are watched, before those inside it receive them. Default: the node of `owner`. */
  readonly within?: Node;
  /** For each of the two things, whether a touch that starts is on it. */
  readonly things: readonly [(touch: FingerEvent) => boolean, (touch: FingerEvent) => boolean];
  /** Asked when a finger comes down, and once more before `found`. Default: the gesture is always possible. */
  readonly allowed?: () => boolean;
  /** Called when both have been held. The gesture is then over, unless `again` is called. */
  readonly found: (again: () => void) => void;
}

/**
 * Waits until two fingers hold two things 0.2 s after one of them came down. These fingers then tap nothing when they
 * lift. The gesture ends with `owner`.
 */
export function heldTogether(
  owner: Component,
  { within = owner.node, things, allowed = () => true, found }: HeldTogetherOptions,
): void {
  let held: readonly { readonly finger: Finger; readonly on: readonly boolean[] }[] = [];
  let done = false;
  const check = () => {
    const down = held.filter(({ finger }) => finger.down);
    // Where the things overlap, one finger is on both but holds only one.
    if (!down.some((one) => one.on[0] && down.some((other) => other !== one && other.on[1])) || !allowed()) return;
    done = true;
    found(() => {
      done = false;
    });
  };
  const options = { capture: true, owner };
  within.on(
    'start',
    (touch) => {
      if (done || !allowed()) return;
      const on = things.map((isOn) => isOn(touch));
      if (!on.includes(true)) return;
      held = [...held.filter(({ finger }) => finger.down), { finger: touch.finger, on }];
      owner.after(HOLD_SECONDS, check);
    },
    options,
  );
  within.on(
    ['end', 'cancel'],
    (event) => {
      if (!held.some(({ finger }) => finger === event.finger)) return;
      owner.cancel(check);
      if (done && event.phase === 'end') event.stop();
    },
    options,
  );
}
