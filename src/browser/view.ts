/** What a node itself shows, apart from its children. */
import type { Container } from 'pixi.js';
import { Label } from '#engine/label';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';
import { LabelView } from './labelView';
import { PictureView } from './pictureView';
import { PlateView } from './plateView';
import type { Textures } from './textures';

export interface View {
  readonly content: Container;
  /** Reads the node anew. */
  update(): void;
  /** Gives back what it made beside the view. */
  destroy(): void;
}

export function viewOf(node: Node, textures: Textures): View | undefined {
  if (node instanceof Picture) return new PictureView(node, textures);
  if (node instanceof Label) return new LabelView(node, textures);
  if (node instanceof Plate) return new PlateView(node);
  return undefined;
}
