import { Component } from '#engine/component';
import type { Point } from '#engine/geometry';
import { loadPrefab, type PrefabPath } from '#engine/loader';
import { log } from '#engine/log';
import type { Node } from '#engine/node';

/** For trying out a prefab and some code in any scene, while developing. The game itself has none. */
export class TempUse extends Component {
  /** The path of the prefab that is added to the node. Default: none. */
  customTextLayerPrefab: PrefabPath | '' = '';
  /** The prefab's node. One that is set beforehand is replaced. */
  customTextLayerNode: Node | undefined;
  /** Places to try, for icons and for text boxes. */
  iconsPos: readonly Point[] = [];
  inputBoxesPos: readonly Point[] = [];
  /** Called once the prefab is there. */
  onLoadEventHandle: readonly (() => void)[] = [];
  /** Called at the start. */
  startEventHandle: readonly (() => void)[] = [];
  /** Called one tick after the start. */
  firstFrameAfterStartEventHandle: readonly (() => void)[] = [];

  override onLoad(): void {
    log.info('~TempUse', 'onLoad');
    this.customTextLayerNode?.destroy();
    this.customTextLayerNode = undefined;
    if (!this.customTextLayerPrefab) {
      callAll(this.onLoadEventHandle);
      return;
    }
    loadPrefab(
      this.customTextLayerPrefab,
      this.guard((root) => {
        if (root) this.customTextLayerNode = this.node.add(root);
        callAll(this.onLoadEventHandle);
      }),
    );
  }
  override start(): void {
    callAll(this.startEventHandle);
    this.after(0, () => callAll(this.firstFrameAfterStartEventHandle));
  }
}

function callAll(callbacks: readonly (() => void)[]): void {
  for (const callback of callbacks) callback();
}
