/*
 * Feeds single readings to the poses, and a series of them to `shaken`, whose answer depends on
 * the readings before.
 */
import { expect, test } from 'vitest';
import { faceDown, leaning, onSide, type Pose, shaken, upsideDown } from './poses';

// Each refused reading breaks just one limit, such as y = 0.5 where `upsideDown` needs 0.6. The
// held z of 0.7 and of -0.9 lie right on a limit, which still counts.
test.each<
  [name: string, pose: Pose, held: readonly [number, number, number], otherwise: readonly [number, number, number]]
>([
  ['upside down', upsideDown, [0, 0.6, 0.7], [0, 0.5, 0]],
  ['face down', faceDown, [0.1, -0.2, -0.9], [0.1, -0.25, -0.95]],
  ['on its right', onSide('right'), [0.9, -0.1, 0], [0.9, -0.3, 0]],
  ['leaning left', leaning('left'), [-0.7, 0.2, 0], [0.7, 0.2, 0]],
])('the pose "%s" accepts a reading within its limits and refuses one outside', (_, pose, held, otherwise) => {
  const shows = ([x, y, z]: readonly [number, number, number]) => pose({ x, y, z });
  expect([shows(held), shows(otherwise)]).toEqual([true, false]);
});

test('the fifth jolt is a shake, and each jolt up to it is progress', () => {
  const shares: number[] = [];
  const pose = shaken({ progress: (share) => shares.push(share) });
  // The steps of 3 and 3.5 are jolts, those of 0.5 aren't, so the fifth jolt is the seventh
  // reading. The constant y of -1 matters: `shaken` takes a last reading of all zeros for none,
  // and would miss the jolt after each x of 0.
  const xs = [0, 3, 0, 3, 3.5, 0, 3, 0, 0.5];
  expect(xs.map((x) => pose({ x, y: -1, z: 0 }))).toEqual([...Array(6).fill(false), true, true, false]);
  expect(shares).toEqual([0.2, 0.4, 0.6, 0.8, 1]);
});
