/**
 * The helpers that props are built with. A prop is drawn on a grid of its own and then scaled to the size asked for.
 * All coordinates here are those of SVG path strings: **y points down**.
 */
import { Art, type Spots } from '../art';
import { type Point, union } from '../box';
import type { Colour } from '../palette';
import { oval, rect } from '../shapes';
import { frame, group, melt } from '../together';

/** One part of a prop, with an outline of its own. The shapes of a list share one outline. */
export type Part = Art | readonly Art[];

/** A rectangle given by its upper left corner and its size. `radius` rounds the corners. Default: 0. */
export const block = (left: number, top: number, width: number, height: number, colour: Colour, radius = 0): Art =>
  rect(width, height, colour, radius).at(left + width / 2, -top - height / 2);

/** An ellipse given by its middle and its diameters. */
export const ellipse = (x: number, y: number, width: number, height: number, colour: Colour): Art =>
  oval(width, height, colour).at(x, -y);

/** A circle given by its middle and its diameter. */
export const dot = (x: number, y: number, size: number, colour: Colour): Art => ellipse(x, y, size, size, colour);

/** A shape and its mirror image. */
export const mirrored = (shape: Art): Art[] => [shape, shape.flip()];

/** Shapes that only some states of a prop show. Hidden, they still take their room, so all states have one box. */
export function when(shown: boolean, ...shapes: readonly Art[]): Art {
  const art = group(...shapes);
  return shown ? art : new Art(art.box, { type: 'group', bounds: art.box, children: [] }, art.kind, art.hull);
}

/** Scales the parts of a prop, outlines each, and centres the whole on the origin. The last part is in front. */
export const assemble = (scale: number, parts: readonly Part[], spots: Spots = {}): Art =>
  outlined(scale, parts).withSpots(scaledSpots(scale, spots)).centre();

/** The options of a prop that holds something. */
export interface HolderOptions {
  /**
   * A drawing to put in, at its own size. One that sticks out makes the picture larger, so line up such looks with
   * `states`. Default: none.
   */
  content?: Art;
  /** Draws only the layer behind or in front of what is held, in the box of the whole. Default: both layers. */
  only?: 'back' | 'front';
}

interface Layers {
  back: readonly Part[];
  front: readonly Part[];
  /** The content stands on the spot `inside`. */
  spots: Spots & { inside: Point };
  /**
   * For a thing that stands on the floor: its width there, as a fraction of its widest part. Default: it hangs or lies.
   */
  stands?: number;
}

/** Like `assemble`, for a prop with content between two layers. The content has no say in where the middle is. */
export function holder(scale: number, layers: Layers, { content, only }: HolderOptions): Art {
  const [back, front] = [outlined(scale, layers.back), outlined(scale, layers.front)];
  const spots = scaledSpots(scale, layers.spots);
  const { left, right, bottom, top } = union([back.box, front.box]);
  const [x, y] = spots.inside!;
  const held = content?.ink().centre();
  const layered = group(
    when(only !== 'front', back, ...(held ? [held.at(x, y + held.height / 2)] : [])),
    when(only !== 'back', front),
  ).withSpots(spots);
  const share = only === 'front' ? undefined : layers.stands;
  return (share ? layered.standing({ share, on: group(back, front) }) : layered).at(
    -(left + right) / 2,
    -(bottom + top) / 2,
  );
}

/**
 * A flat surface round the origin that shows a drawing, cut at its edges. The drawing is shrunk by the prop's `scale`,
 * so that it ends up at its own size.
 */
export const surface = (scale: number, width: number, height: number, colour: Colour, content?: Art): Art =>
  content
    ? frame(width, height, rect(width, height, colour).plain(), unscaled(scale, content)).rounded(5)
    : rect(width, height, colour, 5).plain();

/** A drawing, centred on the origin, that has its own size again once the prop is scaled by `scale`. */
export const unscaled = (scale: number, content: Art): Art =>
  content
    .ink()
    .centre()
    .scale(1 / scale);

const outlined = (scale: number, parts: readonly Part[]): Art =>
  group(...parts.map((part) => (part instanceof Art ? part : melt(...part)).scale(scale).ink()));

const scaledSpots = (scale: number, spots: Spots): Spots =>
  Object.fromEntries(Object.entries(spots).map(([name, [x, y]]) => [name, [x * scale, -y * scale]]));
