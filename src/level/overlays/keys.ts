/** Tip cards, which players know as keys. */
import { GameConfig } from '#shell/gameConfig';
import { ProductConfig } from '#shell/productConfig';
import { Toast } from '#shell/toast';

/** 3把钥匙 */
export const keysInWords = (count: number): string =>
  `${count}${ProductConfig.PropTipsCardUnitName}${ProductConfig.PropTipsCardName}`;

export function giveKeys(count: number, seconds: number, notice = '恭喜获得'): void {
  Toast.show(notice + keysInWords(count), seconds);
  GameConfig.Instance.addPropTipsCard(count);
}
