import { Art, LINE } from './art';
import { boxOf, grown } from './box';
import drawings from './drawings.data.json';
import { type Colour, hex } from './palette';
import signs from './signs.data.json';
import sketches from './sketches.data.json';

/** The English name of a drawing (`automobile`) or its sign (`🚗`). */
export type Drawing = keyof typeof drawings | keyof typeof signs;

/** The name of a drawing of the second set, which has one colour. */
export type Sketch = keyof typeof sketches;

export interface Change {
  /** Shapes to leave out, by number. */
  without?: readonly number[];
  /** Colours to exchange: `{ '#f8312f': 'blue' }`. */
  swap?: Readonly<Record<string, Colour>>;
}

type Edges = readonly number[] | undefined;

/**
 * A drawing of the set, cut to its edges. `size` is its longer side.
 * Its shapes are filled in when the picture is rendered.
 */
export function draw(drawing: Drawing, size: number, { without = [], swap = {} }: Change = {}): Art {
  const name = (signs as Record<string, string>)[drawing] ?? drawing;
  const edges: Edges = (drawings as Record<string, number[]>)[name];
  if (!edges) throw new Error(`No drawing "${drawing}". Look for one with: npm run find ${drawing}`);
  const swaps = Object.entries(swap).flatMap(([from, to]) => [from.toLowerCase(), hex(to)]);
  const shapes = `<drawing name="${name}" without="${without}" swap="${swaps}"/>`;
  return placed(shapes, edges, size);
}

/**
 * A drawing of the second set, for what the first set lacks: furniture, tools, machines. `size` is its longer side.
 * It has its lines inside and outside.
 */
export function sketch(name: Sketch, size: number, colour: Colour = 'stone'): Art {
  const edges: Edges = sketches[name];
  if (!edges) throw new Error(`No sketch "${name}". Look for one with: npm run find ${name}`);
  const scale = scaleOf(edges, size);
  // The line also has to fill the gaps between the shapes, which grow with the size.
  const line = Math.max(LINE, 9.5 * scale);
  const width = ((2 * line) / scale).toFixed(1);
  const art = placed(`<sketch name="${name}" fill="${hex(colour)}" line="${width}"/>`, edges, size);
  return art.boxed(grown(art.box, line)).plain();
}

/** Puts the middle of the drawn part of a grid on the origin. */
function placed(shapes: string, edges: readonly number[], size: number): Art {
  const [left, top, width, height] = edges as [number, number, number, number];
  const scale = scaleOf(edges, size);
  const middle = `translate(${-(left + width / 2)} ${-(top + height / 2)})`;
  return new Art(
    boxOf(width * scale, height * scale),
    `<g transform="scale(${+scale.toFixed(4)}) ${middle}">${shapes}</g>`,
  );
}

const scaleOf = ([, , width = 1, height = 1]: readonly number[], size: number) => size / Math.max(width, height);
