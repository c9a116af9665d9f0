import { onlineDefaults, orderDefaults, ReviewStatus } from './onlineConfigDefaults';

export type OrderSettings = ReturnType<typeof orderDefaults>;
export type OnlineSettings = ReturnType<typeof onlineSettings>;

/** What the game's operators can tune. Nobody does yet: the game runs on the defaults. */
export const OnlineConfig = {
  Instance: {} as OnlineSettings,
  Status: ReviewStatus,
  /** A listener reads the settings anew. */
  Event: { Update: 'OnlineConfigEventUpdate' } as const,

  start(): void {
    OnlineConfig.Instance = onlineSettings();
  },
};

function onlineSettings() {
  const main = onlineDefaults();
  const orders = new Map<number, OrderSettings>([[1, main]]);
  return Object.assign(main, {
    /** What a level order has of its own. For order 1 these are the members of the same name here. */
    order(order: number): OrderSettings {
      const settings = orders.get(order) ?? orderDefaults(order);
      orders.set(order, settings);
      return settings;
    },
  });
}
