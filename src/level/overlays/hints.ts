/** The two hints of the running level: how many are open, and how the next one is paid for. */
import { findPrefab, importModule } from '#engine/loader';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { hostToast } from '#shell/hostToast';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { openDialog } from './dialog';

/** Opens the hints dialog, and with it one more hint. It charges nothing: the caller sees to any payment. */
export const openHints = (): void => openDialog('LevelTips');

/** The number of open hints of level number `level`. Outside the level order both are always open. */
export const openedHints = (level: number): number =>
  level < 1 ? 2 : LevelOrderManager.getCurrentGameTipsExistCount(level - 1);

/** Saves that one more hint of level number `level` is open. Outside the level order nothing is saved. */
export function openOneMore(level: number): void {
  if (level >= 1) LevelOrderManager.setCurrentGameTipsExistCount(level - 1);
}

/** Whether level number `level` has two hints and both are open. */
export const bothHintsOpen = (level: number): boolean =>
  openedHints(level) === 2 && OnlineConfig.Instance.tipsNumber === 2;

/**
 * Spends a key on the next hint, and returns whether `openHints` may follow. It costs nothing if both hints are open,
 * or if the hints dialog has not been loaded yet.
 */
export const payHint = (level: number): boolean =>
  bothHintsOpen(level) || !findPrefab('levels/LevelTips') || GameConfig.Instance.usePropTipsCard(1);

/** Loads the code for sharing. No player needs it while the buttons for that stay hidden. */
const sharing = () => import('./shareForKey');

/** Lets the player share level number `level` for a key or a hint, as `shareForKey` does. */
export function askForKey(tag: 'level_tips' | 'level_tips_cards', level: number, reward: () => void): void {
  importModule(sharing, 10).then(
    ({ shareForKey }) => shareForKey(tag, level, reward),
    () => hostToast('分享失败', 1.5),
  );
}
