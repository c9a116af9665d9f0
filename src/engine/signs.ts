/** Signs that neither of the game's fonts has. Labels and the drawing kit's `word` draw them from these paths. */

/** One sign, in a square of 100 × 100 that stands for the font size. */
export interface Sign {
  /** An SVG path, y down, with (0, 0) in the middle of the character. It is drawn as a line with round ends. */
  readonly path: string;
  /** Whether the path is filled too. Default: false. */
  readonly filled?: boolean;
}

/** The width of a sign's line, in hundredths of the font size. */
export const SIGN_LINE = 8;

const ring = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

const star = 'M0-35L11-11 37-8 18 10 23 36 0 23-23 36-18 10-37-8-11-11Z';
const heart = 'M0 33C-58-6-28-52 0-19C28-52 58-6 0 33Z';
const square = 'M-32-32H32V32H-32Z';
const triangle = 'M0-33L36 31H-36Z';

/** The digits 1 to 9, small enough for a ring. */
const digits = [
  'M-8-12L2-19V19',
  'M-11-12C-6-24 16-20 9-3L-11 18H12',
  'M-10-15C4-26 20-6-1-1C22 0 10 28-11 15',
  'M6 19V-19L-14 8H14',
  'M10-19H-7L-9-2C18-12 18 28-11 16',
  `M5-19Q-10-10-11 8${ring(0, 8, 11)}`,
  'M-12-17H12L-3 20',
  `${ring(0, -11, 9)}${ring(0, 9, 11)}`,
  `M-5 19Q10 10 11-8${ring(0, -8, 11)}`,
];

/** The signs by character. Each is as wide as a Chinese character. */
export const signs: Readonly<Record<string, Sign>> = {
  '★': { path: star, filled: true },
  '♥': { path: heart, filled: true },
  '□': { path: square },
  '△': { path: triangle },
  '○': { path: ring(0, 0, 35) },
  '♂': { path: `${ring(-11, 12, 23)}M6-5L33-32M11-33H34V-10` },
  '♀': { path: `${ring(0, -16, 22)}M0 6V40M-16 24H16` },
  '℃': { path: `${ring(-29, -26, 9)}M36-22C22-42-10-32-10 2S22 44 36 25` },
  ...Object.fromEntries(digits.map((digit, i) => ['①②③④⑤⑥⑦⑧⑨'.charAt(i), { path: ring(0, 0, 39) + digit }])),
};
