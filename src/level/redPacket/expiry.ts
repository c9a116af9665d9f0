/** What becomes of a red packet's balance that isn't withdrawn in time: virtual keys, if the record sets a limit. */
import type { Cancel } from '#engine/clock';
import type { Component } from '#engine/component';
import type { Label } from '#engine/label';
import { getStringWithTimeSecond, getSumWithPresentMoneyReceivedAccordingToGameConfig } from '#services/presentMoney';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import type { PresentMoney } from '#shell/saved/presentMoney';

/** Whether the balance expires some time after the player's first start. */
export const expires = ({ withdrawCashDurationLimit }: PresentMoney): boolean =>
  withdrawCashDurationLimit > 0 && ProductConfig.HasVirtualCoinkey;

/**
 * Writes each second how long the balance can still be withdrawn, until it is stopped or `owner` is gone.
 * @param milliseconds The time left.
 * @param isFinal Whether the balance turns into keys when the time is over. If false, it is only announced.
 */
export function updateWithdrawCashDateTimeRemain(
  owner: Component,
  line: Label,
  milliseconds: number,
  isFinal: boolean,
): Cancel {
  const keysPerYuan = GameConfig.Instance.getPresentMoney()?.withdrawCashToEnergyMultiple ?? 0;
  let left = milliseconds;
  const step = () => {
    left -= 1000;
    if (left >= 0) {
      line.text = `请在${getStringWithTimeSecond(left / 1000)}提现，过期将按1:${keysPerYuan}转为能量值`;
    } else if (GameConfig.Instance.isPresentMoneyChangedEnergy()) line.text = '提现时间已过，余额已经转为能量值';
    else {
      line.text = '提现时间已过，余额将转为能量值';
      if (isFinal) turnIntoKeys(keysPerYuan);
    }
  };
  step();
  return owner.every(1, step);
}

function turnIntoKeys(keysPerYuan: number): void {
  const keys = Math.round(getSumWithPresentMoneyReceivedAccordingToGameConfig() * keysPerYuan);
  GameConfig.Instance.setPresentMoneyIsChangedEnergy();
  if (keys > 0) GameConfig.Instance.addVirtualCoinkey(keys);
}
