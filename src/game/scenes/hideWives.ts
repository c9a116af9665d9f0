import { attempt } from '#engine/log';
import { growth } from '#level/growthHooks';

/** Runs the grow system's hooks that hide wives in a screen. An error in one hook doesn't stop the others. */
export function hideWives(screen: 'StartScene' | 'LevelSelectSceneV2', context: object): void {
  for (const [place, hooks] of Object.entries(growth.easterEggs ?? {})) {
    if (!place.startsWith(`${screen}_`)) continue;
    for (const hook of Object.values(hooks)) attempt(`Hiding a wife at ${place}`, () => hook(context));
  }
}
