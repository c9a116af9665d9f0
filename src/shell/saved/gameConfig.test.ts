import { afterEach, describe, expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { testPlatform } from '../../../test/platform';
import { levelCount } from '../byOrder';
import { OnlineConfig } from '../onlineConfig';
import { ProductConfig } from '../productConfig';
import { GameConfig, type SavedGame } from './gameConfig';

let game: SavedGame;
let stored: Map<string, string>;

function start(old: Iterable<[string, string]> = [], date = '2026-03-01T10:00:00Z'): void {
  const platform = testPlatform({ stored: Object.fromEntries(old), date: new Date(date) });
  startEngine(platform);
  OnlineConfig.start();
  GameConfig.start({ nameData: [], buildData: [], wifeData: [{ id: 1, level: 0, nextId: -1, wifenum: 20 }], wife: [] });
  game = GameConfig.Instance;
  stored = platform.stored;
}

describe('a store', () => {
  it('that is empty gives a new player level 1 of the main order and nothing else', () => {
    start();
    expect(game.getLastLevel()).toBe(1);
    expect(game.getCurrentLevel()).toBe(1);
    expect([2, 13, 30, 100, 104].map((order) => game.progress(order).getLastLevel())).toEqual([0, 0, 0, 0, 0]);
    expect(game.getPropTipsCard()).toBe(0);
    expect(game.getWifeInfo()).toEqual({ count: 0, currentID: 0, IDArray: [] });
    expect(Object.fromEntries(stored)).toMatchObject({
      lastLevel2: '1',
      lastLevel2_30: '0',
      currentHouseIDKey: '1',
      wifeNumTipsKey: '-1',
      hasShareJudgeCallback: '1',
      false: '0',
    });
    expect(Object.values(GameConfig.Key)).toEqual(expect.arrayContaining([...stored.keys()]));
    expect(['unlockAgainLevels2', 'openGIdKey2', 'presentMoney'].filter((key) => stored.has(key))).toEqual([]);
    expect([game.getIpLocal(), game.isLevelExchanged(1), game.isLevelExchanged(2)]).toEqual([undefined, 1, 0]);
  });

  it('from an earlier run is taken over, also where it lacks what came later', () => {
    start([
      ['lastLevel2', '120'],
      ['allLevelTipsOpenState', JSON.stringify([[1, 1], [1, 0], ...Array(298).fill([0, 0])])],
      ['wifeInfoKey', '{"IDArray":[7,9]}'],
      ['presentMoney', '{"initiateSmallLevel":6,"spaceNextSmallLevel":30,"quantity":[2]}'],
    ]);
    expect(game.getLastLevel()).toBe(120);
    expect([0, 1, 371].map((level) => game.getTipsExistCount(level))).toEqual([2, 1, 0]);
    expect(JSON.parse(stored.get('allLevelTipsOpenState')!)).toHaveLength(levelCount(1));
    expect(game.getWifeInfo()).toEqual({ count: 2, currentID: 9, IDArray: [7, 9] });
    expect(game.getPresentMoney()).toMatchObject({
      quantity: [2],
      quantityReceivedIndex: 3,
      spaceNextSmallLevel_1: [30],
      minWithdrawCash: 15,
      changedEnergy: false,
    });
    game.setLastLevel(200);
    start(stored);
    expect(game.getPresentMoneyQuantityReceivedIndex()).toBe(3);
  });

  it('that has lost the list of wives has none of them', () => {
    start([['wifeInfoKey', '{"count":9,"currentID":3}']]);
    expect(game.getWifeInfo()).toEqual({ count: 0, currentID: 0, IDArray: [] });
  });

  it.each(['?', '{"count":', 'null', '[]', '{}', '[null]', '"text"', '{"IDArray":{}}', 'NaN', 'undefined'])(
    'that holds %s everywhere leads to a playable game',
    (nonsense) => {
      start();
      start([...stored.keys()].map((key) => [key, nonsense]));
      expect(game.getLastLevel()).toBe(5);
      expect(game.getLastLevel7()).toBe(5);
      expect(game.getCurrentLevel()).toBe(1);
      game.addPropTipsCard(1);
      game.setTipsExistCount(371);
      game.setUnlockAgainLevel(6);
      game.setWifeInfo(30, 12);
      game.setEasterEggWifeInfo(13);
      game.addTodayRewardGetFrequency('share', 'presentMoney');
      game.addRecordLevelStateForPlay(372);
      game.addAdVideoShowFrequencyForUnlockNewLevelOrder(5);

      start(stored);
      expect(game.getPropTipsCard()).toBe(1);
      expect(game.getTipsExistCount(371)).toBe(1);
      expect(game.isUnlockAgainLevelsIncludes(6)).toBe(true);
      expect(game.getWifeInfo().IDArray).toContain(12);
      expect(game.getEasterEggWifeInfo()).toEqual({ count: 1, currentID: 13, IDArray: [13] });
      expect(game.getTodayRewardGetFrequency('share', 'presentMoney')).toBe(1);
      expect(game.getRecordLevelStateByIndex(372)?.playFrequency).toBe(1);
      expect(game.getAdVideoShowFrequencyForUnlockNewLevelOrder(5)).toBe(1);
    },
  );

  it.each(['?', '{"IDArray":[3],"currentID":3}', '{"count":9,"currentID":3}'])(
    'where progress is damaged and the wives are %s gives five wives back, for good',
    (wives) => {
      start([
        ['lastLevel2', '?'],
        ['wifeInfoKey', wives],
      ]);
      game.setLastLevel(6);
      start(stored);
      expect(game.getWifeInfo()).toEqual({ count: 5, currentID: 11, IDArray: [7, 8, 9, 10, 11] });
    },
  );
});

describe('progress', () => {
  it('is kept apart for each level order, under the names of both kinds', () => {
    start();
    game.setLastLevel(8);
    game.setLastLevel12(9);
    game.progress(104).setLastLevel(2);
    expect([game.getLastLevel(), game.progress(12).getLastLevel(), game.getLastLevel104()]).toEqual([8, 9, 2]);
    expect(game.getLastLevel2()).toBe(0);
    expect(stored.get('lastLevel2_12')).toBe('9');
  });

  it('only rises, unless it is forced', () => {
    start([['lastLevel2', '12th']]);
    expect([game.setLastLevel(12), game.setLastLevel(13), game.setLastLevel(4)]).toEqual([false, true, false]);
    game.setLastLevelForce(4);
    expect(game.getLastLevel()).toBe(4);
  });

  it('can note levels one by one, in each order apart', () => {
    start([['lastLevelsIndependent2_3', '[4]']]);
    expect([game.addLastLevelIndependent3(4), game.addLastLevelIndependent3(9)]).toEqual([false, true]);
    expect([game.isLastLevelsIndependentIncludes3(9), game.isLastLevelsIndependentIncludes(9)]).toEqual([true, false]);
    expect(stored.get('lastLevelsIndependent2_3')).toBe('[4,9]');
  });

  it('keeps its place when a level without a number there is played', () => {
    start();
    game.setCurrentLevel(7);
    game.setCurrentLevel(-1);
    expect(game.getCurrentLevel()).toBe(7);
  });

  it('opens two hints for each level, by default for the one entered last', () => {
    start();
    game.setCurrentLevel(3);
    const open = [0, 1, 2].map(() => {
      game.setTipsExistCount();
      return game.getTipsExistCount(2);
    });
    expect(open).toEqual([1, 2, 2]);
    // Nothing was entered there yet.
    expect(game.getTipsExistCount2()).toBe(0);
  });
});

it('can be read and changed by key, and each change is announced', () => {
  start([['mine', '12.5th']]);
  let updates = 0;
  gameEvents.on(GameConfig.Event.Update, () => {
    updates += 1;
  });
  expect([game.getIntItem('mine'), game.getFloatItem('mine'), game.getStringItem('mine')]).toEqual([
    12,
    12.5,
    '12.5th',
  ]);
  expect([game.getObjectItem('mine'), game.getItem('none'), game.getStringItem('none')]).toEqual([null, undefined, '']);
  expect([game.initItem('mine', 1), game.initItem('new', 3), game.getIntItem('new')]).toEqual(['12.5th', undefined, 3]);
  game.setObjectItem('mine', { some: [1] });
  game.setIntItem(GameConfig.Key.lastLevel12, 7);
  expect([game.getObjectItem('mine'), game.getLastLevel12(), updates]).toEqual([{ some: [1] }, 7, 2]);
});

describe('keys', () => {
  it.each(['-7', '9'.repeat(400)])('can be gathered again where the store says %s', (count) => {
    start([['propTipsCards2', count]]);
    game.addPropTipsCard(1);
    expect([game.getPropTipsCard(), game.usePropTipsCard(1)]).toEqual([1, true]);
  });

  it('are spent only when there are enough, and each change is announced', () => {
    start();
    const heard: unknown[] = [];
    gameEvents.on('GameConfigEventUpdatePropTipsCard', (count) => heard.push(count));
    expect(game.usePropTipsCard(1)).toBe(false);
    game.addPropTipsCard(3);
    expect(game.usePropTipsCard(1)).toBe(true);
    game.addPropTipsCard(Number.NaN);
    game.addPropTipsCard(Number.POSITIVE_INFINITY);
    expect(game.usePropTipsCard(Number.NaN)).toBe(false);
    expect(heard).toEqual([3, 2]);
    expect(game.getPropTipsCard()).toBe(2);
  });
});

it('counts the rewards of a day anew with the first start after midnight', () => {
  start([], '2026-03-01T10:00:00Z');
  const today = () => game.getTodayRewardGetFrequency('adVideo', 'presentMoney');
  game.addTodayRewardGetFrequency('adVideo', 'presentMoney');
  start(stored, '2026-03-01T23:59:00Z');
  expect(today()).toBe(1);
  start(stored, '2026-03-02T00:01:00Z');
  expect(today()).toBe(0);
});

it('remembers the groups that were shared to until the day changes', () => {
  start();
  for (const group of ['a', 'b', 'a']) game.setOpenGIdKey(group);
  start(stored);
  game.checkDateIsSame();
  expect(game.getOpenGIdKey()).toEqual(['a', 'b']);
  start(stored, '2026-03-02T10:00:00Z');
  game.checkDateIsSame();
  expect([game.getOpenGIdKey(), stored.get('openGIdKey2')]).toEqual([[], '']);
});

describe('the household', () => {
  it('climbs as far as it may, and never down', () => {
    start();
    expect([game.addCurrentHeroID(1), game.addCurrentHeroID(1)]).toEqual([true, false]);
    game.setCurrentHouseID(3);
    game.setCurrentHouseID(2);
    expect([game.getCurrentHeroID(), game.getCurrentHouseID()]).toEqual([1, 3]);
  });

  it('has room for so many wives', () => {
    start([['wifeInfoKey', JSON.stringify({ count: 19, currentID: 7, IDArray: Array(19).fill(7) })]]);
    game.setWifeInfo(19, 8);
    game.setWifeInfo(20, 9);
    expect(game.getWifeInfo()).toMatchObject({ count: 19, currentID: 8 });
    game.changeLastWifeInfo(10);
    expect(game.getWifeInfo().IDArray.slice(-2)).toEqual([7, 10]);
  });
});

it('begins the cash red packet only while it is offered and its first level lies ahead', () => {
  start();
  OnlineConfig.Instance.presentMoney.status = 0;
  expect(game.getPresentMoney()).toBeUndefined();
  OnlineConfig.Instance.presentMoney.status = 1;
  game.setLastLevel(7);
  expect(game.getPresentMoney()).toBeUndefined();
  game.setLastLevelForce(6);
  game.getPresentMoney();
  game.addPresentMoneyQuantityReceivedIndex();
  expect(game.getPresentMoney()).toMatchObject({ quantityReceivedIndex: 0, initiateSmallLevel: 6 });
  const other = { ...game.getPresentMoney()!, quantityReceivedIndex: 9 };
  expect([game.setPresentMoney(other), game.getPresentMoneyQuantityReceivedIndex()]).toEqual([false, 0]);
  expect([game.setPresentMoney(other, true), game.getPresentMoneyQuantityReceivedIndex()]).toEqual([true, 9]);
});

it.each<[string, object, object]>([
  ['has a gap of no level', { spaceNextSmallLevel_1: [30, 0] }, { spaceNextSmallLevel_1: [20] }],
  ['has no list of gaps', { spaceNextSmallLevel_1: '30' }, { spaceNextSmallLevel_1: [20] }],
  ['has no gap at all', { spaceNextSmallLevel_1: [0], spaceNextSmallLevel: 0 }, { spaceNextSmallLevel_1: [] }],
  ['has no amounts', { quantity: 'x', minWithdrawCash: null }, { quantity: [2], minWithdrawCash: 15 }],
  ['does not say what was received', { quantityReceivedIndex: 'a' }, { quantityReceivedIndex: 3 }],
])('mends a cash red packet that %s', (_, damage, mended) => {
  const record = { initiateSmallLevel: 6, spaceNextSmallLevel: 20, quantityReceivedIndex: 1 };
  start([
    ['lastLevel2', '70'],
    ['presentMoney', JSON.stringify({ ...record, ...damage })],
  ]);
  OnlineConfig.Instance.presentMoney.quantity = [2];
  expect(game.getPresentMoney()).toMatchObject(mended);
  expect(game.getPresentMoney()).toEqual(JSON.parse(stored.get('presentMoney')!));
});

describe('a product', () => {
  const shipped = { ...ProductConfig };
  afterEach(() => void Object.assign(ProductConfig, shipped));

  it('with virtual keys counts them apart from the others; without, asking for one is an error', () => {
    start();
    expect(() => game.addVirtualCoinkey(1)).toThrow('未开启钥匙的虚拟币功能');
    Object.assign(ProductConfig, { HasVirtualCoinkey: true });
    game.addVirtualCoinkey(2);
    expect([game.useVirtualCoinkey(3), game.getVirtualCoinkey(), game.getPropTipsCard()]).toEqual([false, 2, 0]);
  });

  it('for testing has its house full', () => {
    Object.assign(ProductConfig, { WXEnableDebug: true });
    start();
    const { count, IDArray } = game.getWifeInfo();
    expect(count).toBe(24);
    expect(IDArray.every((id) => id >= 1 && id <= 12)).toBe(true);
    expect(game.getEasterEggWifeInfo()).toMatchObject({ count: 44, currentID: 56 });
  });
});
