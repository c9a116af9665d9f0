import { NewLevelLocker } from '#level/overlays/newLevelLocker';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';

/**
 * Opens a level of the current level order by its number, or shows the lock dialog if it costs a video first. A number
 * without a level, which the operators' level count may allow, leads to the picker with a toast.
 */
export function enterLevel(level: number): void {
  AudioManager.Instance.playEffectWX(AudioManager.AudioName.clickOut);
  const lock = { lockType: LevelOrderManager.getCurrentStartType(), lockIndex: level };
  if (NewLevelLocker.isNeedUnlockAgain(lock)) {
    NewLevelLocker.loadPrefab(lock);
    return;
  }
  const order = LevelOrderManager.getCurrentLevelOrder();
  order.disableSetMapRealTime();
  goTo(order.getLevelClassFileByLevel(level) ?? '');
}
