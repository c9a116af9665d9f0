import { NewLevelLocker } from '#level/overlays/newLevelLocker';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';

/** The way into a level of the order in play. The newest one may ask for a video first. */
export function enterLevel(level: number): void {
  AudioManager.Instance.playEffectWX(AudioManager.AudioName.clickOut);
  const lock = { lockType: LevelOrderManager.getCurrentStartType(), lockIndex: level };
  if (NewLevelLocker.isNeedUnlockAgain(lock)) {
    NewLevelLocker.loadPrefab(lock);
    return;
  }
  const order = LevelOrderManager.getCurrentLevelOrder();
  order.disableSetMapRealTime();
  const scene = order.getLevelClassFileByLevel(level);
  if (scene) goTo(scene);
}
