/** The ways to hold or move the phone that a level can wait for with `tilt`. */
import type { Motion } from '#engine/motion';
import type { Progress } from './progress';

/** A test of one reading of the motion sensor: whether the phone is held in a certain way. Readings are in g. */
export type Pose = (reading: Motion) => boolean;

/** The pose of a phone that stands on its top edge. */
export const upsideDown: Pose = ({ y, z }) => y >= 0.6 && y <= 1.1 && z >= -0.4 && z <= 0.7;
/** The pose of a phone that lies flat with its screen down. */
export const faceDown: Pose = ({ x, y, z }) => Math.abs(x) < 0.22 && Math.abs(y) < 0.22 && z <= -0.9;

/**
 * Makes the pose of a phone that is turned onto one of its long edges.
 * @param side The edge that points down.
 * @param minX The pull towards that edge that must be exceeded, in g; 1 is a full quarter turn. Default: 0.8.
 * @param maxY The pull towards the top or bottom edge must stay below this, in g. Default: 0.2.
 */
export const onSide =
  (side: 'left' | 'right', minX = 0.8, maxY = 0.2): Pose =>
  ({ x, y }) =>
    (side === 'right' ? x > minX : x < -minX) && Math.abs(y) < maxY;

/**
 * Makes the pose of a phone that leans clearly to one side: a more lenient `onSide`, with a pull of more than 0.6 g
 * towards that edge and less than 0.3 g towards the top or bottom edge.
 */
export const leaning = (side: 'left' | 'right'): Pose => onSide(side, 0.6, 0.3);

/** The options of `shaken`. */
export interface ShakenOptions {
  /** Called at each of the first five jolts, with the share of the jolts made. */
  readonly progress?: Progress;
}

/** The number of jolts that make a shake. */
const JOLTS = 5;

/**
 * Makes the pose of a shaken phone, which holds at the fifth jolt and at each later one. A jolt is a change of more
 * than 2 g between two readings, summed over the axes. Each pose keeps its own count, which no pause resets.
 * @example
 * this.tilt(shaken({ progress: () => bottle.runIfIdle(wobble(1)) }), () => this.right(bottle));
 */
export function shaken({ progress }: ShakenOptions = {}): Pose {
  let last: Motion = { x: 0, y: 0, z: 0 };
  let count = 0;
  return (now) => {
    const known = last.x !== 0 || last.y !== 0 || last.z !== 0;
    const change = Math.abs(now.x - last.x) + Math.abs(now.y - last.y) + Math.abs(now.z - last.z);
    last = now;
    if (!known || change <= 2) return false;
    count += 1;
    if (count <= JOLTS) progress?.(count / JOLTS);
    return count >= JOLTS;
  };
}
