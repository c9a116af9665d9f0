/** `place`, which draws any of the backdrops at any size. */
import type { Art } from '../art';
import { frame, melt } from '../together';
import { card } from './card';
import * as country from './country';
import * as heavens from './heavens';
import * as home from './home';
import type { Land, Place } from './land';
import * as overhead from './overhead';
import * as town from './town';
import * as venues from './venues';
import * as waters from './waters';
import * as wilds from './wilds';
import * as workplaces from './workplaces';

const places = { ...country, ...waters, ...wilds, ...heavens, ...town, ...overhead, ...home, ...workplaces, ...venues };

/** The name of a backdrop that `place` draws. `npm run gallery -- place` shows them all. */
export type PlaceKind = keyof typeof places;

/** The names of all backdrops. */
export const placeKinds = Object.keys(places) as readonly PlaceKind[];

/** The colourings in which a kind of place comes. */
export type Colouring<Kind extends PlaceKind> = keyof (typeof places)[Kind] & string;

export interface PlaceOptions<Kind extends PlaceKind> {
  /**
   * The share of the height that the ground takes, from below. Default: 0.32. The horizon lies at y = height × (ground
   * - 0.5). In `road` and `carPark`, which are seen from above, the ground is the roadway across the middle.
   */
  ground?: number;
  /** The time of day, the season or the colour scheme. Default: the place's first, which is mostly `'day'` outdoors. */
  colouring?: Colouring<Kind>;
}

/** Places of water or air, on which nothing stands. */
const GROUNDLESS: readonly PlaceKind[] = ['sea', 'pond', 'sky', 'space'];

/** The height above the horizon, and the width, that scenery needs at its natural size. In design units. */
const NEEDED = { height: 400, width: 440 };

/**
 * A backdrop to put things in, centred on the origin and without an outline. Wrap it in `card` to give it an edge. A
 * wide place gets more scenery; under a low sky or ceiling the scenery is smaller.
 *
 * Its spot `ground` tells how high its ground reaches. Above that, and on water, nothing casts a shadow.
 *
 * @param options A number is short for `{ ground }`.
 * @example card(place('beach', 510, 690, 0.4))
 * @example place('forest', 2000, 1136, { colouring: 'autumn' })
 */
export function place<Kind extends PlaceKind>(
  kind: Kind,
  width: number,
  height: number,
  options: number | PlaceOptions<Kind> = {},
): Art {
  const { ground = 0.32, colouring = colouringsOf(kind)[0]! } =
    typeof options === 'number' ? { ground: options } : options;
  const [above, below] = [height * (1 - ground), height * ground];
  const zoom = Math.min(Math.max(above / NEEDED.height, 0.5), width / NEEDED.width, Math.max(1.1, height / 800));
  const right = width / 2 / zoom;
  const seed = [...kind].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const land: Land = { width: 2 * right, left: -right, right, top: above / zoom, bottom: -below / zoom, zoom, seed };
  const colourings: Place<string> = places[kind];
  return melt(...colourings[colouring]!(land))
    .scale(zoom)
    .at(0, below - height / 2)
    .crop(width, height)
    .plain()
    .withSpots({ ground: [0, GROUNDLESS.includes(kind) ? -height / 2 : below - height / 2] });
}

/**
 * A place on the full card, 510 × 820, which a level shows at y = -40. With the default ground, the horizon then lies
 * at y = -188 in the level.
 *
 * @param fixed Things that are drawn into the card, placed from its middle and cut at its edge.
 * @example placeCard('kitchen', { colouring: 'mint', ground: 0.4 }, table(300, 140).at(0, -200))
 */
export const placeCard = <Kind extends PlaceKind>(
  kind: Kind,
  options: number | PlaceOptions<Kind> = {},
  ...fixed: readonly Art[]
): Art => card(frame(510, 820, place(kind, 510, 820, options), ...fixed));

/** The colourings of a place, the default first. */
export const colouringsOf = <Kind extends PlaceKind>(kind: Kind) => Object.keys(places[kind]) as Colouring<Kind>[];
