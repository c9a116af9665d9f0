/** What a level offers to a player who got it wrong: more with each loss. */
import { loadPrefab } from '#engine/loader';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import type { RunningLevel } from '../runningLevel';
import type { LevelTopBar } from './levelTopBar';
import { forceVideoOf, resultNodeLocalZOrder, startGiftNodeLocalZOrder, topBarOf } from './loadOverlays';

/** From this level order on, no sentence consoles. */
const HideLoseTextDataLevels = 23;

export function offerHelp(level: RunningLevel): void {
  const order = LevelOrderManager.getCurrentStartType();
  const { levelStrategyShowAfterLose } = OnlineConfig.Instance.order(order);
  const bar = topBarOf(level);
  if (bar) showButtons(bar, level.loseTime);
  if (bar && order === 1) pointOut(bar, level);
  if (onMarket() && level.loseTime === levelStrategyShowAfterLose) {
    addTo(level, 'levels/LevelStrategy', startGiftNodeLocalZOrder);
  }
  if (order < HideLoseTextDataLevels) addTo(level, 'levels/LevelPlayedResultLabel', resultNodeLocalZOrder);
  if (order === 1) forceVideoOf(level)?.showByLoseTime(level.loseTime);
}

function showButtons(bar: LevelTopBar, losses: number): void {
  const { tipsAfterLose, addTipsCardAfterLose } = OnlineConfig.Instance.leveltopbarButtonShow;
  const due = (after: number) => after !== 0 && losses >= after;
  bar.tipsButton.active = due(tipsAfterLose);
  bar.addTipsCardButton.active = due(addTipsCardAfterLose);
  bar.showTipsButtonBubble();
}

/** Beginners are led to the hints, the others now and then to their friends. */
function pointOut(bar: LevelTopBar, { levelIndex, loseTime }: RunningLevel): void {
  if (levelIndex < OnlineConfig.Instance.levelTellShareBubble) {
    if (loseTime >= 4) bar.showTipsButtonBubbleGuideUserUesing();
  } else if (onMarket() && loseTime % 4 === 0) {
    if (loseTime === 4) bar.showShareButtonBubbleTellUserFunction();
    else bar.drawUserAttention(bar.shareButton);
  }
}

function addTo(level: RunningLevel, path: string, z: number): void {
  loadPrefab(
    path,
    level.guard((root) => {
      // An earlier loss may have brought it, also while this one was on its way.
      if (root && level.node.child(root.name)) root.destroy();
      else if (root) level.node.add(root, { z });
    }),
  );
}

const onMarket = () => OnlineConfig.Instance.status === OnlineConfig.Status.OnMarket;
