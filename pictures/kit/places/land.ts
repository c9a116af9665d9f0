/** The measures of a place that is being drawn, and the ways to lay scenery out in it. */

import type { Art } from '../art';
import type { Point } from '../box';
import type { Colour } from '../palette';
import { fill, oval, poly, rect, shade } from '../shapes';
import { steps } from '../steps';

/**
 * The area that a place fills. The origin is the middle of the horizon. Lengths are scenery units, which `place` scales
 * by `zoom` so that scenery about 400 high fits above the horizon.
 */
export interface Land {
  readonly width: number;
  readonly left: number;
  readonly right: number;
  /** The y of the upper edge: the height of the sky or the wall. */
  readonly top: number;
  /** The y of the lower edge: the depth of the ground, as a negative number. */
  readonly bottom: number;
  /** Design units per scenery unit. */
  readonly zoom: number;
  /** A number that differs from place to place, so that no two have the same hills and clouds. */
  readonly seed: number;
}

/**
 * A place: for each of its colourings, the function that draws its layers from back to front. The first is the default.
 */
export type Place<Colouring extends string> = Record<Colouring, (land: Land) => Art[]>;

/** Makes a place with one colouring for each of the palettes. */
export function coloured<Colouring extends string, Palette>(
  palettes: Record<Colouring, Palette>,
  layers: (land: Land, palette: Palette) => Art[],
): Place<Colouring> {
  const entries = Object.entries<Palette>(palettes);
  return Object.fromEntries(
    entries.map(([name, palette]) => [name, (land: Land) => layers(land, palette)]),
  ) as Place<Colouring>;
}

/** A number from 0 to 1 that looks random but is always the same for the same arguments. */
export function noise(index: number, seed = 0): number {
  const first = Math.imul(index * 7919 + seed * 104729 + 12345, 0x9e3779b1);
  const second = Math.imul(first ^ (first >>> 15), 0x85ebca6b);
  return ((second ^ (second >>> 13)) >>> 0) / 2 ** 32;
}

/** The item at `index`, starting over at the end of the list. */
export const cycle = <Item>(items: readonly Item[], index: number): Item => items[index % items.length]!;

/** A rectangle whose lower edge has its middle at (`x`, `y`). */
export const block = (x: number, y: number, width: number, height: number, colour: Colour, radius = 0): Art =>
  rect(width, height, colour, radius).at(x, y + height / 2);

/** An ellipse centred on (`x`, `y`). */
export const blob = (x: number, y: number, width: number, height: number, colour: Colour): Art =>
  oval(width, height, colour).at(x, y);

/** A circle centred on (`x`, `y`). */
export const dot = (x: number, y: number, diameter: number, colour: Colour): Art =>
  blob(x, y, diameter, diameter, colour);

/** A shape with a round top and a flat base, whose base has its middle at (`x`, `y`). */
export const arch = (x: number, y: number, width: number, height: number, colour: Colour): Art =>
  fill(`M${-width / 2} 0V${width / 2 - height}a${width / 2} ${width / 2} 0 0 1 ${width} 0V0Z`, colour).at(x, y);

/** A stripe across the whole place, from `y` upwards. */
export const band = ({ width }: Land, y: number, height: number, colour: Colour): Art =>
  block(0, y, width, height, colour);

/** Fills all above the horizon, with a gradient from `high` down to `low`. */
export const above = ({ width, top }: Land, high: Colour, low: Colour): Art =>
  shade(width, top + 2, high, low).at(0, top / 2 - 1);

/** Fills all below the horizon, with a gradient from `far` down to `near`. */
export const below = ({ width, bottom }: Land, far: Colour, near: Colour): Art =>
  shade(width, -bottom, far, near).at(0, bottom / 2);

/** Repeats a drawing at even gaps across the whole place, with one of them at x = 0. */
export function repeated({ right }: Land, gap: number, part: (index: number) => Art): Art[] {
  const half = Math.ceil(right / gap);
  return steps(0, 2 * half + 1).map((i) => part(i).at((i - half) * gap, 0));
}

/** Repeats a drawing across the whole place at uneven gaps and in uneven sizes. */
export const spread = (land: Land, gap: number, part: (index: number) => Art): Art[] =>
  repeated(land, gap, (i) =>
    part(i)
      .scale(0.75 + 0.4 * noise(i, gap))
      .at((noise(i, gap + 1) - 0.5) * gap * 0.6, 0),
  );

/** Strews a drawing between the heights `low` and `high`, about one to each square of side `gap`. */
export const strewn = (land: Land, low: number, high: number, gap: number, part: (index: number) => Art): Art[] =>
  steps(low, high, gap).flatMap((y, row) =>
    repeated(land, gap, (i) =>
      part(i + row * 5).at((noise(i, row) - 0.5) * gap * 0.9, y + noise(i, row + 50) * Math.min(gap * 0.8, high - y)),
    ),
  );

/**
 * Stands the first of the drawings at the left edge and the next at the right edge, at least `inset` inside them, which
 * leaves the middle of a card free. A wide place takes further drawings in turn, evenly spaced between its edges.
 */
export function flanking({ width, left, zoom }: Land, inset: number, ...parts: readonly Art[]): Art[] {
  const isWide = width * zoom >= 700;
  const gaps = isWide ? Math.max(2, Math.round(width / 340)) : 1;
  // Small scenery leaves room to show more of it.
  const margin = inset + Math.min(44, Math.max(0, width - 460) * 0.2);
  return steps(0, gaps + 1).map((i) => cycle(parts, i).at(left + margin + (i * (width - 2 * margin)) / gaps, 0));
}

/**
 * Stands a drawing in the lower left corner, and its mirror image in the lower right. Small scenery leaves them large.
 */
export function corners({ left, right, bottom, zoom }: Land, part: Art): Art[] {
  const near = part.scale(Math.max(1, Math.min(1 / zoom, -bottom / 240)));
  return [near.at(left, bottom), near.flip().at(right, bottom)];
}

/** A range of round hills on y = 0, up to `height` high, with summits about `gap` apart. */
export function ridge({ left, right, seed }: Land, height: number, gap: number, colour: Colour): Art {
  const wave = (x: number, length: number) => Math.sin(2 * Math.PI * (x / length + noise(seed, length)));
  const crest = steps(left, right + 10, 10).map(
    (x): Point => [x, height * (0.6 + 0.26 * wave(x, gap) + 0.14 * wave(x, gap * 1.7))],
  );
  return poly([[left, -1], ...crest, [right + 10, -1]], colour);
}

/** A stripe across the whole place that hangs from y = 0 and ends in scallops, each `gap` wide. */
export function scallops({ left, width }: Land, height: number, gap: number, colour: Colour): Art {
  const bows = `q${gap / 2} ${gap * 0.55} ${gap} 0`.repeat(Math.ceil(width / gap) + 1);
  return fill(`M${Math.floor(left - gap / 3)} 0v${height}${bows}V0Z`, colour);
}
