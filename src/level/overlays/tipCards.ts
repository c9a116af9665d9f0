/** Tip cards, which players know as keys: each buys one hint. */
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';

/** A number of keys as players read it, such as "3把钥匙". */
export const keysInWords = (count: number): string =>
  `${count}${ProductConfig.PropTipsCardUnitName}${ProductConfig.PropTipsCardName}`;

/**
 * Gives the player `count` keys, and says so in a toast for `seconds`.
 * @param notice The toast's words before the number of keys. Default: "恭喜获得".
 * @param show Shows the toast. Default: in the game's own style; `hostToast` prefers that of the host.
 */
export function giveKeys(
  count: number,
  seconds: number,
  notice = '恭喜获得',
  show: (text: string, seconds: number) => void = Toast.show,
): void {
  show(notice + keysInWords(count), seconds);
  GameConfig.Instance.addPropTipsCard(count);
}
