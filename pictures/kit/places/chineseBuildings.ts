/**
 * Old Chinese buildings, from a hut to a palace, to put into a place. They are piled up from pieces, each of which
 * stands on the origin and has the spot `top` for the next one.
 */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { group, melt } from '../together';
import { arch, block, dot, noise } from './land';

/**
 * Piles up the pieces of a building, from the ground: a terrace, a hall, a roof, and perhaps a second hall and roof.
 *
 * @example stacked(terrace(300), hall(220, 80, { bays: ['window', 'door', 'window'] }), tiledRoof(280, 80))
 */
export function stacked(...pieces: readonly Art[]): Art {
  let y = 0;
  return group(
    ...pieces.map((piece) => {
      const placed = piece.ink().at(0, y);
      y = placed.spot('top')[1];
      return placed;
    }),
  );
}

/**
 * What fills a share of a wall: `gate` is a large door with golden studs, `lattice` one of paper, `moon` a round
 * window.
 */
export type Bay = 'door' | 'gate' | 'lattice' | 'window' | 'moon' | 'blank';

export interface HallOptions {
  /** What fills the wall, from left to right in equal shares. Default: one door. */
  bays?: readonly Bay[];
  /** The colour of the wall. Default: grey brick. */
  walls?: Colour;
  /** What the wall is made of. Default: `'plain'`. */
  surface?: 'plain' | 'bricks' | 'planks' | 'logs';
  /** The colour of columns between the bays. Default: no columns. */
  columns?: Colour;
  /** The colour of a painted beam under the roof. Default: no beam. */
  beam?: Colour;
  /** The colour of doors and window frames. Default: dark red. */
  joinery?: Colour;
}

const PAPER: Colour = '#FFF0C2';

/** The front of a house, without a roof. Spot: `top`. */
export function hall(
  width: number,
  height: number,
  { bays = ['door'], walls = '#B9BECB', surface = 'plain', columns, beam, joinery = '#B8373A' }: HallOptions = {},
): Art {
  // With columns, a bay lies between the middles of two of them.
  const span = columns ? width - 10 : width;
  const share = span / bays.length;
  const edge = (i: number) => i * share - span / 2;
  const clear = beam ? height - 13 : height;
  const opening = Math.min(share - (columns ? 12 : 8), 64);
  const post = (x: number) =>
    group(
      block(x, 0, 10, height, columns ?? walls),
      block(x - 2.5, 0, 3, height, lighter(columns ?? walls, 0.35)),
      block(x, 0, 15, 6, '#D9D5DD', 2),
    );
  return melt(
    block(0, 0, width, height, walls),
    ...surfaces[surface](width, height, walls),
    ...bays.flatMap((bay, i) => (bay === 'blank' ? [] : [openings[bay](opening, clear, joinery).at(edge(i + 0.5), 0)])),
    block(0, height - 9, width, 9, darker(walls, 0.3)),
    ...(beam ? [block(0, height - 18, width, 13, beam), ...dashes(width, height - 11.5)] : []),
    ...(columns ? steps(0, bays.length + 1).map((i) => post(edge(i))) : []),
  ).withSpots({ top: [0, height - 5] });
}

const dashes = (width: number, y: number) => [
  stroke(`M${12 - width / 2} 0H${width / 2 - 12}`, 5, 'gold', { dash: [8, 14] }).at(0, y),
];

/** The patterns of walls, in a few strokes each. */
const surfaces: Record<
  NonNullable<HallOptions['surface']>,
  (width: number, height: number, colour: Colour) => Art[]
> = {
  plain: () => [],
  bricks: (width, height, colour) =>
    steps(8, height - 12, 12).flatMap((y, row) =>
      steps(14 - width / 2, width / 2 - 20, 24)
        .filter((_, i) => noise(i, row) < 0.4)
        .map((x, i) =>
          block(x + (row % 2) * 9, y, 17, 7, (i + row) % 2 ? darker(colour, 0.12) : lighter(colour, 0.3), 2),
        ),
    ),
  planks: (width, height, colour) =>
    steps(18 - width / 2, width / 2 - 4, 18).map((x) => block(x, 0, 2.5, height, darker(colour, 0.25))),
  logs: (width, height, colour) =>
    steps(0, height - 6, 14).flatMap((y) => [
      block(0, y, width + 10, 13, colour, 6),
      block(0, y, width - 6, 3, darker(colour, 0.25)),
      dot(-width / 2, y + 6.5, 8, lighter(colour, 0.5)),
      dot(width / 2, y + 6.5, 8, lighter(colour, 0.5)),
    ]),
};

/** The doors and windows, by kind, in a bay of this width and height. */
const openings: Record<Exclude<Bay, 'blank'>, (width: number, height: number, joinery: Colour) => Art> = {
  door: (width, height, joinery) => {
    const [w, h] = [Math.min(width, 40), Math.min(height * 0.8, 56)];
    return melt(block(0, 0, w + 8, h + 4, darker(joinery, 0.45), 2), ...leaves(w, h, joinery));
  },
  gate: (width, height, joinery) => {
    const h = height * 0.84;
    const studs = [0.3, 0.55, 0.8].flatMap((y) =>
      [-0.33, -0.17, 0.17, 0.33].map((x) => dot(x * width, y * h, 4.5, 'gold')),
    );
    return melt(block(0, 0, width + 6, h + 5, 'gold', 2), ...leaves(width, h, joinery).slice(0, 3), ...studs);
  },
  lattice: (width, height, joinery) => {
    const h = height * 0.86;
    const pane = (x: number) => {
      const w = width / 2 - 5;
      return melt(
        block(x, h * 0.36, w, h * 0.56, PAPER, 1),
        block(x, h * 0.36, 2.5, h * 0.56, joinery),
        block(x, h * 0.5, w, 2.5, joinery),
        block(x, h * 0.72, w, 2.5, joinery),
        block(x, h * 0.08, w, h * 0.2, lighter(joinery, 0.22), 1),
      );
    };
    return melt(block(0, 0, width, h, joinery, 2), pane(-width / 4), pane(width / 4));
  },
  window: (width, height, joinery) => {
    const [w, h] = [Math.min(width * 0.7, 38), Math.min(height * 0.46, 32)];
    const y = height * 0.36;
    return melt(
      block(0, y - 4, w + 8, h + 8, joinery, 3),
      block(0, y, w, h, PAPER),
      ...[-0.17, 0.17].map((x) => block(x * w, y, 2.5, h, joinery)),
      block(0, y + h / 2 - 1, w, 2.5, joinery),
    );
  },
  moon: (width, height, joinery) => {
    const d = Math.min(width * 0.8, height * 0.62);
    const y = height * 0.5;
    return melt(
      dot(0, y, d + 9, joinery),
      dot(0, y, d, PAPER),
      block(-d * 0.16, y - d * 0.46, 2.5, d * 0.92, joinery),
      block(d * 0.16, y - d * 0.46, 2.5, d * 0.92, joinery),
      block(0, y - 1, d, 2.5, joinery),
    );
  },
};

/** The two leaves of a door. */
const leaves = (width: number, height: number, colour: Colour): Art[] => [
  block(0, 0, width, height, colour),
  block(-width / 4, height * 0.1, width / 2 - 9, height * 0.8, lighter(colour, 0.16), 2),
  block(width / 4, height * 0.1, width / 2 - 9, height * 0.8, lighter(colour, 0.16), 2),
  block(0, 0, 2.5, height, darker(colour, 0.4)),
  dot(-6, height * 0.48, 6, 'gold'),
  dot(6, height * 0.48, 6, 'gold'),
];

/** A thick city wall with battlements and an arched gate. Spot: `top`, behind the battlements. */
export function cityWall(width: number, height: number, stone: Colour = '#9DA3B4'): Art {
  const teeth = Math.round(width / 44);
  const [gateWidth, gateHeight] = [height * 0.66, height * 0.8];
  return melt(
    fill(`M${-width / 2} 0L${12 - width / 2} ${-height}H${width / 2 - 12}L${width / 2} 0Z`, stone),
    ...surfaces.bricks(width - 40, height, stone),
    ...steps(0, teeth).map((i) => block(((i + 0.5) / teeth - 0.5) * (width - 24), height - 2, 24, 15, stone, 2)),
    block(0, height - 10, width - 20, 5, darker(stone, 0.25)),
    arch(0, 0, gateWidth + 16, gateHeight + 9, lighter(stone, 0.55)),
    arch(0, 0, gateWidth, gateHeight, '#A8323A'),
    block(0, 0, 3, gateHeight, darker('#A8323A', 0.5)),
    ...[-0.3, -0.13, 0.13, 0.3].flatMap((x) =>
      [0.2, 0.42, 0.64].map((y) => dot(x * gateWidth, y * gateHeight, 5, 'gold')),
    ),
  ).withSpots({ top: [0, height - 2] });
}

/** A whitewashed wall that rises to the middle in three steps, each under a cap of tiles. Spot: `top`. */
export function steppedWall(width: number, height: number, tiles: Colour = '#59607A'): Art {
  const wall = [
    [1, 0.56],
    [0.68, 0.78],
    [0.36, 1],
  ] as const;
  const cap = (w: number) => {
    const x = w / 2 + 9;
    return melt(
      fill(`M${-x} -12Q${-x} 0 ${14 - x} 0H${x - 14}Q${x} 0 ${x} -12L${x - 9} -17H${9 - x}Z`, tiles, 3),
      stroke(`M${14 - x} -2H${x - 14}`, 6, darker(tiles, 0.35)),
    );
  };
  return group(
    melt(...wall.map(([share, high]) => block(0, 0, width * share, height * high, 'white'))).ink(),
    ...wall.map(([share, high]) =>
      cap(width * share)
        .at(0, height * high - 2)
        .ink(),
    ),
    // The lower caps end at the next step, whose edges are therefore drawn over them.
    ...wall.slice(1).flatMap(([share, high], i) => {
      const low = height * wall[i]![1] - 5;
      const w = width * share;
      return [block(0, low, w, height * high - low - 4, 'white').ink(), block(0, low - 6, w, 10, 'white').plain()];
    }),
  ).withSpots({ top: [0, height + 12] });
}

/** A terrace of white marble with steps in the middle. `tiers` defaults to 1; each is 18 high. Spot: `top`. */
export function terrace(width: number, tiers = 1): Art {
  const tier = (i: number) => {
    const [w, y] = [width - i * 26, i * 18];
    const posts = steps(0, Math.round(w / 30) + 1).map((k, _, { length }) =>
      block((k / (length - 1) - 0.5) * (w - 8), y + 4, 6, 18, 'white', 3),
    );
    return melt(block(0, y, w, 14, '#DCDCEA', 2), block(0, y + 11, w + 4, 5, 'white', 2), ...posts);
  };
  const high = tiers * 18;
  const stairs = steps(0, high, 6).map((y, i) => block(0, y, 54, 6, i % 2 ? '#C9C8DC' : 'white'));
  return melt(...steps(0, tiers).map(tier), block(0, 0, 66, high + 1, '#B9B7CF', 2), ...stairs).withSpots({
    top: [0, high - 2],
  });
}
