import { levelCount } from '../byOrder';
import { numbersIn, storedNumber, storedRecord } from './stored';

/** The two hints of a level, 1 when open. They open from the first place. */
type Hints = [number, number];

/** How far the player has come in one level order, and which of its hints are open. */
export function orderProgress(order: number) {
  const suffix = order === 1 ? '' : `_${order}`;
  // Only the main order is open from the start.
  const first = order === 1 ? 1 : 0;
  const lastLevel = storedNumber(`lastLevel2${suffix}`, first, 5);
  const currentLevel = storedNumber(`currentLevel2${suffix}`, first);
  const unlockAgainLevels = storedRecord(`unlockAgainLevels2${suffix}`, numbersIn);
  const tips = storedRecord(`allLevelTipsOpenState${suffix}`, (found) => hints(found, levelCount(order)));
  tips.repair();

  const progress = {
    /** The highest level that is open. */
    getLastLevel: lastLevel.get,

    /** Opens a higher level; answers whether it was one. */
    setLastLevel(level: number): boolean {
      return level > lastLevel.get() && progress.setLastLevelForce(level);
    },

    setLastLevelForce(level: number): true {
      lastLevel.set(level);
      return true;
    },

    /** The level that was entered last. */
    getCurrentLevel: currentLevel.get,

    /** A level opened outside its order has no number there, and leaves the player's place alone. */
    setCurrentLevel(level: number): void {
      if (level >= 1) currentLevel.set(level);
    },

    /** Whether a video has opened this level at the frontier. */
    isUnlockAgainLevelsIncludes: (level: number): boolean => unlockAgainLevels.get().includes(level),

    setUnlockAgainLevel(level: number): void {
      unlockAgainLevels.set([...unlockAgainLevels.get(), level]);
    },

    /** How many hints are open, for a level counted from 0. */
    getTipsExistCount: (index = currentLevel.get() - 1): number => opened(tips.get()[index]),

    /** Opens one more hint. */
    setTipsExistCount(index = currentLevel.get() - 1): void {
      const levels = tips.get();
      const open = opened(levels[index]);
      if (open === 2) return;
      levels[index] = [1, open];
      tips.set(levels);
    },
  };
  return progress;
}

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
