/** Which level order is being played. A level order is a numbered list of levels: the main game, or a themed pack. */
import { levelCount, levelOrders } from '#shell/byOrder';
import { levelRows } from '#shell/levelRows';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { LevelOrder } from './levelOrder';
import { titlesInUse } from './levelTitles';

const tables = new Map<number, LevelOrder>();

/** The name of an order's level count in `GameConfig`. */
const countOf = (order: number) => `LevelCount${order === 1 ? '' : order}` as 'LevelCount';

const progress = () => GameConfig.Instance.progress(LevelOrderManager.currentOrder);

/** The level order being played: its levels, its title, and the player's progress in it. */
export const LevelOrderManager = {
  /** The number of the level order being played. Each run begins with 1, the main order. */
  currentOrder: 1,
  /** The titles that players see, by order number. */
  titles: {} as Readonly<Record<number, string>>,

  /** Resets the manager for a new run. */
  start(): void {
    LevelOrderManager.currentOrder = 1;
    LevelOrderManager.titles = titlesInUse();
    tables.clear();
  },

  /** Returns the number of the level order being played, `currentOrder`. */
  getCurrentStartType: () => LevelOrderManager.currentOrder,

  /** Returns the table of the level order being played. */
  getCurrentLevelOrder: (): LevelOrder => LevelOrderManager.getLevelOrder(LevelOrderManager.currentOrder),
  /** Returns the table of any level order. */
  getLevelOrder(order: number): LevelOrder {
    const table = tables.get(order) ?? new LevelOrder(order);
    tables.set(order, table);
    return table;
  },

  /** Loads the tables of the orders 31 to 79, which no screen offers. Until then such an order is empty. */
  async loadUnofferedOrders(): Promise<void> {
    const { unofferedRows } = await import('./unofferedRows');
    Object.assign(levelRows, unofferedRows);
    for (const order of Object.keys(unofferedRows)) tables.delete(Number(order));
  },

  /** Returns the title of the level order being played. */
  getCurrentLevelOrderTitle: (): string | undefined => LevelOrderManager.titles[LevelOrderManager.currentOrder],

  /** Returns how many levels the order being played offers. */
  getCurrentGameLevelCount: (): number => LevelOrderManager.getGameLevelCount(LevelOrderManager.currentOrder),
  /**
   * Returns how many levels an order offers: `GameConfig.LevelCount` for order 1, `GameConfig.LevelCount2` for order 2.
   */
  getGameLevelCount: (order: number): number => GameConfig[countOf(order)] ?? 0,

  /** Takes the level counts from the online settings, except in a debug build. The ranking's orders keep theirs. */
  updateGameLevelCount(): void {
    for (const order of levelOrders.filter((one) => one <= ProductConfig.LevelOrderCount)) {
      GameConfig[countOf(order)] = ProductConfig.WXEnableDebug
        ? levelCount(order)
        : OnlineConfig.Instance.order(order).levelCount;
    }
  },

  /** Returns the highest unlocked level of the order being played. */
  getCurrentGameLastLevel: () => progress().getLastLevel(),
  /** Raises the highest unlocked level, but never lowers it. Returns whether it rose. */
  setCurrentGameLastLevel: (level: number) => progress().setLastLevel(level),
  /** Sets the highest unlocked level, even to a lower one. */
  setCurrentGameLastLevelForce: (level: number) => progress().setLastLevelForce(level),
  /** Returns the number of the level that was entered last in the order being played. */
  getCurrentGameCurrentLevel: () => progress().getCurrentLevel(),
  /** Records the level that is being entered. Numbers below 1 are ignored. */
  setCurrentGameCurrentLevel: (level: number) => progress().setCurrentLevel(level),
  /**
   * Returns how many hints of a level are open, 0 to 2. `index` is the level's number minus 1; default: the level
   * entered last.
   */
  getCurrentGameTipsExistCount: (index?: number) => progress().getTipsExistCount(index),
  /** Opens one more of a level's two hints. `index` is the level's number minus 1; default: the level entered last. */
  setCurrentGameTipsExistCount: (index?: number) => progress().setTipsExistCount(index),
};
