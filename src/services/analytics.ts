import { log } from '#engine/log';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';

/** How often the level was lost before. */
interface Losses {
  readonly failFrequency: number;
}

/** What an analytics platform would hear of a level, under its number from `AnalyticsLevel`. None is connected. */
export const Analytics = {
  levelStart: (_level: number) => unheard('levelStart'),
  levelFail: (_level: number, _losses: Losses) => unheard('levelFail'),
  levelSuccess: (_level: number, _losses: Losses) => unheard('levelSuccess'),
};

function unheard(call: string): void {
  log.info(`【分析统计】　未接入分析统计平台，不能调用${call}`);
}

export const AnalyticsLevel = {
  /** The number of a level among all levels that are counted, one order after the other; -1 if it isn't. */
  get(level = LevelOrderManager.getCurrentGameCurrentLevel(), order = LevelOrderManager.getCurrentStartType()): number {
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
  if (order > ProductConfig.LevelOrderCount) return NONE;
  const [one, other] = OnlineConfig.Instance.order(order).analyticsLevels;
  return one && other ? [Math.min(one, other), Math.max(one, other)] : NONE;
}

function size([first, last]: Range): number {
  return last - first + 1;
}
