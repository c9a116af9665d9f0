import { LevelOrderManager } from '#progression/levelOrderManager';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';

/** The way into a level of the order in play. */
export function enterLevel(level: number): void {
  AudioManager.Instance.playEffectWX(AudioManager.AudioName.clickOut);
  const order = LevelOrderManager.getCurrentLevelOrder();
  order.disableSetMapRealTime();
  const scene = order.getLevelClassFileByLevel(level);
  if (scene) goTo(scene);
}
