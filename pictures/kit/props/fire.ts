/** Flames and things that burn. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { group, melt } from '../together';
import { assemble, block, ellipse, when } from './assemble';

/** A flame 100 high whose foot is on the origin. */
const smallFlame = (): Art =>
  group(
    fill('M0 0C-44 0 -38 -46 -16 -66Q-2 -80 2 -100C40 -66 50 0 0 0Z', 'orange'),
    fill('M0 -5C-28 -5 -24 -34 -10 -48Q0 -58 3 -70C26 -46 32 -5 0 -5Z', 'yellow'),
    ellipse(0, -19, 20, 26, 'paper'),
  );

/** A fire with three tongues, 200 high, whose foot is on the origin. */
const blaze = (): Art =>
  group(
    fill(
      'M0 0C-76 0 -94 -66 -62 -132Q-56 -110 -40 -102C-48 -146 -14 -166 2 -200C10 -168 44 -152 42 -112Q56 -120 60 -142C98 -76 80 0 0 0Z',
      '#FF5A2B',
    ),
    fill(
      'M0 -4C-56 -4 -66 -46 -50 -84Q-40 -68 -26 -66C-32 -100 -8 -118 2 -144C10 -116 32 -104 28 -72Q42 -76 48 -92C68 -50 56 -4 0 -4Z',
      'amber',
    ),
    fill('M0 -6C-40 -6 -32 -44 -14 -60Q-2 -72 2 -86C32 -56 42 -6 0 -6Z', 'lemon'),
  );

/** A flame with one tongue, or with three if `wild`. Default: one. */
export const flame = (height: number, { wild = false }: { wild?: boolean } = {}): Art =>
  wild ? assemble(height / 200, [blaze()]) : assemble(height / 100, [smallFlame()]);

export interface FireOptions {
  /** Lights the flame. The picture has room for it either way. */
  on?: boolean;
}

/** A camp fire on crossed logs, about as high as wide. `on` defaults to true. Spot: `flame`, the flame's foot. */
export function campFire(width: number, { on = true }: FireOptions = {}): Art {
  const log = group(
    rect(170, 30, 'wood', 14),
    stroke('M-56 -4H-16M4 6H40', 3.5, 'bark'),
    ellipse(74, 0, 24, 30, 'tan'),
    ellipse(74, 0, 9, 13, 'wood'),
  );
  const stones = [-80, 80, -42, 42, 0].map((x) => {
    const y = 44 - (x * x) / 700;
    return [ellipse(x, y, 40, 26, 'grey'), ellipse(x - 3, y - 4, 28, 14, 'silver')];
  });
  return assemble(
    width / 200,
    [when(on, blaze().scale(0.82).at(0, -8)), log.turn(14).flip().at(0, -8), log.turn(14).at(0, -8), ...stones],
    { flame: [0, 0] },
  );
}

export interface CandleOptions extends FireOptions {
  /** How much of the wax is left, from 0 to 1. Default: 1. */
  level?: number;
  /** Default: `'red'`. */
  colour?: Colour;
}

/** A candle on a dish; `height` includes the flame. `on` defaults to true. Spot: `flame`, the flame's foot. */
export function candle(height: number, { on = true, level = 1, colour = 'red' }: CandleOptions = {}): Art {
  const top = -26 - 90 * level;
  const parts = [
    when(false, block(-20, -184, 40, 184, colour)),
    when(
      on,
      smallFlame()
        .scale(0.56)
        .at(0, 10 - top),
    ),
    stroke(`M0 ${top}v-15`, 4, 'ink').plain(),
    [
      block(-21, top, 42, 4 - top, colour, 6),
      block(10, top + 6, 11, -2 - top, darker(colour, 0.15)),
      fill(
        `M-21 ${top + 6}q0 -6 6 -6h30q6 0 6 6v6a7 7 0 0 1 -14 0a6 6 0 0 0 -12 0v6a8 8 0 0 1 -16 0Z`,
        lighter(colour, 0.5),
      ),
    ],
    [fill('M-42 2H42Q36 16 20 16H-20Q-36 16 -42 2Z', 'amber'), block(-46, -2, 92, 8, 'yellow', 4)],
  ];
  return assemble(height / 200, parts, { flame: [0, top - 10] });
}

/** An upright match 100 long, round the origin. */
const matchstick = (head: Colour): Art[] => [
  group(block(-4.5, -40, 9, 90, 'sand', 2), block(1.5, -36, 3, 86, 'tan')),
  group(ellipse(0, -39, 15, 22, head), ellipse(-2.5, -43, 4, 7, lighter(head, 0.55))),
];

export interface MatchOptions extends FireOptions {
  /** Blackens the head. Default: false. */
  burnt?: boolean;
}

/**
 * An upright match, head up. Without the option `on` its box is tight, for laying figures. With `on`, true or false,
 * there is room for the flame above, and as much below. Spot: `head`.
 */
export function match(length: number, { on, burnt = false }: MatchOptions = {}): Art {
  const fire = smallFlame().scale(0.56).at(0, 24);
  const room = on === undefined ? [] : [when(on, fire), when(false, fire.turn(180))];
  return assemble(length / 100, [...room, matchstick(burnt || on ? 'coal' : 'red')], { head: [0, -39] });
}

/** The places of the seven matches of a digit (y down), and the turn of each. */
const segments = {
  top: [0, -116, 90],
  upperLeft: [-58, -58, 0],
  upperRight: [58, -58, 0],
  middle: [0, 0, 90],
  lowerLeft: [-58, 58, 0],
  lowerRight: [58, 58, 0],
  bottom: [0, 116, 90],
} as const;

/** The name of one of the seven matches of a `matchDigit`. */
export type Segment = keyof typeof segments;

/** For each digit from 0 to 9, the matches that it lacks. */
const gaps: readonly (readonly Segment[])[] = [
  ['middle'],
  ['top', 'upperLeft', 'middle', 'lowerLeft', 'bottom'],
  ['upperLeft', 'lowerRight'],
  ['upperLeft', 'lowerLeft'],
  ['top', 'lowerLeft', 'bottom'],
  ['upperRight', 'lowerLeft'],
  ['upperRight'],
  ['upperLeft', 'middle', 'lowerLeft', 'bottom'],
  [],
  ['lowerLeft'],
];

/**
 * A digit from 0 to 9 laid with matches of this `length`. All digits have one box, and a spot for each of the seven
 * places. `without` leaves matches out, for those that the player moves. Default: none.
 */
export function matchDigit(
  length: number,
  digit: number,
  { without = [] }: { without?: readonly Segment[] } = {},
): Art {
  const lacking = gaps[digit];
  if (!lacking) throw new Error(`${digit} is no digit from 0 to 9`);
  const hidden = new Set<string>([...lacking, ...without]);
  const places = Object.entries(segments);
  return assemble(
    length / 100,
    places.map(([name, [x, y, turn]]) =>
      when(
        !hidden.has(name),
        melt(...matchstick('red'))
          .turn(turn)
          .at(x, -y),
      ),
    ),
    Object.fromEntries(places.map(([name, [x, y]]) => [name, [x, y]])),
  );
}
