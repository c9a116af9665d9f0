import { byOrder } from '../byOrder';
import { counters } from './counters';
import { growth } from './growth';
import { presentMoney } from './presentMoney';
import { type OrderProgress, orderProgress } from './progress';
import { groups } from './sharedGroups';
import { SavedEvent } from './stored';
import { keys } from './tipCards';

export type SavedGame = ReturnType<typeof savedGame>;

/** Everything that the game remembers between runs. */
export const GameConfig = {
  Instance: {} as SavedGame,
  Event: SavedEvent,

  /** Reads the store; `OnlineConfig` comes first. `mostWives` is what the grow system allows at most. */
  start({ mostWives = Infinity } = {}): void {
    GameConfig.Instance = savedGame(mostWives);
  },
};

function savedGame(mostWives: number) {
  const orders = new Map<number, OrderProgress>();

  function progress(order: number): OrderProgress {
    const known = orders.get(order) ?? orderProgress(order);
    orders.set(order, known);
    return known;
  }

  return {
    progress,
    ...byOrder(progress),
    ...keys(),
    ...counters(),
    ...groups(),
    ...presentMoney(progress(1).getLastLevel),
    ...growth(mostWives),
    /** Where the result dialog stands in its rounds of videos. */
    adjustWinLayer: { levelIndex: 0, rangeIndex: 0 },
  };
}
