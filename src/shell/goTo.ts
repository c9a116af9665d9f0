import { openScene } from '#engine/loader';
import { Toast } from './toast';

/** Changes scene at a player's wish. When that fails, the button that was pressed works again, and a toast says so. */
export function goTo(scene: string): void {
  openScene(scene, (ok) => {
    if (!ok) Toast.show('没有打开，请再点一次');
  });
}
