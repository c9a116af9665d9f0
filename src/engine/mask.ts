import type { Box, Point } from './geometry';
import { Node } from './node';

export type Shape =
  { readonly rect: Box } | { readonly circle: Point; readonly radius: number } | { readonly polygon: readonly Point[] };

/** Shows its children only inside its shapes, whose points are in its own space. */
export class Mask extends Node {
  /** Hides them there instead. */
  inverted = false;
  #shapes: readonly Shape[] = [];

  get shapes(): readonly Shape[] {
    return this.#shapes;
  }
  clear(): void {
    this.#shapes = [];
  }
  rect(rect: Box): void {
    this.#shapes = [...this.#shapes, { rect }];
  }
  circle(circle: Point, radius: number): void {
    this.#shapes = [...this.#shapes, { circle, radius }];
  }
  polygon(polygon: readonly Point[]): void {
    this.#shapes = [...this.#shapes, { polygon }];
  }
}
