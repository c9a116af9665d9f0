import { engine } from '#engine/engine';
import { hosts } from '#hosts/hosts';
import { OnlineConfig } from '#shell/onlineConfig';
import { bannerAd } from './bannerAd';
import { interstitialAds } from './interstitialAd';
import { type NativeAd, nativeAds } from './nativeAd';
import { videoAds } from './videoAd';
import { VideoRecorderManager } from './videoRecorderManager';

/** All that the game asks of its host's advertising. */
export const AdUtils = {
  instance: {} as ReturnType<typeof advertising>,

  start(): void {
    AdUtils.instance = advertising();
  },
};

function advertising() {
  const ads = {
    /** An ad or another page has taken the player out of the game. */
    beforeActivity: false,
    videoIsShowing: false,
    nativeAdLevelPlayedResultWin: undefined as NativeAd | undefined,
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
    /** This program pauses the recording for a video, and forgets to go on. */
    shouldFixAutoSuspendedVideoRecordOnShowVideoAD: (): boolean => hosts.douyin?.appName === 'XiGua',
  };

  const { showBannerAfterVideo, ...banner } = bannerAd(() => ads.videoIsShowing);
  const left = () => {
    ads.beforeActivity = true;
  };
  const videos = videoAds((showing) => {
    ads.videoIsShowing = showing;
    if (showing) left();
    else {
      if (ads.shouldFixAutoSuspendedVideoRecordOnShowVideoAD()) VideoRecorderManager.instance.resume();
      showBannerAfterVideo();
    }
  });
  const native = nativeAds(() => ads.nativeAdLevelPlayedResultWin, left);
  return Object.assign(ads, { ...banner, ...videos, ...interstitialAds(), ...native });
}
