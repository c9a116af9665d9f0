import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { Interstitial, InterstitialNews } from '#hosts/weChat';
import { ProductConfig } from '#shell/productConfig';

/** After so many errors in a row a place gets no other. */
const InterstitialAdLoadErrorFrequencyLimit = 10;

/** The ads that cover the whole screen, one for each place. */
export function interstitialAds() {
  const result = place();
  const anywhere = place();
  let open = false;

  function setIsOpenInterstitialAd(on: boolean): void {
    if (on === open) return;
    open = on;
    for (const one of [result, anywhere]) one[on ? 'create' : 'forget']();
  }

  setIsOpenInterstitialAd(ProductConfig.WXInterstitialAd);
  return {
    setIsOpenInterstitialAd,
    showInterstitialLevelPlayedResultWin: result.show,
    showInterstitialAnyPlace: anywhere.show,
  };
}

function place() {
  let ad: Interstitial | undefined;
  let errors = 0;
  let stopWaiting = () => {};

  function create(): void {
    let own: Interstitial | undefined;
    own = hosts.weChat?.interstitial?.(ProductConfig.WXInterstitialAdUnitId, (news) => {
      if (own && own === ad) listener(news);
    });
    ad = own;
    if (hosts.douyin) ad?.load();
  }
  function listener(news: InterstitialNews): void {
    if (news === 'load') errors = 0;
    else if (news === 'error') {
      errors += 1;
      forget();
      if (errors <= InterstitialAdLoadErrorFrequencyLimit) stopWaiting = engine.later(1, create);
    } else if (hosts.douyin) {
      // There each one is shown only once.
      forget();
      stopWaiting = engine.later(0.1, create);
    }
  }
  function forget(): void {
    stopWaiting();
    ad?.destroy();
    ad = undefined;
  }

  return {
    create,
    forget,
    show: (): void =>
      ad?.show((error) => {
        if (error) log.warn('The interstitial was not shown:', error);
      }),
  };
}
