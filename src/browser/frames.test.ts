/*
 * Feeds lists of frame times in milliseconds to a tick counter, and compares the ticks that each
 * frame gets.
 */
import { expect, it } from 'vitest';
import { TickCounter } from './frames';

/**
 * One counter sees the whole list, because time left over counts towards the next frame: 8.34
 * gives no tick, then 16.68 gives one.
 */
const ticksOf = (frames: readonly number[]): number[] => {
  const counter = new TickCounter();
  return frames.map((elapsed) => counter.ticks(elapsed));
};

it.each([
  ['an uneven display of sixty frames has one tick each', [16.1, 17.4, 16.6, 17.6], [1, 1, 1, 1]],
  ['a display of 120 has one every second frame', [8.34, 8.34, 8.34, 8.34], [0, 1, 0, 1]],
  ['a display of thirty has two', [33.4, 33.4], [2, 2]],
  ['after a long halt the game goes on where it stood', [5000, 16.7], [6, 1]],
])('%s', (_, frames, ticks) => {
  expect(ticksOf(frames)).toEqual(ticks);
});
