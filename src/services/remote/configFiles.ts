/** What each of the operators' files changes. The simple settings are in the tables of `rules.ts`. */
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { levelCount } from '#shell/byOrder';
import { OnlineConfig } from '#shell/onlineConfig';
import { recordIn } from '#shell/saved/stored';
import { AdUtils } from '../adUtils';
import { Analytics } from '../analytics';
import { remoteHooks } from './hooks';
import { updateConfig } from './profitGate';
import { applyRules, mainRules, order2Rules, orderRules, type Values } from './rules';

/** Applies a file that has been read. `name` is the file's address, for the log. */
export type ApplyFile = (file: Values, name: string) => void;

/** Applies the main file, "config.json". */
export const applyMainFile: ApplyFile = (file, name) => {
  const config = OnlineConfig.Instance;
  applyRules(mainRules, config, file, name);
  applyRules(mainRules, config, optimized(file.adOptimize), `${name}, adOptimize`);
  capLevelCount(1);
  if (file.anyPlaceInterstitialAD) showInterstitials();
  applyCodes(file);
  applyOrderButtons(file, name);
  if (typeof file.reviewVersion === 'string' && file.reviewVersion) {
    config._reviewVersion = file.reviewVersion;
    gameEvents.send(OnlineConfig.Event.UpdateStatus, config.status);
  }
  if ('analyticsSamplingRate' in file) Analytics.setSamplingRate(file.analyticsSamplingRate);
  updateConfig();
};

/** Applies the file of a themed level order, such as "config_3.json". */
export const applyOrderFile =
  (order: number): ApplyFile =>
  (file, name) => {
    const settings = OnlineConfig.Instance.order(order);
    const own = Object.fromEntries(Object.keys(orderRules).map((setting) => [setting, file[setting + order]]));
    const adOptimize = optimized(file[`adOptimize${order}`]);
    const nameOfLists = `${name}, adOptimize${order}`;
    applyRules(orderRules, settings, own, name);
    applyRules(orderRules, settings, adOptimize, nameOfLists);
    capLevelCount(order);
    if (order === 2) {
      const levelWinUseAddTipsCardAD2 = adOptimize.levelWinUseAddTipsCardAD;
      applyRules(order2Rules, OnlineConfig.Instance, file, name);
      applyRules(order2Rules, OnlineConfig.Instance, { levelWinUseAddTipsCardAD2 }, nameOfLists);
    }
    updateConfig();
  };

/** A file can hide levels of an order, but not add any. */
function capLevelCount(order: number): void {
  const settings = OnlineConfig.Instance.order(order);
  settings.levelCount = Math.min(settings.levelCount, levelCount(order));
}

/** Applies the file that the operators share between their games. */
export const applyPlatformFile: ApplyFile = (file) => {
  const switches = recordIn(file.Function);
  if (!switches?.HugeProfits) return;
  OnlineConfig.Instance._FunctionResponse = switches;
  updateConfig();
};

/** The codes in "level_config.json" for a level that offers the next house, wife or rank. */
const UPGRADES: readonly unknown[] = ['F', 'Q', 'G'];

/**
 * Applies "level_config.json", a table of codes by level: one of `UPGRADES`, or "AD" for a level with the third gift.
 */
export const applyLevelConfig: ApplyFile = (file) => {
  // Gifts alone don't need the grow system's code.
  if (Object.values(file).some((code) => UPGRADES.includes(code)))
    remoteHooks.resetData?.(file).catch((error) => log.error('The levels of the upgrades stay as they are:', error));
  const { startGift3VideoAD } = OnlineConfig.Instance;
  const levels = Object.keys(file).filter((level) => file[level] === 'AD' && Number.isInteger(Number(level)));
  startGift3VideoAD.levelsShow = [...new Set([...startGift3VideoAD.levelsShow, ...levels.map(Number)])];
  updateConfig();
};

/** The settings that the members of `adOptimize` stand for. They win over the file's own settings. */
function optimized(adOptimize: unknown): Values {
  const { tips, strategy, gift, button, nextLevel } = recordIn(adOptimize) ?? {};
  return {
    levelTipsUseAddTipsCardAD: tips,
    levelStrategyShowAfterLose: strategy,
    startGift8VideoAD: { levelsShow: gift },
    leveltopbarButtonShow: { addTipsCardInGame: button },
    levelWinUseAddTipsCardAD: nextLevel,
  };
}

/**
 * Replaces single codes that can be exchanged for wives. A gap in the file's list, or anything odd, keeps the old code.
 */
function applyCodes({ levelExchangeInStartSceneV2 }: Values): void {
  const found = recordIn(levelExchangeInStartSceneV2)?.wifesPassword;
  if (!Array.isArray(found)) return;
  const exchange = OnlineConfig.Instance.levelExchangeInStartSceneV2;
  const isCode = (one: unknown) => Boolean(one) && (typeof one === 'string' || typeof one === 'number');
  exchange.wifesPassword = exchange.wifesPassword.map((old, i) => (isCode(found[i]) ? String(found[i]) : old));
}

/** Changes the start scene's buttons of level orders, which the file names "levelOrder2" and so on. */
function applyOrderButtons({ levelOrderActiveControl }: Values, name: string): void {
  for (const [key, control] of Object.entries(recordIn(levelOrderActiveControl) ?? {})) {
    const order = /^levelOrder(\d+)$/.exec(key)?.[1];
    if (order)
      applyRules(
        { levelOrderActiveControl: 'now' },
        OnlineConfig.Instance.order(Number(order)),
        { levelOrderActiveControl: control },
        `${name}, ${key}`,
      );
  }
}

/** The timer of the interstitials that may come anywhere. */
let cancelInterstitials = () => {};

/** Shows an interstitial from time to time, wherever the player is, once the game is on the market. */
function showInterstitials(): void {
  const { delay, interval } = OnlineConfig.Instance.anyPlaceInterstitialAD;
  cancelInterstitials();
  if (!OnlineConfig.isOnMarket || !(delay >= 0 && interval > 0)) return;
  const show = () => {
    AdUtils.instance.showInterstitialAnyPlace();
    cancelInterstitials = engine.later(interval, show);
  };
  cancelInterstitials = engine.later(delay, show);
}
