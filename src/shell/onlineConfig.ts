import { gameEvents } from '#engine/events';
import { onlineDefaults, orderDefaults, ReviewStatus } from './onlineConfigDefaults';

/** The settings that each level order has of its own. */
export type OrderSettings = ReturnType<typeof orderDefaults>;
/** The type of `OnlineConfig.Instance`. */
export type OnlineSettings = ReturnType<typeof onlineSettings>;

/** The settings that the game's operators can tune from a server. No file is fetched yet, so the defaults apply. */
export const OnlineConfig = {
  /** The current settings, made by `start`. */
  Instance: {} as OnlineSettings,
  /** The values of `Instance.status`. */
  Status: ReviewStatus,
  /** The names of the events on `gameEvents` after which a listener should read the settings again. */
  Event: { Update: 'OnlineConfigEventUpdate', UpdateStatus: 'OnlineConfigEventUpdateStatus' } as const,

  /** Resets `Instance` to the defaults. */
  start(): void {
    OnlineConfig.Instance = onlineSettings();
  },
};

function onlineSettings() {
  const main = onlineDefaults();
  const orders = new Map<number, OrderSettings>([[1, main]]);
  return Object.assign(main, {
    /** How many requests for the operators' files are open. */
    _urlLoadingCount: 0,
    getUrlLoadingCount: (): number => OnlineConfig.Instance._urlLoadingCount,
    /** Sends `Event.Update`. */
    dispatchUpdateEvent: (): void => gameEvents.send(OnlineConfig.Event.Update, main),
    /** Picks from alternative share texts: the row at index `increase`, or the last one. */
    getObjectByIncreaseIndex: <T>(rows: readonly T[]): T | undefined => rows[main.increase] ?? rows.at(-1),

    /** A level order's own settings. Those of order 1 are the members of the same names on this object. */
    order(order: number): OrderSettings {
      const settings = orders.get(order) ?? settingsOfOrder(main, order);
      orders.set(order, settings);
      return settings;
    },
  });
}

/** The defaults of a level order, whose top bar thresholds always follow those of the main order. */
function settingsOfOrder(main: OrderSettings, order: number): OrderSettings {
  const own = orderDefaults(order);
  for (const name of ['moreGameAfterLevel', 'tipsAfterLose', 'addTipsCardAfterLose'] as const) {
    Object.defineProperty(own.leveltopbarButtonShow, name, { get: () => main.leveltopbarButtonShow[name] });
  }
  return own;
}
