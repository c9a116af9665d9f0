/** The pale plants in the scenery of places. Each stands on the origin. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, poly, stroke } from '../shapes';
import { melt } from '../together';
import { below, blob, block, corners, cycle, dot, type Land, strewn } from './land';

export const FAR_GREEN: Colour = '#C6E7D2';
export const GREEN: Colour = '#A9DBA0';
export const DEEP_GREEN: Colour = '#8ACB8A';
export const TRUNK: Colour = '#CBA585';
export const PETALS: readonly Colour[] = ['#FFFFFF', '#FBC4D2', '#FFE99E'];

export function roundTree(height: number, leaves: Colour = DEEP_GREEN): Art {
  const [dark, light] = [mix(leaves, '#4F9F80', 0.22), lighter(leaves, 0.22)];
  return melt(
    fill('M-17 0Q-8 -14 -8 -100H8Q8 -14 17 0Z', TRUNK),
    stroke('M0 -52L24 -84M0 -64L-20 -88', 7, TRUNK),
    ...[dot(-42, 108, 66, dark), dot(44, 110, 68, dark), dot(0, 116, 74, dark)],
    ...[dot(-42, 124, 64, leaves), dot(38, 130, 68, leaves), dot(-2, 152, 96, leaves)],
    ...[blob(-18, 170, 36, 24, light), blob(-48, 134, 20, 14, light), blob(30, 140, 18, 11, light)],
  ).scale(height / 200);
}

/** A fir. `tips` is the colour on top of each tier, such as that of snow. */
export function fir(height: number, needles: Colour, tips = lighter(needles, 0.16)): Art {
  const tier = (y: number, half: number) =>
    melt(
      fill(`M${-half} 0Q0 12 ${half} 0L0 -74Z`, needles, 8),
      fill(
        `M${-half * 0.72} -21q${half * 0.36} 14 ${half * 0.72} 2q${half * 0.36} 12 ${half * 0.72} -2L0 -74Z`,
        tips,
        8,
      ),
    ).at(0, y);
  return melt(block(0, 0, 16, 40, TRUNK, 3), tier(32, 58), tier(78, 46), tier(122, 33)).scale(height / 200);
}

/** A bush, with blossoms if `petals` is given. */
export function shrub(width: number, leaves: Colour = DEEP_GREEN, petals?: Colour): Art {
  return melt(
    fill('M-50 0C-62 -22 -44 -42 -26 -34C-22 -64 20 -64 25 -38C46 -46 62 -20 50 0Z', leaves),
    blob(-6, 43, 22, 11, lighter(leaves, 0.22)),
    ...(petals ? [-36, -16, 8, 20, 38].map((x, i) => dot(x, cycle([18, 30, 36, 14, 24], i), 7, petals)) : []),
  ).scale(width / 100);
}

export function palm(height: number): Art {
  const frond = (colour: Colour) => fill('M0 0Q44 -44 98 8L76 0L72 -8L58 -3L50 -12L40 -3Z', colour, 4);
  const half = melt(frond('#7CC392').turn(28), frond(DEEP_GREEN).turn(-8), frond(GREEN).scale(0.85).turn(-48));
  return melt(
    fill('M-15 0Q-16 -130 26 -230L38 -226Q6 -130 15 0Z', '#DDB78E'),
    stroke('M-11 -36H9M-9 -76L8 -74M-3 -116L11 -113M6 -156L18 -152', 3, TRUNK),
    melt(half, half.flip()).at(32, 228),
  ).scale(height / 290);
}

/** A fan of long leaves, for the corners of the foreground. */
export function fronds(height: number, leaves: Colour = DEEP_GREEN): Art {
  const leaf = (i: number) => fill('M0 0Q-22 -56 0 -100Q20 -56 0 0Z', i % 2 ? lighter(leaves, 0.2) : leaves);
  return melt(...[-38, 64, -10, 40, 14].map((angle, i) => leaf(i).turn(angle))).scale(height / 100);
}

export function reeds(height: number): Art {
  return melt(
    stroke('M-8 0Q-8 -50 -16 -86M8 0Q8 -60 14 -100', 3, DEEP_GREEN),
    stroke('M-13 -70L-17 -90M12 -82L15 -104', 9, '#C39B7B'),
    fill('M-22 0Q-24 -36 -38 -58Q-14 -40 -8 -8Q-6 -50 0 -72Q6 -40 8 -8Q18 -42 38 -60Q24 -32 22 0Z', DEEP_GREEN),
  ).scale(height / 105);
}

/** Faint tufts all over the ground. */
export function tufts(land: Land, colour: Colour): Art[] {
  const tuft = stroke('M-8 -6L-4 0M0 -10V0M8 -6L4 0', 3, colour);
  return strewn(land, land.bottom + 10, -30, 130, () => tuft);
}

/** Grass from the horizon down. */
export const lawn = (land: Land): Art[] => [below(land, '#D5EFB4', '#BFE59C'), ...tufts(land, '#B1DC8E')];

/** Leaves and blossoms in the two lower corners. */
export const flowerCorners = (land: Land): Art[] =>
  corners(
    land,
    melt(fronds(78).at(8, -8), shrub(84, GREEN, 'white').at(46, -14), shrub(70, DEEP_GREEN, '#FFE99E').at(6, -4)),
  );

/** An outcrop of rock. */
export const crag = (width: number, colour: Colour): Art =>
  melt(
    fill('M-48 0L-38 -40L-8 -58L28 -46L48 0Z', colour, 8),
    poly(
      [
        [10, 0],
        [16, 30],
        [28, 46],
        [48, 0],
      ],
      darker(colour, 0.08),
      8,
    ),
    stroke('M-32 -36L-10 -49', 5, lighter(colour, 0.3)),
  ).scale(width / 100);

/** A leafy branch that hangs in from the upper right corner, with blossoms if `petals` is given. */
export function bough({ right, top }: Land, leaves: Colour, petals?: Colour): Art {
  const leaf = (i: number) => fill('M0 0Q-15 20 0 42Q15 20 0 0Z', i % 3 ? leaves : lighter(leaves, 0.25));
  const joints = [
    [-14, -34],
    [-48, -42],
    [-84, -43],
    [-118, -38],
    [-152, -28],
    [-38, -66],
    [-66, -90],
  ] as const;
  return melt(
    stroke('M8 26Q-70 60 -156 27M-6 34Q-34 68 -68 91', 7, TRUNK),
    ...joints.flatMap(([x, y], i) => [
      leaf(i)
        .turn(24 + i * 5)
        .at(x, y),
      leaf(i + 1)
        .turn(128)
        .at(x, y),
    ]),
    ...(petals ? joints.flatMap(([x, y]) => [dot(x, y, 19, petals), dot(x, y, 6, '#FFF1B8')]) : []),
  ).at(right, top);
}
