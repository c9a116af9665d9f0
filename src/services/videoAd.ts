import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { RewardedVideo } from '#hosts/kuaishou';
import { ProductConfig, type VideoLocation } from '#shell/productConfig';

type VideoPlacement = Exclude<VideoLocation, 'Default'>;
/** Each place has its own: `showVideoLevelTips`, `isReadyShowVideoLevelTips`, `loadVideoLevelTips`. */
type ByPlace = Record<`showVideo${VideoPlacement}`, (done: (earned: boolean) => void) => void> &
  Record<`isReadyShowVideo${VideoPlacement}`, () => boolean> &
  Record<`loadVideo${VideoPlacement}`, () => void>;

const EventLoadedVideoAD = 'AdUtils.EventLoadedVideoAD';

/** The videos that are watched for a reward. `showing` hears when one comes on the screen, and when it has gone. */
export function videoAds(showing: (on: boolean) => void) {
  const videos = new Map<VideoPlacement, RewardedVideo | undefined>();
  /** Until somebody switches them, the product decides. */
  let open: boolean | undefined;

  function videoOf(place: VideoPlacement): RewardedVideo | undefined {
    if (!(open ?? ProductConfig.WXVideoAd)) return undefined;
    videos.set(place, videos.get(place) ?? hosts.kuaishou?.rewardedVideo?.(ProductConfig.WXVideoAdUnitId));
    return videos.get(place);
  }

  /** Answers exactly once: whether the player has earned the reward. In a blank package they always have. */
  function callShowVideo(place: VideoPlacement, done: (earned: boolean) => void): void {
    const video = ProductConfig.isTemporaryBlankPackage ? undefined : videoOf(place);
    if (!video) {
      done(ProductConfig.isTemporaryBlankPackage);
      return;
    }
    showing(true);
    video.show((earned) => {
      showing(false);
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
    // A show copes with a video that isn't there.
    [`isReadyShowVideo${place}`, () => true],
    [`loadVideo${place}`, () => callLoadVideo(place)],
  ]);
  return {
    ...(Object.fromEntries(byPlace) as ByPlace),
    EventLoadedVideoAD,
    setIsOpenVideoAd(on: boolean): void {
      open = on;
      if (!on) videos.clear();
    },
  };
}
