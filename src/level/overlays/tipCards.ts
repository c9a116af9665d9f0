/** Tip cards, which players know as keys. */

import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';

/** 3把钥匙 */
export const keysInWords = (count: number): string =>
  `${count}${ProductConfig.PropTipsCardUnitName}${ProductConfig.PropTipsCardName}`;

export function giveKeys(count: number, seconds: number, notice = '恭喜获得'): void {
  Toast.show(notice + keysInWords(count), seconds);
  GameConfig.Instance.addPropTipsCard(count);
}
