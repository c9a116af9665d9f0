import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { read, write } from '#engine/storage';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { levelCount } from '#shell/byOrder';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';

/** How often the level was lost before. */
interface Losses {
  readonly failFrequency: number;
}

const SAYS = '【分析统计】　';
const RATE = 'Qel.KovSdk.Analytics.SamplingRate';

/** Whether this player is one of the sample; it is drawn once in a run. */
let sampled: boolean | undefined;

/** What an analytics platform would hear of a level, under its number from `AnalyticsLevel`. None is connected. */
export const Analytics = {
  start(): void {
    sampled = undefined;
  },
  isImplemented: (): boolean => false,

  /** The share of all players that report, as the operators wrote it. */
  setSamplingRate(rate: unknown): void {
    if (typeof rate !== 'number') {
      log.warn(`${SAYS}重置采样率(非法值)：`, rate);
      return;
    }
    write(RATE, String(rate));
    if (sampled !== undefined) log.warn(`${SAYS}重置的采样率将在下次启动生效`);
  },
  shouldReport(): boolean {
    const rate = Number.parseFloat(read(RATE));
    sampled ??= engine.random() < (Number.isNaN(rate) ? 1 : rate);
    return sampled;
  },

  event: (_name: string) => unheard('event'),
  levelRecordVideoShare: () => unheard('levelRecordVideoShare'),
  levelStart: (_level: number) => unheard('levelStart'),
  levelFail: (_level: number, _losses: Losses) => unheard('levelFail'),
  levelSuccess: (_level: number, _losses: Losses) => unheard('levelSuccess'),
};

function unheard(call: string): void {
  log.info(`${SAYS}未接入分析统计平台，不能调用${call}`);
}

export const AnalyticsLevel = {
  /** The number of a level among all levels that are counted, one order after the other; -1 if it isn't. */
  get(level = 0, order = 0): number {
    level ||= LevelOrderManager.getCurrentGameCurrentLevel();
    order ||= LevelOrderManager.getCurrentStartType();
    const [first, last] = counted(order);
    if (level < first || level > last) return -1;
    let before = 0;
    for (let earlier = 1; earlier < order; earlier++) before += size(counted(earlier));
    return before + level - first + 1;
  },
};

type Range = readonly [first: number, last: number];

const NONE: Range = [1, 0];

/** The operators may write the ends in either order; a range with an end at 0 counts nothing. */
function counted(order: number): Range {
  if (order > ProductConfig.LevelOrderCount || levelCount(order) === 0) return NONE;
  const [one, other] = OnlineConfig.Instance.order(order).analyticsLevels;
  return one && other ? [Math.min(one, other), Math.max(one, other)] : NONE;
}

function size([first, last]: Range): number {
  return last - first + 1;
}
