import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { byOrder, shippedCounts } from '../byOrder';
import { ProductConfig } from '../productConfig';
import { counters } from './counters';
import { type GrowTables, growth } from './growth';
import { Key } from './keys';
import { presentMoney } from './presentMoney';
import { type OrderProgress, orderProgress } from './progress';
import { sharedGroups } from './sharedGroups';
import { SavedEvent } from './stored';
import { StoredItems } from './storedItems';
import { tipCards } from './tipCards';

/** The type of `GameConfig.Instance`. */
export type SavedGame = ReturnType<typeof savedGame>;

/** The saved game: everything that is remembered between runs. Each change is written to storage at once. */
export const GameConfig = {
  /** The getters and setters of the saved game, made by `start`. */
  Instance: {} as SavedGame,
  /** The names of the events that the saved game sends on `gameEvents`. */
  Event: SavedEvent,
  Key,
  /**
   * The level orders whose levels are opened one by one, and not all up to the highest. There are none, and the pickers
   * would not heed it.
   */
  LevelOrderUseIndependentLastLevels: [] as readonly number[],
  /** How many levels each order offers: as shipped, until `LevelOrderManager.updateGameLevelCount` changes it. */
  ...shippedCounts(),
  /** Whether there are virtual keys, as `ProductConfig` says. */
  get HasVirtualCoinkey(): boolean {
    return ProductConfig.HasVirtualCoinkey;
  },

  /** Makes `Instance` from storage; call `OnlineConfig.start` first. `tables` say what the hero can gain. */
  start(tables: GrowTables = { nameData: [], buildData: [], wifeData: [], wife: [] }): void {
    log.info('GameConfig 构造');
    Object.assign(GameConfig, shippedCounts());
    GameConfig.Instance = savedGame(tables);
  },
};

function savedGame(tables: GrowTables) {
  const orders = new Map<number, OrderProgress>();

  function progress(order: number): OrderProgress {
    const known = orders.get(order) ?? orderProgress(order);
    orders.set(order, known);
    return known;
  }

  return {
    /** The progress in one level order. `progress(12).getLastLevel` is also there as `getLastLevel12`. */
    progress,
    ...new StoredItems(() => gameEvents.send(SavedEvent.Update)),
    ...byOrder(progress),
    ...byOrder(() => ({ initUnlockAgainLevels: nothing })),
    initAdVideoShowFrequencyForUnlockNewLevelOrder: nothing,
    initLevelExchangedInfo: nothing,
    ...tipCards(),
    ...counters(),
    ...sharedGroups(),
    ...presentMoney(progress(1).getLastLevel),
    ...growth(tables),
    /**
     * The level at which the win dialog's next button offers a video again, and the index of the next gap. Not saved.
     */
    adjustWinLayer: { levelIndex: 0, rangeIndex: 0 },
  };
}

/** Prepares a value that is read from storage each time, so that nothing is left to do. */
function nothing(): void {}
