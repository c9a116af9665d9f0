/*
 * Checks the red packet's arithmetic on a game record that is started afresh for each test: the
 * distance to the next packet, the sums, the button and the time left. `reach` sets the gaps,
 * begins the record and then moves the player on, and the tests read the results through the
 * functions of `presentMoney.ts`.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, startEngine } from '#engine/engine';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { type TestPlatform, testPlatform } from '../../test/platform';
import {
  canShowInEachBigLevelAccordingToGameConfig,
  getLastAutoShowInfoAccordingToGameConfig,
  getProgressNextTimeShowAccordingToGameConfig,
  getStringWithTimeSecond,
  getSumWithPresentMoneyQuantityIndex,
  getWithdrawCashDateTimeRemainNowAccordingToGameConfig,
} from './presentMoney';

let platform: TestPlatform;
beforeEach(() => {
  platform = testPlatform();
  startEngine(platform);
  OnlineConfig.start();
  OnlineConfig.Instance.presentMoney.status = 1;
  GameConfig.start();
});

/** Begins the record of a player at level 1, who has come to `last` since. */
function reach(last: number, gaps = [30]): void {
  // The gaps go into the online settings first, so that they are there when the record begins.
  OnlineConfig.Instance.presentMoney.spaceNextSmallLevel_1 = gaps;
  GameConfig.Instance.getPresentMoney();
  GameConfig.Instance.setLastLevel(last);
}

// The first packet is at level 6, and the last gap repeats for ever. With gaps of 2 and 5 the
// packets are at 6, 8, 13, 18 and so on: at level 17 the next is 1 level away, which is 4/5 of the
// way. Before level 6 the way is counted from 0, hence 3/6.
it.each([
  // Highest open level, gaps, levels to a packet from it on, levels to the next one, the way there.
  [3, [30], 3, 3, '3/6'],
  [6, [30], 0, 30, '0/30'],
  [7, [30], 29, 29, '1/30'],
  [20, [30], 16, 16, '14/30'],
  [36, [30], 0, 30, '0/30'],
  [366, [30], 0, 30, '0/30'],
  [7, [2, 5], 1, 1, '1/2'],
  [8, [2, 5], 0, 5, '0/5'],
  [17, [2, 5], 1, 1, '4/5'],
])('at level %i with gaps of %j', (last, gaps, due, next, way) => {
  reach(last, gaps);
  const { numerator, denominator } = getProgressNextTimeShowAccordingToGameConfig() ?? {};
  const distances = [false, true].map((walkPast) => getLastAutoShowInfoAccordingToGameConfig(walkPast)?.nextShow);
  expect([...distances, `${numerator}/${denominator}`]).toEqual([due, next, way]);
});

// Index -1 stands for no packet yet, and an index past the last amount gives the full sum.
it('adds up the packets without rounding errors', () => {
  reach(6);
  expect([-1, 0, 2, 35, 99].map(getSumWithPresentMoneyQuantityIndex)).toEqual([0, 2, 5, 14.3, 14.3]);
});

it('shows the button only past the first packet, and not once the balance has expired', () => {
  const shown = [6, 7].map((last) => {
    reach(last);
    return canShowInEachBigLevelAccordingToGameConfig();
  });
  GameConfig.Instance.setPresentMoneyIsChangedEnergy();
  expect([...shown, canShowInEachBigLevelAccordingToGameConfig()]).toEqual([false, true, false]);
});

/**
 * In seconds, as the server gives it. It has to match the test platform's clock, from which the
 * limit is counted.
 */
const NOW = Date.UTC(2026, 0, 2, 8) / 1000;
// The limit is 100 seconds. The server's clock is 20 seconds ahead of the device's, so its answer
// leaves 80,000 ms instead of 100,000.
it.each([
  ['as soon as the server gives the time', 200, String(NOW + 20), [[80_000, true]]],
  ['never if the server fails', 500, String(NOW + 20), []],
  ['never if the server gives no number', 200, '<html>', []],
])('knows for certain what time is left %s', (_, status, text, certain) => {
  reach(6);
  GameConfig.Instance.setPresentMoney(
    { ...GameConfig.Instance.getPresentMoney()!, withdrawCashDurationLimit: 100 },
    true,
  );
  platform.answer = () => ({ status, text });
  const heard: unknown[] = [];
  getWithdrawCashDateTimeRemainNowAccordingToGameConfig((...told) => heard.push(told));
  engine.tick();
  expect(heard).toEqual([[100_000, false], ...certain]);
});

// Fractions are cut off, and hours run on past 24: 93,905 s are 26 × 3600 + 5 × 60 + 5.
it('writes a time without leading zeros', () => {
  expect([0, 59.9, 3600, 93_905].map(getStringWithTimeSecond)).toEqual(['0:0:0', '0:0:59', '1:0:0', '26:5:5']);
});
