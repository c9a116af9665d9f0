/** A store of nodes that are out of use, for scenes that need many alike and only some of them at a time. */
import type { Node } from './node';

/**
 * Keeps nodes until they are needed again.
 *
 * @example
 * const drops = new NodePool();
 * const drop = cloud.add(drops.take(() => template.copy()));
 * drop.run(moveBy({ y: -600 }, 1), () => drops.put(drop));
 */
export class NodePool<N extends Node = Node> {
  readonly #spare = new Set<N>();

  /** How many nodes are waiting in the pool. */
  get size(): number {
    return this.#spare.size;
  }

  /** Returns a waiting node as it was put in, or the result of `make` if there is none. */
  take(make: () => N): N {
    for (const node of this.#spare) {
      this.#spare.delete(node);
      return node;
    }
    return make();
  }

  /**
   * Takes a node out of its parent, stops its runs and keeps it. Its listeners and components stay. Does nothing if the
   * node is in the pool already, or destroyed.
   */
  put(node: N): void {
    if (!node.alive) return;
    node.stopRuns();
    node.remove();
    this.#spare.add(node);
  }
}
