import { LevelOrderManager } from '#progression/levelOrderManager';
import { AwemeUtil } from '#services/awemeUtil';
import { levelOrders } from '#shell/byOrder';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';

/**
 * Whether a level order can be played. Unlocks it first if the order before it is finished (empty orders are skipped),
 * unless orders unlock only by video.
 */
export function isOpen(order: number): boolean {
  if (ProductConfig.WXEnableDebug) return true;
  const { progress } = GameConfig.Instance;
  const levelCount = LevelOrderManager.getGameLevelCount;
  const before = ordersBefore(order)
    .filter((one) => levelCount(one) > 0)
    .at(-1);
  const finished = before !== undefined && progress(before).getLastLevel() > levelCount(before);
  if (finished && !OnlineConfig.Instance.adVideoToUnlockLevelOrder) progress(order).setLastLevel(1);
  return progress(order).getLastLevel() > 0;
}

/** The level orders that come before `order`, in turn. Those of the video ranking have a sequence of their own. */
function ordersBefore(order: number): readonly number[] {
  const ranking = ProductConfig.LevelOrderTypeForVideoTop50;
  if (ranking.includes(order)) return ranking.slice(0, ranking.indexOf(order));
  return levelOrders.filter((one) => one < order);
}

/** Whether a level order opens to those alone who follow the game's account. Only some hosts have such an account. */
export function isForFollowers(order: number): boolean {
  const { adVideoToUnlockLevelOrder, order: settingsOf } = OnlineConfig.Instance;
  if (order === 1 || ProductConfig.WXEnableDebug || adVideoToUnlockLevelOrder || !AwemeUtil.isSupprot()) return false;
  return settingsOf(order).followDouyinToUnlockLevelOrder;
}

/** Where the buttons of level orders stand on the start scene: two new ones, two old ones, and the rest in a drawer. */
export interface Slots {
  readonly new: readonly number[];
  readonly old: readonly number[];
  readonly drawer: readonly number[];
}

/**
 * Deals ascending `orders` to the slots, the highest order first. A `priority` of 2 prefers a new slot and 1 an old
 * one.
 */
export function assignSlots(orders: readonly number[], priority: (order: number) => number): Slots {
  const slots: Record<keyof Slots, number[]> = { new: [], old: [], drawer: [] };
  const hasRoom = (row: readonly number[]) => row.length < 2;
  const preferredRows: Readonly<Record<number, number[]>> = { 2: slots.new, 1: slots.old };
  const others: number[] = [];
  for (const order of [...orders].reverse()) {
    const preferred = preferredRows[priority(order)];
    if (preferred && hasRoom(preferred)) preferred.unshift(order);
    else others.push(order);
  }
  for (const order of others) ([slots.new, slots.old].find(hasRoom) ?? slots.drawer).unshift(order);
  return slots;
}
