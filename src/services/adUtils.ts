/** The one entry to all advertising. Without a host, no ad is ever shown. */
import { engine } from '#engine/engine';
import { hosts } from '#hosts/hosts';
import { OnlineConfig } from '#shell/onlineConfig';
import { bannerAd } from './bannerAd';
import { InterstitialAdLoadErrorFrequencyLimit, interstitialAds } from './interstitialAd';
import { type NativeAd, nativeAds } from './nativeAd';
import { videoAds } from './videoAd';
import { VideoRecorderManager } from './videoRecorderManager';

/** The game's ads: banner, rewarded videos, interstitials and the native ad, all on `AdUtils.instance`. */
export const AdUtils = {
  /** The ads of this run. */
  instance: {} as ReturnType<typeof createAds>,
  /** How often in a row a rewarded video may fail to load. Nothing counts it, since no failed load is repeated. */
  VideoAdLoadErrorFrequencyLimit: 10,
  /** How often in a row a failed interstitial is replaced. */
  InterstitialAdLoadErrorFrequencyLimit,

  /** Creates `instance` for a new run. */
  start(): void {
    AdUtils.instance = createAds();
  },
};

function createAds() {
  const ads = {
    /** Whether an ad or another page has taken the player out of the game; cleared when they return. */
    beforeActivity: false,
    /** Whether a rewarded video is on the screen. */
    videoIsShowing: false,
    /** The seconds after which a new banner replaces the old. A change counts from the next banner on. */
    intervalTime: 60,
    /** The native ad of the result dialog. A host would set it; none does yet. */
    nativeAdLevelPlayedResultWin: undefined as NativeAd | undefined,
    /** `startTime` is when the current splash-ad period began, in milliseconds since 1970. */
    openScreen: { startTime: 0 },

    /** Begins a new splash-ad period. No ad is shown. */
    callShowSplashAd(): void {
      ads.openScreen.startTime = engine.date().getTime();
    },

    /**
     * Called when the game comes back to the foreground. Begins a new splash-ad period if the current one is older than
     * the online `switchTime`, unless an ad had taken the player away.
     */
    returned(): void {
      const elapsed = engine.date().getTime() - ads.openScreen.startTime;
      if (!ads.beforeActivity && elapsed > 1000 * OnlineConfig.Instance.openScreen.switchTime) ads.callShowSplashAd();
      else ads.beforeActivity = false;
    },

    /** Whether the host pauses the screen recording for a video ad without resuming it, so that the game must. */
    shouldFixAutoSuspendedVideoRecordOnShowVideoAD: (): boolean => hosts.douyin?.systemInfo?.().appName === 'XiGua',
  };

  const { showBannerAfterVideo, ...banner } = bannerAd(ads);
  const markLeft = () => {
    ads.beforeActivity = true;
  };
  const videos = videoAds((showing) => {
    ads.videoIsShowing = showing;
    if (showing) markLeft();
    else {
      if (ads.shouldFixAutoSuspendedVideoRecordOnShowVideoAD()) VideoRecorderManager.instance.resume();
      showBannerAfterVideo();
    }
  });
  const native = nativeAds(() => ads.nativeAdLevelPlayedResultWin, markLeft);
  return Object.assign(ads, { ...banner, ...videos, ...interstitialAds(), ...native });
}
