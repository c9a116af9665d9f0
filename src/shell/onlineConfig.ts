import { gameEvents } from '#engine/events';
import { onlineDefaults, orderDefaults, ReviewStatus } from './onlineConfigDefaults';
import { ProductConfig } from './productConfig';

/** The settings that each level order has of its own. */
export type OrderSettings = ReturnType<typeof orderDefaults>;
/** The type of `OnlineConfig.Instance`. */
export type OnlineSettings = ReturnType<typeof onlineSettings>;

/**
 * The settings that the game's operators can tune from a server. `constructConfig` in `services/remote` would fetch
 * them, but nothing calls it, so the defaults apply.
 */
export const OnlineConfig = {
  /** The current settings, made by `start`. */
  Instance: {} as OnlineSettings,
  /** The values of `Instance.status`. */
  Status: ReviewStatus,
  /** The names of the events on `gameEvents` after which a listener should read the settings again. */
  Event: { Update: 'OnlineConfigEventUpdate', UpdateStatus: 'OnlineConfigEventUpdateStatus' } as const,

  /** Whether the game has been released. While a host still reviews it, many offers stay hidden. */
  get isOnMarket(): boolean {
    return OnlineConfig.Instance.status === ReviewStatus.OnMarket;
  },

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
    /** The version of the game that the hosts are reviewing, as the operators' main file tells it. */
    _reviewVersion: ProductConfig.WXReleaseVersion as string,
    /** The switches that the operators set for all of their games, once their file has arrived. */
    _FunctionResponse: undefined as Readonly<Record<string, unknown>> | undefined,
    /** Sets all settings back to their defaults. */
    init(): void {
      Object.assign(main, onlineDefaults());
      orders.clear();
      orders.set(1, main);
    },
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

/** The defaults of a level order. Each top bar threshold follows that of the main order until it is set. */
function settingsOfOrder(main: OrderSettings, order: number): OrderSettings {
  const own = orderDefaults(order);
  for (const name of ['moreGameAfterLevel', 'tipsAfterLose', 'addTipsCardAfterLose'] as const) {
    let value: number | undefined;
    Object.defineProperty(own.leveltopbarButtonShow, name, {
      get: () => value ?? main.leveltopbarButtonShow[name],
      set: (next: number) => {
        value = next;
      },
    });
  }
  return own;
}
