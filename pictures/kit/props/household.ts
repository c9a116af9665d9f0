/** Things about the house: clock, books, towel and cloths. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { word } from '../text';
import { group, melt } from '../together';
import { assemble, block, dot, ellipse, when } from './assemble';

export interface ClockOptions {
  /** The time shown, as hours and minutes. Default: `[10, 10]`. */
  time?: readonly [hours: number, minutes: number];
  /**
   * Draws only the face or one hand, in the box of the whole: a hand's node then turns about the axle. Default: all.
   */
  only?: 'face' | 'hourHand' | 'minuteHand';
  /** The colour of the rim. Default: `'red'`. */
  colour?: Colour;
}

/** A round wall clock with numbers. */
export function clock(
  size: number,
  { time: [hours, minutes] = [10, 10], only, colour = 'red' }: ClockOptions = {},
): Art {
  const shows = (part: ClockOptions['only']) => only === undefined || only === part;
  const numbers = steps(1, 13).map((hour) => {
    const angle = (hour * Math.PI) / 6;
    return word(String(hour), hour % 3 ? 19 : 26).at(66 * Math.sin(angle), 66 * Math.cos(angle) + 1);
  });
  const hand = (length: number, width: number, tone: Colour, degrees: number) =>
    stroke(`M0 8V${-length}`, width, tone).turn(degrees);
  return assemble(size / 200, [
    when(shows('face'), dot(0, 0, 200, colour), stroke('M-82 -40A91 91 0 0 1 -40 -82', 6, lighter(colour, 0.55))),
    when(shows('face'), dot(0, 0, 164, 'white'), ...numbers),
    when(shows('hourHand'), hand(34, 11, 'ink', hours * 30 + minutes / 2)).plain(),
    when(shows('minuteHand'), hand(52, 7, 'navy', minutes * 6), dot(0, 0, 16, 'navy'), dot(0, 0, 7, 'gold')).plain(),
  ]);
}

const covers = ['red', 'blue', 'amber', 'green', 'purple', 'pink', 'cyan'] as const;

/** Upright books side by side, each 26 wide and up to 90 high, standing on y = 0. */
const spines = (count: number, first: number): Art[] =>
  steps(0, count).map((i) => {
    const colour = covers[(first + i) % covers.length]!;
    const height = 90 - (((first + i) * 3) % 4) * 7;
    return group(
      block(-12, -height, 24, height, colour, 3),
      block(-12, 10 - height, 24, 6, lighter(colour, 0.65)),
      block(-12, -15, 24, 6, darker(colour, 0.2)),
      block(-4, 25 - height, 8, 22, lighter(colour, 0.65), 3),
    ).at((i - (count - 1) / 2) * 26, 0);
  });

/** A row of upright books of several colours. `first` picks the colour and height to begin with. Default: 0. */
export const books = (height: number, count: number, { first = 0 }: { first?: number } = {}): Art =>
  assemble(height / 90, spines(count, first));

export interface BookcaseOptions {
  /** The number of books on each shelf, from the top: 0 to 7, from the left. Default: `[7, 4, 6]`. */
  rows?: readonly number[];
  /** Default: `'tan'`. */
  colour?: Colour;
}

/** A bookcase; each shelf adds half of `width` to its height. Spots: `shelf1` (the top one), `shelf2` and so on. */
export function bookcase(width: number, { rows = [7, 4, 6], colour = 'tan' }: BookcaseOptions = {}): Art {
  const floors = rows.map((_, i) => 110 * (i + 1));
  const parts = [
    block(-110, 0, 220, 110 * rows.length + 18, colour, 6),
    ...floors.map((y) => [
      block(-96, y - 96, 192, 96, darker(colour, 0.4)),
      block(-96, y - 96, 192, 14, darker(colour, 0.52)),
    ]),
    ...rows.flatMap((count, i) => spines(count, i * 3).map((book) => book.at(count * 13 - 92, -floors[i]!))),
    block(-116, -8, 232, 14, lighter(colour, 0.25), 6),
  ];
  return assemble(width / 220, parts, Object.fromEntries(floors.map((y, i) => [`shelf${i + 1}`, [0, y]]))).standing();
}

/** A striped towel, folded over as if on a rail, 0.7 times as wide as high. `colour` defaults to `'cyan'`. */
export function towel(height: number, { colour = 'cyan' }: { colour?: Colour } = {}): Art {
  const back = [
    fill('M-40 0H52Q68 0 68 18L72 196Q20 204 -44 196Z', darker(colour, 0.18)),
    stroke('M-38 178Q20 185 66 178', 7, lighter(colour, 0.5)),
  ];
  const front = [
    fill('M-48 0H56Q46 4 46 20Q52 90 46 160Q-8 172 -70 160Q-62 90 -66 20Q-66 0 -48 0Z', colour),
    fill('M-67 116Q-8 128 48.5 116V128Q-8 140 -68 128Z', 'white'),
    fill('M-68 137Q-8 149 47.5 137V143Q-8 155 -68.5 143Z', 'white'),
    stroke('M-48 20Q-45 46 -47 72', 7, lighter(colour, 0.5)),
    stroke('M24 30Q28 64 26 96', 4, darker(colour, 0.12)),
  ];
  return assemble(height / 200, [back, front]);
}

export interface ClothOptions {
  /** Shows stains. Default: false. */
  dirty?: boolean;
  /** Default: `'yellow'`. */
  colour?: Colour;
}

/** A cleaning cloth with a stitched hem and one corner turned over. */
export function cloth(width: number, { dirty = false, colour = 'yellow' }: ClothOptions = {}): Art {
  const sheet = [
    fill(
      'M-84 -62Q-44 -48 -6 -66T76 -72Q68 -36 86 -6Q92 8 94 22L44 70Q20 60 -14 72T-94 64Q-78 34 -88 0T-84 -62Z',
      colour,
      10,
    ),
    stroke(
      'M76 14Q54 -30 62 -60Q30 -66 -2 -53T-76 -47Q-80 -26 -73 2T-76 56Q-46 68 -16 58T30 53',
      4,
      mix(colour, 'red', 0.5),
      { dash: [8, 10] },
    ),
    stroke('M-40 -22Q-24 0 -34 28M4 -30Q20 -14 16 6', 5, darker(colour, 0.12)),
    when(
      dirty,
      ellipse(-14, 10, 54, 40, 'wood'),
      ellipse(12, -6, 40, 36, 'wood'),
      dot(-50, -22, 16, 'wood'),
      dot(42, -34, 13, 'wood'),
    ),
  ];
  return assemble(width / 200, [sheet, fill('M95 23L45 71Q54 46 42 20Q70 30 95 23Z', lighter(colour, 0.55), 7)]);
}

export interface PicnicClothOptions {
  /** How much shorter the far edge is at each end, in design units. 0 gives a rectangle. Default: 35. */
  slant?: number;
  /** The colour of the checks, which are drawn paler. Default: `'pink'`. */
  colour?: Colour;
}

/** A checked cloth spread on the ground or on a table; `width` is that of its near edge. */
export function picnicCloth(
  width: number,
  height: number,
  { slant = 35, colour = 'pink' }: PicnicClothOptions = {},
): Art {
  // Odd numbers of squares, so that both edges look alike.
  const [columns, rows] = [2 * Math.round(width / 90) + 1, 2 * Math.round(height / 80) + 1];
  const corner = (column: number, row: number) =>
    `${(column / columns - 0.5) * (width - 2 * slant * (1 - row / rows))} ${(row / rows - 0.5) * height}`;
  const patch = (left: number, top: number, right: number, bottom: number) =>
    `M${corner(left, top)}L${corner(right, top)}L${corner(right, bottom)}L${corner(left, bottom)}Z`;
  const stripes = [
    ...steps(1, columns, 2).map((column) => patch(column, 0, column + 1, rows)),
    ...steps(1, rows, 2).map((row) => patch(0, row, columns, row + 1)),
  ];
  return melt(
    fill(patch(0, 0, columns, rows), 'white'),
    ...stripes.map((stripe) => fill(stripe, colour).plain().fade(0.35)),
  );
}
