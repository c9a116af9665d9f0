import { engine } from '#engine/engine';
import { library, openScene, sceneName } from '#engine/loader';
import { Toast } from './toast';

const PICKER = 'LevelSelectSceneV2';

/** The runs of the game in which the last change of scene failed. */
const stuck = new WeakSet<object>();

/**
 * Changes scene at a player's wish. When that fails, the button that was pressed works again, and a toast says so.
 * The second failure in a row loads the page anew: after a release the files that it knows are gone.
 * A level that is still being made leads to the others.
 */
export function goTo(scene: string): void {
  const isMade = library.hasScene(scene);
  const promise = () => Toast.show('新关卡还在画，敬请期待');
  if (!isMade && sceneName() === PICKER) {
    promise();
    return;
  }
  openScene(isMade ? scene : PICKER, (ok) => {
    if (ok) {
      stuck.delete(engine);
      if (!isMade) promise();
      return;
    }
    Toast.show('没有打开，请再点一次');
    if (stuck.has(engine)) engine.platform.reload();
    stuck.add(engine);
  });
}
