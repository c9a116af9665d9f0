/** Asking friends in a chat for help with a level, and the reward for such a share. */
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { sceneName } from '#engine/loader';
import { ShareUtil } from '#services/shareUtil';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';
import { runningLevel } from '../runningLevel';
import { openHints } from './hints';

/** The lower edge of the top bar, in units from the bottom of the screen. */
const BELOW_BAR = 1038;

/** Whether a share earns anything. */
const rewardsShares = (): boolean =>
  OnlineConfig.Instance.status === OnlineConfig.Status.OnMarket && OnlineConfig.Instance.encourageShare;

/** Returns `second` if the online setting `increase` is 1, and `first` for any other value. */
export const chooseText = (first: string, second: string): string =>
  OnlineConfig.Instance.increase === 1 ? second : first;

/**
 * Makes the `success` and `fail` callbacks of a share that asks for help.
 * @param reward Called after a successful share, if the online settings reward shares.
 * @param seconds How long the toast about a missed reward stays. Default: 2.3.
 */
export const shareCallbacks = (reward: () => void, seconds = 2.3) => ({
  success(): void {
    if (rewardsShares()) reward();
    else Toast.show('已发出求肋');
  },
  fail(): void {
    if (rewardsShares())
      Toast.show(chooseText('分享失败，您得不到群友的帮助', '分享失败，分享到群才可以获取答案'), seconds);
    else Toast.show('分享失败', 1.5);
  },
});

/**
 * Shares a screenshot of the level. If shares are rewarded, the hints then open, unless the level is over.
 * @param owner The component that asks; nothing is rewarded once it is destroyed.
 */
export function askFriends(owner: Component): void {
  const { width } = engine.stage;
  const height = 0.8 * width;
  const open = () => {
    if (!runningLevel()?.gameOver) openHints();
  };
  const reward = () => {
    if (OnlineConfig.Instance.increase >= 1) {
      open();
      return;
    }
    Toast.show('分享成功，耐心等待群友接受邀请', 2.3);
    owner.after(2, () => {
      Toast.show('恭喜，成功邀请一名好友', 2.3);
      open();
    });
  };
  const picture = { x: 0, y: BELOW_BAR - height, width, height };
  ShareUtil.shareLevelWithScreenshots('level_topbar_share', sceneName(), picture, shareCallbacks(owner.guard(reward)));
}
