import type { Art } from '../art';
import { draw } from '../draw';
import { shadeOn } from '../light';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import type { Figure } from './figure';
import type { Hair } from './options';
import { ellipse, mirrored, partsIf } from './pen';

type Style = (colour: Colour) => readonly Art[];

/** The end of a path of loose hair, from the neck up along the right of the face. A wig leaves the face free by it. */
const JAW = 'L5 33C19 31 31 18 31 -5Q30 -30 0 -30Z';

/** Hair that lies behind the body. */
const behind: Partial<Record<Hair, Style>> = {
  long: (colour) => [mirrored(fill(`M0 -38Q38 -38 38 -4C40 24 46 50 34 64Q16 68 12 54${JAW}`, darker(colour, 0.2)))],
  wavy: (colour) => [
    mirrored(
      fill(`M0 -40C30 -42 42 -22 40 -2C50 8 46 18 42 24C54 36 48 56 32 58Q16 62 12 50${JAW}`, darker(colour, 0.14)),
      stroke('M39 12Q40 18 35 25Q44 38 36 48', 2, lighter(colour, 0.2)),
    ),
  ],
  bob: (colour) => [mirrored(fill(`M0 -38Q38 -38 39 -4C47 20 44 38 28 39Q14 40 8 37${JAW}`, darker(colour, 0.25)))],
  pigtails: (colour) => [
    mirrored(fill('M34 -4C62 -14 62 24 48 34C46 18 40 10 34 6Z', colour), ellipse(36, 0, 5.5, 5.5, 'yellow')),
  ],
  ponytail: (colour) => [
    fill('M-22 -36C-54 -60 -66 -14 -52 28C-48 10 -42 -8 -26 -20Z', darker(colour, 0.12)),
    ellipse(-29, -35, 6, 6, 'red'),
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
  curl: (colour) => [stroke('M-1 -32C-10 -44 6 -50 9 -42Q10 -37 4 -38', 3.6, colour)],
  balding: (colour) => [
    mirrored(fill('M29 -20C42 -20 42 4 34 8C32 -2 30 -8 29 -20Z', colour)),
    stroke('M-17 -25Q-11 -30 -3 -30', 3, '#FFF0E8'),
  ],
  short: (colour) => [
    fill(`${CROWN}C35 -4 33 -10 28 -16C14 -13 -2 -15 -12 -22C-16 -16 -24 -13 -29 -12C-33 -8 -35 -3 -36.5 3Z`, colour),
    gleam(colour),
  ],
  tuft: (colour) => [
    fill('M-8 -39C-6 -52 8 -54 17 -50C11 -48 11 -43 14 -38Z', colour),
    fill(
      `${CROWN}C35 -4 33 -9 29 -15L21 -13L15 -19L5 -13L-4 -20L-14 -12L-21 -17L-29 -11C-33 -8 -35 -3 -36.5 3Z`,
      colour,
    ),
    gleam(colour),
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
  wavy: (colour) => parted(colour, 11),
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

const HANGING = new Set<Hair>(['long', 'wavy', 'bob']);

/** Whether the hair hangs loosely behind the shoulders. */
export const hangs = ({ hair }: Figure): boolean => HANGING.has(hair);

/** The hair behind the body. On a turned head, loose hair hangs down the back. */
export const hairBehind = ({ hair, hairColour, turned }: Figure): readonly Art[] =>
  (behind[hair]?.(hairColour) ?? []).map((art) => (turned && HANGING.has(hair) ? art.scale(0.94).at(-6, 0) : art));

/** The hair over the head. A turned head shows the hair of its back too. */
export function hairInFront({ hair, hairColour, turned, has }: Figure): readonly Art[] {
  const locks = [
    ...partsIf(
      turned && hair !== 'none' && hair !== 'curl',
      fill(
        `M-36 -14C-41 6 -34 22 -23 25C-22 14 -13 8 -13 ${hair === 'balding' ? '-8Q-22 -18 -36 -14' : '-24L-16 -32'}Z`,
        hairColour,
      ),
    ),
    ...(turned && hair === 'balding' ? [] : front[hair](hairColour)),
  ];
  return [
    ...locks,
    ...(hair === 'balding' ? [] : shadeOn(locks, hairColour, 5)),
    ...partsIf(has('flower'), draw('🌺', 20).at(27, 27)),
  ];
}
