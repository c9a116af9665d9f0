/** What the pickers have in common: two layers in one place, of which the second belongs to a choice on the first. */
import { button, picture } from '#engine/scene';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { enterLevel } from './enterLevel';
import type { Choice, Selector, Standing } from './selector';

export const ground = (table: 'levelImageV2' | 'levelOrderImageV2') => ({
  background: picture(`${table}.background`),
  title: picture(`${table}.title`, { y: 402 }),
  backBtn: button('Selector.back', { x: -206, y: 512 }),
});

export function beginPicker(): void {
  LevelOrderManager.updateGameLevelCount();
  AudioManager.Instance.playMusicWX(AudioManager.AudioName.bg);
}

/** The operators may keep the banner to the levels. */
export function settleBanner(): void {
  if (OnlineConfig.Instance.peripheryShowBannerAD) return;
  AdUtils.instance.hideBanner();
  AdUtils.instance.setAutoRefreshBanner(false);
}

export function openLayer(layer: Selector, choices: readonly Choice[], before: Selector): void {
  layer.show(choices);
  layer.node.active = true;
  before.node.active = false;
}

/** Back to the first layer, and from there to the start scene. */
export function goBack(first: Selector, second: Selector): void {
  if (!second.node.active) {
    goTo('StartScene');
    return;
  }
  second.node.active = false;
  first.node.active = true;
}

export const levels = (first: number, last: number, locked: Standing = 'locked'): readonly Choice[] =>
  Array.from({ length: last - first + 1 }, (_, i) => {
    const look = standing(first + i);
    return {
      look: look === 'locked' ? locked : look,
      describe: String(first + i),
      act: () => enterLevel(first + i),
    };
  });

/** How levels stand in the order in play. */
export function standing(first: number, last = first): Standing {
  const frontier = LevelOrderManager.getCurrentGameLastLevel();
  if (last < frontier) return 'done';
  if (first <= frontier) return 'now';
  return ProductConfig.WXEnableDebug ? 'open' : 'locked';
}
