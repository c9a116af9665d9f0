import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';

/**
 * Whether a level order can be played. Unlocks it first if the order before it is finished (empty orders are skipped),
 * unless orders unlock only by video.
 */
export function isOpen(order: number): boolean {
  if (ProductConfig.WXEnableDebug) return true;
  const { progress } = GameConfig.Instance;
  const levelCount = LevelOrderManager.getGameLevelCount;
  let before = order - 1;
  while (before > 1 && levelCount(before) === 0) before -= 1;
  const finished = before >= 1 && progress(before).getLastLevel() > levelCount(before);
  if (finished && !OnlineConfig.Instance.adVideoToUnlockLevelOrder) progress(order).setLastLevel(1);
  return progress(order).getLastLevel() > 0;
}
