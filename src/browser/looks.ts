/** What a node itself shows, apart from its children. */
import type { Container } from 'pixi.js';
import { Label } from '#engine/label';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';
import { LabelLook } from './labelLook';
import { PictureLook } from './pictureLook';
import { PlateLook } from './plateLook';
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
