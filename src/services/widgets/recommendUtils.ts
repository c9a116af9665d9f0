import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import { isAtLeast } from '#hosts/systemInfo';
import type { OtherGame, WeChat } from '#hosts/weChat';
import { RididezoPartnerUtil } from '../partner';

/** The first version of the host's library that opens another game only in answer to a touch. */
const NEEDS_TOUCH = '2.3.0';

/** What `recommendFullScreen` shows: the game `appId`, or else the pictures at `urls`. */
export type Recommendation = Partial<OtherGame> & { readonly urls?: readonly string[] };

let waitsForTouch = false;

/** Recommends another game on the whole screen, on hosts that can. */
export const RecommendUtils = {
  /** The event on `gameEvents` that tells whether the player's next touch will open the recommended game. */
  Event: { UpdateTouchRecommendFullScreen: 'RU.UpdateTouchRecommendFullScreen' } as const,

  /** Whether the player's next touch will open the recommended game. */
  isOnTouchRecommendFullScreen: (): boolean => waitsForTouch,

  /** Opens another game, at once or with the player's next touch as the host demands, or else shows pictures. */
  recommendFullScreen({ appId, urls, ...options }: Recommendation): void {
    const { weChat } = hosts;
    const done = (error?: Error) => {
      if (!error) return;
      log.warn('全屏推荐失败', error);
      RididezoPartnerUtil.active?.OpenCrashGame();
    };
    if (appId && weChat?.openGame) {
      const open = () => {
        RididezoPartnerUtil.active?.CloseCrashGame();
        weChat.openGame?.({ appId, ...options }, done);
      };
      if (weChat.onTouch && isAtLeast(weChat.systemInfo?.()?.SDKVersion, NEEDS_TOUCH))
        openAtTouch(weChat.onTouch, open);
      else open();
    } else if (urls?.[0] && weChat?.previewPictures) {
      RididezoPartnerUtil.active?.CloseCrashGame();
      weChat.previewPictures(urls, done);
    }
  },
};

/** Calls `open` with the player's next touch, wherever it is. */
function openAtTouch(onTouch: NonNullable<WeChat['onTouch']>, open: () => void): void {
  setWaiting(true);
  const stopStart = onTouch('start', () => {
    stopStart?.();
    open();
  });
  const stopEnd = onTouch('end', () => {
    stopEnd?.();
    setWaiting(false);
  });
}

function setWaiting(waits: boolean): void {
  waitsForTouch = waits;
  gameEvents.send(RecommendUtils.Event.UpdateTouchRecommendFullScreen, waits);
}
