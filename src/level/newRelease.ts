/** Takes the player to a new release of the game when the files that this one needs are gone. */
import { engine } from '#engine/engine';
import { library, sceneName } from '#engine/loader';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { Toast } from '#shell/toast';
import { nextLevel } from './nextLevel';
import { runningLevel } from './runningLevel';

/** The overlays without which a level can't be left, or doesn't go on. */
const NEEDED = ['levels/LevelTopBar', 'levels/LevelPlayedResult'];

/** Where the reloaded page goes on. */
interface Place {
  readonly scene: string;
  /** The number of the level order. */
  readonly order: number;
}

/**
 * Reloads the page if there is a new release, and goes on where the player was going. A level that can be played as it
 * is stays.
 * @param missing the scene or the prefab that has failed to load
 */
export async function followRelease(missing: string): Promise<void> {
  const { root, platform } = engine;
  if (!sceneAfter(missing) || !(await platform.isReplaced())) return;
  // The player may have found another way meanwhile.
  if (engine.root !== root || library.change) return;
  Toast.show('游戏更新了，马上接着玩');
  // Asked for at the last moment, in which the level may be won.
  await platform.reload(
    (): Place => ({
      scene: sceneAfter(missing) ?? sceneName(),
      order: LevelOrderManager.currentOrder,
    }),
  );
}

function sceneAfter(missing: string): string | undefined {
  if (library.hasScene(missing)) return missing;
  const level = runningLevel();
  if (level && !NEEDED.includes(missing)) return undefined;
  return (level?.playedResultType === 'Win' && nextLevel(level.levelIndex)) || sceneName();
}

/** Returns the scene to go on with after such a reload, and sets its level order. Undefined after any other start. */
export function sceneToResume(): string | undefined {
  const { scene = '', order = 1 } = (engine.platform.handover ?? {}) as Partial<Place>;
  if (!library.hasScene(scene)) return undefined;
  LevelOrderManager.currentOrder = order;
  // As the start scene does, and its buttons.
  LevelOrderManager.updateGameLevelCount();
  LevelOrderManager.getCurrentLevelOrder().disableSetMapRealTime();
  return scene;
}
