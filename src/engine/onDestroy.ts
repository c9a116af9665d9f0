import { Component } from './component';
import type { Node } from './node';

class DestroyListener extends Component {
  callback = () => {};

  override onDestroy(): void {
    this.callback();
  }
}

/** Calls `callback` when `node` has been destroyed, also when that is because its scene is left. */
export function onDestroy(node: Node, callback: () => void): void {
  node.attach(DestroyListener, { kind: 'DestroyListener', callback });
}
