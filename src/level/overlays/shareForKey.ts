/**
 * Asking friends in a chat for a key or a hint, as the two dialogs with hints can do. Their buttons for it stay hidden.
 */
import { ShareUtil } from '#services/shareUtil';
import { hostToast } from '#shell/hostToast';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { Toast } from '#shell/toast';
import { isSharePaused, rewardAnswers, rewardsShares } from './rewardedShare';

const { PropTipsCardName: KEY } = ProductConfig;
const common = { pause: 0, pause_title: '分享功能暂时无法使用', complete_tips: `自己可到群里点链接拿${KEY}哦` };
const onlyInGroups = `分享失败，分享到群才可以获取${KEY}`;

/** What players read about such a share, one row for each value of the online setting `increase`. */
const rows = [
  {
    ...common,
    failed_tips: '分享失败，您得不到群友的帮助',
    not_qun_tips: '<color=red>邀请群友失败</color>，您得不到群友的帮助',
    same_qun_tips: '频繁分享到同一个群，影响不好哦',
  },
  {
    ...common,
    failed_tips: onlyInGroups,
    not_qun_tips: onlyInGroups,
    same_qun_tips: '同一个群一天限分享一次\n请分享到不同群',
  },
] as const;

/**
 * Lets the player share level number `level` with a chat.
 * @param tag Names the dialog that asks.
 * @param reward Called after the first share of a day to a chat group, if the online settings reward shares.
 */
export function shareForKey(tag: 'level_tips' | 'level_tips_cards', level: number, reward: () => void): void {
  const texts = OnlineConfig.Instance.getObjectByIncreaseIndex(rows) ?? rows[0];
  if (isSharePaused(texts)) return;
  const unrewarded = (sent: boolean) => (sent ? hostToast('已发出求助') : hostToast('分享失败', 1.5));
  const callbacks = {
    ...rewardAnswers(texts, reward, { unrewarded }),
    complete() {
      if (rewardsShares()) Toast.show(texts.complete_tips, 2.3);
    },
  };
  ShareUtil.share(tag, level, callbacks);
}
