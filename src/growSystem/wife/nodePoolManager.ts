import { loadPrefab, type PrefabPath } from '#engine/loader';
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import { NodePool } from '#engine/nodePool';

/** A store of wives' figures to use again. No screen needs it: each makes its figures anew. */
export class NodePoolManager {
  /** The one pool of the game. */
  static readonly instance = new NodePoolManager();
  /** The figures that are not in use. */
  readonly wifePool = new NodePool();

  /** Takes a figure from the pool, or makes one with `prefab`, and adds it to `parent`. */
  createWifeNode(parent: Node, prefab: () => Node): Node {
    const node = this.wifePool.take(() => this.#make(prefab));
    return node.parent === parent ? node : parent.add(node);
  }
  #make(prefab: () => Node): Node {
    log.info('-----重新创建wifeNode');
    return prefab();
  }

  /** Puts `size` new figures into the pool. Does nothing if their prefab can't be loaded. */
  async initWifePool(size: number): Promise<void> {
    const figures = Array.from({ length: size }, () => this.getPrefab('prefab/unchangeable/wifeNode'));
    for (const figure of await Promise.all(figures).catch(() => [])) this.wifePool.put(figure);
    log.info('妻子对象池创建完成: ', this.wifePool.size);
  }

  /** Returns a figure to the pool. */
  putBackWifePool(node: Node): void {
    this.wifePool.put(node);
  }

  /** Loads a prefab by its path and resolves with a new node of it. Rejects if that fails, or if there is none. */
  getPrefab(path: string): Promise<Node> {
    return new Promise((resolve, reject) =>
      loadPrefab(path as PrefabPath, (root) => (root ? resolve(root) : reject(new Error(`No prefab "${path}"`)))),
    );
  }
}

export const { instance: Instance } = NodePoolManager;
