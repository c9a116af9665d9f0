/** What follows a result: a prompt of the grow system where one is due, then the result dialog. */
import { Component } from '#engine/component';
import { loadPrefab } from '#engine/loader';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { VideoRecorderManager } from '#services/videoRecorderManager';
import { Toast } from '#shell/toast';
import { duePrompt } from '../growthHooks';
import { nextLevel, preloadLevel } from '../nextLevel';
import { ASK_AGAIN, isOffered, resultNodeLocalZOrder } from '../overlays/loadOverlays';
import type { RunningLevel } from '../runningLevel';
import type { LevelPlayedResult } from './levelPlayedResult';

/** A prompt shows itself after so many seconds, and its end calls the result. */
interface GrowPrompt extends Component {
  showDelay(seconds: number): void;
}

/** So that marks and results come in the frame in which they are called. */
export function preloadResults(): void {
  for (const name of ['rightSprite', 'errorSprite', 'LevelPlayedResultLabel', 'LevelPlayedResult']) {
    loadPrefab(`levels/${name}`, (root) => root?.destroy());
  }
}

export function followWin(level: RunningLevel, delay: number): void {
  stopRecording(level, delay - 0.03);
  const inMainOrder = level.levelIndex >= 1 && LevelOrderManager.getCurrentStartType() === 1;
  const prompt = inMainOrder ? duePrompt() : undefined;
  preloadLevel(nextLevel(level.levelIndex));
  if (!prompt || !isOffered(prompt.path)) {
    openResult(level, delay);
    return;
  }
  loadPrefab(
    prompt.path,
    level.guard((root) => {
      if (!root) {
        openResult(level, delay);
        return;
      }
      prompt.told?.();
      root.attach(Farewell, { gone: level.guard(() => openResult(level, 0)) });
      level.node.add(root, { z: resultNodeLocalZOrder });
      (root.components[0] as GrowPrompt).showDelay(delay);
    }),
  );
}

export function openResult(level: RunningLevel, delay: number): void {
  loadPrefab(
    'levels/LevelPlayedResult',
    level.guard((root) => {
      if (!root) {
        // Without it there is no way on.
        Toast.show('网络异常，请稍后重试');
        level.after(ASK_AGAIN, () => openResult(level, 0));
        return;
      }
      const dialog = root.components[0] as LevelPlayedResult;
      level.node.add(root, { z: resultNodeLocalZOrder });
      dialog.setLevelResult(level.playedResultType, level.levelIndex);
      dialog.showDelay(delay);
    }),
  );
}

/** So that the recording ends with the level, not with its dialog. */
export function stopRecording(level: RunningLevel, seconds: number): void {
  const recorder = VideoRecorderManager.instance;
  level.after(seconds, () => {
    if (recorder.isOnRunning()) recorder.stop();
  });
}

/** Tells that its node has gone. */
class Farewell extends Component {
  gone = () => {};

  override onDestroy(): void {
    this.gone();
  }
}
