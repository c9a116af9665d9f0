import { expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { testPlatform } from '../../test/platform';
import { shuffle } from './ccUtil';

it('brings each order of a list about equally often', () => {
  startEngine(testPlatform());
  const seen = new Map<string, number>();
  for (let time = 0; time < 6000; time++) {
    const order = shuffle(['a', 'b', 'c']).join('');
    seen.set(order, (seen.get(order) ?? 0) + 1);
  }
  expect(seen.size).toBe(6);
  expect(Math.min(...seen.values())).toBeGreaterThan(800);
});
