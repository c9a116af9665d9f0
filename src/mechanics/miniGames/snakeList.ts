/** The snake of `WriteLevel_Snake`: a linked list from its start cell, where the tail is, to its head. */
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import { NodePool as EngineNodePool } from '#engine/nodePool';
import type { Side } from './snakeBoard';

/** A cell of the board. */
export interface Cell extends Node {
  /** The cell's row and column, from 0 at the top left. */
  readonly indexFormatData: readonly [row: number, column: number];
  /** The cell's number, row after row from the top. Holes count. */
  readonly indexData: number;
  /** The sides on which the cell has a neighbour. */
  readonly directionArr: readonly Side[];
  /** The neighbours by their side. */
  readonly roundFrameDic: Neighbours;
  /** Whether the snake covers the cell. */
  isBusy: boolean;
}

/** The cells around one cell, by their side. */
export type Neighbours = { [side in Side]?: Cell };

/** A direction on the board. */
export type Direction = Side | 'none';

/** One piece of the snake. */
export class ItemData {
  /** The directions by name. */
  static readonly Direction = { TOP: 'top', BOTTOM: 'bottom', LEFT: 'left', RIGHT: 'right', NONE: 'none' } as const;

  /**
   * Where the item's cell lies as seen from the item before it. For the first item: the side that faces away from the
   * rest of the snake.
   */
  bodyDirection: Direction = ItemData.Direction.NONE;
  /** The cell that the item covers. */
  currFrameNode: Cell | undefined;
  /** The node that is drawn on the cell. */
  currBodyNode: Node | undefined;
  /** The next item towards the head. */
  next: ItemData | undefined;
  /** The next item towards the tail. */
  previous: ItemData | undefined;
}

/** The items of a snake, from its start cell on. */
export class LineList {
  /** The item on the start cell. */
  headData: ItemData | undefined;

  /** Returns the item that covers this cell. */
  find(cell: Cell): ItemData | undefined {
    let item = this.headData;
    while (item && item.currFrameNode !== cell) item = item.next;
    return item;
  }

  /** Returns the item on the newest cell. */
  findLast(): ItemData | undefined {
    let item = this.headData;
    while (item?.next) item = item.next;
    return item;
  }

  /** Puts `item` right after the item that covers `cell`. */
  insert(item: ItemData, cell: Cell): void {
    const previous = this.find(cell);
    if (!previous) return;
    Object.assign(item, { previous, next: previous.next });
    if (previous.next) previous.next.previous = item;
    previous.next = item;
  }

  /**
   * Takes out the item that covers `cell`, frees the cell and puts the item's node into `pool`. The first item stays.
   */
  remove(cell: Cell, pool: NodePool): void {
    const item = this.find(cell);
    if (!item?.previous) return;
    item.previous.next = item.next;
    if (item.next) item.next.previous = item.previous;
    if (item.currBodyNode) pool.putNode(item.currBodyNode);
    cell.isBusy = false;
    Object.assign(item, new ItemData());
  }
}

/** The pieces of the snake that are not in use. */
export class NodePool extends EngineNodePool {
  /** Returns a spare piece, or else a copy of `template`. */
  getNode(template: Node): Node {
    return this.take(() => {
      log.info('初始化新节点');
      return template.copy();
    });
  }

  /** Takes a piece out of the scene and keeps it. */
  putNode(node: Node): void {
    this.put(node);
  }
}

/** Helpers for lists. */
export const LineUtils = {
  /** Removes the first occurrence of `value` from `list`, if there is one. */
  remove<T>(list: T[], value: T): void {
    const index = list.indexOf(value);
    if (index >= 0) list.splice(index, 1);
  },
};
