/** Houses, walls and fences to put into a place. Each is centred on the origin. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { group } from '../together';
import { arch, block, dot } from './land';
import { bricks } from './surfaces';

export interface HouseOptions {
  /** Swings the door inwards. The picture keeps its size. Default: false. */
  open?: boolean;
  /** Lights the windows and the hall. Default: false. */
  lit?: boolean;
  /** The colour of the walls. Default: cream. */
  walls?: Colour;
  /** The colour of the roof. Default: brick red. */
  roof?: Colour;
}

/** A house about as high as wide. Spots: `door`, `doorstep`, `window` and `chimney`. */
export function house(
  width: number,
  { open = false, lit = false, walls = '#FFE7B8', roof = '#F0604D' }: HouseOptions = {},
): Art {
  const glass = lit ? 'lemon' : '#9FDFFA';
  const door = open
    ? [
        arch(-48, 8, 72, 118, lit ? '#FFD56B' : 'plum'),
        fill('M-84 -8V-90Q-82 -108 -62 -112V-20Z', 'wood'),
        dot(-67, 62, 6, 'gold'),
      ]
    : [
        arch(-48, 8, 72, 118, 'wood'),
        stroke('M-60 -14V-116M-36 -14V-116', 3, darker('wood', 0.14)),
        dot(-24, 60, 11, 'gold'),
      ];
  return group(
    block(80, 200, 32, 70, '#C9745A'),
    block(80, 262, 42, 14, '#E39474', 4),
    fill('M-120 0V-164L0 -270L120 -164V0Z', walls),
    stroke('M-114 -154L0 -254L114 -154', 12, darker(walls, 0.1)),
    block(0, 0, 240, 18, darker(walls, 0.16)),
    stroke('M-135 -158L0 -276L135 -158', 30, roof),
    stroke('M-130 -169L-8 -276', 6, lighter(roof, 0.35)),
    dot(0, 188, 52, 'white'),
    dot(0, 188, 38, glass),
    stroke('M-19 -188H19M0 -169V-207', 4, 'white'),
    arch(-48, 8, 86, 125, 'white'),
    ...door,
    block(-48, 0, 98, 11, 'lilac', 3),
    block(60, 54, 72, 72, 'white', 8),
    ...[45, 75].flatMap((x) => [61, 92].map((y) => block(x, y, 26, 27, glass, 3))),
    ...[32, 51, 70, 88].map((x, i) => dot(x, 56, 15, i % 2 ? 'pink' : 'lime')),
    block(60, 38, 82, 16, roof, 4),
  )
    .withSpots({ door: [-48, 66], doorstep: [-48, 6], window: [60, 90], chimney: [80, 274] })
    .centre()
    .scale(width / 300)
    .standing({ share: 0.95 });
}

/** A kennel, 0.9 times as high as wide. `roof` defaults to red. Spot: `door`. */
export const kennel = (width: number, roof: Colour = 'red'): Art =>
  group(
    fill('M-76 0V-96L0 -162L76 -96V0Z', 'tan'),
    stroke('M-74 -26H74M-74 -54H74M-74 -82H74M-56 -110H56', 3, darker('tan', 0.14)),
    stroke('M-88 -92L0 -168L88 -92', 24, roof),
    stroke('M-84 -101L-8 -167', 5, lighter(roof, 0.35)),
    arch(0, 0, 88, 98, lighter('tan', 0.5)),
    arch(0, 0, 72, 90, 'plum'),
    block(0, 114, 28, 9, 'white'),
    ...[-15, 15].flatMap((x) => [114, 123].map((y) => dot(x, y, 11, 'white'))),
  )
    .withSpots({ door: [0, 42] })
    .centre()
    .scale(width / 200)
    .standing();

/** A picket fence. `colour` defaults to light wood. */
export function fence(width: number, height: number, colour: Colour = 'tan'): Art {
  const gaps = Math.max(1, Math.round((width - 36) / 44));
  const y = height / 2;
  const picket = group(
    fill(`M-10 ${y - 2}V${16 - y}L0 ${2 - y}L10 ${16 - y}V${y - 2}Z`, colour, 4),
    stroke(`M-6 ${y - 8}V${19 - y}`, 3, lighter(colour, 0.4)),
    ...[0.16, -0.24].map((share) => dot(1, height * share, 4, darker(colour, 0.35))),
  );
  return group(
    ...[0.16, -0.24].map((share) => rect(width, 14, darker(colour, 0.16), 4).at(0, height * share)),
    ...steps(0, gaps + 1).map((i) => picket.at((i / gaps - 0.5) * (width - 36), 0)),
  );
}

/** A wall of bricks, which keep their size (about 64 × 30) in a wall of any size. `colour` defaults to brick red. */
export const brickWall = (width: number, height: number, colour: Colour = '#E57F5C'): Art =>
  bricks(width, height, colour, lighter(colour, 0.55));
