import { expect, it } from 'vitest';
import { reading } from './motion';

const G = 9.81;

/** What browsers tell while a phone lies so, in metres per second squared; those on iOS have all signs reversed. */
it.each([
  ['upright', { x: 0, y: G, z: 0 }, { x: 0, y: -1, z: 0 }],
  ['head down', { x: 0, y: -G, z: 0 }, { x: 0, y: 1, z: 0 }],
  ['right edge down', { x: -G, y: 0, z: 0 }, { x: 1, y: 0, z: 0 }],
  ['left edge down', { x: G, y: 0, z: 0 }, { x: -1, y: 0, z: 0 }],
  ['face up', { x: 0, y: 0, z: G }, { x: 0, y: 0, z: 1 }],
  ['face down', { x: 0, y: 0, z: -G }, { x: 0, y: 0, z: -1 }],
])('%s', (_, raw, told) => {
  const reversed = { x: -raw.x, y: -raw.y, z: -raw.z };
  for (const { x, y, z } of [reading(raw, false), reading(reversed, true)]) {
    expect([x, y, z]).toEqual([told.x, told.y, told.z].map((value) => expect.closeTo(value)));
  }
});
