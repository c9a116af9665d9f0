import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig, type VideoLocation } from '#shell/productConfig';
import { bannerAd } from './bannerAd';

type Place = Exclude<VideoLocation, 'Default'>;
type ShowVideo = (done: (earned: boolean) => void) => void;
/** `showVideoLevelTips`, and the like for each place. */
type ShowVideos = { readonly [P in Place as `showVideo${P}`]: ShowVideo };

/** All that the game asks of its host's advertising. */
export const AdUtils = {
  instance: {} as ReturnType<typeof advertising>,

  start(): void {
    AdUtils.instance = advertising();
  },
};

function advertising() {
  const ads = {
    ...bannerAd(),
    /** An ad or another page has taken the player out of the game. */
    beforeActivity: false,
    /** When the latest splash ad was due, in milliseconds. */
    openScreen: { startTime: 0 },

    callShowSplashAd(): void {
      ads.openScreen.startTime = engine.date().getTime();
    },
    /** The player is back. Unless an ad had taken them away, that begins anew. */
    returned(): void {
      const away = engine.date().getTime() - ads.openScreen.startTime;
      if (!ads.beforeActivity && away > 1000 * OnlineConfig.Instance.openScreen.switchTime) ads.callShowSplashAd();
      else ads.beforeActivity = false;
    },

    showInterstitialLevelPlayedResultWin(): void {
      if (!ProductConfig.WXInterstitialAd) return;
      hosts.weChat?.interstitial?.(ProductConfig.WXInterstitialAdUnitId, (error) => {
        if (error) log.warn('The interstitial was not shown:', error);
      });
    },
  };

  /** Answers exactly once: whether the player has earned the reward. In a blank package they always have. */
  function showVideo(done: (earned: boolean) => void): void {
    if (ProductConfig.isTemporaryBlankPackage) {
      done(true);
      return;
    }
    const video = ProductConfig.WXVideoAd ? hosts.kuaishou?.rewardedVideo?.(ProductConfig.WXVideoAdUnitId) : undefined;
    if (!video) {
      done(false);
      return;
    }
    ads.beforeActivity = true;
    video.show(done);
  }

  const places = ProductConfig.WXVideoAdLocation.filter((place) => place !== 'Default');
  return Object.assign(ads, Object.fromEntries(places.map((place) => [`showVideo${place}`, showVideo])) as ShowVideos);
}
