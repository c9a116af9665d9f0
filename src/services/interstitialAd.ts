/** Interstitials: the ads that cover the whole screen. */
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { Interstitial, InterstitialEvent } from '#hosts/weChat';
import { ProductConfig } from '#shell/productConfig';
import { VideoAds } from './videoAd';

/** How often in a row a failed interstitial is replaced before its place gives up. */
export const InterstitialAdLoadErrorFrequencyLimit = 10;

/** The members that hold an interstitial: one for the result dialog after a win, one for everywhere else. */
const SLOTS = ['interstitialAdLevelPlayedResultWin', 'interstitialAdAnyPlace'] as const;
type Slot = (typeof SLOTS)[number];

/** The interstitials' part of `AdUtils.instance`. */
export class InterstitialAds extends VideoAds {
  interstitialAdLevelPlayedResultWin: Interstitial | undefined;
  interstitialAdAnyPlace: Interstitial | undefined;
  /** How often in a row each interstitial has failed. */
  interstitialAdLevelPlayedResultWinLoadErrorFrequency = 0;
  interstitialAdAnyPlaceLoadErrorFrequency = 0;
  /** Whether there are to be interstitials. */
  isOpenInterstitialAd: boolean = ProductConfig.WXInterstitialAd;
  /** Stops the timers that replace them. */
  readonly #retries: { [slot in Slot]?: () => void } = {};

  /** Creates the interstitials, if they are on. */
  initInterstitial(): void {
    if (this.isOpenInterstitialAd) this.refreshInterstitialUnitId();
  }
  /** Creates the interstitials anew. */
  refreshInterstitialUnitId(): void {
    for (const slot of SLOTS) this.#create(slot);
  }
  /** Switches interstitials on, which creates them, or off, which destroys them. Default: `WXInterstitialAd`. */
  setIsOpenInterstitialAd(on: boolean): void {
    if (on === this.isOpenInterstitialAd) return;
    this.isOpenInterstitialAd = on;
    for (const slot of SLOTS) this.#destroy(slot);
    this.initInterstitial();
  }

  /** Shows an interstitial, if there is one. */
  callShowInterstitial(slot: Slot): void {
    this[slot]?.show((error) => {
      if (error) log.warn('The interstitial was not shown:', error);
    });
  }
  /** Shows the interstitial of the result dialog after a win, if there is one. */
  showInterstitialLevelPlayedResultWin(): void {
    this.callShowInterstitial('interstitialAdLevelPlayedResultWin');
  }
  /** Shows the interstitial for all other places, if there is one. */
  showInterstitialAnyPlace(): void {
    this.callShowInterstitial('interstitialAdAnyPlace');
  }

  #create(slot: Slot): void {
    this.#destroy(slot);
    let ad: Interstitial | undefined;
    ad = hosts.weChat?.interstitial?.(ProductConfig.WXInterstitialAdUnitId, (event) => {
      if (ad && ad === this[slot]) this.#onEvent(slot, event);
    });
    this[slot] = ad;
    if (hosts.douyin) ad?.load();
  }
  #onEvent(slot: Slot, event: InterstitialEvent): void {
    const errors = `${slot}LoadErrorFrequency` as const;
    const replaceAfter = (seconds: number) => {
      this.#destroy(slot);
      this.#retries[slot] = engine.later(seconds, () => this.#create(slot));
    };
    if (event === 'load') this[errors] = 0;
    else if (event === 'error') {
      this[errors] += 1;
      if (this[errors] <= InterstitialAdLoadErrorFrequencyLimit) replaceAfter(1);
      else this.#destroy(slot);
    }
    // These hosts show each interstitial only once, so a closed one is replaced.
    else if (hosts.douyin) replaceAfter(0.1);
  }
  #destroy(slot: Slot): void {
    this.#retries[slot]?.();
    this[slot]?.destroy();
    this[slot] = undefined;
  }
}
