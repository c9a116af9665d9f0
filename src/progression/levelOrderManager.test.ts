import { expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { builtInLevels } from '#shell/levelRows';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { testPlatform } from '../../test/platform';
import { LevelOrderManager } from './levelOrderManager';
import { TextData } from './textData';
import { TextManager } from './textManager';

function start(stored: Record<string, string> = {}) {
  const platform = testPlatform({ stored });
  startEngine(platform);
  OnlineConfig.start();
  GameConfig.start();
  LevelOrderManager.start();
  TextManager.start();
  return platform;
}

it('A level that two orders share has its number, progress and hints in the one that is played', () => {
  start();
  const numberIn = (order: number) => builtInLevels(order).indexOf('LevelSorn17_156') + 1;
  const play = () => {
    const level = LevelOrderManager.getCurrentLevelOrder().getLevelByLevelClassFile('LevelSorn17_156');
    LevelOrderManager.setCurrentGameCurrentLevel(level);
    return level;
  };
  expect(play()).toBe(numberIn(1));
  LevelOrderManager.currentOrder = 5;
  expect(play()).toBe(numberIn(5));
  LevelOrderManager.setCurrentGameLastLevel(21);
  LevelOrderManager.setCurrentGameTipsExistCount();
  expect(LevelOrderManager.getCurrentGameTipsExistCount()).toBe(1);
  LevelOrderManager.currentOrder = 1;
  expect(LevelOrderManager.getCurrentGameLastLevel()).toBe(1);
  expect(LevelOrderManager.getCurrentGameTipsExistCount()).toBe(0);
});

it.each([1, 13, 104])('Order %i has a title, a count and progress', (order) => {
  start();
  LevelOrderManager.currentOrder = order;
  LevelOrderManager.updateGameLevelCount();
  expect(LevelOrderManager.getCurrentGameLevelCount()).toBe({ 1: builtInLevels(1).length, 13: 0, 104: 3 }[order]);
  expect(LevelOrderManager.getCurrentLevelOrderTitle()).toBe({ 1: '普通模式', 13: '未命名', 104: '整蛊专家' }[order]);
  expect(LevelOrderManager.setCurrentGameLastLevel(3)).toBe(true);
  expect(LevelOrderManager.getCurrentGameLastLevel()).toBe(3);
});

it.each([
  ['{"5":"新名字","6":7,"200":"多余"}', '新名字'],
  ['{"5":""}', ''],
  ['["","","","","","新名字"]', '智多星'],
  ['null', '智多星'],
  ['{"5":', '智多星'],
])('Keeps a stored title only if it is a string in an object: %s', (text, title) => {
  const { stored } = start({ 'StartSceneStyle.LevelOrderTitle': text });
  LevelOrderManager.currentOrder = 5;
  expect(LevelOrderManager.getCurrentLevelOrderTitle()).toBe(title);
  const kept = JSON.parse(stored.get('StartSceneStyle.LevelOrderTitle') ?? '');
  expect(kept).toMatchObject({ 5: title, 20: '戏嫦娥' });
  expect(Object.keys(kept)).toHaveLength(86);
});

it('Texts are found by name, and by number in the order that is played', () => {
  start();
  const texts = TextManager.instance;
  expect(texts.winText(1)).toBe('');
  Object.assign(TextData, {
    LevelSorn17_305: { win: '真棒', over: '再想想', tips: ['看仔细', '点一下'], share: '@[我],快来' },
    LevelSorn17_112: { win: ' 好 ', over: '不对', tips: ['听一听', '摇一摇'], share: '' },
  });
  expect(texts.winText(1)).toBe('真棒');
  expect(texts.shareText('LevelSorn17_305')).toBe('@[我],快来');
  LevelOrderManager.currentOrder = 2;
  expect([texts.winText(1), texts.overText(1), texts.shareText(1)]).toEqual([' 好 ', '不对', '']);
  expect(texts.tipsText(1)).toEqual(['听一听', '摇一摇']);
  // No level has been entered yet, or none of this order.
  expect([texts.tipsText(0), texts.winText(-1), texts.shareText('levelSorn17_305')]).toEqual([['', ''], '', '']);
});
