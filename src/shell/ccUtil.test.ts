/*
 * Checks the list and text helpers on results alone; only the shuffle needs a started engine.
 */
import { expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { testPlatform } from '../../test/platform';
import { isEmpty, isRealNum, shuffle, splitToArray } from './ccUtil';

it('brings each order of a list about equally often', () => {
  // `shuffle` draws from `engine.random`, so an engine has to run before the first call.
  startEngine(testPlatform());
  const seen = new Map<string, number>();
  for (let time = 0; time < 6000; time++) {
    const order = shuffle(['a', 'b', 'c']).join('');
    seen.set(order, (seen.get(order) ?? 0) + 1);
  }
  // Three items have 3 × 2 × 1 = 6 orders, and each must turn up.
  expect(seen.size).toBe(6);
  // An even shuffle gives each order about 6000 / 6 = 1000 times. The bound of 800 leaves room for
  // chance.
  expect(Math.min(...seen.values())).toBeGreaterThan(800);
});

// The two checks are not opposites: 0, false and `[]` count as empty and as a number, since
// `Number([])` is 0, while 'abc' is neither.
it.each([
  ['', true, false],
  [undefined, true, false],
  [null, true, false],
  [0, true, true],
  [false, true, true],
  [[], true, true],
  ['  ', false, true],
  ['0', false, true],
  ['12', false, true],
  ['abc', false, false],
])('%j: empty %j, a number %j', (value, empty, number) => {
  expect([isEmpty(value), isRealNum(value)]).toEqual([empty, number]);
});

it('splits a text into its characters without white space', () => {
  // The line break and the tab are white space too, so three characters remain.
  expect(splitToArray(' 一 二\n3\t')).toEqual(['一', '二', '3']);
});
