import { type Container, Graphics } from 'pixi.js';
import type { Box } from '#engine/geometry';
import { Mask, type Shape } from '#engine/mask';
import type { Node } from '#engine/node';
import { Snapshot } from './snapshot';

/** Clips a node's container: to the shapes of a `Mask`, or to the rectangle of a node whose `clips` is set. */
export class Clip {
  /** Whether nothing is left to see, as with a mask without shapes. */
  hidesAll = false;
  readonly #graphics = new Graphics();
  readonly #drawn = new Snapshot();

  constructor(
    private readonly node: Node,
    private readonly container: Container,
  ) {
    container.addChild(this.#graphics);
  }

  /** Brings the clipping up to date with the node. Returns whether it changed. */
  update(): boolean {
    const { shapes, inverted } = clippingOf(this.node);
    if (!this.#drawn.update([JSON.stringify(shapes), inverted])) return false;
    this.hidesAll = shapes.length === 0 && !inverted;
    this.#graphics.clear();
    for (const shape of shapes) draw(this.#graphics, shape);
    this.container.mask = null;
    if (shapes.length > 0) this.container.setMask({ mask: this.#graphics, inverse: inverted });
    return true;
  }
}

function clippingOf(node: Node): Pick<Mask, 'shapes' | 'inverted'> {
  if (node instanceof Mask) return node;
  // An inverted mask without shapes hides nothing.
  return node.clips ? { shapes: [{ rect: node.rectangle }], inverted: false } : { shapes: [], inverted: true };
}

function draw(graphics: Graphics, shape: Shape): void {
  if ('rect' in shape) graphics.rect(...flipY(shape.rect));
  else if ('circle' in shape) graphics.circle(shape.circle.x, -shape.circle.y, shape.radius);
  else graphics.poly(shape.polygon.flatMap(({ x, y }) => [x, -y]));
  graphics.fill(0xffffff);
}
const flipY = ({ x, y, width, height }: Box) => [x, -y - height, width, height] as const;
