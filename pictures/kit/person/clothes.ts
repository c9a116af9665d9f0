/** The cut and the colours of each kind of clothes. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import type { Figure } from './figure';
import type { Clothes } from './options';
import { edgeOf, ellipse, mirrored } from './pen';

/** What a figure wears, as arms, legs and trunk need to know it. */
interface Outfit {
  /** The colour of trunk and sleeves. */
  cloth: Colour;
  /** The colour of the trousers. */
  lower: Colour;
  sleeves: 'none' | 'short' | 'long' | 'wide';
  trousers: 'none' | 'short' | 'long';
  shoes: Colour;
  cuffs?: Colour;
  gloves?: Colour;
  /** `length` counts in bones of the leg: 1 ends at the knee, 2 at the ankle. `flare` widens the hem on each side. */
  skirt?: { length: number; flare: number; colour: Colour; trim: Colour };
  /** Bands right round the trunk: their height as a share of the trunk from the top, their width and their colour. */
  bands?: readonly (readonly [share: number, width: number, colour: Colour])[];
  /** Draws collar, buttons and pockets, which move forwards in a side view. */
  front?: () => readonly Art[];
}

const outfits: Record<Clothes, (figure: Figure) => Partial<Outfit>> = {
  none: ({ ears, skin, skinShade, muzzle, trunk, hip }) => ({
    cloth: ears === 'wool' ? 'white' : skin,
    lower: ears === 'wool' ? 'white' : skin,
    sleeves: 'none',
    trousers: 'none',
    shoes: ears === 'wool' ? 'coal' : skinShade,
    front: () => (ears === 'wool' ? wool : [ellipse(0, trunk * 0.58, hip * 0.64, trunk * 0.4, muzzle)]),
  }),
  trunks: (figure) => ({
    cloth: figure.second,
    sleeves: 'short',
    trousers: 'short',
    shoes: figure.skin,
    bands: [0.3, 0.52, 0.74].map((share) => [share, figure.trunk / 11, 'white']),
    front: () => neckline({ ...figure, colour: figure.second }),
  }),
  shirt: (figure) => ({
    sleeves: figure.child ? 'short' : 'long',
    front: () => [...collar(figure, lighter(figure.colour, 0.6)), ...buttons(figure, lighter(figure.colour, 0.6))],
  }),
  jumper: (figure) => ({ bands: [[0.96, 4, darker(figure.colour, 0.14)]], front: () => neckline(figure) }),
  shorts: (figure) => ({ sleeves: 'short', trousers: 'short', front: () => neckline(figure) }),
  vest: (figure) => ({ sleeves: 'none', trousers: figure.child ? 'short' : 'long', front: () => neckline(figure) }),
  pyjamas: (figure) => ({
    shoes: figure.skin,
    cuffs: 'white',
    front: () => [...collar(figure, 'white'), ...buttons(figure, 'white')],
  }),
  dungarees: (figure) => ({
    shoes: 'bark',
    bands: [[0.84, figure.trunk * 0.34, figure.second]],
    front: () => [
      ...neckline(figure),
      mirrored(stroke(`M11 2L9 ${figure.trunk * 0.4}`, 4, figure.second)),
      rect(23, figure.trunk * 0.4, figure.second, 3).at(0, -figure.trunk * 0.55),
      mirrored(ellipse(8, figure.trunk * 0.42, 1.8, 1.8, 'gold')),
    ],
  }),
  dress: (figure) => ({
    ...skirted(figure, figure.child ? 0.9 : 1.2, figure.child ? 9 : 12),
    sleeves: 'short',
    bands: [[0.6, 5, darker(figure.colour, 0.22)]],
    front: () => (figure.child ? [mirrored(ellipse(5.5, 5, 6, 4.5, 'white'))] : neckline(figure)),
  }),
  skirt: (figure) => ({
    ...skirted({ ...figure, colour: figure.second }, 1.2, 4),
    bands: [[0.82, figure.trunk * 0.42, figure.second]],
    front: () => collar(figure, figure.colour === 'white' ? 'lilac' : 'white'),
  }),
  gown: (figure) => ({
    ...skirted(figure, 1.98, 24),
    sleeves: 'short',
    bands: [[0.6, 5, figure.colour === 'white' ? 'pink' : darker(figure.colour, 0.2)]],
    front: () => neckline(figure),
  }),
  robe: ({ colour, second, trunk, skinShade }) => ({
    sleeves: 'wide',
    lower: colour,
    cuffs: second,
    skirt: { length: 1.9, flare: 10, colour, trim: second },
    bands: [[0.62, trunk * 0.17, second]],
    front: () => [fill('M-8 -1H8L0 11Z', skinShade), stroke(`M-9 1L0 13M9 1L-7 ${trunk * 0.5}`, 4, second)],
  }),
  suit: (figure) => ({ shoes: 'night', cuffs: 'white', front: () => lapels(figure, 'white') }),
  coat: (figure) => ({
    skirt: { length: 0.8, flare: 3, colour: figure.colour, trim: darker(figure.colour, 0.1) },
    front: () => [...lapels(figure, figure.second), ...pockets(figure, 0.8)],
  }),
  uniform: (figure) => ({
    bands: [[0.9, 6, 'coal']],
    front: () => [
      ...pockets(figure, 0.36),
      ...collar(figure, darker(figure.colour, 0.2)),
      ...buttons(figure, 'gold'),
      ...buckle(figure, 0.9),
    ],
  }),
  furs: (figure) => ({
    cuffs: 'white',
    bands: [
      [1, 8, 'white'],
      [0.72, 8, 'coal'],
    ],
    front: () => [stroke(`M0 4V${figure.trunk}`, 7, 'white'), ...buckle(figure, 0.72)],
  }),
  spacesuit: ({ trunk }) => ({
    shoes: 'orange',
    cuffs: 'lilac',
    gloves: 'orange',
    bands: [[0.92, 6, 'lilac']],
    front: () => [
      rect(22, 16, 'stone', 3).at(0, -trunk * 0.5),
      ...(['red', 'yellow', 'cyan'] as const).map((light, i) => ellipse(6 * i - 6, trunk * 0.5, 2.2, 2.2, light)),
    ],
  }),
};

export const outfitOf = (figure: Figure): Outfit => ({
  cloth: figure.colour,
  lower: figure.second,
  sleeves: 'long',
  trousers: 'long',
  shoes: figure.child ? 'coal' : 'bark',
  ...outfits[figure.clothes](figure),
});

const skirted = ({ colour }: Figure, length: number, flare: number): Partial<Outfit> => ({
  trousers: 'none',
  shoes: darker(colour, 0.35),
  skirt: { length, flare, colour, trim: colour === 'white' ? 'lilac' : lighter(colour, 0.45) },
});

const wool = [-1, 1].flatMap((side) => [6, 18, 30].map((y) => ellipse(side * (y === 18 ? 14 : 11), y, 9, 9, 'white')));

const neckline = ({ colour, skinShade }: Figure) => [
  fill('M-8 -1Q0 13 8 -1Z', skinShade),
  stroke('M-8.5 0.5Q0 13 8.5 0.5', 2.4, darker(colour, 0.2)),
];

const collar = ({ skinShade }: Figure, colour: Colour) => [
  fill('M-7 -1H7L0 8Z', skinShade),
  mirrored(fill('M0.5 7.5L7 -0.5L11.5 2L7 11.5Z', colour, 1.5)),
];

const buttons = ({ trunk }: Figure, colour: Colour) =>
  [0.36, 0.54, 0.72].map((share) => ellipse(0, trunk * share, 1.6, 1.6, colour));

const pockets = ({ colour, trunk, shoulder }: Figure, share: number) => [
  mirrored(rect(8, 7, darker(colour, 0.14), 2).at(shoulder * 0.44, -trunk * share)),
];

const buckle = ({ trunk }: Figure, share: number) =>
  [rect(11, 9, 'gold', 2), rect(5.5, 4, 'coal', 1)].map((art) => art.at(0, -trunk * share));

function lapels({ colour, trunk }: Figure, shirt: Colour): readonly Art[] {
  const button = trunk * 0.55;
  return [
    fill(`M-9 0H9L0 ${button}Z`, shirt),
    mirrored(fill(`M8 0L13 3L10 ${button * 0.4}L12 ${button * 0.5}L0 ${button + 2}Z`, darker(colour, 0.2))),
    stroke(`M0 ${button}V${trunk + 1}`, 1.5, edgeOf(colour)),
    ellipse(3.5, trunk * 0.7, 1.6, 1.6, edgeOf(colour)),
  ];
}
