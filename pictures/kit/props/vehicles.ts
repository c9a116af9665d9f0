/** Cars, from the side and from above, and a wheel. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect, stroke } from '../shapes';
import { melt } from '../together';
import { assemble, block, ellipse, type HolderOptions, holder, mirrored, when } from './assemble';

/** A wheel like those of `car`, `size` across. `colour`, the tyre's, defaults to `'coal'`. */
export const wheel = (size: number, { colour = 'coal' }: { colour?: Colour } = {}): Art =>
  melt(oval(60, 60, colour), oval(32, 32, 'smoke'), oval(11, 11, 'stone')).scale(size / 60);

export interface CarOptions extends HolderOptions {
  /** Leaves the roof off, so that there is room for large heads. Default: false. */
  open?: boolean;
  /** Default: `'red'`. */
  colour?: Colour;
}

/**
 * A car that faces right, two thirds as high as long. Whoever sits between its layers shows through the windows. Spots:
 * `driver`, `passenger` (the seats), `inside` (under the front window), `frontWheel`, `rearWheel`.
 */
export function car(length: number, { open = false, colour = 'red', ...held }: CarOptions = {}): Art {
  const cabin = 'M-120 0C-120 -80 -100 -106 -20 -106C58 -106 78 -76 90 0';
  const seat = (x: number) => [
    stroke(`M${x + 14} 20L${x + 5} -26`, 24, 'tan'),
    stroke(`M${x + 19} 14L${x + 12} -22`, 7, 'paper'),
  ];
  const back = [
    when(!open, fill(`${cabin}Z`, 'sky')).plain(),
    seat(-96),
    seat(-12),
    stroke('M66 4L56 -12M50 -2L62 -24', 5, 'coal'),
  ];
  const front = [
    when(open, fill('M74 2L58 -50L66 -52L92 2Z', 'sky', 4)),
    [
      when(!open, stroke(`${cabin}M-24 -106V0`, 11, colour)),
      fill('M-126 -4H92Q146 2 148 42V56Q148 68 136 68H-136Q-148 68 -148 56V26Q-148 -4 -126 -4Z', colour),
      fill('M-148 48H148V56Q148 68 136 68H-136Q-148 68 -148 56Z', darker(colour)),
      stroke('M-24 0V56H40Q56 30 72 24V0', 3, darker(colour, 0.35)),
      stroke('M-116 10H-66', 6, lighter(colour, 0.5)),
      block(-14, 10, 22, 7, 'white', 3.5),
    ],
    ellipse(136, 26, 17, 22, 'lemon'),
    block(-149, 16, 11, 18, 'amber', 4),
    mirrored(block(126, 52, 28, 14, 'silver', 7)),
    wheel(60).at(-84, -66),
    wheel(60).at(88, -66),
  ];
  const spots = {
    inside: [28, 20],
    driver: [24, 26],
    passenger: [-66, 26],
    frontWheel: [88, 66],
    rearWheel: [-84, 66],
  } as const;
  return holder(length / 308, { back, front, spots, stands: 1 }, held);
}

/** A car seen from above, facing up, 0.6 times as wide as long. `colour` defaults to `'red'`. */
export function carFromAbove(length: number, { colour = 'red' }: Pick<CarOptions, 'colour'> = {}): Art {
  const parts = [
    [-72, 38].flatMap((y) => mirrored(block(40, y, 15, 36, 'coal', 6))),
    mirrored(ellipse(53, -26, 16, 9, colour)),
    [
      rect(96, 200, darker(colour, 0.12), 36),
      rect(82, 194, colour, 34),
      ...mirrored(oval(20, 12, 'lemon').turn(30).at(27, 88)),
      ...mirrored(oval(18, 8, 'amber').turn(-25).at(27, -90)),
      stroke('M-18 -74L-21 -58M18 -74L21 -58', 4, lighter(colour, 0.45)),
    ],
    [fill('M-35 -38Q0 -54 35 -38V62Q0 76 -35 62Z', 'sky', 4), stroke('M-20 -26L-10 -38', 4, 'white')],
    [
      stroke('M-26 -14L-35 -36M26 -14L35 -36M-26 46L-35 61M26 46L35 61', 3, colour),
      block(-27, -17, 54, 66, lighter(colour, 0.18), 9),
    ],
  ];
  return assemble(length / 200, parts);
}
