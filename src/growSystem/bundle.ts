/** The prefabs of the grow system's bundle. Each is loaded on first use. */
import type { Lazy } from '#engine/loader';

export const prefabs: Readonly<Record<string, Lazy>> = {
  'common/GrowSystem/prefab/wifeNode': () => import('./wife/wifeNode'),
};
