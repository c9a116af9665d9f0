/** Asking friends in a chat for help with a level, and the reward for such a share. */
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { sceneName } from '#engine/loader';
import type { ShareResult } from '#hosts/weChat';
import { ShareUtil, WXOpenGID } from '#services/shareUtil';
import { hostToast } from '#shell/hostToast';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { runningLevel } from '../runningLevel';
import { openHints } from './hints';
import { type AnswerOptions, isSharePaused, rewardAnswers, rewardsShares, type ShareTips } from './rewardedShare';

/** The lower edge of the top bar, in units from the bottom of the screen. */
const BELOW_BAR = 1038;

const everyRow = {
  pause: 0,
  pause_title: '分享功能暂时无法使用',
  /** Shown at once after a rewarded share, if the reward comes later. */
  success_tips: '分享成功，耐心等待群友接受邀请',
  /** Shown when that reward comes. */
  reward_tips: '恭喜，成功邀请一名好友',
};

/** The texts of the help by sharing, one row for each value of the online setting `increase`. */
const rows = [
  {
    ...everyRow,
    /** Seconds from the share to the reward. */
    reward_delay: 2,
    bubble_text: '找群友帮忙',
    /** The offer of `LevelHelpByShare`. */
    content: '求助群友，看你最聪明的好友能否帮助你过关',
    failed_tips: '分享失败，您得不到群友的帮助',
    not_qun_tips: '<color=red>邀请群友失败</color>，您得不到群友的帮助',
    same_qun_tips: '频繁分享到同一个群，影响不好哦',
    /** Shown instead of a reward at the first, the third and every later share, on hosts that only tell its end. */
    complete_tips: [
      `自己可以到群里点链接抢${ProductConfig.PropTipsCardName}哦`,
      '频繁分享到同一个群影响不好哦',
      `自己可以到群里点链接抢${ProductConfig.PropTipsCardName}哦`,
    ],
  },
  {
    ...everyRow,
    reward_delay: 0,
    bubble_text: '分享到群获取答案',
    content: '分享到群即可获取提示',
    failed_tips: '分享失败，分享到群才可以获取答案',
    not_qun_tips: '分享失败，分享到群才可以获取答案',
    same_qun_tips: '同一个群一天限分享一次\n请分享到不同群',
    complete_tips: [
      '分享到群才可获得答案\n自己可以到群抢哦',
      '同一个群一天限分享一次\n换个群效果更佳',
      '自己点链接可领提示哦\n还有机会赢取话费',
    ],
  },
] as const;
type HelpTexts = (typeof rows)[number];

/** Chooses the texts of the help by sharing by the online settings. */
export const initEncourageShareButtonOnMarket = (): HelpTexts =>
  OnlineConfig.Instance.getObjectByIncreaseIndex(rows) as HelpTexts;

/**
 * Makes the `success` and `fail` callbacks of a share that asks for help.
 * @param reward Called after the first share of a day to a chat group, if the online settings reward shares.
 * @param tips What players read about a share without a reward. Default: those of the online settings.
 */
export const shareCallbacks = (
  reward: () => void,
  options: AnswerOptions = {},
  tips: ShareTips = initEncourageShareButtonOnMarket(),
) =>
  rewardAnswers(tips, reward, {
    ...options,
    unrewarded: (sent) => (sent ? hostToast('已发出求助') : Toast.show('分享失败', 1.5)),
  });

/**
 * Shares a screenshot of the level. If shares are rewarded, the hints then open, unless the level is over.
 * @param tag Names the button that asks.
 * @param owner The component that asks; nothing is rewarded once it is destroyed.
 */
export function clickShare(tag: string, owner: Component): void {
  const texts = initEncourageShareButtonOnMarket();
  if (isSharePaused(texts)) return;
  const open = () => {
    if (!runningLevel()?.gameOver) openHints();
  };
  const reward = owner.guard(() => {
    if (texts.reward_delay === 0) {
      open();
      return;
    }
    Toast.show(texts.success_tips, 2.3);
    owner.after(texts.reward_delay, () => {
      Toast.show(texts.reward_tips, 2.3);
      open();
    });
  });
  const { width } = engine.stage;
  const height = 0.8 * width;
  const picture = { x: 0, y: BELOW_BAR - height, width, height };
  const answers = shareCallbacks(reward);
  const callbacks = { ...answers, complete: (result: ShareResult) => answerEnd(result === 'shared', answers) };
  ShareUtil.shareLevelWithScreenshots(tag, sceneName(), picture, callbacks);
}

/**
 * Answers a share of which the host tells only that it has ended, and not which group it reached. The player's second
 * such share is rewarded if it was `sent`.
 */
function answerEnd(sent: boolean, { success, fail }: ReturnType<typeof shareCallbacks>): void {
  if (!rewardsShares()) {
    hostToast('已发出求助');
    return;
  }
  const earlier = GameConfig.Instance.getLevelTopbarShareFrequency();
  GameConfig.Instance.addLevelTopbarShareFrequency();
  if (earlier !== 1)
    Toast.show(initEncourageShareButtonOnMarket().complete_tips[earlier === 0 ? 0 : earlier === 2 ? 1 : 2], 2.3);
  else if (sent) success(WXOpenGID.NewOneToday);
  else fail();
}
