/** How the phone is held: each tells whether a reading shows it. */
import type { Motion } from '#engine/motion';

export type Pose = (reading: Motion) => boolean;

export const upsideDown: Pose = ({ y, z }) => y >= 0.6 && y <= 1.1 && z >= -0.4 && z <= 0.7;
export const faceDown: Pose = ({ x, y, z }) => Math.abs(x) < 0.22 && Math.abs(y) < 0.22 && z <= -0.9;

/** Turned onto one side: so far past upright, and so level. */
export const onSide =
  (side: 'left' | 'right', past = 0.8, level = 0.2): Pose =>
  ({ x, y }) =>
    (side === 'right' ? x > past : x < -past) && Math.abs(y) < level;

/** Shaken: the fifth jolt and each further one. A jolt is a change of more than 2 between two readings. */
export function shaken(jolts = 5): Pose {
  let last: Motion = { x: 0, y: 0, z: 0 };
  let count = 0;
  return (now) => {
    const known = last.x !== 0 || last.y !== 0 || last.z !== 0;
    const change = Math.abs(now.x - last.x) + Math.abs(now.y - last.y) + Math.abs(now.z - last.z);
    last = now;
    if (!known || change <= 2) return false;
    count += 1;
    return count >= jolts;
  };
}
