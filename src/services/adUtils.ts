/** The one entry to all advertising. Without a host, no ad is ever shown. */
import { engine } from '#engine/engine';
import { OnlineConfig } from '#shell/onlineConfig';
import { InterstitialAdLoadErrorFrequencyLimit } from './interstitialAd';
import { NativeAds } from './nativeAd';

/** The game's ads: banner, rewarded videos, interstitials and the native ad, all on `AdUtils.instance`. */
export class AdUtils extends NativeAds {
  /** The ads of this run. */
  static instance: AdUtils;
  /** How often in a row a rewarded video may fail to load. Nothing counts it, since no failed load is repeated. */
  static readonly VideoAdLoadErrorFrequencyLimit = 10;
  /** How often in a row a failed interstitial is replaced. */
  static readonly InterstitialAdLoadErrorFrequencyLimit = InterstitialAdLoadErrorFrequencyLimit;

  /** Creates `instance` for a new run. */
  static start(): void {
    AdUtils.instance = new AdUtils();
  }

  /** `startTime` is when the current splash-ad period began, in milliseconds since 1970. */
  readonly openScreen = { startTime: 0 };

  constructor() {
    super();
    this.initBanner();
    this.initVideo();
    this.initInterstitial();
    this.initNative();
  }

  /** Begins a new splash-ad period. No ad is shown. */
  callShowSplashAd(): void {
    this.openScreen.startTime = engine.date().getTime();
  }

  /**
   * Called when the game comes back to the foreground. Begins a new splash-ad period if the current one is older than
   * the online `switchTime`, unless an ad had taken the player away.
   */
  returned(): void {
    const elapsed = engine.date().getTime() - this.openScreen.startTime;
    if (!this.beforeActivity && elapsed > 1000 * OnlineConfig.Instance.openScreen.switchTime) this.callShowSplashAd();
    else this.beforeActivity = false;
  }
}
