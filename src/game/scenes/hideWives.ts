import { attempt } from '#engine/log';
import { growth } from '#level/growthHooks';

/** Lets the grow system hide wives in a screen. A hiding place that fails leaves the others alone. */
export function hideWives(screen: 'StartScene' | 'LevelSelectSceneV2', context: object): void {
  for (const [place, acts] of Object.entries(growth.easterEggs ?? {})) {
    if (!place.startsWith(`${screen}_`)) continue;
    for (const act of Object.values(acts)) attempt(`Hiding a wife at ${place}`, () => act(context));
  }
}
