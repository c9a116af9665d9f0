/** The two sets of ready-made drawings: coloured (`draw`) and in one colour (`sketch`). */
import { Art, LINE } from './art';
import { type Box, grown } from './box';
import type { Content } from './content';
import drawings from './drawings.data.json';
import { grips } from './grips';
import { type Extents, hullOf } from './hull';
import type { Colour } from './palette';
import signs from './signs.data.json';
import sketches from './sketches.data.json';

/**
 * A drawing of the coloured set: its emoji (`'🚗'`) or its English name (`'automobile'`). Search with `npm run find`.
 */
export type Drawing = keyof typeof drawings | keyof typeof signs;

/** The name of a drawing of the one-colour set (`'sofa'`). Search with `npm run find`. */
export type Sketch = keyof typeof sketches;

export interface DrawOptions {
  /** Shapes to leave out, by their index in the drawing: 0 is the one at the back. The box stays that of the whole. */
  without?: readonly number[];
  /** Colours to replace, by the hex code that the drawing uses: `{ '#f8312f': 'blue' }`. */
  swap?: Readonly<Record<string, Colour>>;
}

/** The drawings that stand on the ground, with their width there as a fraction of the whole. */
const standing = new Map(
  Object.entries({
    0.9: `automobile taxi sport-utility-vehicle police-car ambulance fire-engine minibus bus delivery-truck tractor
      articulated-lorry pickup-truck racing-car motorcycle motor-scooter bicycle shopping-cart carousel-horse house
      house-with-garden castle school hospital tent fountain rock wrapped-gift`,
    0.75: 'teddy-bear luggage wastebasket',
    0.45: 'mushroom potted-plant cactus christmas-tree evergreen-tree deciduous-tree palm-tree',
  }).flatMap(([share, names]) => names.split(/\s+/).map((name) => [name, Number(share)] as const)),
);
/** Smaller ones are toys, or signs on a button. */
const SMALLEST_STANDING = 100;

/**
 * A ready-made drawing of the coloured set, centred on the origin. `size` is its longer side, in design units. What has
 * a handle or a stem has it at the spot `grip`.
 *
 * @example draw('🚗', 150, { swap: { '#f8312f': 'blue' } })
 */
export function draw(drawing: Drawing, size: number, { without = [], swap = {} }: DrawOptions = {}): Art {
  const name = (signs as Record<string, string>)[drawing] ?? drawing;
  const art = fitted(extentsIn(drawings, name), size, (bounds) => ({ type: 'drawing', bounds, name, without, swap }));
  const grip = grips[drawing]?.at;
  const share = size < SMALLEST_STANDING ? undefined : standing.get(name);
  const placed = share ? art.standing({ share }) : art;
  return grip ? placed.withSpots({ grip: [(grip[0] * size) / 100, (grip[1] * size) / 100] }) : placed;
}

/**
 * A ready-made drawing of the one-colour set, for what `draw` lacks: furniture, tools, machines. It is centred on the
 * origin and comes inked, with lines between its shapes too. `size` is its longer side without the outline.
 *
 * @param colour Default: `'stone'`.
 * @example sketch('sofa', 240, 'rose')
 */
export function sketch(name: Sketch, size: number, colour: Colour = 'stone'): Art {
  const extents = extentsIn(sketches, name);
  // The outline also has to fill the gaps between the shapes, which grow with the size.
  const width = Math.max(LINE, 9.5 * scaleOf(extents, size));
  const art = fitted(extents, size, (bounds) => ({ type: 'sketch', bounds, name, colour })).ink('ink', width);
  return art.boxed(art.box);
}

function extentsIn(set: Readonly<Record<string, Extents>>, name: string): Extents {
  const extents = set[name];
  if (!extents) throw new Error(`No drawing "${name}". Look for one with: npm run find ${name}`);
  return extents;
}

/** Centres and scales a drawing of a set. Its extents are in the units of the set's grid, where y points down. */
function fitted(extents: Extents, size: number, content: (bounds: Box) => Content): Art {
  const [left = 0, right = 0, top = 0, bottom = 0] = extents;
  const box = { left, right, top: -top, bottom: -bottom };
  const hull = hullOf(extents).map(([x, y]) => [x, -y] as const);
  // The extents are measured in pixels, so a faint edge may lie just outside them.
  const bounds = grown(box, (right - left) / 50);
  return new Art(box, content(bounds), 'thing', hull).centre().scale(scaleOf(extents, size));
}

const scaleOf = ([left = 0, right = 1, top = 0, bottom = 1]: Extents, size: number) =>
  size / Math.max(right - left, bottom - top);
