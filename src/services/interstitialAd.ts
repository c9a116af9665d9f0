/** Interstitials: the ads that cover the whole screen. */
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { Interstitial, InterstitialEvent } from '#hosts/weChat';
import { ProductConfig } from '#shell/productConfig';

/** How often in a row a failed interstitial is replaced before its slot gives up. */
export const InterstitialAdLoadErrorFrequencyLimit = 10;

/** Creates the interstitials' part of `AdUtils.instance`: one ad for the result dialog, one for everywhere else. */
export function interstitialAds() {
  const interstitialAdLevelPlayedResultWin = adSlot();
  const interstitialAdAnyPlace = adSlot();
  let isOpenInterstitialAd = false;

  function setIsOpenInterstitialAd(on: boolean): void {
    if (on === isOpenInterstitialAd) return;
    isOpenInterstitialAd = on;
    for (const slot of [interstitialAdLevelPlayedResultWin, interstitialAdAnyPlace]) slot[on ? 'create' : 'destroy']();
  }

  setIsOpenInterstitialAd(ProductConfig.WXInterstitialAd);
  return {
    /** Switches interstitials on, which creates them, or off, which destroys them. Default: `WXInterstitialAd`. */
    setIsOpenInterstitialAd,
    /** Shows the interstitial of the result dialog after a win, if there is one. */
    showInterstitialLevelPlayedResultWin: interstitialAdLevelPlayedResultWin.show,
    /** Shows the interstitial for all other places, if there is one. */
    showInterstitialAnyPlace: interstitialAdAnyPlace.show,
  };
}

/** Holds one interstitial, and replaces it a second after it fails. */
function adSlot() {
  let ad: Interstitial | undefined;
  let errors = 0;
  let cancelRetry = () => {};

  function create(): void {
    let own: Interstitial | undefined;
    own = hosts.weChat?.interstitial?.(ProductConfig.WXInterstitialAdUnitId, (event) => {
      if (own && own === ad) onEvent(event);
    });
    ad = own;
    if (hosts.douyin) ad?.load();
  }
  function onEvent(event: InterstitialEvent): void {
    if (event === 'load') errors = 0;
    else if (event === 'error') {
      errors += 1;
      destroy();
      if (errors <= InterstitialAdLoadErrorFrequencyLimit) cancelRetry = engine.later(1, create);
    } else if (hosts.douyin) {
      // These hosts show each interstitial only once, so a closed one is replaced.
      destroy();
      cancelRetry = engine.later(0.1, create);
    }
  }
  function destroy(): void {
    cancelRetry();
    ad?.destroy();
    ad = undefined;
  }

  return {
    create,
    destroy,
    show: (): void =>
      ad?.show((error) => {
        if (error) log.warn('The interstitial was not shown:', error);
      }),
  };
}
