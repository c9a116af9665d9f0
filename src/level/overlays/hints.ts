/** The two hints of the level on the screen: who pays for them, and how they are shown. */
import { findNode } from '#engine/node';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { openDialog } from './dialog';

/** Opens their dialog, and with it one more hint. Whoever calls this has had it paid for. */
export const openHints = (): void => openDialog('LevelTips');

/** How many are open. A level outside its order keeps none back. */
export const openedHints = (level: number): number =>
  level < 1 ? 2 : LevelOrderManager.getCurrentGameTipsExistCount(level - 1);

export function openOneMore(level: number): void {
  if (level >= 1) LevelOrderManager.setCurrentGameTipsExistCount(level - 1);
}

export const bothHintsOpen = (level: number): boolean =>
  openedHints(level) === 2 && OnlineConfig.Instance.tipsNumber === 2;

/** Spends a key on the next hint, if one is closed and can be shown; answers whether the hints may open now. */
export const payHint = (level: number): boolean =>
  bothHintsOpen(level) || !findNode('Canvas/LevelTips') || GameConfig.Instance.usePropTipsCard(1);
