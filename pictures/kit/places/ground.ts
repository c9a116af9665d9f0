/** Things that lie in the ground, to put into a place. Each is centred on the origin. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { group } from '../together';
import { blob } from './land';
import { chequers } from './surfaces';

/** A pond with a sandy bank, without an outline. */
export const pond = (width: number, height: number): Art =>
  group(
    oval(width, height, 'sandDeep'),
    oval(width - 20, height - 16, 'seaDeep'),
    blob(0, -4, width - 30, height - 25, 'sea'),
    ...[-0.22, 0.02, 0.24].map((x, i) =>
      stroke('M-18 0q9 7 18 0q9 7 18 0', 3.5, lighter('sea', 0.65)).at(x * width, height * (i % 2 ? -0.18 : 0.06)),
    ),
  ).plain();

export interface TrackOptions {
  /** The number of lanes, all equally high. Default: 3. */
  lanes?: number;
  /** The x of the finish line, or `false` for none. Default: 60 inside the right edge. */
  finish?: number | false;
}

/** A running track from left to right, without an outline. Spots: `lane1` (the top one), `lane2` and so on. */
export function track(width: number, height: number, { lanes = 3, finish = width / 2 - 60 }: TrackOptions = {}): Art {
  const edge = (lane: number) => (0.5 - lane / lanes) * (height - 6);
  return group(
    rect(width, height, '#F4BE9E'),
    ...steps(0, lanes + 1).map((lane) => rect(width, 6, 'white').at(0, edge(lane))),
    ...(finish === false ? [] : [chequers(40, height, 'stone').at(finish, 0)]),
  )
    .withSpots(Object.fromEntries(steps(0, lanes).map((lane) => [`lane${lane + 1}`, [0, edge(lane + 0.5)]])))
    .plain();
}

export interface HoleOptions {
  /** Draws only the front rim, in a picture of the same size, to lay over whoever sits in the hole. Default: all. */
  only?: 'front';
  /** The colour of the rim. Default: brown earth. */
  earth?: Colour;
}

/** A hole in a rim of earth, half as high as wide. */
export function hole(width: number, { only, earth = '#C48F62' }: HoleOptions = {}): Art {
  const front = group(
    fill(
      'M-100 0Q-84 2 -70 12Q0 37 70 12Q84 2 100 0Q102 24 78 30Q68 46 42 43Q20 54 -4 47Q-30 54 -48 41Q-74 44 -82 28Q-102 22 -100 0Z',
      earth,
    ),
    stroke('M-62 27Q-50 32 -38 33M-12 36H14M44 32L58 28', 5, lighter(earth, 0.3)),
  );
  const whole = group(
    fill(
      'M-100 0Q-100 -22 -78 -27Q-66 -44 -40 -41Q-18 -54 6 -45Q34 -52 50 -39Q76 -40 82 -25Q100 -20 100 0V4H-100Z',
      darker(earth, 0.1),
    ),
    oval(160, 60, darker(earth, 0.5)),
    blob(0, -7, 144, 46, 'night'),
    front,
  );
  return (only ? front.boxed(whole.box) : whole).scale(width / 200);
}

/** A pit cut open from the side, without an outline. Lay its upper edge on the ground's. Spot: `floor`. */
export function pit(width: number, depth: number): Art {
  const shaft = (inset: number, colour: Colour) => {
    const [x, y] = [width / 2 - inset, depth / 2 - inset];
    return fill(
      `M${-x} ${-depth / 2}Q${14 - x} ${-y / 2} ${8 - x} 0T${16 - x} ${y - 24}Q${20 - x} ${y} ${44 - x} ${y}H${x - 44}Q${x - 18} ${y} ${x - 14} ${y - 24}Q${x - 16} ${y / 3} ${x - 8} 0T${x} ${-depth / 2}Z`,
      colour,
    );
  };
  return group(
    shaft(0, '#C9986C'),
    shaft(14, '#8F6650'),
    ...steps(34, depth - 50, 42).map((down, i) =>
      stroke('M-22 0q11 -6 22 0t22 0', 4, '#7D5645').at(width * (i % 2 ? 0.12 : -0.12), depth / 2 - down),
    ),
    blob(0, 25 - depth / 2, width - 84, 20, '#74503F'),
  )
    .withSpots({ floor: [0, 24 - depth / 2] })
    .plain();
}

/** A forked crack from left to right, without an outline. `colour` defaults to the dark of outlines. */
export const crack = (length: number, colour: Colour = 'ink'): Art =>
  group(
    fill('M-100 4L-66 -12L-42 2L-12 -20L18 -2L48 -16L70 0L100 -6L68 7L46 -6L18 13L-12 -4L-40 14L-66 -4Z', colour, 1.5),
    stroke('M-12 -16L-4 -32L-16 -42M18 8L28 26L48 32M-42 10L-52 28', 3, colour),
  )
    .centre()
    .scale(length / 200)
    .plain();
