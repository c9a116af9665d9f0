import { expect, it } from 'vitest';
import { OnlineConfig } from '#shell/onlineConfig';
import { AnalyticsLevel } from './analytics';

it.each([
  {
    level: 10,
    order: 2,
    ranges: [
      [1, 372],
      [1, 55],
    ],
    number: 382,
  },
  {
    level: 10,
    order: 2,
    ranges: [
      [372, 1],
      [55, 1],
    ],
    number: 382,
  },
  {
    level: 10,
    order: 2,
    ranges: [
      [0, 20],
      [5, 55],
    ],
    number: 6,
  },
  {
    level: 10,
    order: 1,
    ranges: [
      [0, 20],
      [5, 55],
    ],
    number: -1,
  },
  { level: 400, order: 1, ranges: [[1, 372], []], number: -1 },
  { level: 1, order: 1, ranges: [[], []], number: -1 },
])('counts level $level of order $order as $number where $ranges are counted', ({ level, order, ranges, number }) => {
  OnlineConfig.start();
  ranges.forEach((range, at) => {
    OnlineConfig.Instance.order(at + 1).analyticsLevels = range;
  });
  expect(AnalyticsLevel.get(level, order)).toBe(number);
});
