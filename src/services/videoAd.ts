/** Rewarded videos: ads that the player watches for a hint, a key or an unlock. */
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { attempt, log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { RewardedVideo } from '#hosts/kuaishou';
import { ProductConfig, type VideoLocation } from '#shell/productConfig';

type VideoPlacement = Exclude<VideoLocation, 'Default'>;

/**
 * Three functions for each place in the game that offers a video, such as `showVideoLevelTips(done)`,
 * `isReadyShowVideoLevelTips()` and `loadVideoLevelTips()`. `done` is called once, with whether the reward was earned.
 */
type ByPlace = Record<`showVideo${VideoPlacement}`, (done: (earned: boolean) => void) => void> &
  Record<`isReadyShowVideo${VideoPlacement}`, () => boolean> &
  Record<`loadVideo${VideoPlacement}`, () => void>;

const EventLoadedVideoAD = 'AdUtils.EventLoadedVideoAD';

/** How long a host may take to bring a video to the screen. While one is there, the player can't ask for another. */
const SHOW_TIMEOUT_MS = 10_000;

/**
 * Creates the rewarded videos' part of `AdUtils.instance`.
 *
 * @param onShowing Called with true when a video comes on the screen, and with false when it has gone.
 */
export function videoAds(onShowing: (on: boolean) => void) {
  const videos = new Map<VideoPlacement, RewardedVideo | undefined>();
  const videoIsLoaded: { [place in VideoPlacement]?: boolean } = {};
  /** Takes the answer of the video that is showing. */
  let videoCallback: ((earned: boolean) => void) | undefined;
  /** When that video was asked for, in milliseconds since 1970. */
  let askedAt = 0;
  const places = ProductConfig.WXVideoAdLocation.filter((place) => place !== 'Default');
  let isOpenVideoAd: boolean = ProductConfig.WXVideoAd;

  /** The video of a place. One that the host has refused is asked for again. */
  function videoOf(place: VideoPlacement): RewardedVideo | undefined {
    if (!isOpenVideoAd) return undefined;
    const create = () => hosts.kuaishou?.rewardedVideo?.(ProductConfig.WXVideoAdUnitId);
    videos.set(place, videos.get(place) ?? attempt(`Creating the video of ${place}`, create));
    return videos.get(place);
  }

  /**
   * Shows a video and calls `done` exactly once, with whether the reward was earned: at once with false during another
   * video. One that the host has never answered is given up. With `isTemporaryBlankPackage` no video is shown and the
   * reward is always granted.
   */
  function callShowVideo(place: VideoPlacement, done: (earned: boolean) => void): void {
    const now = engine.date().getTime();
    if (now - askedAt > SHOW_TIMEOUT_MS) videoCallback?.(false);
    const video = ProductConfig.isTemporaryBlankPackage || videoCallback ? undefined : videoOf(place);
    if (!video) {
      done(ProductConfig.isTemporaryBlankPackage);
      return;
    }
    const answer = (earned: boolean) => {
      // Some hosts tell of the reward, and then again of the closing.
      if (videoCallback !== answer) return;
      videoCallback = undefined;
      videoIsLoaded[place] = false;
      onShowing(false);
      done(earned);
    };
    videoCallback = answer;
    askedAt = now;
    onShowing(true);
    try {
      video.show(answer);
    } catch (error) {
      log.error(`Showing the video of ${place} failed:`, error);
      answer(false);
    }
  }
  function callLoadVideo(place: VideoPlacement): void {
    const video = videoOf(place);
    if (!video?.load) return;
    videoIsLoaded[place] = false;
    video.load((error) => {
      videoIsLoaded[place] = !error;
      if (error) log.warn(`The video of ${place} did not load:`, error);
      else dispatchEventLoadedVideoAD(true);
    });
  }
  const dispatchEventLoadedVideoAD = (loaded: boolean): void => gameEvents.send(EventLoadedVideoAD, loaded);

  /**
   * Gives up the video that is showing, and creates all videos ahead of their showing, since hosts begin to fetch a video
   * once it exists.
   */
  function initVideo(): void {
    videoCallback?.(false);
    for (const place of places) {
      videoIsLoaded[place] = false;
      videoOf(place);
    }
  }

  initVideo();
  const byPlace = places.flatMap((place) => [
    [`showVideo${place}`, (done: (earned: boolean) => void) => callShowVideo(place, done)],
    // Always ready: without a video, showing one answers at once.
    [`isReadyShowVideo${place}`, () => true],
    [`loadVideo${place}`, () => callLoadVideo(place)],
  ]);
  return {
    ...(Object.fromEntries(byPlace) as ByPlace),
    /** The name of the event on `gameEvents` that tells that a video has loaded. */
    EventLoadedVideoAD,
    /** Sends that event. */
    dispatchEventLoadedVideoAD,
    /** Whether the video of each place has loaded and not been shown since. */
    videoIsLoaded,
    /** Not supported: always throws. Show the video of a place instead, as `showVideoLevelTips` does. */
    showVideo(): never {
      throw new Error('暂未兼容原来的showVideo方法');
    },
    /** Switches rewarded videos on or off. Default: `WXVideoAd`. */
    setIsOpenVideoAd(on: boolean): void {
      if (on === isOpenVideoAd) return;
      isOpenVideoAd = on;
      videos.clear();
      if (on) initVideo();
    },
  };
}
