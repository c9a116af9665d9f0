/*
 * Checks how a found thing is marked, and that random draws stay within their range and reach its
 * ends.
 */
import { expect, test } from 'vitest';
import { Component } from '#engine/component';
import { Node } from '#engine/node';
import { show } from '#play';
import { pick, randomInt } from './chance';
import { markFound, RED } from './rewards';

const start = () => show(class extends Component {}).wait(0.1);

test('a ring appears over a found thing of another parent; without a ring the thing turns red', () => {
  const { root } = start();
  // The thing's own position is 0/50 in a parent at 100/0. The ring hangs on the root, so it has
  // to land at 100/50, not at a copy of the thing's position.
  const thing = root.add(Object.assign(new Node(), { x: 100 })).add(Object.assign(new Node(), { y: 50 }));
  const ring = root.add(Object.assign(new Node(), { active: false }));
  markFound(thing, ring);
  expect([ring.active, ring.position, thing.tint]).toEqual([true, { x: 100, y: 50 }, 0xffffff]);
  markFound(thing);
  expect(thing.tint).toBe(RED);
});

test('chance reaches both ends of its range, and nothing beyond', () => {
  start();
  // Sorting makes the result independent of the order of the draws. With even odds, 200 draws miss
  // one of three values about twice in 10^35 runs.
  const drawn = (draw: () => unknown) => [...new Set(Array.from({ length: 200 }, draw))].sort();
  expect(drawn(() => randomInt(2, 4))).toEqual([2, 3, 4]);
  expect(drawn(() => pick(['a', 'b']))).toEqual(['a', 'b']);
});
