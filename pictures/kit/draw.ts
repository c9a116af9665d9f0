import { Art, LINE } from './art';
import { boxOf, grown } from './box';
import drawings from './drawings.data.json';
import { outlineOf, type Reach } from './outline';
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

/**
 * A drawing of the set, cut to its edges. `size` is its longer side.
 * Its shapes are filled in when the picture is rendered.
 */
export function draw(drawing: Drawing, size: number, { without = [], swap = {} }: Change = {}): Art {
  const name = (signs as Record<string, string>)[drawing] ?? drawing;
  const swaps = Object.entries(swap).flatMap(([from, to]) => [from.toLowerCase(), hex(to)]);
  const shapes = `<drawing name="${name}" without="${without}" swap="${swaps}"/>`;
  return placed(shapes, reachIn(drawings, name), size);
}

/**
 * A drawing of the second set, for what the first set lacks: furniture, tools, machines. `size` is its longer side.
 * It has its lines inside and outside.
 */
export function sketch(name: Sketch, size: number, colour: Colour = 'stone'): Art {
  const reach = reachIn(sketches, name);
  const scale = scaleOf(reach, size);
  // The line also has to fill the gaps between the shapes, which grow with the size.
  const line = Math.max(LINE, 9.5 * scale);
  const width = ((2 * line) / scale).toFixed(1);
  const art = placed(`<sketch name="${name}" fill="${hex(colour)}" line="${width}"/>`, reach, size);
  return art.boxed(grown(art.box, line)).plain();
}

function reachIn(set: Readonly<Record<string, Reach>>, name: string): Reach {
  const reach = set[name];
  if (!reach) throw new Error(`No drawing "${name}". Look for one with: npm run find ${name}`);
  return reach;
}

/** Puts the middle of the drawn part of a grid on the origin. */
function placed(shapes: string, reach: Reach, size: number): Art {
  const [left = 0, right = 0, top = 0, bottom = 0] = reach;
  const [x, y, scale] = [(left + right) / 2, (top + bottom) / 2, scaleOf(reach, size)];
  const svg = `<g transform="scale(${+scale.toFixed(4)}) translate(${-x} ${-y})">${shapes}</g>`;
  const outline = outlineOf(reach).map(([px, py]) => [(px - x) * scale, (y - py) * scale] as const);
  return new Art(boxOf((right - left) * scale, (bottom - top) * scale), svg, 'thing', outline);
}

const scaleOf = ([left = 0, right = 1, top = 0, bottom = 1]: Reach, size: number) =>
  size / Math.max(right - left, bottom - top);
