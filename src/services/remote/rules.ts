/** Which settings the operators' files can change, and when a change counts. */
import { log } from '#engine/log';
import { levelOrders } from '#shell/byOrder';
import type { OrderSettings } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { recordIn } from '#shell/saved/stored';

/** Settings or their new values, by name. */
export type Values = Record<string, unknown>;

/** When a value counts: at once, or only after `updateConfig` has released it. */
type When = 'now' | 'held';
/** When each member of a file counts. The fields of a member can differ; those that are missing here are ignored. */
export type Rules = Readonly<Record<string, When | Readonly<Record<string, When>>>>;

/** The level orders that have settings and files of their own. */
export const themedOrders = levelOrders.filter((order) => order > 1 && order <= ProductConfig.LevelOrderCount);

/** The settings that each level order has of its own, the main one included. */
const everyOrder: Rules = {
  levelCount: 'now',
  unlockAgainLevels: 'now',
  analyticsLevels: 'now',
  levelStrategyShowAfterLose: 'held',
  leveltopbarButtonShow: {
    moreGameAfterLevel: 'now',
    tipsAfterLose: 'now',
    addTipsCardAfterLose: 'now',
    addTipsCardInGame: 'held',
  },
};

/** The settings in the file of a themed level order, where each name ends in the order's number. */
export const orderRules: Rules = { ...everyOrder, followDouyinToUnlockLevelOrder: 'now' };

/** The settings in the main file. */
export const mainRules: Rules = {
  ...everyOrder,
  adVideoFrequencyLimitToUnlockLevelOrder: 'now',
  adVideoToUnlockLevelOrder: 'now',
  anyPlaceInterstitialAD: 'now',
  autoShareVideoLevels: 'now',
  compensateStorageClearError: 'now',
  detectContentSecurityStrict: 'now',
  easterEggWifeWiveByVideoAD: 'now',
  followOfficialWhenWinLevel: 'now',
  levelExchangeInStartScene: 'now',
  levelForceVideo: 'now',
  levelPlayedResultWinInterstitialAD: { frequency: 'now', levelStartDelayShow: 'held' },
  levelTipsUseAddTipsCardAD: 'now',
  levelWinShowMoreGame: 'now',
  levelWinUseAddTipsCardAD: 'now',
  startGift3VideoAD: { notPlayed: 'now', rewardTipsCard: 'now', levelStartEasyClickAd: 'now', status: 'held' },
  startGift8VideoAD: 'now',
  useEasterEgg: 'now',
};

/** The settings with a 2 in their own names, which stand in the file of level order 2. */
export const order2Rules: Rules = {
  easterEggStartLevel2: 'now',
  levelExchange2: 'now',
  levelWinUseAddTipsCardAD2: 'now',
  nextLevelOrderEntrance2: 'now',
  useEasterEgg2: 'now',
};

/** The settings for which a 0 in a file means that the file says nothing. */
const NEVER_ZERO = new Set(['levelCount', 'levelStrategyShowAfterLose', 'levelWinShowMoreGame', 'loseFrequency']);

/**
 * Changes settings by the values in a file, and puts those that are held into `settings._held`. A value must be of the
 * type that the setting has; others are logged and skipped, in lists one by one.
 * @param file the name of the file for the log
 */
export function applyRules(rules: Rules, settings: OrderSettings, found: Values, file: string): void {
  const own: Values = settings;
  const valid = Object.fromEntries(
    Object.keys(rules).map((name) => [name, validValue(name, own[name], found[name], file)]),
  );
  fill(own, pick('now', rules, valid));
  fill(settings._held, pick('held', rules, valid));
}

/** Writes values over those of the same names, field by field in records. */
export function fill(settings: Values, values: Values): void {
  for (const [name, value] of Object.entries(values)) {
    const fields = recordIn(value);
    const own = recordIn(settings[name]);
    if (fields && own) fill(own, fields);
    else settings[name] = value;
  }
}

/** The values that count at this time. */
function pick(when: When, rules: Rules, values: Values): Values {
  const picked = Object.entries(rules).flatMap(([name, rule]) => {
    const value = values[name];
    if (value === undefined) return [];
    if (typeof rule === 'object') return [[name, pick(when, rule, value as Values)]];
    return rule === when ? [[name, value]] : [];
  });
  return Object.fromEntries(picked);
}

/**
 * The part of a value that a setting can take: of a record only the fields that the setting has, and of a list only the
 * entries that it can hold.
 */
function validValue(name: string, own: unknown, value: unknown, file: string): unknown {
  if (value == null || (value === 0 && NEVER_ZERO.has(name))) return undefined;
  const fields = recordIn(own);
  const found = recordIn(value);
  if (fields && found) {
    const all = Object.keys(fields).map((field) => [field, validValue(field, fields[field], found[field], file)]);
    return Object.fromEntries(all.filter(([, one]) => one !== undefined));
  }
  if (Array.isArray(own) && Array.isArray(value)) {
    // Lists hold numbers unless the setting's list shows otherwise.
    const entries = value.filter((entry) => typeof entry === typeof (own[0] ?? 0));
    if (entries.length < value.length) log.warn(`${file}: not all of "${name}" can be used:`, JSON.stringify(value));
    return entries;
  }
  // The settings write their switches as true and false or as 1 and 0; a file may do either.
  if (typeof own === 'boolean' && typeof value === 'number') return value !== 0;
  if ((own === 0 || own === 1) && typeof value === 'boolean') return Number(value);
  // The one setting without a value is a title.
  if (!fields && !Array.isArray(own) && typeof value === typeof (own ?? '')) return value;
  log.warn(`${file}: "${name}" can't be`, JSON.stringify(value));
  return undefined;
}
