/** Puts things in order once, when called. Nothing lays itself out again. */
import type { Node } from './node';

const wide = (node: Node): number => node.width * Math.abs(node.scaleX);
const high = (node: Node): number => node.height * Math.abs(node.scaleY);

/** Side by side, the whole row about x. */
export function row(nodes: readonly Node[], gap = 0, x = 0): void {
  const all = nodes.reduce((sum, node) => sum + wide(node) + gap, -gap);
  let left = x - all / 2;
  for (const node of nodes) {
    node.x = left + wide(node) * node.anchorX;
    left += wide(node) + gap;
  }
}
/** One below the other, the whole column about y. */
export function column(nodes: readonly Node[], gap = 0, y = 0): void {
  const all = nodes.reduce((sum, node) => sum + high(node) + gap, -gap);
  let top = y + all / 2;
  for (const node of nodes) {
    node.y = top - high(node) * (1 - node.anchorY);
    top -= high(node) + gap;
  }
}
export interface GridOptions {
  readonly columns: number;
  /** From one middle to the next. */
  readonly stepX: number;
  readonly stepY: number;
  /** How many rows the grid is centred for, when it isn't full. */
  readonly rows?: number;
}
/** Row by row from the top left, the whole grid about its parent's anchor. */
export function grid(nodes: readonly Node[], { columns, stepX, stepY, rows }: GridOptions): void {
  const all = rows ?? Math.ceil(nodes.length / columns);
  nodes.forEach((node, i) => {
    node.x = ((i % columns) - (columns - 1) / 2) * stepX;
    node.y = ((all - 1) / 2 - Math.floor(i / columns)) * stepY;
  });
}
/** As large as the content, with a margin on all sides. */
export function fitAround(node: Node, content: Node, margin = 0): void {
  node.width = wide(content) + 2 * margin;
  node.height = high(content) + 2 * margin;
}
