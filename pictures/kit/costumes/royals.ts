/** What generals, princes and emperors of old China wear, to put on with `wearing`. */
import { draw } from '../draw';
import { type Colour, darker, lighter } from '../palette';
import { ellipse, mirrored } from '../person/pen';
import { fill, rect, stroke } from '../shapes';
import { melt } from '../together';
import { onBody, onHead } from './onFigure';
import type { Worn } from './wearing';

/** A general's helmet with cheek guards and a plume. */
export const warHelmet = (colour: Colour = 'silver', plume: Colour = 'red'): Worn =>
  onHead(
    fill('M-4 -60C-14 -78 0 -94 26 -88C38 -84 42 -72 40 -62C34 -72 20 -74 8 -58Z', plume, 3),
    stroke('M4 -66C8 -80 22 -84 34 -76', 2, darker(plume, 0.3)),
    mirrored(fill('M30 -18L40 -16C43 2 41 16 34 24C34 10 35 0 30 -8Z', colour, 3)),
    fill('M-38 -13C-40 -44 -16 -52 0 -60C16 -52 40 -44 38 -13Q0 -27 -38 -13Z', colour),
    stroke('M-14 -45Q-26 -39 -28 -28', 3, lighter(colour, 0.6)),
    stroke('M-38 -16Q0 -30 38 -16', 7, 'gold', { flat: true }),
    ellipse(0, -60, 6, 6, 'gold'),
    fill('M0 -50L10 -34L0 -22L-10 -34Z', 'amber', 2),
    ellipse(0, -35, 4.4, 5, plume),
  );

/** The golden crown of a warlike prince, with red bobbles. */
export const flameCrown = (bobbles: Colour = 'red'): Worn =>
  onHead(
    fill('M-37 -14L-42 -44L-27 -38L-20 -58L-9 -46L0 -66L9 -46L20 -58L27 -38L42 -44L37 -14Q0 -28 -37 -14Z', 'gold', 4),
    stroke('M-36 -18Q0 -32 36 -18', 6, 'amber', { flat: true }),
    mirrored(
      ellipse(20, -60, 6.5, 6.5, bobbles),
      ellipse(42, -46, 6.5, 6.5, bobbles),
      stroke('M40 -16V8', 3, 'gold'),
      ellipse(40, 12, 5.5, 5.5, bobbles),
    ),
    ellipse(0, -69, 8, 8, bobbles),
    ellipse(0, -38, 6, 7, 'white'),
  );

/** A lord's black hat with a golden crest on the brow and tassels. */
export const crestedHat = (colour: Colour = 'coal', gem: Colour = 'red'): Worn =>
  onHead(
    mirrored(stroke('M39 -20V14', 3, gem), fill('M36 12H42L44 26H34Z', gem, 2), ellipse(39, 11, 3.6, 3.6, 'gold')),
    fill('M-37 -15L-34 -58Q0 -72 34 -58L37 -15Q0 -28 -37 -15Z', colour, 3),
    stroke('M-34 -55Q0 -69 34 -55', 3.4, 'gold', { flat: true }),
    stroke('M-37.5 -18Q0 -32 37.5 -18', 6.4, 'gold', { flat: true }),
    fill(
      'M-24 -27C-26 -44 -13 -42 -11 -52C-9 -61 -5 -68 0 -78C5 -68 9 -61 11 -52C13 -42 26 -44 24 -27Q0 -34 -24 -27Z',
      'gold',
      2,
    ),
    ellipse(0, -47, 6.6, 8, gem),
    ellipse(-2, -50, 1.8, 2.2, 'white'),
  );

/** A small golden crown that holds a prince's topknot, with a pin through it. */
export const hairCrown = (gem: Colour = 'red'): Worn =>
  onHead(
    stroke('M-30 -46H30', 3.4, 'amber'),
    mirrored(ellipse(31, -46, 3.6, 3.6, gem)),
    fill('M-17 -36L-22 -58L-10 -52L0 -70L10 -52L22 -58L17 -36Q0 -42 -17 -36Z', 'gold', 3),
    stroke('M-16 -39Q0 -45 16 -39', 3, 'amber'),
    ellipse(0, -51, 4.6, 5.4, gem),
  );

/** A prince's domed crown with golden ribs and strings of pearls. */
export const ribbedCrown = (colour: Colour = 'crimson', gem: Colour = 'cyan'): Worn =>
  onHead(
    mirrored(stroke('M39 -22V14', 4.4, 'white', { dash: [0.1, 6.4] }), ellipse(39, 20, 3.6, 5.6, gem)),
    ellipse(0, -74, 6, 6, gem),
    fill('M-37 -15C-42 -46 -30 -70 0 -72C30 -70 42 -46 37 -15Q0 -28 -37 -15Z', colour),
    mirrored(stroke('M8 -67Q14 -50 12 -28M7 -67Q30 -60 28 -24', 4, 'gold')),
    stroke('M-37.5 -19Q0 -33 37.5 -19', 8, 'gold', { flat: true }),
    stroke('M-31 -21.5Q0 -32 31 -21.5', 3.6, 'white', { dash: [0.1, 7.8] }),
    fill('M0 -60L11 -46L0 -33L-11 -46Z', 'gold', 3),
    ellipse(0, -46, 5.4, 6.4, gem),
  );

/** An emperor's crown: a board with strings of beads before the brow. */
export const beadedCrown = (): Worn =>
  onHead(
    fill('M-36 -15C-38 -36 -32 -50 -30 -56H30C32 -50 38 -36 36 -15Q0 -28 -36 -15Z', 'crimson'),
    stroke('M-37 -19Q0 -32 37 -19', 7, 'gold', { flat: true }),
    fill('M0 -52L12 -38L0 -25L-12 -38Z', 'gold', 3),
    ellipse(0, -38, 5.4, 6.4, 'red'),
    fill('M-44 -74H44L56 -54H-56Z', 'night', 3),
    stroke('M-42 -73H42', 3, 'gold'),
    stroke('M-56 -53H56', 6, 'gold'),
    mirrored(
      ...[
        [52, 14, 'red'],
        [43, -6, 'white'],
        [34, -20, 'cyan'],
        [25, -28, 'white'],
      ].map(([x, end, colour]) => stroke(`M${x} -45V${end}`, 4.6, colour as Colour, { dash: [0.1, 6.4] })),
      ellipse(52, 20, 3.8, 5.6, 'gold'),
    ),
  );

/** A broad collar of cloth clouds, for a robe of the colour `robe`, whose own collar it hides. */
export const cloudCollar = (robe: Colour, colour: Colour = 'crimson', trim: Colour = 'gold'): Worn => {
  const lobes = 'M9 -1C18 -2 26 0 29 6C31 14 23 18 18 14C18 22 8 24 6 18C5 24 0 27 0 27V10Z';
  return onBody(rect(22, 30, robe).at(0, -16), mirrored(fill(lobes, trim, 5)), mirrored(fill(lobes, colour)));
};

/** A golden dragon on the skirt of a robe, and the waves along its hem. */
export const dragonRobe = (ground: Colour = 'crimson', waves: Colour = 'navy'): Worn => {
  const wave = melt(
    ...([waves, 'white', 'cyan', 'white'] as const).map((colour, i) => {
      const radius = 7.4 - 1.8 * i;
      return fill(`M${-radius} 0A${radius} ${radius} 0 0 1 ${radius} 0Z`, colour);
    }),
  );
  return onBody(
    ellipse(0, 65, 15, 15, 'gold'),
    ellipse(0, 65, 12, 12, ground),
    draw('dragon', 19).shape('gold').at(0, -65),
    ...[-23, 23, -11.5, 11.5, 0].map((x) => wave.at(x, (x * x) / 180 - 102)),
  );
};
