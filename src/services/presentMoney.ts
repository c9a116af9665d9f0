/** The cash red packet in numbers: which levels bring a packet, what the player has received, and when that expires. */
import { engine } from '#engine/engine';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import type { PresentMoney } from '#shell/saved/presentMoney';
import { askServerTime } from './remote/serviceHost';

/** The level with a packet that is nearest to the highest open level of the main order. */
interface ScheduledLevel {
  readonly autoShowLevel: number;
  /** The index in `spaceNextSmallLevel_1` of the gap before it; -1 for the first packet. */
  readonly spaceNextSmallLevel_1_Index: number;
  /** How many levels it lies above the highest open one; 0 if that is the level itself. */
  readonly nextShow: number;
}

/** A part of the way to the next packet, in levels. */
export interface PacketProgress {
  readonly numerator: number;
  readonly denominator: number;
}

/** The player's record, unless it has no packets. */
function scheduledRecord(): PresentMoney | undefined {
  const record = GameConfig.Instance.getPresentMoney();
  return record?.initiateSmallLevel && record.spaceNextSmallLevel_1.length > 0 ? record : undefined;
}

/**
 * Finds the first level with a packet from the highest open level on. Returns undefined without a record.
 * @param walkPast Whether to leave out the highest open level itself. Default: true.
 */
export function getLastAutoShowInfoAccordingToGameConfig(walkPast = true): ScheduledLevel | undefined {
  const record = scheduledRecord();
  if (!record) return undefined;
  const gaps = record.spaceNextSmallLevel_1;
  const last = GameConfig.Instance.getLastLevel();
  let level = record.initiateSmallLevel;
  let index = -1;
  while (walkPast ? level <= last : level < last) {
    index = Math.min(index + 1, gaps.length - 1);
    level += gaps[index] as number;
  }
  return { autoShowLevel: level, spaceNextSmallLevel_1_Index: index, nextShow: level - last };
}

/** The way from the last level with a packet to the next one. Returns undefined if no packet is left. */
export function getProgressNextTimeShowAccordingToGameConfig(): PacketProgress | undefined {
  const record = scheduledRecord();
  const next = getLastAutoShowInfoAccordingToGameConfig();
  if (!record || !next || nextQuantity() === undefined) return undefined;
  const way = record.spaceNextSmallLevel_1[next.spaceNextSmallLevel_1_Index] ?? record.initiateSmallLevel;
  return { numerator: way - next.nextShow, denominator: way };
}

/** Whether the online settings list the current level among those with a button for the red packet. */
export function canShowInEachBigLevelAccordingToGameConfig(): boolean {
  const { getPresentMoney, getLastLevel, getCurrentLevel } = GameConfig.Instance;
  const record = getPresentMoney();
  if (!record?.initiateSmallLevel || record.changedEnergy || getLastLevel() <= record.initiateSmallLevel) return false;
  return OnlineConfig.Instance.presentMoney.showInEachBigLevel.includes(getCurrentLevel());
}

/** The amount in the next packet, in yuan; undefined once all have been received. */
export function nextQuantity(): number | undefined {
  const record = GameConfig.Instance.getPresentMoney();
  return record?.quantity[record.quantityReceivedIndex + 1];
}

/** The amount in the packet that was received last, in yuan; 0 before the first. */
export function lastQuantity(): number {
  const { quantity = [], quantityReceivedIndex = -1 } = GameConfig.Instance.getPresentMoney() ?? {};
  // A record of an earlier version can count more packets than there are amounts.
  return quantity[Math.min(quantityReceivedIndex, quantity.length - 1)] ?? 0;
}

/** The sum of the packets up to this index, in yuan. */
export function getSumWithPresentMoneyQuantityIndex(index: number): number {
  const amounts = GameConfig.Instance.getPresentMoney()?.quantity.slice(0, index + 1) ?? [];
  // Whole fen keep the sum free of rounding errors.
  return amounts.reduce((fen, yuan) => fen + Math.round(100 * yuan), 0) / 100;
}

/** The player's balance, in yuan: the sum of all packets received. */
export const getSumWithPresentMoneyReceivedAccordingToGameConfig = (): number =>
  getSumWithPresentMoneyQuantityIndex(GameConfig.Instance.getPresentMoneyQuantityReceivedIndex());

/** When the balance expires, in milliseconds since 1970. Only counts if the record sets a limit. */
export function getWithdrawCashDateTimeLimitAccordingToGameConfig(): number {
  const { getPresentMoney, getUserRegisterDateTime } = GameConfig.Instance;
  return getUserRegisterDateTime().getTime() + 1000 * (getPresentMoney()?.withdrawCashDurationLimit ?? 0);
}

/**
 * Tells how many milliseconds are left until the balance expires: at once by the device's clock, and again by the
 * server's, if that answers.
 * @param callback `isFinal` is true in the second call. Without it nothing may be taken from the player, since the
 * device's clock may be wrong.
 */
export function getWithdrawCashDateTimeRemainNowAccordingToGameConfig(
  callback: (milliseconds: number, isFinal: boolean) => void,
): void {
  const limit = getWithdrawCashDateTimeLimitAccordingToGameConfig();
  callback(limit - engine.date().getTime(), false);
  askServerTime((seconds) => {
    if (seconds !== undefined) callback(limit - 1000 * seconds, true);
  });
}

/** Writes seconds as hours, minutes and seconds, such as "26:5:0". */
export function getStringWithTimeSecond(seconds: number): string {
  const whole = Math.floor(seconds);
  return [Math.floor(whole / 3600), Math.floor(whole / 60) % 60, whole % 60].join(':');
}
