import { Container, Graphics, Sprite, type Texture } from 'pixi.js';
import type { Box } from '#engine/geometry';
import { Mask, type Shape } from '#engine/mask';
import type { Node } from '#engine/node';
import { MergedCircles } from './mergedCircles';
import { Snapshot } from './snapshot';
import type { Textures } from './textures';

/** So many shapes of a mask are drawn one by one. Later circles are taken for a brush's, and merged. */
const SINGLE_SHAPES = 16;

/** Clips a node's container: to the shapes or the picture of a `Mask`, or to the box of a node whose `clips` is set. */
export class Clip {
  /** Whether nothing is left to see, as with a mask without shapes. */
  hidesAll = false;
  readonly #graphics = new Graphics();
  readonly #circles = new MergedCircles();
  readonly #stencil = new Container({ children: [this.#graphics, this.#circles.content] });
  /** The picture that takes the place of the shapes. */
  #outline: Sprite | undefined;
  readonly #source = new Snapshot();
  readonly #mode = new Snapshot();
  #drawn: readonly Shape[] = [];

  constructor(
    private readonly node: Node,
    private readonly container: Container,
    private readonly textures: Textures,
  ) {
    container.addChild(this.#stencil);
  }

  /** Brings the clipping up to date with the node. Returns whether it changed. */
  update(): boolean {
    const { node, container } = this;
    if (node instanceof Mask && node.picture) return this.#clipToPicture(node, this.textures.picture(node.picture));
    this.#removeOutline();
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

  /** Shows nothing until the picture is decoded. */
  #clipToPicture({ rectangle, inverted }: Mask, texture: Texture | undefined): boolean {
    const { x, y, width, height } = rectangle;
    if (!this.#source.update([texture, inverted, x, y, width, height])) return false;
    this.hidesAll = !texture;
    this.#removeOutline();
    this.#mode.update([]);
    if (!texture) return true;
    this.#outline = this.container.addChild(new Sprite(texture));
    this.#outline.position.set(x, -y - height);
    this.#outline.setSize(width, height);
    this.container.setMask({ mask: this.#outline, inverse: inverted });
    return true;
  }
  #removeOutline(): void {
    if (!this.#outline) return;
    this.container.mask = null;
    this.#outline.destroy();
    this.#outline = undefined;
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
  return node.clips
    ? { shapes: [{ rect: node.rectangle, cornerRadius: 0 }], inverted: false }
    : { shapes: [], inverted: true };
}

function draw(graphics: Graphics, shape: Shape): void {
  if ('rect' in shape) graphics.roundRect(...flipY(shape.rect), shape.cornerRadius);
  else if ('circle' in shape) graphics.circle(shape.circle.x, -shape.circle.y, shape.radius);
  else graphics.poly(shape.polygon.flatMap(({ x, y }) => [x, -y]));
  graphics.fill(0xffffff);
}
const flipY = ({ x, y, width, height }: Box) => [x, -y - height, width, height] as const;
