import { Container, Graphics } from 'pixi.js';
import type { Box } from '#engine/geometry';
import { Mask, type Shape } from '#engine/mask';
import type { Node } from '#engine/node';
import { MergedCircles } from './mergedCircles';
import { Snapshot } from './snapshot';

/** So many shapes of a mask are drawn one by one. Later circles are taken for a brush's, and merged. */
const SINGLE_SHAPES = 16;

/** Clips a node's container: to the shapes of a `Mask`, or to the rectangle of a node whose `clips` is set. */
export class Clip {
  /** Whether nothing is left to see, as with a mask without shapes. */
  hidesAll = false;
  readonly #graphics = new Graphics();
  readonly #circles = new MergedCircles();
  readonly #stencil = new Container({ children: [this.#graphics, this.#circles.content] });
  readonly #source = new Snapshot();
  readonly #mode = new Snapshot();
  #drawn: readonly Shape[] = [];

  constructor(
    private readonly node: Node,
    private readonly container: Container,
  ) {
    container.addChild(this.#stencil);
  }

  /** Brings the clipping up to date with the node. Returns whether it changed. */
  update(): boolean {
    const { node, container } = this;
    // Each change of a mask makes a new list of shapes.
    const source = node instanceof Mask ? [node.shapes, node.inverted] : [node.clips, ...Object.values(node.rectangle)];
    if (!this.#source.update(source)) return false;
    const { shapes, inverted } = clippingOf(node);
    this.#draw(shapes);
    const empty = shapes.length === 0;
    this.hidesAll = empty && !inverted;
    if (this.#mode.update([empty, inverted])) {
      container.mask = null;
      if (!empty) container.setMask({ mask: this.#stencil, inverse: inverted });
    }
    return true;
  }

  /** Draws only the new shapes if those drawn before are all still there. */
  #draw(shapes: readonly Shape[]): void {
    if (this.#drawn.at(-1) !== shapes[this.#drawn.length - 1]) {
      this.#graphics.clear();
      this.#circles.clear();
      this.#drawn = [];
    }
    for (const [i, shape] of shapes.slice(this.#drawn.length).entries()) {
      if ('circle' in shape && this.#drawn.length + i >= SINGLE_SHAPES) this.#circles.add(shape.circle, shape.radius);
      else draw(this.#graphics, shape);
    }
    this.#circles.draw();
    this.#drawn = shapes;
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
