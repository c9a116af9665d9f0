import type { Lazy } from '#engine/loader';

/** The dialogs and marks of levels, by path. */
export const levelPrefabs: Readonly<Record<string, Lazy>> = {
  'levels/rightSprite': () => import('./marks'),
  'levels/errorSprite': () => import('./marks'),
  'levels/LevelPlayedResult': () => import('./levelPlayedResult'),
};
