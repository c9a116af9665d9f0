/** Opens the dialogs that follow a result: a prompt of the grow system if one is due, then the result dialog. */
import { engine } from '#engine/engine';
import type { Ahead } from '#engine/line';
import { findPrefab, loadPrefab, type PrefabNode, type PrefabPath } from '#engine/loader';
import type { Node } from '#engine/node';
import { onDestroy } from '#engine/onDestroy';
import { hosts } from '#hosts/hosts';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { VideoRecorderManager } from '#services/videoRecorderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { tellIfNotSaved } from '#shell/storageNotice';
import { Toast } from '#shell/toast';
import { showWait } from '#shell/waitingSign';
import { duePrompt } from '../growthHooks';
import { nextLevel, preloadLevel } from '../nextLevel';
import { isOffered, RETRY_SECONDS, resultNodeLocalZOrder } from '../overlays/loadOverlays';
import type { RunningLevel } from '../runningLevel';

/** Loads the tick and the cross ahead of time, so that each appears in the frame in which it is needed. */
export const preloadMarks = (): void => preload('overlays', ['levels/rightSprite', 'levels/errorSprite']);

/** Loads the result dialogs ahead of time, likewise. */
export const preloadResults = (): void =>
  preload('result', ['levels/LevelPlayedResultLabel', 'levels/LevelPlayedResult', 'levels/Photo']);

function preload(kind: Ahead, paths: readonly PrefabPath[]): void {
  engine.line.ahead(kind, () => {
    for (const path of paths) loadPrefab(path, (root) => root?.destroy());
  });
}

/**
 * Follows up a win: preloads the next level, sees to it that the progress is kept and, after `delay` seconds, shows a
 * due prompt or the result dialog.
 */
export function openWinResult(level: RunningLevel, delay: number): void {
  engine.platform.storage.keep?.();
  level.after(delay, tellIfNotSaved);
  stopRecording(level, delay - 0.03);
  const inMainOrder = level.levelIndex >= 1 && LevelOrderManager.getCurrentStartType() === 1;
  const prompt = inMainOrder ? duePrompt() : undefined;
  preloadLevel(nextLevel(level.levelIndex));
  const openWithInvitation = (resultDelay: number) => {
    inviteToFollow(level);
    openResult(level, resultDelay);
  };
  if (!prompt || !isOffered(prompt.path)) {
    openWithInvitation(delay);
    return;
  }
  // The level's ending is shown first, however soon a prompt has loaded or ended.
  const endsAt = engine.clock.now + delay;
  const left = () => Math.max(0, endsAt - engine.clock.now);
  const goOn = level.guard(() => openWithInvitation(left()));
  showWaitAfter(level, delay);
  loadPrefab(
    prompt.path,
    level.guard((root) => {
      if (!root) {
        goOn();
        return;
      }
      prompt.markShown?.();
      // The result dialog opens when the player closes the prompt.
      onDestroy(root, goOn);
      level.node.add(root, { z: resultNodeLocalZOrder });
      root.components[0].showDelay(left());
      prepareResult(level, root);
    }),
  );
}

/** Adds the result dialog of a win to `level`, hidden. Its pictures are decoded while the player reads `prompt`. */
function prepareResult(level: RunningLevel, prompt: Node): void {
  loadPrefab(
    'levels/LevelPlayedResult',
    level.guard((root) => {
      if (!root || !prompt.alive) return;
      const [dialog] = root.components;
      dialog.setLevelType('Win');
      dialog.setLevelIndex(level.levelIndex);
      level.node.add(Object.assign(root, { active: false }), { z: resultNodeLocalZOrder });
    }),
  );
}

/** Invites the player to follow the game's account after one of the first levels, on hosts that have accounts. */
function inviteToFollow(level: RunningLevel): void {
  if (!hosts.kuaishou || level.levelIndex !== OnlineConfig.Instance.followOfficialWhenWinLevel) return;
  loadPrefab(
    'common/FollowReward/FollowReward',
    level.guard((root) => root?.components[0].invite(level.node)),
  );
}

/** Shows the result dialog of `level` after `delay` seconds. If it fails to load, shows a toast and retries. */
export function openResult(level: RunningLevel, delay: number): void {
  const show = (root: PrefabNode<'levels/LevelPlayedResult'>) =>
    level.setResultNode(root, level.playedResultType, delay);
  const prepared = findPrefab('levels/LevelPlayedResult', level.node)?.node;
  if (prepared) {
    prepared.active = true;
    show(prepared as PrefabNode<'levels/LevelPlayedResult'>);
    return;
  }
  showWaitAfter(level, delay);
  loadPrefab(
    'levels/LevelPlayedResult',
    level.guard((root) => {
      if (!root) {
        // Without the dialog the player cannot go on.
        Toast.show('网络异常，请稍后重试');
        level.after(RETRY_SECONDS, () => openResult(level, 0));
        return;
      }
      level.node.add(root, { z: resultNodeLocalZOrder });
      show(root);
    }),
  );
}

/** Shows the player that they wait if neither a prompt nor the result dialog is there soon after `delay` seconds. */
function showWaitAfter(level: RunningLevel, delay: number): void {
  level.after(delay, () => showWait(() => level.node.children.every(({ z }) => z !== resultNodeLocalZOrder)));
}

/** Stops the screen recording after `seconds`, so that it ends with the level and not with the result dialog. */
export function stopRecording(level: RunningLevel, seconds: number): void {
  const recorder = VideoRecorderManager.instance;
  recorder.toastCanNotShareRecord = false;
  level.after(seconds, () => {
    if (recorder.isOnRunning()) recorder.stop();
  });
}
