/** The prefabs of the grow system's bundle. Each is loaded on first use. */
import type { ComponentsOf, Lazy } from '#engine/loader';
import { log } from '#engine/log';
import { GROW_PANEL, growth } from '#level/growthHooks';

/**
 * Each import stands inside a function, so a module is fetched only when its entry is called.
 * `satisfies` checks the entries yet keeps their exact keys and types, which the declaration below
 * needs.
 */
export const prefabs = {
  'common/FindEasterEgg/FindEasterEgg': () => import('./exchange/findEasterEgg'),
  [GROW_PANEL]: () => import('./panel/startSceneGrowSystem'),
  'common/GrowSystem/prefab/growSystemListItem': () => import('./lists/growSystemListItem'),
  'common/GrowSystem/prefab/wifeBox': () => import('./lists/wifeBox'),
  'common/GrowSystem/prefab/wifeNode': () => import('./wife/wifeNode'),
  'common/GrowSystem/prefab/wiveByEasterEggPrefab': () => import('./eggs/wiveByEasterEggPrefab'),
  'common/GrowSystem/prefab/upgradeHeroPrefab': () => import('./dialogs/upgradeHeroPrefab'),
  'common/GrowSystem/prefab/upgradeHousePrefabTips': () => import('./dialogs/upgradeHousePrefabTips'),
  'common/GrowSystem/prefab/upgradeWifePrefabTips': () => import('./dialogs/upgradeWifePrefabTips'),
  'common/GrowSystem/prefab/upgradeHousePrefab': () => import('./dialogs/upgradeHousePrefab'),
  'common/GrowSystem/prefab/wivePrefab': () => import('./dialogs/wivePrefab'),
  'levels/LevelExchange': () => import('./exchange/levelExchange'),
} satisfies Readonly<Record<string, Lazy>>;

/**
 * Merges these paths into the loader's own `Prefabs` type. It exists for the type checker alone,
 * and a new entry above is typed without a change here.
 */
declare module '#engine/loader' {
  interface Prefabs extends ComponentsOf<typeof prefabs> {}
}

/** Lets levels and screens offer wives. The code for it is loaded on first use. */
export function opened(): void {
  // Fills the hook that levels call. The second handler answers a failed import: it logs the error
  // and tells the caller through `onFailed`, if there is one, so that the caller does not wait for
  // an outcome.
  growth.offerWife = (id, outcome) =>
    void import('./eggs/hiding').then(
      ({ offerWife }) => offerWife(id, outcome),
      (error) => {
        log.error(`Offering wife ${id} failed:`, error);
        outcome.onFailed?.();
      },
    );
}
