import type { Component } from '#engine/component';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AwemeUtil } from '#services/awemeUtil';
import { levelOrders } from '#shell/byOrder';
import { goTo } from '#shell/goTo';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { openPanel } from '../panels/openPanel';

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

/** Unlocks a level order and makes it the current one. With `showLevels`, its level picker follows. */
export function unlock(order: number, showLevels: boolean): void {
  LevelOrderManager.currentOrder = order;
  LevelOrderManager.setCurrentGameLastLevel(1);
  if (showLevels) goTo('LevelSelectSceneV2');
}

interface LockerOptions {
  /** Says how else the order can be unlocked. Default: the dialog's own text. */
  readonly text?: string;
  /** Goes to the level picker as soon as the order is unlocked. Default: true. */
  readonly autoLoadLevelSelectSceneV2?: boolean;
}

/**
 * Shows the dialog over a screen that unlocks a level order in return for videos. If the settings ask for no videos,
 * unlocks the order at once instead.
 */
export function offerToUnlock(
  screen: Component,
  order: number,
  { text, autoLoadLevelSelectSceneV2 = true }: LockerOptions = {},
): void {
  if (OnlineConfig.Instance.adVideoFrequencyLimitToUnlockLevelOrder < 1) {
    unlock(order, autoLoadLevelSelectSceneV2);
    return;
  }
  openPanel(screen, 'common/NewLevelOrderLocker/NewLevelOrderLocker', {
    z: 3,
    opened(panel) {
      const [locker] = panel.components;
      Object.assign(locker, { lockType: order, autoLoadLevelSelectSceneV2 });
      if (text) locker.describe.text = text;
    },
  });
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
