import { type Container, Graphics } from 'pixi.js';
import type { Box } from '#engine/geometry';
import { Mask, type Shape } from '#engine/mask';
import type { Node } from '#engine/node';

/** Keeps what a node shows within the shapes of a mask, or within its window. */
export class Clip {
  readonly #graphics = new Graphics();
  #drawn = '';

  constructor(
    private readonly node: Node,
    private readonly container: Container,
  ) {
    container.addChild(this.#graphics);
  }

  /** Whether anything is left to see. */
  update(): boolean {
    const { node, container } = this;
    const [shapes, inverse] = node instanceof Mask ? [node.shapes, node.inverted] : [[{ rect: node.rectangle }], false];
    const wanted = JSON.stringify([shapes, inverse]);
    if (wanted !== this.#drawn) {
      this.#drawn = wanted;
      this.#graphics.clear();
      for (const shape of shapes) draw(this.#graphics, shape);
      container.mask = null;
      if (shapes.length > 0) container.setMask({ mask: this.#graphics, inverse });
    }
    return shapes.length > 0 || inverse;
  }
}

function draw(graphics: Graphics, shape: Shape): void {
  if ('rect' in shape) graphics.rect(...flip(shape.rect));
  else if ('circle' in shape) graphics.circle(shape.circle.x, -shape.circle.y, shape.radius);
  else graphics.poly(shape.polygon.flatMap(({ x, y }) => [x, -y]));
  graphics.fill(0xffffff);
}
const flip = ({ x, y, width, height }: Box) => [x, -y - height, width, height] as const;
