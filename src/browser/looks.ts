/** What a node itself shows, apart from its children. */
import { type Container, Graphics } from 'pixi.js';
import { Label } from '#engine/label';
import { Plate } from '#engine/mask';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { LabelLook } from './labelLook';
import { PictureLook } from './pictureLook';
import type { Textures } from './textures';

export interface Look {
  readonly view: Container;
  /** Reads the node anew. */
  update(): void;
  /** Gives back what it made beside the view. */
  destroy(): void;
}

export function lookOf(node: Node, textures: Textures): Look | undefined {
  if (node instanceof Picture) return new PictureLook(node, textures);
  if (node instanceof Label) return new LabelLook(node, textures);
  if (node instanceof Plate) return new PlateLook(node);
  return undefined;
}

/** A coloured rectangle. */
class PlateLook implements Look {
  readonly view = new Graphics();
  #drawn = '';

  constructor(private readonly plate: Plate) {}

  update(): void {
    const { rectangle, round, tint } = this.plate;
    const { x, y, width, height } = rectangle;
    const shape = [x, -y - height, width, height, round] as const;
    if (shape.join() !== this.#drawn) {
      this.#drawn = shape.join();
      this.view
        .clear()
        .roundRect(...shape)
        .fill(0xffffff);
    }
    this.view.tint = tint;
  }
  destroy(): void {}
}
