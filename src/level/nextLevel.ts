/** Finds the level that follows another, and loads it ahead of time. */
import { preloadPictures } from '#catalogue/resUtils';
import { engine } from '#engine/engine';
import { library, preloadScene } from '#engine/loader';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { GameConfig } from '#shell/saved/gameConfig';

/** The scene name of the level after number `level`; undefined after the last one, and outside the level order. */
export function nextLevel(level: number): string | undefined {
  const isLast = level >= LevelOrderManager.getCurrentGameLevelCount();
  return level < 1 || isLast ? undefined : LevelOrderManager.getCurrentLevelOrder().getLevelClassFileByLevel(level + 1);
}

/** The number of the level that the start button enters: the highest open one of the main order, or the last. */
export const levelToEnter = (): number =>
  Math.max(1, Math.min(GameConfig.Instance.getLastLevel(), LevelOrderManager.getGameLevelCount(1)));

/** Fetches the scene and the pictures of a level before anyone opens it. */
export function preloadLevel(scene: string | undefined): void {
  if (!scene || !library.hasScene(scene)) return;
  // The code is small, and says which pictures there are.
  preloadScene(scene, (ok) => ok && engine.line.ahead('level', () => preloadPictures(scene)));
}
/** Fetches the level that the start button enters. */
export const preloadLevelToEnter = (): void =>
  preloadLevel(LevelOrderManager.getLevelOrder(1).getLevelClassFileByLevel(levelToEnter()));
