/** Toys and things to play games with. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, rect, ring, stroke } from '../shapes';
import { steps } from '../steps';
import { group, melt } from '../together';
import { assemble, block, dot, type HolderOptions, holder, unscaled, when } from './assemble';

/** The pips of each face of a die, as places on a grid of 3 × 3 counted row by row. */
const pips = { 1: [4], 2: [2, 6], 3: [2, 4, 6], 4: [0, 2, 6, 8], 5: [0, 2, 4, 6, 8], 6: [0, 2, 3, 5, 6, 8] } as const;

/** A die that shows one face; 1 and 4 have red pips. Face 0 is blank. `colour` defaults to `'white'`. */
export function die(size: number, face: keyof typeof pips | 0, { colour = 'white' }: { colour?: Colour } = {}): Art {
  const pip = (place: number) =>
    dot(
      (place % 3) * 24 - 26,
      Math.floor(place / 3) * 24 - 27,
      face === 1 ? 36 : 20,
      face === 1 || face === 4 ? 'red' : 'navy',
    );
  const cube = [rect(100, 100, mix(colour, 'purple', 0.28), 22), block(-50, -50, 95, 93, colour, 21)];
  return assemble(size / 100, [[...cube, ...(face ? pips[face].map(pip) : [])]]);
}

/** A dice cup, upside down, about as wide as high. `colour` defaults to `'navy'`. */
export function diceCup(height: number, { colour = 'navy' }: { colour?: Colour } = {}): Art {
  const pipsOfThree = [-13, 0, 13].map((offset) => dot(offset, 104 - offset, 11, 'red'));
  return assemble(height / 200, [
    [
      fill('M-84 176L-74 56Q-70 0 0 0T74 56L84 176Q0 200 -84 176Z', darker(colour, 0.2)),
      fill('M-84 176L-74 56Q-70 0 0 0Q52 4 54 56L60 182Q-20 196 -84 176Z', colour),
      stroke('M-58 124L-54 60Q-52 34 -34 24', 10, lighter(colour, 0.4)),
    ],
    [block(-26, 78, 52, 52, 'white', 12), ...pipsOfThree],
    stroke('M-82 174Q0 206 82 174', 16, 'gold'),
  ]);
}

/** The mesh of a net that narrows downwards: its upper edge lies on y = 0. */
function mesh(width: number, height: number): Art {
  const knot = (column: number, level: number) =>
    `${column * width * [0.125, 0.1, 0.082, 0.074][level]!} ${(level * height) / 3}`;
  const cords = steps(0, 3).flatMap((level) =>
    steps(level % 2 ? -3 : -4, 5, 2).flatMap((column) =>
      [column - 1, column + 1]
        .filter((next) => Math.abs(next) <= 4)
        .map((next) => `M${knot(column, level)}L${knot(next, level + 1)}`),
    ),
  );
  return stroke(cords.join(''), 4, 'white');
}

/** The white net of a basketball hoop, narrowing downwards. */
export const net = (width: number, height: number): Art =>
  group(mesh(width, height), rect(width + 4, 5, 'white', 2.5)).centre();

/**
 * A basketball hoop on its board; `width` is the board's, and the ring is half as wide. The near half of the ring and
 * the net are the front layer. `colour`, the ring's, defaults to `'orange'`. Spots: `ring`, `inside`.
 */
export function hoop(width: number, { colour = 'orange', ...held }: HolderOptions & { colour?: Colour } = {}): Art {
  const back = [
    [
      block(-130, -140, 260, 170, 'blue', 20),
      block(-119, -129, 238, 148, 'white', 11),
      ring(100, 76, 8, 'red', 4).at(0, 42),
    ],
    stroke('M-64 0A64 15 0 0 1 64 0', 9, darker(colour, 0.15)),
  ];
  const front = [mesh(118, 88).at(0, -13), stroke('M-64 0A64 15 0 0 0 64 0', 10, colour)];
  return holder(width / 260, { back, front, spots: { ring: [0, 0], inside: [0, 44] } }, held);
}

export interface BalloonOptions {
  /** Default: `'red'`. */
  colour?: Colour;
  /** Hangs a string from the knot, 0.6 times as long as the balloon is high. Default: true. */
  string?: boolean;
  /** Shows the shreds of the burst balloon. Default: false. */
  popped?: boolean;
  /** A drawing on the balloon, at its own size. Default: none. */
  content?: Art;
}

/** A balloon; `height` is without the string. Spots: `middle`, `knot`, and `end` if it has a string. */
export function balloon(
  height: number,
  { colour = 'red', string = true, popped = false, content }: BalloonOptions = {},
): Art {
  const scale = height / 200;
  const shred = fill('M-14 -52L-4 -74L4 -62L16 -70L12 -48Q0 -54 -14 -52Z', colour, 3);
  const parts = [
    ...(string ? [stroke('M0 110q-16 30 0 60t0 60', 4, 'ink').plain()] : []),
    fill('M0 94L11 112H-11Z', darker(colour, 0.15), 4),
    when(
      popped,
      ...[-115, -55, 5, 65, 125].map((angle) => shred.turn(angle)),
      fill('M0 98L-22 70L-6 76L2 60L10 76L24 70Z', colour, 3),
    ),
    when(
      !popped,
      fill('M0 100C-40 92 -80 44 -80 -6A80 80 0 0 1 80 -6C80 44 40 92 0 100Z', darker(colour, 0.14)),
      fill('M-20 92C-52 74 -80 34 -80 -6A80 80 0 0 1 46 -71C90 -20 50 76 -20 92Z', colour),
      stroke('M-56 -16Q-52 -48 -26 -60', 12, lighter(colour, 0.65)),
    ),
    ...(content && !popped ? [unscaled(scale, content)] : []),
  ];
  return assemble(scale, parts, { middle: [0, 0], knot: [0, 104], ...(string && { end: [0, 230] }) });
}

/**
 * A toy arrow that points right, with the rim of its suction cup on the origin. It is about a quarter as high as long.
 * The shaft is yellow, the feathers cyan and the cup red.
 */
export const toyArrow = (length: number): Art =>
  melt(
    rect(170, 11, 'yellow').at(-95, 0),
    fill('M-150 0L-172 -22H-200L-182 0L-200 22H-172Z', 'cyan', 3),
    fill('M0 -25Q-30 -20 -30 0T0 25Z', 'red', 5),
  ).fit({ width: length });

export interface ToyBowOptions {
  /** Pulls the string back to the left, which widens the box. Default: false. */
  drawn?: boolean;
  /** The colour of the wood. Default: `'amber'`. */
  colour?: Colour;
}

/** An upright bow that shoots to the right. Spot: `grip`. */
export const toyBow = (height: number, { drawn = false, colour = 'amber' }: ToyBowOptions = {}): Art =>
  melt(stroke(`M-14 -84L${drawn ? -46 : -14} 0L-14 84`, 3, 'paper'), stroke('M-14 -84Q34 0 -14 84', 10, colour))
    .withSpots({ grip: [10, 0] })
    .fit({ height });
