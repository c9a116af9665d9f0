/** Registers the dialogs and marks of this layer, so that `loadPrefab` finds them. */
import type { ComponentsOf, Lazy } from '#engine/loader';

/** The module of each dialog and mark of the levels, by prefab path. Each is loaded on first use. */
export const levelPrefabs = {
  'levels/rightSprite': () => import('./overlays/marks'),
  'levels/errorSprite': () => import('./overlays/marks'),
  'levels/LevelPlayedResult': () => import('./result/levelPlayedResult'),
  'levels/Photo': () => import('./result/levelPlayedResult'),
  'levels/LevelPlayedResultLabel': () => import('./overlays/levelPlayedResultLabel'),
  'levels/LevelForceVideo': () => import('./overlays/levelForceVideo'),
  'levels/LevelStrategy': () => import('./overlays/levelStrategy'),
  'common/NewLevelLocker/NewLevelLocker': () => import('./overlays/newLevelLocker'),
  'common/MoreGamesButton/MoreGamesButton': () => import('#services/widgets/moreGamesButton'),
  'levels/LevelTopBar': () => import('./overlays/levelTopBar'),
  'levels/LevelTips': () => import('./overlays/levelTips'),
  'levels/LevelTipsCards': () => import('./overlays/levelTipsCards'),
  'levels/CustomTextLayer2': () => import('./overlays/customTextLayer2'),
  'levels/LevelHelp': () => import('./overlays/levelHelp'),
  'levels/LevelHelpByShare': () => import('./overlays/levelHelpByShare'),
  'levels/LevelAlbumShareImagePublisher': () => import('./overlays/levelAlbumShareImagePublisher'),
  'common/StartGift/StartGift': () => import('./gifts/startGift'),
  'common/StartGift2/StartGift2': () => import('./gifts/startGift2'),
  'common/StartGift3/StartGift3': () => import('./gifts/startGift3'),
  'common/StartGift8/StartGift8': () => import('./gifts/startGift8'),
  'common/FollowReward/FollowReward': () => import('./overlays/followReward'),
  'common/TipsCardsReceiver/TipsCardsReceiver': () => import('./overlays/tipsCardsReceiver'),
  'common/PresentMoney/PresentMoney': () => import('./redPacket/presentMoney'),
  'common/PresentMoney/PresentMoneyButton': () => import('./redPacket/presentMoneyButton'),
} satisfies Readonly<Record<string, Lazy>>;

declare module '#engine/loader' {
  interface Prefabs extends ComponentsOf<typeof levelPrefabs> {}
}
