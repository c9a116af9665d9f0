/*
 * Checks how levels are numbered for analytics and how the sampling draw is kept. Both are
 * computed at first use and held until `Analytics.start`, so the tests change the settings
 * afterwards and expect the old answer.
 */
import { expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { OnlineConfig } from '#shell/onlineConfig';
import { testPlatform } from '../../test/platform';
import { Analytics, AnalyticsLevel } from './analytics';

it.each([
  [10, 2, [1, 372], [1, 55], 382],
  [10, 2, [372, 1], [55, 1], 382],
  [10, 2, [0, 20], [5, 55], 6],
  [10, 1, [0, 20], [5, 55], -1],
  [400, 1, [1, 372], [], -1],
  [1, 1, [], [], -1],
])('counts level %i of order %i, where %j and %j are counted, as %i', (level, order, ofFirst, ofSecond, number) => {
  OnlineConfig.start();
  Analytics.start();
  OnlineConfig.Instance.order(1).analyticsLevels = ofFirst;
  OnlineConfig.Instance.order(2).analyticsLevels = ofSecond;
  // With 1 to 372 counted in the first order, level 10 of the second is 372 + 10 = 382. An end at
  // 0 empties the first order, so 5 to 55 gives 10 - 5 + 1 = 6.
  expect(AnalyticsLevel.get(level, order)).toBe(number);
  // Settings that come later don't renumber the levels of this run.
  OnlineConfig.start();
  expect(AnalyticsLevel.get(level, order)).toBe(number);
});

it.each([
  ['', true],
  ['abc', true],
  ['0', false],
])('draws once in a run whether a player reports, at the stored rate "%s"', (rate, reports) => {
  startEngine(testPlatform({ stored: { 'Qel.KovSdk.Analytics.SamplingRate': rate } }));
  Analytics.start();
  expect(Analytics.shouldReport()).toBe(reports);
  Analytics.setSamplingRate(reports ? 0 : 1);
  expect(Analytics.shouldReport()).toBe(reports);
  Analytics.start();
  expect(Analytics.shouldReport()).toBe(!reports);
});
