/** Usage statistics. No analytics platform is connected, so every report is only logged. */
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { read, write } from '#engine/storage';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { levelCount } from '#shell/byOrder';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';

/** The details of a level's result. */
interface Losses {
  /** How often the player has lost since the level was opened. */
  readonly failFrequency: number;
}

const LOG_PREFIX = '【分析统计】　';
const RATE_KEY = 'Qel.KovSdk.Analytics.SamplingRate';

/** Whether this player is in the sample; drawn once in a run. */
let sampled: boolean | undefined;
/** The counted levels by order; made once in a run, so that later settings don't renumber them. */
let counted: readonly Range[] | undefined;

/** Reports events to an analytics platform; as none is connected, it only logs. Levels go by `AnalyticsLevel.get`. */
export const Analytics = {
  /** Forgets the sampling draw and the numbers of the levels, for a new run. */
  start(): void {
    sampled = undefined;
    counted = undefined;
  },

  /** Whether an analytics platform is connected: always false. */
  isImplemented: (): boolean => false,

  /** Stores the fraction of players that report, from 0 to 1. Anything but a number is ignored with a warning. */
  setSamplingRate(rate: unknown): void {
    if (typeof rate !== 'number') {
      log.warn(`${LOG_PREFIX}重置采样率(非法值)：`, rate);
      return;
    }
    write(RATE_KEY, String(rate));
    if (sampled !== undefined) log.warn(`${LOG_PREFIX}重置的采样率将在下次启动生效`);
  },

  /** Whether this player reports. Drawn once in a run, at the stored sampling rate (default 1). */
  shouldReport(): boolean {
    const rate = Number.parseFloat(read(RATE_KEY));
    sampled ??= engine.random() < (Number.isNaN(rate) ? 1 : rate);
    return sampled;
  },

  /** Reports a named event. */
  event: (_name: string) => logNotConnected('event'),
  /** Reports that a level's recording was shared. */
  levelRecordVideoShare: () => logNotConnected('levelRecordVideoShare'),
  /** Reports that a level was opened. */
  levelStart: (_level: number) => logNotConnected('levelStart'),
  /** Reports that a level ended in a loss. */
  levelFail: (_level: number, _losses: Losses) => logNotConnected('levelFail'),
  /** Reports that a level was won. */
  levelSuccess: (_level: number, _losses: Losses) => logNotConnected('levelSuccess'),
};

function logNotConnected(call: string): void {
  log.info(`${LOG_PREFIX}未接入分析统计平台，不能调用${call}`);
}

/** Numbers the levels that analytics counts in one sequence across all level orders. */
export const AnalyticsLevel = {
  /**
   * Returns a level's number from 1 among the counted levels of all orders, or -1 if it isn't counted. The online
   * setting `analyticsLevels` says which are. Defaults, also for 0: the level entered last, the order being played.
   */
  get(level = 0, order = 0): number {
    level ||= LevelOrderManager.getCurrentGameCurrentLevel();
    order ||= LevelOrderManager.getCurrentStartType();
    counted ??= Array.from({ length: ProductConfig.LevelOrderCount + 1 }, (_, order) => countedLevels(order));
    const [first, last] = counted[order] ?? NONE;
    if (level < first || level > last) return -1;
    const before = counted.slice(0, order).reduce((sum, range) => sum + size(range), 0);
    return before + level - first + 1;
  },
};

type Range = readonly [first: number, last: number];

const NONE: Range = [1, 0];

/** Returns an order's counted levels. The setting may give its ends in either order; with an end at 0 none count. */
function countedLevels(order: number): Range {
  if (levelCount(order) === 0) return NONE;
  const [one, other] = OnlineConfig.Instance.order(order).analyticsLevels;
  return one && other ? [Math.min(one, other), Math.max(one, other)] : NONE;
}

function size([first, last]: Range): number {
  return last - first + 1;
}
