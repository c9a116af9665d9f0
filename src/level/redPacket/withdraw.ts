import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import { getSumWithPresentMoneyReceivedAccordingToGameConfig } from '#services/presentMoney';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';

/**
 * Shows the operators' picture that tells how to get the balance of the red packets, or says why there is none. Neither
 * pays anything, nor lowers the balance.
 */
export function withdraw(): void {
  const record = GameConfig.Instance.getPresentMoney();
  if (!record) return;
  const { withdrawCashUrl, withFollowGZHUrl, withdrawCashNoAchieve } = OnlineConfig.Instance.presentMoney;
  const balance = getSumWithPresentMoneyReceivedAccordingToGameConfig();
  if (record.withdrawCashDurationLimit > 0 && record.changedEnergy) Toast.show('提现时间已过\n余额已转为能量值');
  else if (balance >= record.minWithdrawCash) {
    if (withdrawCashUrl) preview(withdrawCashUrl);
    else Toast.show('网络获取中。。。');
  } else if (balance >= record.minWithGZHCash && withFollowGZHUrl) preview(withFollowGZHUrl);
  else Toast.show(withdrawCashNoAchieve);
}

/** Shows a picture in the host's own viewer; nothing on hosts without one. */
function preview(url: string): void {
  hosts.weChat?.previewPictures?.([url], (error) => {
    if (!error) return;
    log.warn(`The host can't show ${url}:`, error);
    Toast.show('网络异常，请稍后重试');
  });
}
