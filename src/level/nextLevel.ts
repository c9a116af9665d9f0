/** Finds the level that follows another, and loads it ahead of time. */
import { preloadPictures } from '#catalogue/resUtils';
import { library, preloadScene } from '#engine/loader';
import { LevelOrderManager } from '#progression/levelOrderManager';

/** The scene name of the level after number `level`; undefined after the last one, and outside the level order. */
export function nextLevel(level: number): string | undefined {
  const isLast = level >= LevelOrderManager.getCurrentGameLevelCount();
  return level < 1 || isLast ? undefined : LevelOrderManager.getCurrentLevelOrder().getLevelClassFileByLevel(level + 1);
}

/** Fetches the scene and the pictures of a level before anyone opens it. */
export function preloadLevel(scene: string | undefined): void {
  if (!scene || !library.hasScene(scene)) return;
  preloadScene(scene, (ok) => ok && preloadPictures(scene));
}
