import { expect, test } from 'vitest';
import { fitted, matches, usualFit } from './strokeMatching';

const points = (...pairs: readonly (readonly [x: number, y: number])[]) => pairs.map(([x, y]) => ({ x, y }));
const corner = points([0, 0], [100, 0], [100, 100]);

test.each([
  ['the template itself', corner, true],
  ['a detour', points([0, 0], [50, 300], [100, 0], [100, 100]), true],
  ['ends that are just near enough', points([-10, 0], [0, 0], [100, 0], [100, 110]), true],
  ['an end that is too far', points([0, 0], [100, 0], [100, 110.1]), false],
  ['a corner that is just missed', points([0, 0], [90, 0], [100, 100]), false],
  ['the way back', corner.toReversed(), false],
  ['no stroke', [], false],
])('%s', (_, stroke, matching) => {
  expect(matches(stroke, corner, 10)).toBe(matching);
});

test('a template of one point is a dot', () => {
  const dot = points([0, 0]);
  expect([matches(points([10, 0]), dot, 10), matches(points([0, 0], [30, 0]), dot, 10)]).toEqual([true, false]);
});

test('a template is turned over, scaled about its middle and moved', () => {
  expect(fitted(points([375, 375], [475, 275]), usualFit)).toEqual(points([375, -455], [455, -375]));
});
