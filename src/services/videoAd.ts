/** Rewarded videos: ads that the player watches for a hint, a key or an unlock. */
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { unguarded } from '#hosts/guard';
import { hosts } from '#hosts/hosts';
import type { RewardedVideo } from '#hosts/kuaishou';
import { ProductConfig, type VideoLocation } from '#shell/productConfig';
import { BannerAds } from './bannerAd';
import { VideoRecorderManager } from './videoRecorderManager';

/** A place in the game that offers videos. */
type Place = Exclude<VideoLocation, 'Default'>;
const places = ProductConfig.WXVideoAdLocation.filter((place) => place !== 'Default');

/** Called once, with whether the reward was earned. */
type Earned = (earned: boolean) => void;

/**
 * The members that exist once for each place, such as `videoAdLevelTips`, its video, and the functions
 * `showVideoLevelTips(done)`, `isReadyShowVideoLevelTips()` and `loadVideoLevelTips()`.
 */
type ByPlace = { [Name in `videoAd${Place}`]?: RewardedVideo | undefined } & Record<
  `showVideo${Place}`,
  (done: Earned) => void
> &
  Record<`isReadyShowVideo${Place}`, () => boolean> &
  Record<`loadVideo${Place}`, () => void>;

/** How long a host may take to bring a video to the screen. While one is there, the player can't ask for another. */
const SHOW_TIMEOUT_MS = 10_000;

/** The rewarded videos' part of `AdUtils.instance`. */
export class VideoAds extends (BannerAds as new () => BannerAds & ByPlace) {
  /** The name of the event on `gameEvents` that tells that a video has loaded. */
  readonly EventLoadedVideoAD = 'AdUtils.EventLoadedVideoAD';
  /** Whether the video of each place has loaded and not been shown since. */
  readonly videoIsLoaded: { [place in Place]?: boolean } = {};
  /** Whether there are to be rewarded videos. */
  isOpenVideoAd: boolean = ProductConfig.WXVideoAd;
  /** Takes the answer of the one request for a video that is pending. */
  videoCallback: Earned | undefined;
  /** Whether an ad or another page has taken the player out of the game; cleared when they return. */
  beforeActivity = false;
  /** When the last video was asked for, in milliseconds since 1970. */
  #askedAt = 0;

  constructor() {
    super();
    for (const place of places)
      Object.assign(this, {
        [`showVideo${place}`]: (done: Earned) => this.callShowVideo(place, done),
        [`isReadyShowVideo${place}`]: () => this.callIsReadyShowVideo(place),
        [`loadVideo${place}`]: () => this.callLoadVideo(place),
      });
  }

  /** Resets what is known of the videos, and creates them. */
  initVideo(): void {
    this.#end(false);
    this.refreshVideoParam('AllLocal');
    this.refreshVideoUnitId();
  }
  /** Creates the videos ahead of their showing, since hosts begin to fetch a video once it exists. */
  refreshVideoUnitId(): void {
    for (const place of places) this.#videoOf(place);
  }
  /** Notes that no video is showing, and that the one of a place, or `'AllLocal'`, has to load again. */
  refreshVideoParam(place: Place | 'AllLocal'): void {
    this.videoIsShowing = false;
    this.videoCallback = undefined;
    for (const one of place === 'AllLocal' ? places : [place]) this.videoIsLoaded[one] = false;
  }
  /** Switches rewarded videos on or off. Default: `WXVideoAd`. */
  setIsOpenVideoAd(on: boolean): void {
    if (on === this.isOpenVideoAd) return;
    this.isOpenVideoAd = on;
    for (const place of places) this[`videoAd${place}`] = undefined;
    if (on) this.initVideo();
  }

  /**
   * Shows the video of a place and calls `done` exactly once, with whether the reward was earned: at once with false
   * during another video. One that the host hasn't answered for 10 s is given up. With `isTemporaryBlankPackage` no
   * video is shown and the reward is always granted.
   */
  callShowVideo(place: Place, done: Earned): void {
    const now = engine.date().getTime();
    if (now - this.#askedAt > SHOW_TIMEOUT_MS) this.#end(false);
    const video = ProductConfig.isTemporaryBlankPackage || this.videoCallback ? undefined : this.#videoOf(place);
    if (!video) {
      done(ProductConfig.isTemporaryBlankPackage);
      return;
    }
    const callback: Earned = (earned) => done(earned);
    let open = true;
    const answer = (earned: boolean) => {
      // A video that came late still earns its reward, for the request that is pending by now. But some hosts tell of
      // the reward, and then again of the closing: that says nothing about a later request.
      if (open && (earned || this.videoCallback === callback)) this.#end(earned, place);
      open = false;
    };
    this.#askedAt = now;
    this.videoCallback = callback;
    this.videoIsShowing = this.beforeActivity = true;
    try {
      unguarded(video).show(answer);
    } catch (error) {
      log.error(`Showing the video of ${place} failed:`, error);
      answer(false);
    }
  }
  /** Whether the video of a place can be shown: always, since without a video showing one answers at once. */
  callIsReadyShowVideo(_place: Place): boolean {
    return true;
  }
  /** Has the host fetch the video of a place. */
  callLoadVideo(place: Place): void {
    const video = this.#videoOf(place);
    if (!video?.load) return;
    this.videoIsLoaded[place] = false;
    video.load((error) => {
      this.videoIsLoaded[place] = !error;
      if (error) log.warn(`The video of ${place} did not load:`, error);
      else this.dispatchEventLoadedVideoAD(true);
    });
  }
  /** Sends `EventLoadedVideoAD`. */
  dispatchEventLoadedVideoAD(loaded: boolean): void {
    gameEvents.send(this.EventLoadedVideoAD, loaded);
  }
  /** Not supported: always throws. Show the video of a place instead, as `showVideoLevelTips` does. */
  showVideo(): never {
    throw new Error('暂未兼容原来的showVideo方法');
  }
  /** Whether the host pauses the screen recording for a video ad without resuming it, so that the game must. */
  shouldFixAutoSuspendedVideoRecordOnShowVideoAD(): boolean {
    return hosts.douyin?.systemInfo?.()?.appName === 'XiGua';
  }

  /** The video of a place. One that the host has refused is asked for again. */
  #videoOf(place: Place): RewardedVideo | undefined {
    if (!this.isOpenVideoAd) return undefined;
    this[`videoAd${place}`] ??= hosts.kuaishou?.rewardedVideo?.(ProductConfig.WXVideoAdUnitId);
    return this[`videoAd${place}`];
  }
  /** Answers the pending request, if there is one, after the game has gone on from the video. */
  #end(earned: boolean, place: Place | 'AllLocal' = 'AllLocal'): void {
    const callback = this.videoCallback;
    if (!callback) return;
    this.refreshVideoParam(place);
    if (this.shouldFixAutoSuspendedVideoRecordOnShowVideoAD()) VideoRecorderManager.instance.resume();
    this.showBannerAfterVideo();
    callback(earned);
  }
}
