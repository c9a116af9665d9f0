import { levelCount } from '../byOrder';
import { orderKeys } from './keys';
import { numbersIn, storedNumber, storedRecord } from './stored';

/** The two hints of a level, each 1 when open. The first opens first. */
type Hints = [number, number];

/** One level order's part of the saved game: how far the player has come, and which hints are open. */
export function orderProgress(order: number) {
  const keys = orderKeys(order);
  // Only the main order is open from the start.
  const first = order === 1 ? 1 : 0;
  const lastLevel = storedNumber(keys.lastLevel, first, 5);
  const currentLevel = storedNumber(keys.currentLevel, first);
  const unlockAgainLevels = storedRecord(keys.unlockAgainLevels, numbersIn);
  const lastLevelsIndependent = storedRecord(keys.lastLevelsIndependent, numbersIn);
  const tips = storedRecord(keys.allLevelTipsOpenState, (found) => hints(found, levelCount(order)));

  const progress = {
    /** The number of the highest open level; 0 while the order is locked. */
    getLastLevel: lastLevel.get,

    /** Raises the highest open level, never lowers it. Returns whether it rose. */
    setLastLevel(level: number): boolean {
      return level > lastLevel.get() && progress.setLastLevelForce(level);
    },

    /** Sets the highest open level, even to a lower one. */
    setLastLevelForce(level: number): true {
      lastLevel.set(level);
      return true;
    },

    /** The number of the level that was entered last. */
    getCurrentLevel: currentLevel.get,

    /** Notes the level that is entered. A number below 1, as for a level opened outside its order, is ignored. */
    setCurrentLevel(level: number): void {
      if (level >= 1) currentLevel.set(level);
    },

    /** Whether the video that this level costs has been watched. */
    isUnlockAgainLevelsIncludes: (level: number): boolean => unlockAgainLevels.get().includes(level),

    /** Notes that the video that this level costs has been watched. */
    setUnlockAgainLevel(level: number): void {
      unlockAgainLevels.set([...unlockAgainLevels.get(), level]);
    },

    /** Whether a level is among those that are open one by one: see `LevelOrderUseIndependentLastLevels`. */
    isLastLevelsIndependentIncludes: (level: number): boolean => lastLevelsIndependent.get().includes(level),

    /** Adds a level to those that are open one by one. Returns false if it is among them already. */
    addLastLevelIndependent(level: number): boolean {
      if (progress.isLastLevelsIndependentIncludes(level)) return false;
      lastLevelsIndependent.set([...lastLevelsIndependent.get(), level]);
      return true;
    },

    /** Stores closed hints for the levels that the stored list lacks. Called at each start. */
    initTips: (): void => void tips.repair(),
    /** How many hints of a level are open. `index` counts from 0. Default: the current level. */
    getTipsExistCount: (index = currentLevel.get() - 1): number => opened(tips.get()[index]),

    /** Opens one more hint of a level, up to two. `index` counts from 0. Default: the current level. */
    setTipsExistCount(index = currentLevel.get() - 1): void {
      const levels = tips.get();
      const open = opened(levels[index]);
      if (open === 2) return;
      levels[index] = [1, open];
      tips.set(levels);
    },
  };
  progress.initTips();
  return progress;
}

/** The saved progress in one level order. */
export type OrderProgress = ReturnType<typeof orderProgress>;

function hints(found: unknown, count: number): Hints[] {
  const old: unknown[] = Array.isArray(found) ? found : [];
  return Array.from({ length: Math.max(count, old.length) }, (_, level) => pair(old[level]));
}

function pair(found: unknown): Hints {
  const [first, second] = Array.isArray(found) ? found : [];
  return [first === 1 ? 1 : 0, second === 1 ? 1 : 0];
}

function opened(level: Hints = [0, 0]): number {
  return level[0] + level[1];
}
