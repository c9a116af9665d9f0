import { Art, LINE } from './art';
import data from './drawings.data.json';
import { type Colour, hex } from './palette';
import type { Sign } from './signs';
import sketches from './sketches.data.json';

/** The English name of a drawing (`automobile`) or its sign (`🚗`). */
export type Drawing = keyof typeof data | Sign;

const entries = data as unknown as Record<
  string,
  { sign: string; drawn?: string; box: [number, number, number, number] }
>;
const bySign = new Map(
  Object.entries(entries).flatMap(([name, e]) => [
    [e.sign, name],
    [e.sign.replaceAll('\uFE0F', ''), name],
  ]),
);

export interface Change {
  /** Shapes to leave out, by number. */
  without?: readonly number[];
  /** Colours to exchange: `{ '#f8312f': '#00a6ed' }`. */
  swap?: Record<string, string>;
}

/** A drawing of the set, cut to its edges. `size` is its longer side. The shapes themselves are filled in when the picture is rendered. */
export function draw(name: Drawing, size: number, { without = [], swap = {} }: Change = {}): Art {
  const key = name in entries ? name : bySign.get(name.replaceAll('\uFE0F', ''));
  if (key === undefined) throw new Error(`No drawing "${name}". Look for one with: npm run find ${name}`);
  const {
    drawn = key,
    box: [x, y, w, h],
  } = entries[key]!;
  const k = size / Math.max(w, h);
  return new Art(
    { left: (-w * k) / 2, right: (w * k) / 2, bottom: (-h * k) / 2, top: (h * k) / 2 },
    `<g transform="scale(${+k.toFixed(4)}) translate(${-(x + w / 2)} ${-(y + h / 2)})"><drawing name="${drawn}" without="${without}" swap="${Object.entries(swap).flat()}"/></g>`,
  );
}

export type Sketch = keyof typeof sketches;

/** A one-colour drawing of the second set, with its lines inside and outside, for what the first set lacks: furniture, tools, machines. `size` is its longer side. */
export function sketch(name: Sketch, size: number, colour: Colour = 'stone'): Art {
  const [x, y, w, h] = sketches[name] as [number, number, number, number],
    k = size / Math.max(w, h);
  // The line also has to fill the gaps between the shapes, which grow with the size.
  const half = Math.max(LINE, 9.5 * k);
  const box = {
    left: (-w * k) / 2 - half,
    right: (w * k) / 2 + half,
    bottom: (-h * k) / 2 - half,
    top: (h * k) / 2 + half,
  };
  return new Art(
    box,
    `<g transform="scale(${+k.toFixed(4)}) translate(${-(x + w / 2)} ${-(y + h / 2)})"><sketch name="${name}" fill="${hex(colour)}" line="${+((2 * half) / k).toFixed(1)}"/></g>`,
    'done',
  );
}
