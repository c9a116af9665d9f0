import { engine } from '#engine/engine';
import { library, openScene, sceneName } from '#engine/loader';
import { Toast } from './toast';
import { showWait } from './waitingSign';

const PICKER = 'LevelSelectSceneV2';

/** The engines whose last change of scene failed. Keyed by engine, so that each start of the game begins afresh. */
const lastChangeFailed = new WeakSet<object>();

/**
 * Changes scene for a button that the player pressed. If the scene fails to load or times out, a toast says so and the
 * button works again. A second failure in a row reloads the page, since a browser can keep a damaged file for as long
 * as the page is open. A level that doesn't exist yet leads to the picker, with a toast.
 */
export function goTo(scene: string): void {
  const exists = library.hasScene(scene);
  const sayComingSoon = () => Toast.show('新关卡还在画，敬请期待');
  if (!exists && sceneName() === PICKER) {
    sayComingSoon();
    return;
  }
  openScene(exists ? scene : PICKER, async (ok) => {
    if (ok) {
      lastChangeFailed.delete(engine);
      if (!exists) sayComingSoon();
      return;
    }
    const isOffline = lastChangeFailed.has(engine) && !(await engine.platform.reload());
    lastChangeFailed.add(engine);
    Toast.show(isOffline ? '没有网络，连上后再试一次' : '没有打开，请再点一次');
  });
  showWait(() => library.change !== undefined);
}
