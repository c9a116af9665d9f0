/** A node that shows its children only inside some shapes, or inside the outline of a picture. */
import type { Box, Point } from './geometry';
import { Node } from './node';

/** One shape of a `Mask`, in design units in the mask's own space. `circle` is the circle's centre. */
export type Shape =
  | { readonly rect: Box; readonly cornerRadius: number }
  | { readonly circle: Point; readonly radius: number }
  | { readonly polygon: readonly Point[] };

/**
 * Shows its children only inside its shapes, and nothing while it has none. Only the drawing is cut off: the children
 * still take touches outside the shapes.
 */
export class Mask extends Node {
  /** Hides the children inside the shapes and shows them everywhere else. Default: false. */
  inverted = false;
  /**
   * The address of a picture that takes the place of the shapes: the children show where it is opaque. It is stretched
   * over the mask's own box. Default: none.
   */
  picture: string | undefined;
  #shapes: readonly Shape[] = [];

  /** The shapes so far. Each change makes a new list. */
  get shapes(): readonly Shape[] {
    return this.#shapes;
  }

  override copy(): Mask {
    const copy = new Mask();
    copy.#shapes = this.#shapes;
    return this.copyInto(copy);
  }

  /** Removes all shapes. */
  clear(): void {
    this.#shapes = [];
  }

  /** Adds a rectangle, in design units in the mask's own space. `cornerRadius` defaults to 0. */
  rect(rect: Box, cornerRadius = 0): void {
    this.#shapes = [...this.#shapes, { rect, cornerRadius }];
  }

  /** Adds a circle by its centre and radius, in design units in the mask's own space. */
  circle(circle: Point, radius: number): void {
    this.#shapes = [...this.#shapes, { circle, radius }];
  }

  /** Adds a polygon by its corners, in design units in the mask's own space. */
  polygon(polygon: readonly Point[]): void {
    this.#shapes = [...this.#shapes, { polygon }];
  }
}
