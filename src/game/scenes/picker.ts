/** Shared by the pickers. A picker shows one of two selectors: a choice in the first opens the second. */
import type { ScenePicture } from '#engine/picture';
import { button, picture } from '#engine/scene';
import { ignoreDoubleTap } from '#level/overlays/dialog';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { enterLevel } from './enterLevel';
import type { ButtonLook, Choice, LevelStatus, Selector } from './selector';

/** A picker's background, title and back button, with the pictures of a catalogue table. */
export const pickerParts = (table: 'levelImageV2' | 'levelOrderImageV2') => ({
  background: picture(`${table}.background`),
  title: picture(`${table}.title`, { y: 402 }),
  backBtn: button({ home: 'Selector.back', up: 'Selector.up' }, { x: -206, y: 512 }),
});

/** Refreshes the level counts and starts the music. Call it when a picker starts. */
export function beginPicker(): void {
  LevelOrderManager.updateGameLevelCount();
  AudioManager.Instance.playMusicWX(AudioManager.AudioName.bg);
}

/** Hides the banner ad unless the online setting `peripheryShowBannerAD` allows it outside levels. */
export function applyBannerSetting(): void {
  if (OnlineConfig.Instance.peripheryShowBannerAD) return;
  AdUtils.instance.hideBanner();
  AdUtils.instance.setAutoRefreshBanner(false);
}

/** A picker's back button: a house where it leads to the start scene, an arrow where it leads to the first selector. */
type BackButton = ScenePicture<'home' | 'up'>;

/** Fills the selector `layer` with `choices` and shows it in place of `previous`. */
export function openLayer(layer: Selector, choices: readonly Choice[], previous: Selector, back: BackButton): void {
  layer.show(choices);
  layer.node.active = true;
  previous.node.active = false;
  back.picture = 'up';
  ignoreDoubleTap(layer);
}

/** Goes from the second selector back to the first, or from the first to the start scene. */
export function goBack(first: Selector, second: Selector, back: BackButton): void {
  if (!second.node.active) {
    goTo('StartScene');
    return;
  }
  second.node.active = false;
  first.node.active = true;
  back.picture = 'home';
  ignoreDoubleTap(first, back);
}

/** What the button of a level shows. `locked` is the status given to a level that is not yet reached. */
export function levelLook(level: number, locked: LevelStatus = 'locked'): ButtonLook {
  const status = statusOf(level);
  return { look: status === 'locked' ? locked : status, describe: String(level) };
}
/** A choice for each level from `first` to `last`, which enters it. */
export const levelChoices = (first: number, last: number, lookOf: (level: number) => ButtonLook): readonly Choice[] =>
  Array.from({ length: last - first + 1 }, (_, i) => ({
    ...lookOf(first + i),
    onChoose: () => enterLevel(first + i),
  }));

/** The status of a level, or of the range from `first` to `last`, in the current level order. */
export function statusOf(first: number, last = first): LevelStatus {
  const highestOpen = LevelOrderManager.getCurrentGameLastLevel();
  if (last < highestOpen) return 'done';
  if (first <= highestOpen) return 'now';
  return ProductConfig.WXEnableDebug ? 'open' : 'locked';
}
