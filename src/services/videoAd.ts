/** Rewarded videos: ads that the player watches for a hint, a key or an unlock. */
import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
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

/**
 * Creates the rewarded videos' part of `AdUtils.instance`.
 *
 * @param onShowing Called with true when a video comes on the screen, and with false when it has gone.
 */
export function videoAds(onShowing: (on: boolean) => void) {
  const videos = new Map<VideoPlacement, RewardedVideo | undefined>();
  /** `undefined` until `setIsOpenVideoAd` is called; until then `WXVideoAd` decides. */
  let enabled: boolean | undefined;

  function videoOf(place: VideoPlacement): RewardedVideo | undefined {
    if (!(enabled ?? ProductConfig.WXVideoAd)) return undefined;
    videos.set(place, videos.get(place) ?? hosts.kuaishou?.rewardedVideo?.(ProductConfig.WXVideoAdUnitId));
    return videos.get(place);
  }

  /**
   * Shows a video and calls `done` exactly once, with whether the reward was earned. With `isTemporaryBlankPackage` no
   * video is shown and the reward is always granted.
   */
  function callShowVideo(place: VideoPlacement, done: (earned: boolean) => void): void {
    const video = ProductConfig.isTemporaryBlankPackage ? undefined : videoOf(place);
    if (!video) {
      done(ProductConfig.isTemporaryBlankPackage);
      return;
    }
    onShowing(true);
    video.show((earned) => {
      onShowing(false);
      done(earned);
    });
  }
  function callLoadVideo(place: VideoPlacement): void {
    videoOf(place)?.load?.((error) => {
      if (error) log.warn(`The video of ${place} did not load:`, error);
      else gameEvents.send(EventLoadedVideoAD, true);
    });
  }

  const byPlace = ProductConfig.WXVideoAdLocation.filter((place) => place !== 'Default').flatMap((place) => [
    [`showVideo${place}`, (done: (earned: boolean) => void) => callShowVideo(place, done)],
    // Always ready: without a video, showing one answers at once.
    [`isReadyShowVideo${place}`, () => true],
    [`loadVideo${place}`, () => callLoadVideo(place)],
  ]);
  return {
    ...(Object.fromEntries(byPlace) as ByPlace),
    /** The name of the event on `gameEvents` that tells that a video has loaded. */
    EventLoadedVideoAD,
    /** Switches rewarded videos on or off. Default: `WXVideoAd`. */
    setIsOpenVideoAd(on: boolean): void {
      enabled = on;
      if (!on) videos.clear();
    },
  };
}
