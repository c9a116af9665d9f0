import { levelCount, levelOrders } from '#shell/byOrder';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { LevelOrder } from './levelOrder';
import { titlesInUse } from './levelTitles';

const tables = new Map<number, LevelOrder>();
const counts = new Map<number, number>();

const progress = () => GameConfig.Instance.progress(LevelOrderManager.currentOrder);

/** The level order in play: its levels, its title, and how far the player has come in it. */
export const LevelOrderManager = {
  /** Each run begins with the main order. */
  currentOrder: 1,
  titles: {} as Readonly<Record<number, string>>,

  start(): void {
    LevelOrderManager.currentOrder = 1;
    LevelOrderManager.titles = titlesInUse();
    tables.clear();
    counts.clear();
  },

  getCurrentStartType: () => LevelOrderManager.currentOrder,

  getCurrentLevelOrder(): LevelOrder {
    const order = LevelOrderManager.currentOrder;
    const table = tables.get(order) ?? new LevelOrder(order);
    tables.set(order, table);
    return table;
  },

  getCurrentLevelOrderTitle: (): string | undefined => LevelOrderManager.titles[LevelOrderManager.currentOrder],

  getCurrentGameLevelCount: (): number => LevelOrderManager.getGameLevelCount(LevelOrderManager.currentOrder),
  getGameLevelCount: (order: number): number => counts.get(order) ?? levelCount(order),

  /** Takes over the counts of the game's operators, who have none for the ranking. */
  updateGameLevelCount(): void {
    for (const order of levelOrders.filter((one) => one <= ProductConfig.LevelOrderCount)) {
      counts.set(
        order,
        ProductConfig.WXEnableDebug ? levelCount(order) : OnlineConfig.Instance.order(order).levelCount,
      );
    }
  },

  getCurrentGameLastLevel: () => progress().getLastLevel(),
  setCurrentGameLastLevel: (level: number) => progress().setLastLevel(level),
  setCurrentGameLastLevelForce: (level: number) => progress().setLastLevelForce(level),
  getCurrentGameCurrentLevel: () => progress().getCurrentLevel(),
  setCurrentGameCurrentLevel: (level: number) => progress().setCurrentLevel(level),
  /** For a level counted from 0; without one, for the level entered last. */
  getCurrentGameTipsExistCount: (index?: number) => progress().getTipsExistCount(index),
  setCurrentGameTipsExistCount: (index?: number) => progress().setTipsExistCount(index),
};
