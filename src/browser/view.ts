/** Chooses the view for each kind of node. */
import type { Container } from 'pixi.js';
import { Label } from '#engine/label';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';
import { Sketch } from '#engine/sketch';
import { LabelView } from './labelView';
import { PictureView } from './pictureView';
import { PlateView } from './plateView';
import { SketchView } from './sketchView';
import type { Textures } from './textures';

/** Draws a node's own picture, text, plate or sketch. Its position, opacity and children are left to `NodeView`. */
export interface View {
  /** The PixiJS object that is drawn. */
  readonly content: Container;
  /** Whether the node has a picture that can't be drawn yet. Default: false. */
  readonly incomplete?: boolean;
  /** Brings `content` up to date with the node. Returns whether it changed: only then is a frame drawn. */
  update(): boolean;
  /** Frees the textures that the view made. `content` is destroyed by its parent. */
  destroy(): void;
}

/** Makes the view of a node. A node that only holds children has none. */
export function viewOf(node: Node, textures: Textures): View | undefined {
  if (node instanceof Picture) return new PictureView(node, textures);
  if (node instanceof Label) return new LabelView(node, textures);
  if (node instanceof Plate) return new PlateView(node);
  if (node instanceof Sketch) return new SketchView(node);
  return undefined;
}
