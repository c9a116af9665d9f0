import { Container, Graphics } from 'pixi.js';
import type { Point } from '#engine/geometry';

/** The height of a row in design units: one pixel at the highest density. */
const ROW = 0.5;
/** The rows of one `Graphics`, which is built anew when one of them changes. */
const BAND = 32;

type Span = readonly [left: number, right: number];

/**
 * The area that many circles cover, drawn as thin rows that don't overlap. A brush leaves thousands of circles on top
 * of each other; drawn one by one, each would make every later frame slower.
 */
export class MergedCircles {
  readonly content = new Container();
  readonly #rows = new Map<number, readonly Span[]>();
  readonly #bands = new Map<number, Graphics>();
  readonly #changedBands = new Set<number>();

  /** Adds a circle, in design units with y up. It shows after the next `draw`. */
  add({ x, y }: Point, radius: number): void {
    for (let row = Math.round((y - radius) / ROW); (row + 0.5) * ROW < y + radius; row += 1) {
      const half = Math.sqrt(Math.max(0, radius ** 2 - ((row + 0.5) * ROW - y) ** 2));
      const spans = this.#rows.get(row) ?? [];
      if (spans.some(([left, right]) => left <= x - half && x + half <= right)) continue;
      this.#rows.set(row, joined(spans, [x - half, x + half]));
      this.#changedBands.add(Math.floor(row / BAND));
    }
  }

  /** Brings `content` up to date with the added circles. */
  draw(): void {
    for (const band of this.#changedBands) {
      const graphics = this.#bands.get(band)?.clear() ?? this.content.addChild(new Graphics());
      this.#bands.set(band, graphics);
      for (let row = band * BAND; row < (band + 1) * BAND; row += 1)
        for (const [left, right] of this.#rows.get(row) ?? []) graphics.rect(left, -(row + 1) * ROW, right - left, ROW);
      graphics.fill(0xffffff);
    }
    this.#changedBands.clear();
  }

  /** Removes all circles. */
  clear(): void {
    for (const graphics of this.#bands.values()) graphics.destroy();
    for (const collection of [this.#rows, this.#bands, this.#changedBands]) collection.clear();
  }
}

/** The spans of a row with one more, which swallows those that it overlaps. */
function joined(spans: readonly Span[], added: Span): Span[] {
  const overlaps = ([left, right]: Span) => left <= added[1] && added[0] <= right;
  const ends = [added, ...spans.filter(overlaps)].flat();
  return [...spans.filter((span) => !overlaps(span)), [Math.min(...ends), Math.max(...ends)]];
}
