/** What the player does for a cash red packet: nothing, watch a video, or share the game to a chat group. */
import { hosts } from '#hosts/hosts';
import type { ShareResult } from '#hosts/weChat';
import { AdUtils } from '#services/adUtils';
import { ShareUtil, WXOpenGID } from '#services/shareUtil';
import { OnlineConfig } from '#shell/onlineConfig';
import { PresentMoneyGiveWay } from '#shell/onlineConfigDefaults';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { isSharePaused, rewardAnswers } from '../overlays/rewardedShare';

/** Called when the player has earned a packet, with how; without an argument if the packet is free. */
type Earned = (source?: 'adVideo' | 'share') => void;

/** Whether packets can cost a share, and what players read about a share that earns none. */
export const encourageShareButtonOnMarket = {
  /** If 1, the packets that a record gives for a share really cost one; if 0, they are free. */
  status: 0,
  /** The rewarded shares of a day after which packets are free. 0 sets no limit. See `isLimitPassed`. */
  todayFrequencyLimit: 0,
  /** Sharing is off while this is not 0. */
  pause: 0,
  pause_title: '分享功能暂时无法使用',
  /** Not shown: after a share that earns a packet the dialog shows the balance. */
  newGroup: '领取成功',
  sameGroup: '同一个群一天只能分享一次\n换个群吧',
  notGroup: '分享失败\n群里的人才能领取现金哦',
  fail: '分享失败，分享到群才能领取现金',
};

/** Lets the player earn the next packet in the way that the record sets for it. */
export function earnPacket(earned: Earned): void {
  const way = wayOfNextPacket();
  if (way === PresentMoneyGiveWay.Receive) earned();
  else if (way === PresentMoneyGiveWay.AdVideo && AdUtils.instance.isReadyShowVideoPresentMoney()) {
    AdUtils.instance.showVideoPresentMoney((watched) => {
      if (watched) earned('adVideo');
      else Toast.show('观看完视频才能领取现金哦');
    });
  } else earnByShare(earned);
}

function wayOfNextPacket(): number {
  const { Receive, AdVideo, Share } = PresentMoneyGiveWay;
  const { quantityReceivedIndex = -1, giveWay = [] } = GameConfig.Instance.getPresentMoney() ?? {};
  const way = giveWay[quantityReceivedIndex + 1] ?? Receive;
  const videos = OnlineConfig.Instance.presentMoneyVideoAD.status === 1;
  const shares = encourageShareButtonOnMarket.status === 1;
  const isOn = (way === AdVideo && videos) || (way === Share && shares);
  return isOn && !(videos && shares && isLimitPassed()) ? way : Receive;
}

/**
 * Whether more packets than the limit were earned today. A limit for videos counts alone, also for packets that cost a
 * share.
 */
function isLimitPassed(): boolean {
  const { getTodayRewardGetFrequency: today } = GameConfig.Instance;
  const videos = OnlineConfig.Instance.presentMoneyVideoAD.toodayFrequencyLimit;
  const shares = encourageShareButtonOnMarket.todayFrequencyLimit;
  if (videos > 0) return videos < today('adVideo', 'presentMoney');
  return shares > 0 && shares < today('share', 'presentMoney');
}

function earnByShare(earned: Earned): void {
  const { pause, pause_title, fail, notGroup, sameGroup } = encourageShareButtonOnMarket;
  // Where no host can share, no answer would ever come.
  if (isSharePaused({ pause: hosts.weChat?.share ? pause : 1, pause_title })) return;
  const isRewarded = () => OnlineConfig.isOnMarket;
  const tips = { failed_tips: fail, not_qun_tips: notGroup, same_qun_tips: sameGroup };
  const answers = rewardAnswers(tips, () => earned('share'), { seconds: 3, failSeconds: 2.3, isRewarded });
  // For share services that tell no more than how a share ended.
  const complete = (result: ShareResult) => {
    if (!isRewarded()) return;
    if (result === 'shared') answers.success(WXOpenGID.NewOneToday);
    else answers.fail();
    GameConfig.Instance.addPresentMoneyShareFrequency();
  };
  const callbacks = { ...answers, complete };
  ShareUtil.share('presentMoney', GameConfig.Instance.getLastLevel(), callbacks);
}
