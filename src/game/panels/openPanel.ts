import type { Component } from '#engine/component';
import type { PrefabNode, PrefabPath } from '#engine/loader';
import { ignoreDoubleTap } from '#level/overlays/dialog';
import { Toast } from '#shell/toast';
import { loadDialog } from '#shell/waitingSign';

/**
 * Shows a panel over a screen. A panel that is there already, even if hidden, is shown again, so that there is never
 * more than one of each. If the panel fails to load, a toast says so.
 * @param path the panel's prefab path
 * @param z the panel's order among the screen's children. Default: 10.
 * @param isWanted asked when the panel has loaded. If it returns false, nothing shows. Default: true.
 * @param opened called with the panel each time it is shown
 */
export function openPanel<Path extends PrefabPath>(
  screen: Component,
  path: Path,
  { z = 10, isWanted = (): boolean => true, opened = (_panel: PrefabNode<Path>) => {} } = {},
): void {
  loadDialog(
    path,
    screen.guard((loaded) => {
      if (!isWanted()) return;
      if (!loaded) {
        Toast.show('网络异常，请稍后重试');
        return;
      }
      const there = screen.node.children.find((node): node is typeof loaded => node.alive && node.name === loaded.name);
      const panel = there ?? screen.node.add(loaded, { z });
      panel.active = true;
      ignoreDoubleTap(screen);
      opened(panel);
    }),
  );
}
