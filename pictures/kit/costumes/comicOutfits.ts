/**
 * Funny things to wear and to carry, for `wearing` and `equipped`. They suit a figure whose head is 68 units wide.
 * Coordinates have y down.
 */
import { animal } from '../animals/animal';
import { edged } from '../animals/pen';
import { withFace } from '../animals/withFace';
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import type { Face } from '../person/options';
import { ellipse, mirrored } from '../person/pen';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import type { Carried } from './equipped';
import { peony } from './heroines';
import type { Worn } from './wearing';

/** A rain hat with a fishing rod on it, from which a fish dangles beside the face. */
export const anglersHat = (colour: Colour = 'yellow'): Worn => ({
  spot: 'head',
  behind: melt(
    stroke('M14 -44Q40 -72 66 -62', 5, 'wood'),
    stroke('M66 -62V8', 2, 'stone'),
    animal('fish', 23, { colour: 'orange', face: 'happy' }).turn(90).at(66, -22),
  ),
  front: melt(
    fill(
      'M-48 -4C-40 -14 -36 -20 -33 -30C-28 -56 28 -56 33 -30C36 -20 40 -14 48 -4Q26 -24 0 -24Q-26 -24 -48 -4Z',
      colour,
      4,
    ),
    stroke('M-34 -23Q0 -39 34 -23', 5, darker(colour, 0.2), { flat: true }),
    stroke('M-18 -43Q-8 -48 4 -48', 3, lighter(colour, 0.6)),
  ),
});

/** A ring of petals round the face, like a sunflower's. */
export const petalRing = (colour: Colour = 'yellow'): Worn => ({
  spot: 'head',
  behind: melt(
    ...steps(0, 13).map((i) =>
      edged(colour, fill('M-11 -34Q-16 -56 0 -68Q16 -56 11 -34Z', i % 2 ? colour : lighter(colour, 0.3), 3)).turn(
        (i * 360) / 13,
      ),
    ),
    ellipse(0, 0, 41, 41, 'orange'),
  ),
});

/** A flowerpot that hides the legs. */
export const flowerPot = (colour: Colour = '#D9744A'): Worn => ({
  spot: 'feet',
  front: melt(
    fill('M-30 -32H30L23 4H-23Z', colour, 3),
    fill('M-36 -42H36V-28H-36Z', lighter(colour, 0.15), 4),
    stroke('M-28 -26H28', 2.4, darker(colour, 0.3)),
  ),
});

/** A bunch of flowers about 120 wide. Some of the flowers have faces, in this mood. */
export const hugeBouquet = (face: Face): Art => {
  const flowers = [
    [-44, -26, 17, 'amber'],
    [44, -26, 17, 'purple'],
    [-24, -40, 16, 'white'],
    [24, -40, 16, 'amber'],
    [-50, 0, 15, 'purple'],
    [50, 0, 15, 'rose'],
    [-27, -8, 20, 'rose'],
    [27, -8, 20, 'white'],
    [0, -22, 17, 'cyan'],
  ] as const;
  return melt(
    mirrored(fill('M34 4Q62 10 66 26Q44 30 30 14Z', 'leaf', 2)),
    fill('M-40 0H40L12 54H-12Z', 'lemon', 3),
    stroke('M-14 14L-5 50M14 14L5 50', 2, 'amber'),
    ...flowers.map(([x, y, radius, colour]) => peony(radius, colour).at(x, -y)),
    ...(
      [
        [-27, -8],
        [27, -8],
      ] as const
    ).map(([x, y]) => withFace(ellipse(0, 0, 10, 10, 'lemon'), face, { width: 19 }).at(x, -y)),
    stroke('M-15 34H15', 6, 'red'),
  );
};

/** A large hoop of jade that swings round the waist: one half behind the figure, and one before it. */
export const jadeHoop = (colour: Colour = '#4FC79A'): readonly Carried[] =>
  [true, false].map((behind) => {
    const half = `M-62 0A62 19 0 0 ${behind ? 1 : 0} 62 0`;
    const shine = stroke(half, 3, lighter(colour, 0.55), { dash: [22, 16] });
    return { thing: melt(stroke(half, 11, colour), shine).turn(-9), at: ['belly'], behind };
  });

/** A radio with two loudspeakers, 58 wide, its middle on the origin. */
export const boomBox = (colour: Colour = 'rose'): Art =>
  melt(
    stroke('M-18 -16V-25H18V-16', 4.5, 'silver'),
    fill('M-28 -17H28V17H-28Z', colour, 5),
    mirrored(ellipse(17, 3, 10.5, 10.5, 'coal'), ellipse(17, 3, 5, 5, 'silver')),
    fill('M-5 -3H5V9H-5Z', 'lemon', 2),
    stroke('M-24 -12H24', 3, 'lemon', { dash: [5, 5] }),
  );

/** Rubber boots up to the knees, for a figure that stands. */
export const rubberBoots = (colour: Colour = 'yellow'): Worn => ({
  spot: 'feet',
  front: mirrored(
    edged(colour, fill('M6 -30H21L20 -8Q28 -6 28 3H7Z', colour, 2), stroke('M7 -29H20', 4, lighter(colour, 0.5))),
  ),
});

/** The zip, collar and studs that make a dark jacket a leather one. */
export const leatherJacket = (colour: Colour = 'coal'): Worn => ({
  spot: 'neck',
  front: melt(
    mirrored(
      edged('stone', fill('M2 18L6 0L15 2L18 16L10 14Z', colour, 2)),
      stroke('M13 5h0.1M14 11h0.1', 2.6, 'silver'),
    ),
    stroke('M2 20L-3 50', 2.4, 'silver'),
    stroke('M-15 50Q0 54 15 50', 5, 'bark', { flat: true }),
    ellipse(0, 52, 4, 3.4, 'gold'),
  ),
});

/** Little stars on a top and trousers, as on pyjamas. */
export const starDots = (colour: Colour): Worn => ({
  spot: 'neck',
  front: melt(
    ...(
      [
        [-9, 18],
        [10, 26],
        [-8, 36],
        [9, 44],
        [-10, 58],
        [9, 66],
        [-8, 78],
        [10, 88],
        [-10, 96],
      ] as const
    ).map(([x, y]) => littleSpark(colour).at(x, -y)),
  ),
});

const littleSpark = (colour: Colour): Art => fill('M0 -4L1.2 -1.2L4 0L1.2 1.2L0 4L-1.2 1.2L-4 0L-1.2 -1.2Z', colour, 1);
