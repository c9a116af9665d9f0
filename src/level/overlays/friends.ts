/** Friends in a chat can help with a level. */
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { sceneName } from '#engine/loader';
import { ShareUtil } from '#services/shareUtil';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';
import { runningLevel } from '../runningLevel';
import { openHints } from './hints';

/** Where the top bar ends, from the bottom of the screen. */
const BELOW_BAR = 1038;

/** Whether a share earns anything. */
const rewardsShares = (): boolean =>
  OnlineConfig.Instance.status === OnlineConfig.Status.OnMarket && OnlineConfig.Instance.encourageShare;

/** Of two texts the one that the operators have chosen. */
export const chosen = (first: string, second: string): string =>
  OnlineConfig.Instance.increase === 1 ? second : first;

/** What follows a call for help. A reward that was missed is told for so many seconds. */
export const answers = (reward: () => void, seconds = 2.3) => ({
  success(): void {
    if (rewardsShares()) reward();
    else Toast.show('已发出求肋');
  },
  fail(): void {
    if (rewardsShares())
      Toast.show(chosen('分享失败，您得不到群友的帮助', '分享失败，分享到群才可以获取答案'), seconds);
    else Toast.show('分享失败', 1.5);
  },
});

/** Sends them a picture of the level. Who finds help gets the hints, unless the level is over by then. */
export function showFriends(asking: Component): void {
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
    asking.after(2, () => {
      Toast.show('恭喜，成功邀请一名好友', 2.3);
      open();
    });
  };
  const picture = { x: 0, y: BELOW_BAR - height, width, height };
  ShareUtil.shareLevelWithScreenshots('level_topbar_share', sceneName(), picture, answers(asking.guard(reward)));
}
