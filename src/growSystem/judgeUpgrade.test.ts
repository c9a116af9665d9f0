import { beforeEach, expect, test, vi } from 'vitest';
import { startEngine } from '#engine/engine';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { TestPlatform } from '../../test/platform';
import { judgeUpgrade } from './judgeUpgrade';
import { growTables } from './tables';

beforeEach(() => {
  startEngine(new TestPlatform());
  OnlineConfig.start();
  GameConfig.start(growTables());
});

test('each of the first six wins allows exactly one upgrade', () => {
  const { setLastLevel, addCurrentHeroID } = GameConfig.Instance;
  addCurrentHeroID(24);
  const steps = [1, 2, 3, 4, 5, 6].map((level) => {
    setLastLevel(level + 1);
    if (judgeUpgrade.canUpGradeHero()) {
      addCurrentHeroID(24);
      return 'hero';
    }
    if (judgeUpgrade.canUpGradeHouse() && judgeUpgrade.shouldTipsUpGradeHouse()) {
      judgeUpgrade.tippedLastUpGradeHouse();
      return 'house';
    }
    if (judgeUpgrade.canUpGradeWife() && judgeUpgrade.shouldTipsUpGradeWife()) {
      judgeUpgrade.tippedLastUpGradeWife();
      return 'wife';
    }
    return 'nothing';
  });
  expect(steps).toEqual(['hero', 'house', 'hero', 'house', 'hero', 'wife']);
});

test.each([
  [1, { hero: 1, house: 1, wifenum: 0, wife: 1 }, '还差1关可晋升'],
  [2, { hero: 2, house: 1, wifenum: 0, wife: 1 }, '还差1关可买房'],
  [6, { hero: 4, house: 3, wifenum: 0, wife: 1 }, '还差1关可招贤纳士'],
  [373, { hero: 23, house: 23, wifenum: 19, wife: 20 }, ''],
  [390, { hero: 24, house: 23, wifenum: 20, wife: 21 }, ''],
])('with level %i of 372 unlocked, names the upgrades reached and the next one', (level, reached, words) => {
  vi.spyOn(LevelOrderManager, 'getGameLevelCount').mockReturnValue(372);
  GameConfig.Instance.setLastLevel(level);
  expect(judgeUpgrade.getLastData()).toEqual(reached);
  expect(judgeUpgrade.getTipsLabel().tipsString).toBe(words);
});
