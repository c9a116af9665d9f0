/** Arranges sibling nodes once, when called; nothing is laid out again by itself. Lengths are in design units. */
import type { Point } from './geometry';
import type { Node } from './node';

const scaledWidth = (node: Node): number => node.width * Math.abs(node.scaleX);
const scaledHeight = (node: Node): number => node.height * Math.abs(node.scaleY);

/** Puts nodes side by side, `gap` design units apart (default 0), with the row centred on `x` (default 0). */
export function row(nodes: readonly Node[], gap = 0, x = 0): void {
  const total = nodes.reduce((sum, node) => sum + scaledWidth(node) + gap, -gap);
  let left = x - total / 2;
  for (const node of nodes) {
    node.x = left + scaledWidth(node) * node.anchorX;
    left += scaledWidth(node) + gap;
  }
}

/** The shape of a `grid`. */
export interface GridOptions {
  /** The number of nodes in a row. */
  readonly columns: number;
  /** The distance from one column's middle to the next, in design units. */
  readonly stepX: number;
  /** The distance from one row's middle to the next, in design units. */
  readonly stepY: number;
  /** The number of rows that the grid is centred for. Default: as many as the nodes fill. */
  readonly rows?: number;
}

/** Puts nodes in rows from the top left, with the grid centred on their parent's anchor. */
export function grid(nodes: readonly Node[], { columns, stepX, stepY, rows }: GridOptions): void {
  const rowCount = rows ?? Math.ceil(nodes.length / columns);
  nodes.forEach((node, i) => {
    node.x = ((i % columns) - (columns - 1) / 2) * stepX;
    node.y = ((rowCount - 1) / 2 - Math.floor(i / columns)) * stepY;
  });
}

/** Gives `node` the size of `content` plus a margin on all sides, in design units (default 0). Moves neither. */
export function fitAround(node: Node, content: Node, margin = 0): void {
  node.width = scaledWidth(content) + 2 * margin;
  node.height = scaledHeight(content) + 2 * margin;
}

/** The position, width and rotation of a centred node that reaches from one point to another. */
export function between(from: Point, to: Point): Pick<Node, 'x' | 'y' | 'width' | 'rotation'> {
  const [x, y] = [to.x - from.x, to.y - from.y];
  const rotation = (-Math.atan2(y, x) * 180) / Math.PI;
  return { x: from.x + x / 2, y: from.y + y / 2, width: Math.hypot(x, y), rotation };
}

/**
 * Turns and stretches a line, or a picture that is drawn lying, so that its left end is at `from` and its right end at
 * `to`. Both are in the space of its parent; a sibling stands for its position.
 * @example
 * stretch(rope, post, dog);
 */
export function stretch(node: Node, from: Point, to: Point): void {
  Object.assign(node, between(from, to), { anchorX: 0.5, scaleX: 1 });
}
