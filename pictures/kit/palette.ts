/** The game's palette. Things are drawn in the bright colours and places in the pale ones, so that things stand out. */
export const colours = {
  // lines, writing
  ink: '#402A32',
  white: '#FFFFFF',
  paper: '#FFF7E6',
  // things
  red: '#F8312F',
  crimson: '#CA0B4A',
  orange: '#FF822D',
  amber: '#FFB02E',
  yellow: '#FCD53F',
  lemon: '#FFF478',
  lime: '#86D72F',
  green: '#00C267',
  leaf: '#44911B',
  teal: '#008463',
  cyan: '#26C9FC',
  blue: '#00A6ED',
  navy: '#0074BA',
  purple: '#8D65C5',
  plum: '#533566',
  night: '#321B41',
  pink: '#FF7EB6',
  rose: '#F92F60',
  tan: '#F3AD61',
  wood: '#A56953',
  bark: '#7D4533',
  gold: '#F9C23C',
  coal: '#3A3340',
  stone: '#7A7583',
  grey: '#9B9B9B',
  silver: '#D3D3D3',
  smoke: '#EDEAF0',
  lilac: '#CDC4D6',
  // people
  skin: '#FFD7C2',
  skinShade: '#F2B99F',
  blush: '#FFA8A0',
  hair: '#3B2730',
  hairGrey: '#B9B4C0',
  brownHair: '#7D4533',
  // places
  sky: '#CFEFFF',
  skyLow: '#EAF9FF',
  dusk: '#3D3B74',
  duskLow: '#6A62A8',
  meadow: '#BDE59A',
  meadowDeep: '#97CF76',
  sand: '#FBE3B4',
  sandDeep: '#EFCB8C',
  sea: '#8EDBF7',
  seaDeep: '#5CC2EA',
  ice: '#DDF5FF',
  road: '#A9A3B5',
  roadDeep: '#8F889E',
  wall: '#FFE6C7',
  wallBlue: '#D6EAF5',
  wallGreen: '#DDF0D2',
  wallPink: '#FBDCE0',
  floor: '#E6BD90',
  floorDeep: '#D3A473',
  board: '#3F7F68',
  snow: '#F6FBFF',
} as const;

/**
 * The name of a colour of the palette (`'red'`, see pictures/kit/palette.ts), or a six-digit hex code (`'#F8312F'`).
 */
export type Colour = keyof typeof colours | `#${string}`;

/** A colour as `#RRGGBB`. Throws if the palette has no colour of that name: the renderer would draw it black. */
export function hex(colour: Colour): string {
  const code = isHex(colour) ? colour : colours[colour];
  if (!code) throw new Error(`No colour "${colour}". The palette has: ${Object.keys(colours).join(', ')}`);
  return code;
}

const isHex = (colour: Colour): colour is `#${string}` => colour.startsWith('#');

/** A colour's red, green and blue, each from 0 to 255. */
export const channelsOf = (colour: Colour): number[] =>
  [1, 3, 5].map((start) => Number.parseInt(hex(colour).slice(start, start + 2), 16));

/** Mixes two colours. `share` is the share of `b`: 0 gives `a`, 1 gives `b`. */
export function mix(a: Colour, b: Colour, share: number): Colour {
  const other = channelsOf(b);
  const mixed = channelsOf(a).map((value, i) => Math.round(value + (other[i]! - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** A colour mixed with dark purple, for shadows and edges. `share` runs from 0 (unchanged) to 1. Default: 0.18. */
export const darker = (colour: Colour, share = 0.18): Colour => mix(colour, 'night', share);
/** A colour mixed with white, for highlights. `share` runs from 0 (unchanged) to 1 (white). Default: 0.35. */
export const lighter = (colour: Colour, share = 0.35): Colour => mix(colour, 'white', share);
