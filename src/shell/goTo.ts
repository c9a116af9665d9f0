import { library, openScene, sceneName } from '#engine/loader';
import { Toast } from './toast';

const PICKER = 'LevelSelectSceneV2';

/**
 * Changes scene at a player's wish. When that fails, the button that was pressed works again, and a toast says so.
 * A level that is still being made leads to the others.
 */
export function goTo(scene: string): void {
  if (library.hasScene(scene)) {
    openScene(scene, (ok) => {
      if (!ok) Toast.show('没有打开，请再点一次');
    });
    return;
  }
  const promise = () => Toast.show('新关卡还在画，敬请期待');
  if (sceneName() === PICKER) promise();
  else openScene(PICKER, promise);
}
