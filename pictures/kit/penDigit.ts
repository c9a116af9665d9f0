/** Digits in handwriting. */
import type { Art } from './art';
import type { Colour } from './palette';
import { stroke } from './shapes';

/** The line of each digit from 0 to 9, 70 high. */
const PATHS = [
  'M0 -35C-28 -35 -28 35 0 35C28 35 28 -35 0 -35Z',
  'M-10 -24L3 -35V35',
  'M-19 -18C-16 -42 24 -40 18 -12C14 4 -12 18 -20 35H21',
  'M-17 -25C-4 -44 34 -26 0 -2C40 2 14 52 -19 26',
  'M10 35V-35L-22 15H23',
  'M17 -35H-12L-16 -5C30 -22 32 52 -18 29',
  'M13 -34C-10 -32 -20 -8 -19 15A19 19 0 0 0 19 15A19 19 0 0 0 -19 15',
  'M-19 -35H20L-6 35',
  'M0 -3A16 16 0 0 1 0 -35A16 16 0 0 1 0 -3A19 19 0 0 0 0 35A19 19 0 0 0 0 -3',
  'M-13 34C10 32 20 8 19 -15A19 19 0 0 0 -19 -15A19 19 0 0 0 19 -15',
];

/**
 * A digit from 0 to 9 written with a pen, round the origin and without an outline. The line is 7 thick at any `height`.
 * `colour` defaults to `'ink'`.
 */
export function penDigit(height: number, digit: number, { colour = 'ink' }: { colour?: Colour } = {}): Art {
  const path = PATHS[digit];
  if (!path) throw new Error(`${digit} is no digit from 0 to 9`);
  return stroke(path, 490 / height, colour)
    .scale(height / 70)
    .plain();
}
