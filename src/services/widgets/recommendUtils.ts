import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { OtherGame, WeChat } from '#hosts/weChat';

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
    const done = (error?: Error) => error && log.warn('全屏推荐失败', error);
    if (appId && weChat?.openGame) {
      const open = () => weChat.openGame?.({ appId, ...options }, done);
      if (weChat.onTouch && isAtLeast(weChat.systemInfo?.().SDKVersion, NEEDS_TOUCH)) openAtTouch(weChat.onTouch, open);
      else open();
    } else if (urls?.[0]) weChat?.previewPictures?.(urls, done);
  },
};

/** Calls `open` with the player's next touch, wherever it is. */
function openAtTouch(onTouch: NonNullable<WeChat['onTouch']>, open: () => void): void {
  setWaiting(true);
  const stopStart = onTouch('start', () => {
    stopStart();
    open();
  });
  const stopEnd = onTouch('end', () => {
    stopEnd();
    setWaiting(false);
  });
}

function setWaiting(waits: boolean): void {
  waitsForTouch = waits;
  gameEvents.send(RecommendUtils.Event.UpdateTouchRecommendFullScreen, waits);
}

/** Compares versions such as "2.10.1" number by number. A host that tells no version counts as older than any. */
function isAtLeast(version = '', wanted: string): boolean {
  const [numbers, limits] = [version, wanted].map((one) => one.split('.').map(Number)) as [number[], number[]];
  const differing = limits.findIndex((limit, i) => (numbers[i] ?? 0) !== limit);
  return differing < 0 || (numbers[differing] ?? 0) > limits[differing]!;
}
