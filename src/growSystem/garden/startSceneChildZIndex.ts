import { Component } from '#engine/component';
import type { Node } from '#engine/node';

/** Keeps a node of the start scene in front of its siblings while the component's own node is shown. */
export class StartSceneChildZIndex_BackToFore extends Component {
  /** The node to bring to the front. */
  target!: Node;
  /** The target's `z` while the component's node is shown. Default: 1. */
  foreZIndex = 1;
  /** The target's `z` otherwise. Default: 0. */
  backZIndex = 0;

  override onEnable(): void {
    this.target.z = this.foreZIndex;
  }
  override onDisable(): void {
    this.target.z = this.backZIndex;
  }
}
