import { distance, type EarlySorn17Level, type Node, pointsAt } from '#kit';

/** A finger nearer than this to the thing's middle, in units, turns nothing: it is stroking. */
const STROKING = 70;
/** The thing counts as turned over when it is within this many degrees of upside down. */
const NEARLY = 40;

/**
 * Lets a finger that circles over `thing` turn it upside down, and calls back when it has: for a picture that the
 * player is to see the other way up, beside `tilt(upsideDown, …)`.
 * @param when The thing turns only while this returns true. Default: always.
 */
export function turnOver(level: EarlySorn17Level, thing: Node, done: () => void, when?: () => boolean): void {
  level.turn(thing, {
    ...(when && { when }),
    turned: (by, touch) => {
      if (distance(touch, thing) < STROKING) thing.rotation -= by;
      else if (pointsAt(thing, 180, NEARLY)) done();
    },
  });
}
