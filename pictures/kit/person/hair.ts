import type { Art } from '../art';
import { draw } from '../draw';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import type { Figure } from './figure';
import type { Hair } from './options';
import { ellipse, mirrored, partsIf } from './pen';

type Style = (colour: Colour) => readonly Art[];

/** Hair that lies behind the body. */
const behind: Partial<Record<Hair, Style>> = {
  long: (colour) => [
    fill('M-40 -4C-46 34 -44 58 -34 62H34C44 58 46 34 40 -4C38 -48 -38 -48 -40 -4Z', darker(colour, 0.25)),
  ],
  bob: (colour) => [
    fill('M-39 -4C-46 20 -42 34 -32 34H32C42 34 46 20 39 -4C36 -48 -36 -48 -39 -4Z', darker(colour, 0.25)),
  ],
  pigtails: (colour) => [
    mirrored(fill('M34 -4C62 -14 62 24 48 34C46 18 40 10 34 6Z', colour), ellipse(36, 0, 5.5, 5.5, 'yellow')),
  ],
  ponytail: (colour) => [
    fill('M14 -34C52 -52 68 -10 52 26C50 4 40 -12 22 -20Z', darker(colour, 0.2)),
    ellipse(19, -31, 6, 6, 'red'),
  ],
  bun: (colour) => [ellipse(0, -41, 15, 13, darker(colour, 0.12))],
  topknot: (colour) => [ellipse(0, -43, 10, 10, colour), ellipse(0, -35, 8, 4, 'gold')],
  updo: (colour) => [
    ellipse(0, -44, 17, 15, colour),
    mirrored(ellipse(22, -36, 12, 12, colour), fill('M37 -4C42 20 42 40 36 46C30 30 30 20 30 0Z', colour)),
  ],
};

/** The start of a path, from ear to ear over the top of the head. Each style closes it with its own fringe. */
const CROWN = 'M-36.5 3C-42 -30 -22 -42 1 -42C25 -42 42 -28 36.5 3';

const parted = (colour: Colour, parting: number) => [
  fill(
    `${CROWN}C35 -6 31 -12 26 -14C14 -15 ${parting + 6} -20 ${parting} -29C${parting - 6} -19 -20 -13 -28 -10C-33 -7 -35 -3 -36.5 3Z`,
    colour,
  ),
  gleam(colour),
];
const gleam = (colour: Colour) => stroke('M-24 -30Q-12 -38 2 -38', 2.4, lighter(colour, 0.28));

/** Hair that lies over the head. */
const front: Record<Hair, Style> = {
  none: () => [],
  balding: (colour) => [
    mirrored(fill('M29 -20C42 -20 42 4 34 8C32 -2 30 -8 29 -20Z', colour)),
    stroke('M-6 -34q5 -7 10 -2', 3, colour),
  ],
  short: (colour) => [
    fill(`${CROWN}C35 -4 33 -10 28 -16C14 -13 -2 -15 -12 -22C-16 -16 -24 -13 -29 -12C-33 -8 -35 -3 -36.5 3Z`, colour),
  ],
  tuft: (colour) => [
    fill('M-8 -39C-6 -52 8 -54 17 -50C11 -48 11 -43 14 -38Z', colour),
    fill(
      `${CROWN}C35 -4 33 -9 29 -15L21 -13L15 -19L5 -13L-4 -20L-14 -12L-21 -17L-29 -11C-33 -8 -35 -3 -36.5 3Z`,
      colour,
    ),
  ],
  side: (colour) => [
    fill(`${CROWN}C35 -4 33 -10 30 -14C10 -14 -8 -18 -17 -27C-20 -20 -26 -15 -30 -13C-33 -8 -35 -3 -36.5 3Z`, colour),
    stroke('M-16 -27C-10 -33 4 -36 14 -34', 2.2, lighter(colour, 0.25)),
  ],
  curly: (colour) =>
    (
      [
        [-34, -8, 12],
        [-30, -24, 14],
        [-16, -38, 15],
        [2, -42, 16],
        [19, -38, 15],
        [31, -25, 14],
        [35, -9, 12],
        [-8, -26, 12],
        [10, -27, 12],
      ] as const
    ).map(([x, y, radius]) => ellipse(x, y, radius, radius, colour)),
  topknot: (colour) => [fill(`${CROWN}C34 -14 20 -25 0 -25C-20 -25 -34 -14 -36.5 3Z`, colour), gleam(colour)],
  long: (colour) => parted(colour, 0),
  bob: (colour) => parted(colour, -9),
  pigtails: (colour) => parted(colour, -9),
  bun: (colour) => parted(colour, -9),
  ponytail: (colour) => parted(colour, -9),
  updo: (colour) => [
    ...parted(colour, 0),
    draw('🌸', 15).at(-25, 34),
    stroke('M14 -50L34 -56', 3, 'gold'),
    ellipse(36, -56, 4, 4, 'red'),
  ],
};

export const hairBehind = ({ hair, hairColour }: Figure): readonly Art[] => behind[hair]?.(hairColour) ?? [];

export const hairInFront = ({ hair, hairColour, has }: Figure): readonly Art[] => [
  ...front[hair](hairColour),
  ...partsIf(has('flower'), draw('🌺', 20).at(27, 27)),
];
