import type { Container } from 'pixi.js';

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
