/** A node that shows lines and areas which are drawn point by point while the game runs. */
import type { Point } from './geometry';
import { Node } from './node';

/** How the lines of a `Sketch` look. Changes show on what is drawn from then on. */
export interface Pen {
  /** The thickness in design units. Default: 10. */
  lineWidth: number;
  /** The colour, 0xRRGGBB. Default: black. */
  strokeColor: number;
  /** The ends of a line: cut off at its last point, or drawn beyond it by half the thickness. Default: `'round'`. */
  lineCap: 'butt' | 'round' | 'square';
  /** The corners of a line. Default: `'round'`. */
  lineJoin: 'bevel' | 'round' | 'miter';
}

/** A line or an area of a `Sketch`. Its points are in design units in the sketch's own space. */
export type Stroke =
  | { readonly line: readonly Point[]; readonly pen: Readonly<Pen> }
  | { readonly area: readonly Point[]; readonly color: number };

/**
 * Shows what is drawn on it: `moveTo` and `lineTo` lay a path in the sketch's own space, `stroke` draws it as a line,
 * and `fill` fills the area that it encloses. A path that has been drawn is over: the next point begins another one,
 * which for `lineTo` goes on from the last point. A sketch has no size, and takes no touches of its own.
 *
 * @example
 * sketch.moveTo(star.position);
 * sketch.lineTo(moon.position);
 * sketch.stroke();
 */
export class Sketch extends Node implements Pen {
  lineWidth = 10;
  strokeColor = 0;
  lineCap: Pen['lineCap'] = 'round';
  lineJoin: Pen['lineJoin'] = 'round';
  /** The colour that `fill` uses, 0xRRGGBB. Default: white. */
  fillColor = 0xffffff;
  #strokes: readonly Stroke[] = [];
  #path: readonly Point[] = [];
  /** Whether the path has been drawn, so that the next point begins another one. */
  #drawn = false;

  /** All that is drawn, from back to front. Each change makes a new list. */
  get strokes(): readonly Stroke[] {
    return this.#strokes;
  }

  override copy(): Sketch {
    const copy = new Sketch();
    copy.#strokes = this.#strokes;
    return this.copyInto(copy);
  }

  /** Begins a new path at a point. */
  moveTo({ x, y }: Point): void {
    this.#path = [{ x, y }];
    this.#drawn = false;
  }

  /** Continues the path to a point. Without a path, begins one there. */
  lineTo({ x, y }: Point): void {
    this.#path = [...(this.#drawn ? this.#path.slice(-1) : this.#path), { x, y }];
    this.#drawn = false;
  }

  /** Draws the path as a line. A path of one point shows nothing. */
  stroke(): void {
    const { lineWidth, strokeColor, lineCap, lineJoin } = this;
    if (this.#path.length > 1) this.#add({ line: this.#path, pen: { lineWidth, strokeColor, lineCap, lineJoin } });
  }

  /** Fills the area within the path, which need not be closed. */
  fill(): void {
    if (this.#path.length > 2) this.#add({ area: this.#path, color: this.fillColor });
  }

  /** Removes all that is drawn, and the path. */
  clear(): void {
    this.#strokes = [];
    this.#path = [];
  }

  #add(stroke: Stroke): void {
    this.#strokes = [...this.#strokes, stroke];
    this.#drawn = true;
  }
}
