/** The help that a level offers after a loss. It grows with the number of losses. */
import { findPrefab, loadPrefab, type PrefabPath } from '#engine/loader';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import type { RunningLevel } from '../runningLevel';
import type { LevelTopBar } from './levelTopBar';
import { forceVideoOf, sentenceNodeLocalZOrder, startGiftNodeLocalZOrder, topBarOf } from './loadOverlays';

export const LevelStyle = {
  /** From the level order of this number on, no consoling sentence is shown after a loss. */
  HideLoseTextDataLevels: { Start: 23 },
} as const;

/** Shows what is due at the level's latest loss: more buttons, a bubble, the consoling sentence, a video offer. */
export function offerHelp(level: RunningLevel): void {
  const order = LevelOrderManager.getCurrentStartType();
  const { levelStrategyShowAfterLose } = OnlineConfig.Instance.order(order);
  const bar = topBarOf(level);
  if (bar) showButtons(bar, level.loseTime);
  if (bar && order === 1) pointOut(bar, level);
  if (OnlineConfig.isOnMarket && level.loseTime === levelStrategyShowAfterLose) {
    addTo(level, 'levels/LevelStrategy', startGiftNodeLocalZOrder);
  }
  if (order < LevelStyle.HideLoseTextDataLevels.Start)
    addTo(level, 'levels/LevelPlayedResultLabel', sentenceNodeLocalZOrder);
  if (order === 1) forceVideoOf(level)?.showByLoseTime(level.loseTime);
}

function showButtons(bar: LevelTopBar, losses: number): void {
  const { tipsAfterLose, addTipsCardAfterLose } = OnlineConfig.Instance.leveltopbarButtonShow;
  const due = (after: number) => after !== 0 && losses >= after;
  bar.tipsButton.active = due(tipsAfterLose);
  bar.addTipsCardButton.active = due(addTipsCardAfterLose) && !bar.addTipsCardButton2.active;
  bar.showTipsButtonBubble();
  // The sentence of the loss before may still lie there.
  findPrefab('levels/LevelPlayedResultLabel')?.place();
}

/** Shows beginners the hints from the fourth loss on; points others to the share button at every fourth. */
function pointOut(bar: LevelTopBar, { levelIndex, loseTime }: RunningLevel): void {
  if (levelIndex < OnlineConfig.Instance.levelTellShareBubble) {
    if (loseTime >= 4) bar.showTipsButtonBubbleGuideUserUesing();
  } else if (OnlineConfig.isOnMarket && loseTime % 4 === 0) {
    if (loseTime === 4) bar.showShareButtonBubbleTellUserFunction();
    else bar.drawUserAttention(bar.shareButton);
  }
}

function addTo(level: RunningLevel, path: PrefabPath, z: number): void {
  loadPrefab(
    path,
    level.guard((root) => {
      // An earlier loss may have added the same overlay, even while this copy was loading.
      if (root && level.node.child(root.name)) root.destroy();
      else if (root) level.node.add(root, { z });
    }),
  );
}
