/**
 * The gate that keeps the more insistent ads from the hosts' reviewers and from cities that the operators name. The
 * files hold some values back, and the gate turns them into settings.
 */
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { recordIn } from '#shell/saved/stored';
import { fill, themedOrders } from './rules';

/** Saves where the player is. */
export function setIpLocalLocalStorage(location: { readonly city: string }): void {
  GameConfig.Instance.setIpLocal(location);
}
/** Returns where the player was at the last answer. */
export function getIpLocalLocalStorage(): { readonly city?: unknown } | undefined {
  return GameConfig.Instance.getIpLocal();
}

/** Turns the held values into settings if the gate is open. Called after each file. */
export function updateConfig(): void {
  if (!isOpen()) return;
  for (const order of [1, ...themedOrders]) {
    const settings = OnlineConfig.Instance.order(order);
    fill(settings, settings._held);
  }
}

/** Whether the game is on the market, and the operators have opened the gate for the player's city. */
function isOpen(): boolean {
  const { status, _FunctionResponse } = OnlineConfig.Instance;
  const profits = recordIn(_FunctionResponse?.HugeProfits);
  const city = getIpLocalLocalStorage()?.city;
  if (status === OnlineConfig.Status.InReview || !profits?.Status || !city) return false;
  const shielded = recordIn(profits.ShieldZone)?.City ?? [];
  // A list that can't be read might name the city.
  return ProductConfig.WXEnableDebug || (Array.isArray(shielded) && !shielded.includes(city));
}
