import { gameEvents } from '#engine/events';
import { onlineDefaults, orderDefaults, ReviewStatus } from './onlineConfigDefaults';

export type OrderSettings = ReturnType<typeof orderDefaults>;
export type OnlineSettings = ReturnType<typeof onlineSettings>;

/** What the game's operators can tune. Nobody does yet: the game runs on the defaults. */
export const OnlineConfig = {
  Instance: {} as OnlineSettings,
  Status: ReviewStatus,
  /** A listener reads the settings anew. */
  Event: { Update: 'OnlineConfigEventUpdate', UpdateStatus: 'OnlineConfigEventUpdateStatus' } as const,

  start(): void {
    OnlineConfig.Instance = onlineSettings();
  },
};

function onlineSettings() {
  const main = onlineDefaults();
  const orders = new Map<number, OrderSettings>([[1, main]]);
  return Object.assign(main, {
    /** Requests for the operators' files that are on their way. */
    _urlLoadingCount: 0,
    getUrlLoadingCount: (): number => OnlineConfig.Instance._urlLoadingCount,
    dispatchUpdateEvent: (): void => gameEvents.send(OnlineConfig.Event.Update, main),
    /** The row that `increase` names, or the last one. */
    getObjectByIncreaseIndex: <T>(rows: readonly T[]): T | undefined => rows[main.increase] ?? rows.at(-1),

    /** What a level order has of its own. For order 1 these are the members of the same name here. */
    order(order: number): OrderSettings {
      const settings = orders.get(order) ?? following(main, order);
      orders.set(order, settings);
      return settings;
    },
  });
}

/** The top bar's thresholds are those of the main order, whatever they become. */
function following(main: OrderSettings, order: number): OrderSettings {
  const own = orderDefaults(order);
  for (const name of ['moreGameAfterLevel', 'tipsAfterLose', 'addTipsCardAfterLose'] as const) {
    Object.defineProperty(own.leveltopbarButtonShow, name, { get: () => main.leveltopbarButtonShow[name] });
  }
  return own;
}
