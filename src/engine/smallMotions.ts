/** Small motions, made of actions: for joy, for a joke, or to draw the eye. All but `spinAway` end as they began. */
import { type Action, hopBy, inTurn, moveTo, scaleTo, times, together, turnBy } from './actions';
import type { Point } from './geometry';

/**
 * Hops on the spot, 0.3 s for each hop.
 * @param count The number of hops. Default: 2.
 * @param height The height of a hop, in units. Default: 24.
 * @example
 * girl.run(bob());
 */
export const bob = (count = 2, height = 24): Action => hopBy({}, 0.3 * count, { height, hops: count });

/**
 * Swells and returns to the scale that the node had.
 * @param count The number of beats; `Infinity` for ever. Default: 1.
 * @param factor The greatest size, as a factor of the node's own, or the least if below 1. Default: 1.15.
 * @param seconds The duration of each beat. Default: 0.3.
 * @example
 * heart.run(pulse(3));
 */
export const pulse = (count = 1, factor = 1.15, seconds = 0.3): Action =>
  times(count, inTurn(grow(factor, factor, seconds / 2), grow(1 / factor, 1 / factor, seconds / 2)));

/**
 * Goes flat and wide, as at a bump or a landing, and returns to the scale that the node had, in 0.3 s.
 * @param share The share of its height that the node loses, and of its width that it gains. Default: 0.15.
 * @example
 * bear.run(moveTo(haystack, 0.5), squash());
 */
export const squash = (share = 0.15): Action =>
  inTurn(grow(1 + share, 1 - share, 0.1), grow(1 / (1 + share), 1 / (1 - share), 0.2));

/** Multiplies the scale by `x` and `y`. It works in small steps, so that motions which overlap still cancel out. */
const grow = (x: number, y: number, seconds: number): Action => ({
  begin(node) {
    let time = 0;
    return (passed) => {
      const used = Math.min(passed, seconds - time);
      time += used;
      node.scaleX *= x ** (used / seconds);
      node.scaleY *= y ** (used / seconds);
      return time < seconds - 1e-9 ? undefined : passed - used;
    };
  },
});

/**
 * Rocks to either side about the node's anchor and ends as it began, 0.24 s for each time.
 * @param count The number of times. Default: 2.
 * @param degrees The angle to each side. Default: 8.
 * @example
 * bell.run(wobble());
 */
export const wobble = (count = 2, degrees = 8): Action =>
  times(count, inTurn(turnBy(degrees, 0.06), turnBy(-2 * degrees, 0.12), turnBy(degrees, 0.06)));

/** The options of `spinAway`. */
export interface SpinAwayOptions {
  /** The angle by which the node turns, clockwise. Default: 1080. */
  readonly degrees?: number;
  /** The scale at the end. Default: 0. */
  readonly scale?: number;
}

/**
 * Spins and shrinks the node while it moves to a position in its parent.
 * @example
 * ghost.run(spinAway(bottle.position, 0.5));
 */
export const spinAway = (
  to: Partial<Point>,
  seconds: number,
  { degrees = 1080, scale = 0 }: SpinAwayOptions = {},
): Action => together(turnBy(degrees, seconds), scaleTo(scale, seconds), moveTo(to, seconds));
