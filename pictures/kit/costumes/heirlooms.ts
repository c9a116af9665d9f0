/**
 * What the heroines of old China carry, to give to them with `equipped`. Sizes suit a figure whose head is 68 units
 * wide, and the origin is the grip. Coordinates have y down.
 */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { ellipse, mirrored } from '../person/pen';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';

/** A pear-shaped lute, held by its neck, which leans to the right. */
export const pipa = (): Art =>
  melt(
    stroke('M0 40V-36', 9, 'bark'),
    fill('M-4 2C-8 16 -25 22 -25 42A25 22 0 0 0 25 42C25 22 8 16 4 2Z', 'tan', 2),
    stroke('M-3 -30V50M3 -30V50', 1.4, 'white'),
    stroke('M-10 52H10', 5, 'bark'),
    stroke('M-7 14H7M-9 22H9', 2.4, 'wood'),
    fill('M-6 -34H6L9 -48Q0 -54 -9 -48Z', 'bark', 2),
    mirrored(stroke('M6 -38H14M7 -45H14', 3.4, 'gold')),
  )
    .scale(1.15)
    .turn(60);

/** A round fan of silk, painted with a motif. `radius` is that of the silk. */
export const roundFan = (radius: number, colour: Colour, rim: Colour, motif: Art): Art =>
  melt(
    stroke(`M0 14V${-radius}`, 5, 'bark'),
    stroke('M0 14V26', 3, 'red'),
    fill('M-4 24H4L5 34H-5Z', 'red', 1),
    ellipse(0, -radius - 9, radius, radius, rim),
    ellipse(0, -radius - 9, radius - 3, radius - 3, colour),
    motif.at(0, radius + 9),
  );

/** A length of silk that sags between two hands, `reach` apart, and hangs down from both. */
export const wetSilk = (reach: number, colour: Colour): Art => {
  const half = reach / 2;
  const fold = darker(colour, 0.16);
  return melt(
    mirrored(
      fill(
        `M${half - 8} -4Q${half} -9 ${half + 8} -3C${half + 13} 20 ${half + 4} 36 ${half + 10} 58L${half - 9} 61C${half - 12} 40 ${half - 4} 20 ${half - 8} -4Z`,
        colour,
        2,
      ),
      stroke(`M${half + 3} 6Q${half + 4} 30 ${half + 1} 54`, 2, fold),
    ),
    fill(`M${-half} -6Q0 44 ${half} -6L${half + 3} 12Q0 86 ${-half - 3} 12Z`, colour, 3),
    stroke(`M${8 - half} 8Q0 56 ${half - 8} 8`, 2, fold),
    stroke(`M${4 - half} 16Q0 70 ${half - 4} 16`, 2, lighter(colour, 0.6)),
  );
};

/** A bowl heaped with lychees. */
export const lychees = (): Art => {
  const fruit = (x: number, y: number) =>
    melt(
      ellipse(x, y, 8.5, 8.5, darker('rose', 0.3)),
      ellipse(x, y, 7.5, 7.5, 'rose'),
      stroke(`M${x - 3} ${y - 2}h0.1M${x + 2} ${y - 4}h0.1M${x + 3} ${y + 2}h0.1M${x - 1} ${y + 3}h0.1`, 2, '#FFB0C0'),
    );
  return melt(
    fill('M2 -34Q14 -50 26 -42Q18 -30 2 -34ZM0 -34Q-12 -48 -22 -40Q-14 -30 0 -34Z', 'leaf', 1),
    ...[
      [0, -30],
      [-9, -19],
      [9, -19],
      [-17, -9],
      [0, -10],
      [17, -9],
    ].map(([x = 0, y = 0]) => fruit(x, y)),
    fill('M-27 -6H27Q22 12 8 14H-8Q-22 12 -27 -6Z', 'ice', 3),
    stroke('M-20 2Q0 8 20 2', 2.6, 'blue'),
  );
};

/** A swallow that flies to the left, about 50 wide. */
export const swallow = (): Art =>
  melt(
    fill('M14 2L42 -8L28 4L44 14L12 10Z', '#2E4A86', 2),
    fill('M-2 -2C4 -22 20 -32 34 -32C30 -20 22 -6 10 4Z', '#3D5FA6', 2),
    fill('M-24 0C-20 -12 -8 -12 2 -7Q16 -2 18 6Q4 16 -10 10Q-20 8 -24 0Z', '#2E4A86', 2),
    fill('M-18 4Q-8 2 12 6Q2 14 -9 9Z', 'white', 1),
    fill('M-22 -3L-32 0L-22 3Z', 'amber', 1),
    ellipse(-15, -4, 2.2, 2.2, 'white'),
  );

/** A straight sword, point up, with a tassel. `length` is that of the blade. */
export const tasselledSword = (length = 74, tassel: Colour = 'red'): Art =>
  melt(
    stroke('M0 13Q5 18 3 24', 2.4, tassel),
    fill('M0 23H6L7 33H-1Z', tassel, 1),
    fill(`M-4 -8V${8 - length}L0 ${-length}L4 ${8 - length}V-8Z`, 'ice', 2),
    stroke(`M0 -10V${10 - length}`, 1.6, 'hairGrey'),
    stroke('M0 -6V12', 6, 'bark'),
    stroke('M-9 -8H9', 5, 'gold'),
  );

/** A tall bow with a red grip, held upright, its string to the left. */
export const warBow = (): Art =>
  melt(
    stroke('M-14 -64V64', 1.8, 'paper'),
    stroke('M-14 -66C-8 -50 6 -36 4 0C6 36 -8 50 -14 66', 6.5, 'wood'),
    stroke('M4 -10V10', 9, 'red'),
    stroke('M-7 -50L-12 -64M-7 50L-12 64', 7, 'gold'),
  );

/** A wooden ladle, held up, from which soup steams. */
export const soupLadle = (): Art =>
  melt(
    stroke('M-8 28L4 -26', 6.5, 'wood'),
    ellipse(8, -40, 19, 16, 'wood'),
    ellipse(8, -41, 14, 11, 'amber'),
    ellipse(3, -44, 4, 2.6, 'lemon'),
    ellipse(13, -38, 3, 2, 'leaf'),
  );

/** A white paper lantern that glows and hangs from a stick to the right. */
export const ghostLantern = (): Art =>
  melt(
    stroke('M-12 14L34 -30V-18', 4.4, 'bark'),
    ellipse(34, 8, 21, 24, '#FFF0B8'),
    ellipse(34, 10, 12, 15, 'lemon'),
    stroke('M15 -2Q34 6 53 -2M14 14Q34 22 54 14', 1.8, 'gold'),
    stroke('M25 -17H43M25 32H43', 6, 'bark'),
    stroke('M34 34V46', 4, 'cyan'),
  ).scale(0.9);

/** A gardener's hoe, as long as its bearer, with a bag of petals tied to it. */
export const flowerHoe = (bag: Colour = 'pink'): Art =>
  melt(
    stroke('M0 -88V56', 5.5, 'wood'),
    fill('M-4 -92H4Q26 -90 36 -68Q18 -78 -4 -76Z', 'silver', 3),
    stroke('M0 -60Q8 -56 13 -50', 2.4, 'gold'),
    fill('M7 -50H21Q32 -28 24 -20H4Q-4 -28 7 -50Z', bag, 3),
    stroke('M7 -46H21', 3.4, 'gold'),
  );

/** A letter of bamboo slips, unrolled between both hands. */
export const bambooScroll = (width: number): Art =>
  melt(
    fill(`M${-width / 2} -15H${width / 2}V15H${-width / 2}Z`, '#E9C887', 2),
    ...steps(1, width / 7).map((i) => stroke(`M${i * 7 - width / 2} -14V14`, 1.4, darker('tan', 0.3))),
    stroke(`M${-width / 2} -8H${width / 2}M${-width / 2} 8H${width / 2}`, 2.2, 'red'),
    mirrored(ellipse(width / 2 + 1, 0, 6.5, 19, 'tan'), ellipse(width / 2 + 1, 0, 3, 13, 'wood')),
  );

/** A whisk: a stick with a long tail of horsehair that falls to the right. */
export const horsetailWhisk = (colour: Colour): Art =>
  melt(
    fill('M4 -38C26 -60 50 -40 42 2C40 24 46 34 40 52C26 46 20 26 23 4C24 -14 20 -24 4 -26Z', colour, 3),
    stroke('M12 -37Q34 -42 33 -4Q31 20 36 40M12 -32Q28 -30 28 0', 2, darker(colour, 0.3)),
    stroke('M-10 26L6 -32', 6, 'bark'),
    stroke('M3 -24L7 -36', 8, 'gold'),
  );

/** A snail's shell on edge, `radius` high, its mouth at the lower right. */
export const snailShell = (radius: number, colour: Colour = 'tan'): Art =>
  melt(
    ellipse(0, 0, 50, 48, colour),
    fill('M10 40Q40 56 58 40Q56 16 40 16Z', lighter(colour, 0.5), 4),
    stroke(
      'M46 18C48 -20 20 -38 -6 -34C-34 -30 -40 4 -22 20C-6 32 20 24 20 2C20 -14 0 -20 -8 -8C-13 2 -4 10 3 5',
      6,
      darker(colour, 0.35),
    ),
    stroke('M-40 -14Q-32 -36 -10 -41', 4, lighter(colour, 0.6)),
  ).scale(radius / 50);

/** A large pearl with a soft shine. `size` is its diameter. */
export const pearl = (size: number): Art =>
  melt(
    ellipse(0, 0, 50, 50, 'lilac'),
    ellipse(-3, -4, 44, 43, 'smoke'),
    ellipse(-16, -18, 13, 10, 'white'),
    stroke('M30 14Q22 32 4 36', 6, '#FFD9E6'),
  ).scale(size / 100);
