/**
 * What the figures of tales and legends carry, to give to them with `held`. The hand's grip is the origin, and sizes
 * suit a figure whose head is 68 units wide. Coordinates have y down.
 */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { ellipse, mirrored } from '../person/pen';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { word } from '../text';
import { melt } from '../together';
import { blossom, littleStar } from './blossoms';

/** A broom of twigs, held upright. */
export const broom = (): Art =>
  melt(
    stroke('M0 -62V40', 5, 'wood'),
    fill('M-5 34H5L17 66Q0 72 -17 66Z', 'amber', 3),
    stroke('M-6 46L-9 65M0 44V67M6 46L9 65', 2, darker('amber', 0.3)),
    stroke('M-7 38H7', 4, 'red'),
  );

/** A slipper of glass that sparkles. */
export const glassSlipper = (): Art =>
  melt(
    melt(
      fill('M-16 -12Q-18 -24 -10 -24Q-4 -10 14 -8Q26 -6 26 2H6Q-4 0 -9 -6L-11 3H-15Z', '#A8ECFF', 2),
      stroke('M-10 -18Q-4 -8 8 -5', 2.4, 'white'),
    ),
    twinkle(8).at(20, 20),
    twinkle(5).at(-22, 28),
  );

const twinkle = (size: number): Art =>
  fill(
    `M0 ${-size}Q${size * 0.15} ${-size * 0.15} ${size} 0Q${size * 0.15} ${size * 0.15} 0 ${size}Q${-size * 0.15} ${size * 0.15} ${-size} 0Q${-size * 0.15} ${-size * 0.15} 0 ${-size}Z`,
    'white',
    1,
  ).ink('cyan', 1.2);

/** A plump pillow with tassels, about 62 wide. */
export const hugPillow = (colour: Colour): Art =>
  melt(
    mirrored(ellipse(33, -18, 4.5, 4.5, 'yellow'), ellipse(33, 18, 4.5, 4.5, 'yellow')),
    fill('M-30 -18Q0 -12 30 -18Q25 0 30 18Q0 12 -30 18Q-25 0 -30 -18Z', colour, 6),
    littleStar(10, lighter(colour, 0.6)),
  );

/** A branch of blossom that rises to the right. */
export const blossomBranch = (colour: Colour): Art =>
  melt(
    stroke('M-4 12Q6 -14 24 -50M7 -16Q22 -18 32 -26M14 -30Q4 -40 4 -50', 4, 'bark'),
    ...(
      [
        [24, 52, 11],
        [34, 28, 10],
        [4, 52, 9],
        [17, 34, 9],
        [10, 14, 7],
      ] as const
    ).map(([x, y, radius]) => blossom(radius, colour).at(x, y)),
  );

/** An open folding fan about 76 wide, its pivot in the hand. */
export const foldingFan = (colour: Colour, motif?: Art): Art =>
  melt(
    fill('M0 4L-38 -24Q-24 -52 0 -52Q24 -52 38 -24Z', colour, 2),
    fill('M0 4L-17 -9Q-9 -20 0 -20Q9 -20 17 -9Z', 'wood', 1),
    stroke('M0 2L-25 -38M0 2L-9 -49M0 2L9 -49M0 2L25 -38', 1.6, darker(colour, 0.2)),
    ...(motif ? [motif.at(0, 35)] : []),
  );

/** A round silk fan on a stick, about 46 wide. */
export const moonFan = (colour: Colour, motif: Art): Art =>
  melt(
    stroke('M0 14V-14', 4.5, 'bark'),
    ellipse(0, -34, 24, 23, 'gold'),
    ellipse(0, -34, 20.5, 19.5, colour),
    motif.at(0, 34),
    stroke('M0 14V24', 3, 'crimson'),
  );

/** A glowing paper lantern that hangs from a stick. */
export const paperLantern = (colour: Colour): Art =>
  melt(
    stroke('M-10 8L28 -22V-10', 4, 'bark'),
    ellipse(28, 10, 17, 20, colour),
    stroke('M12 4Q28 10 44 4M12 16Q28 22 44 16', 1.8, darker(colour, 0.2)),
    stroke('M20 -10H36M20 30H36', 5, 'bark'),
    ellipse(28, 9, 7, 9, lighter(colour, 0.6)),
    stroke('M28 33V43', 3, 'red'),
  );

/** A small snowman who sits on the hand. */
export const littleSnowman = (): Art =>
  melt(
    ellipse(0, -14, 16, 14, 'white'),
    ellipse(0, -36, 12, 11.5, 'white'),
    mirrored(stroke('M14 -18L25 -27M21 -24L27 -22', 2.6, 'bark'), ellipse(4.5, -38, 1.7, 2, 'ink')),
    fill('M-1 -36L-1 -32L12 -33Z', 'orange', 1),
    stroke('M-10 -27Q0 -22 10 -27M6 -25V-16', 4.5, 'rose'),
    ellipse(0, -14, 1.7, 1.7, 'ink'),
    ellipse(0, -8, 1.7, 1.7, 'ink'),
    fill('M-8 -46H8L6 -58H-6Z', 'navy', 2),
    stroke('M-12 -46H12', 3.6, 'navy'),
  );

/** A lollipop as large as a face. */
export const giantLollipop = (colour: Colour): Art =>
  melt(
    stroke('M0 26V-20', 5, 'white'),
    ellipse(0, -46, 28, 28, colour),
    stroke('M0 -46a5 5 0 0 1 10 0a10 10 0 0 1 -20 0a15 15 0 0 1 30 0a20 20 0 0 1 -40 0a23 23 0 0 1 10 -18', 5, 'white'),
    fill('M0 -16L-14 -22L-13 -8ZM0 -16L14 -22L13 -8Z', 'cyan', 3),
  );

/** A brass telescope that points to the upper right. */
export const telescope = (colour: Colour = 'gold'): Art =>
  melt(
    fill('M-26 -6H-6V6H-26Z', 'coal', 2),
    fill('M-8 -8H16V8H-8Z', colour, 2),
    fill('M14 -11H44L46 -13V13L44 11H14Z', darker(colour, 0.15), 2),
    stroke('M16 -10V10M44 -12V12', 4, 'coal'),
    stroke('M-4 -4H10M20 -6H38', 2.4, lighter(colour, 0.6)),
  ).turn(-42);

/** A weaver's shuttle with its thread. */
export const shuttle = (thread: Colour): Art =>
  melt(
    stroke('M-20 -8C-44 -24 -46 14 -26 22C-6 30 -14 50 -30 54', 2.8, thread),
    melt(
      fill('M-34 4Q0 -24 34 -12Q4 16 -34 4Z', 'wood', 3),
      fill('M-16 0Q2 -14 18 -8Q2 6 -16 0Z', 'paper', 2),
      stroke('M-8 1L-4 -8M-1 1L3 -10M6 -1L10 -10', 4, thread),
    ),
  );

/** A bamboo flute with a tassel, held across. */
export const flute = (): Art =>
  melt(
    stroke('M-40 0H40', 8, 'lime'),
    stroke('M-22 -3V3M18 -3V3', 2.4, 'leaf'),
    ...steps(-12, 15, 6).map((x) => ellipse(x, -1, 1.5, 1.5, 'ink')),
    stroke('M36 4Q40 14 36 20', 2.4, 'red'),
    stroke('M36 20V30', 5, 'red'),
  );

/** An open umbrella of oiled paper, about 150 wide, whose shaft is held below it. */
export const paperUmbrella = (colour: Colour): Art => {
  const edge = 'M-74 -92Q-62 -98 -50 -90Q-37 -97 -25 -88Q-12 -95 0 -88Q12 -95 25 -88Q37 -97 50 -90Q62 -98 74 -92';
  return melt(
    stroke('M0 20V-124', 5, 'bark'),
    fill(`${edge}Q46 -132 0 -140Q-46 -132 -74 -92Z`, colour, 3),
    stroke(
      'M0 -138Q-40 -124 -50 -92M0 -138Q-18 -118 -25 -90M0 -138V-90M0 -138Q18 -118 25 -90M0 -138Q40 -124 50 -92',
      2,
      darker(colour, 0.25),
    ),
    stroke('M-60 -106Q-40 -118 0 -118Q40 -118 60 -106', 4, 'white'),
    ellipse(0, -142, 5, 6, 'bark'),
  );
};

/** A physician's wooden box full of herbs, hung on a strap. */
export const herbBox = (): Art =>
  melt(
    stroke('M-16 16Q0 -22 16 16', 4.5, 'bark'),
    stroke('M-12 20Q-20 4 -14 -2M-2 20Q0 0 -4 -6M8 20Q12 4 18 0', 3.4, 'leaf'),
    fill(
      'M-14 -2Q-24 -6 -22 -14Q-12 -12 -14 -2ZM-4 -6Q-12 -16 -4 -22Q4 -14 -4 -6ZM18 0Q14 -12 24 -14Q28 -4 18 0Z',
      'green',
      2,
    ),
    ellipse(7, 8, 5, 5, 'rose'),
    fill('M-21 18H21V54H-21Z', 'wood', 4),
    stroke('M-20 30H20M-20 42H20M0 30V54', 2, darker('wood', 0.4)),
    mirrored(ellipse(10, 36, 2, 2, 'gold'), ellipse(10, 48, 2, 2, 'gold')),
    ellipse(0, 36, 10, 10, 'paper'),
    word('药', 14, { colour: 'crimson' }).at(0, -36),
  );

/** A travelling scholar's pack for `behind`: a bamboo frame full of scrolls, whose little roof rises above the head. */
export const bookPack = (): Art =>
  melt(
    ...(
      [
        [-38, 'rose'],
        [-30, 'paper'],
        [31, 'cyan'],
        [39, 'paper'],
      ] as const
    ).map(([x, colour], i) =>
      melt(stroke(`M${x} 10V${-22 - (i % 2) * 10}`, 9, colour), ellipse(x, -22 - (i % 2) * 10, 3, 2, 'wood')),
    ),
    stroke('M-44 62V-72M44 62V-72', 5, 'leaf'),
    fill('M-46 6H46V58H-46Z', 'tan', 4),
    stroke('M-46 22H46M-46 40H46', 2.4, 'wood'),
    fill('M-62 -74Q-30 -84 0 -112Q30 -84 62 -74Q66 -66 60 -64Q0 -84 -60 -64Q-66 -66 -62 -74Z', 'lime', 3),
    stroke('M0 -110V-80M-26 -92L-32 -76M26 -92L32 -76', 2.4, 'leaf'),
  );

/** An orchid in a pot, held with both hands. Its spray of blossoms hangs over to the right. */
export const orchid = (colour: Colour): Art =>
  melt(
    stroke('M0 -4C-10 -20 -30 -20 -40 -4M0 -4C8 -20 20 -18 28 -6M0 -4C-4 -16 -14 -26 -26 -28', 6, 'green'),
    stroke('M0 -4C4 -26 24 -34 44 -26', 3.4, 'leaf'),
    ...(
      [
        [50, 18, 11],
        [36, 29, 10],
        [21, 24, 8],
      ] as const
    ).map(([x, y, radius]) => blossom(radius, colour, 'yellow').at(x, y)),
    fill('M-16 -6H16L11 14H-11Z', '#5AA7E0', 4),
    stroke('M-16 -5H16', 5, 'white'),
  );

/** A fluffy muff, held with both hands. */
export const muff = (colour: Colour): Art =>
  melt(
    ...steps(-2, 3).map((i) => ellipse(i * 7, Math.abs(i) - 1, 9, 14, colour)),
    mirrored(ellipse(19, 1, 4, 9, 'lilac')),
  );

/** An open book, seen from its reader's front. */
export const openBook = (colour: Colour): Art =>
  melt(
    fill('M-24 -16Q-12 -20 0 -14Q12 -20 24 -16V10Q12 6 0 12Q-12 6 -24 10Z', colour, 4),
    stroke('M0 -14V11', 2.4, darker(colour, 0.35)),
    fill('M6 -11H17V0H6Z', 'paper', 1.5),
  );

/** A straight sword with a tassel, whose point is up. */
export const sword = (grip: Colour): Art =>
  melt(
    fill('M-4 -12L-3.4 -70L0 -78L3.4 -70L4 -12Z', '#DDE9F5', 1),
    stroke('M0 -14V-68', 1.6, 'grey'),
    stroke('M0 12V-8', 5.5, grip),
    stroke('M-10 -11Q0 -7 10 -11', 5, 'gold'),
    stroke('M0 15Q5 22 2 32', 4, 'red'),
  );

/** A butterfly with spread wings, seen from above, about 40 wide. */
export const flutter = (colour: Colour): Art =>
  melt(
    mirrored(
      fill('M1 0C4 -20 22 -22 20 -8Q18 2 1 2Z', colour, 2),
      fill('M1 1C14 2 18 10 12 16Q5 18 1 4Z', darker(colour, 0.18), 2),
      ellipse(13, -9, 3, 3, 'white'),
      stroke('M0 -8Q3 -16 7 -17', 1.6, 'ink'),
    ),
    stroke('M0 -7V9', 4, 'ink'),
  );
