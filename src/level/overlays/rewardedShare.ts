/** How the game answers a share that earns something when it reaches a chat group. */
import { WXOpenGID } from '#services/shareUtil';
import { hostToast } from '#shell/hostToast';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';

/** What players read about a share that earns them nothing. */
export interface ShareTips {
  /** Shown if the share was not sent. */
  readonly failed_tips: string;
  /** Shown if the share reached no chat group. */
  readonly not_qun_tips: string;
  /** Shown if the share reached a group that was already shared to today. */
  readonly same_qun_tips: string;
}

/** Switches sharing off for a while. */
export interface SharePause {
  /** Sharing is off while this is not 0. */
  readonly pause: number;
  /** What players read when they try to share all the same. */
  readonly pause_title: string;
}

/** The options of `rewardAnswers`. */
export interface AnswerOptions {
  /** How long a toast stays, in seconds. Default: 2.3. */
  readonly seconds?: number;
  /** How long the toast about a share that was not sent stays, in seconds. Default: as `seconds`. */
  readonly failSeconds?: number;
  /** Whether shares earn anything now; asked again with each answer. Default: `rewardsShares`. */
  readonly isRewarded?: () => boolean;
  /** Called in place of all else while shares earn nothing. `sent` tells how the share ended. Default: nothing. */
  readonly unrewarded?: (sent: boolean) => void;
}

/** Whether the online settings reward shares. */
export const rewardsShares = (): boolean => OnlineConfig.isOnMarket && OnlineConfig.Instance.encourageShare;

/** Returns whether sharing is paused, and tells the player if it is. */
export function isSharePaused({ pause, pause_title }: SharePause): boolean {
  if (pause) hostToast(pause_title, 4);
  return Boolean(pause);
}

/**
 * Makes the `success` and `fail` callbacks of a share. The first share of a day to a chat group calls `reward`; a toast
 * explains any other outcome.
 */
export function rewardAnswers(tips: ShareTips, reward: () => void, options: AnswerOptions = {}) {
  const { seconds = 2.3, failSeconds = seconds, isRewarded = rewardsShares, unrewarded = () => {} } = options;
  const byGroup: Readonly<Record<number, () => void>> = {
    [WXOpenGID.NewOneToday]: reward,
    [WXOpenGID.NoGroupToday]: () => Toast.show(tips.not_qun_tips, seconds),
    [WXOpenGID.OldOneToday]: () => {
      if (!GameConfig.Instance.shouldInfoWXShareSameOpenGIDToday()) return;
      Toast.show(tips.same_qun_tips, seconds);
      GameConfig.Instance.addWXShareSameOpenGIDTodayInfoOneTime();
    },
    [WXOpenGID.UnknownToday]: () => Toast.show('暂无法获取分享结果', 0.6),
  };
  return {
    success(group: number): void {
      if (isRewarded()) byGroup[group]?.();
      else unrewarded(true);
    },
    fail(): void {
      if (isRewarded()) Toast.show(tips.failed_tips, failSeconds);
      else unrewarded(false);
    },
  };
}
