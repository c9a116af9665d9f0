import type { Lazy } from '#engine/loader';

/** The dialogs and marks of levels, by path. */
export const levelPrefabs: Readonly<Record<string, Lazy>> = {
  'levels/rightSprite': () => import('./marks'),
  'levels/errorSprite': () => import('./marks'),
  'levels/LevelPlayedResult': () => import('./result/levelPlayedResult'),
  'levels/LevelPlayedResultLabel': () => import('./levelPlayedResultLabel'),
  'levels/LevelForceVideo': () => import('./levelForceVideo'),
  'levels/LevelStrategy': () => import('./levelStrategy'),
  'common/NewLevelLocker/NewLevelLocker': () => import('./newLevelLocker'),
  'levels/LevelTopBar': () => import('./overlays/levelTopBar'),
  'levels/LevelTips': () => import('./overlays/levelTips'),
  'levels/LevelTipsCards': () => import('./overlays/levelTipsCards'),
  'levels/LevelHelp': () => import('./overlays/levelHelp'),
  'levels/LevelHelpByShare': () => import('./overlays/levelHelpByShare'),
  'common/TipsCardsReceiver/TipsCardsReceiver': () => import('./overlays/tipsCardsReceiver'),
};
