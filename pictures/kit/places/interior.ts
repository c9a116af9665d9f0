/** The colour schemes, walls and floors of rooms. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { poly, stroke } from '../shapes';
import { steps } from '../steps';
import { above, band, below, block, coloured, type Land, type Place, repeated } from './land';

/** The colours of a room. */
export interface Scheme {
  readonly wall: Colour;
  /** A deeper tone of the wall, for panelling and fitted furniture. */
  readonly trim: Colour;
  /** A colour that stands out from the wall, for cloth. */
  readonly accent: Colour;
}

const schemes = {
  cream: { wall: '#FFEFD6', trim: '#F7D9B0', accent: '#9FD3C9' },
  mint: { wall: '#E4F4E0', trim: '#BCE0C4', accent: '#F7C2A0' },
  blue: { wall: '#E0F0FA', trim: '#B9D9EF', accent: '#FAD98E' },
  pink: { wall: '#FDE6E6', trim: '#F6C6CB', accent: '#AED3EC' },
  lilac: { wall: '#EEE8F9', trim: '#D3C8EC', accent: '#F7BFCB' },
} satisfies Record<string, Scheme>;

export const WOOD: Colour = '#E3BC92';
export const IVORY: Colour = '#FFFBF2';
export const STEEL: Colour = '#C3CBD9';

/** Makes a room in all the colour schemes, with `usual` as its default. `furnish` draws all but the bare wall. */
export const indoors = (
  usual: keyof typeof schemes,
  furnish: (land: Land, scheme: Scheme) => Art[],
): Place<keyof typeof schemes> =>
  coloured({ [usual]: schemes[usual], ...schemes }, (land, scheme) => [
    above(land, scheme.wall, lighter(scheme.wall, 0.25)),
    ...furnish(land, scheme),
  ]);

const skirting = (land: Land, floor: Colour) => [band(land, 0, 14, IVORY), band(land, -6, 6, darker(floor, 0.06))];

/** A floor of boards, with its skirting. */
export function floorboards(land: Land, colour: Colour = '#F1D5B0'): Art[] {
  const seam = mix(colour, 'wood', 0.13);
  return [
    below(land, lighter(colour, 0.2), colour),
    ...steps(44, 44 - land.bottom, 44).flatMap((down, row) => [
      band(land, -down, 2.5, seam),
      ...repeated(land, 230, () => block(((row * 87) % 230) - 115, -down, 2.5, 44, seam)),
    ]),
    ...skirting(land, colour),
  ];
}

/** A chequered floor in perspective, with its skirting. */
export function floorTiles(land: Land, colour: Colour): Art[] {
  const half = Math.ceil(land.right / 70);
  const corner = (column: number, down: number) => [column * 70 * (1 + down / 520), -down] as const;
  const tiles = steps(0, -land.bottom, 48).flatMap((down, row) =>
    steps(-half - (row % 2), half, 2).map((i) =>
      poly(
        [corner(i, down), corner(i + 1, down), corner(i + 1, down + 48), corner(i, down + 48)],
        lighter(colour, 0.42),
      ),
    ),
  );
  return [below(land, lighter(colour, 0.66), lighter(colour, 0.66)), ...tiles, ...skirting(land, lighter(colour, 0.3))];
}

/** Panelling on the foot of the wall. */
export const panelling = (land: Land, height: number, colour: Colour): Art[] => [
  band(land, 0, height, colour),
  ...repeated(land, 84, () => block(0, 28, 64, height - 44, lighter(colour, 0.25), 5)),
  band(land, height, 9, IVORY),
];

/** Tiles on the foot of the wall, `rows` of them, each 40 high. */
export const wallTiles = (land: Land, rows: number, colour: Colour): Art[] => [
  band(land, 0, rows * 40, lighter(colour, 0.45)),
  ...steps(1, rows).map((row) => band(land, row * 40, 2.5, IVORY)),
  ...repeated(land, 40, () => block(0, 0, 2.5, rows * 40, IVORY)),
  band(land, rows * 40, 10, colour),
];

/** Striped wallpaper. */
export const stripes = (land: Land, { wall }: Scheme): Art[] =>
  repeated(land, 64, () => block(0, 0, 28, land.top, lighter(wall, 0.42)));

/** The moulding under the ceiling. */
export const cornice = (land: Land, colour: Colour): Art[] => [
  band(land, land.top - 30, 30, IVORY),
  band(land, land.top - 20, 20, colour),
  stroke(`M${land.left} 0H${land.right}`, 6, IVORY, { dash: [0.1, 20] }).at(0, land.top - 11),
];
