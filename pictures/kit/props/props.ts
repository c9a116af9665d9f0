/** Loose things and effects that several levels share. */
import type { Art } from '../art';
import { draw } from '../draw';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { word } from '../text';
import { group, melt } from '../together';

/** The weights of a barbell's right end, seen from the side, centred on the origin. `colour` defaults to `'coal'`. */
export const weight = (height: number, colour: Colour = 'coal'): Art =>
  group(
    rect(height * 0.2, height * 0.66, darker(colour, 0.2), 6).at(height * 0.14, 0),
    rect(height * 0.24, height, colour, 10).at(-height * 0.04, 0),
    rect(5, height * 0.6, lighter(colour, 0.25), 3).at(-height * 0.08, 0),
  ).centre();

/**
 * A level barbell, about a third as high as wide, centred on the origin. `colour` is that of the weights. Default:
 * `'coal'`.
 */
export function barbell(width: number, colour: Colour = 'coal'): Art {
  const disc = weight(width * 0.32, colour);
  return group(rect(width, 9, 'silver', 4), disc.flip().at(-width * 0.38, 0), disc.at(width * 0.38, 0));
}

/**
 * Bathroom scales seen from the front, 87 high, centred on the origin.
 *
 * @param reading The text on the display. Default: none.
 * @param colour Default: `'cyan'`.
 */
export const scales = (width: number, reading = '', colour: Colour = 'cyan'): Art =>
  melt(
    rect(width, 30, darker(colour, 0.25), 12).at(0, -34),
    rect(width * 0.9, 56, colour, 14),
    rect(width, 16, lighter(colour, 0.5), 8).at(0, 30),
    rect(width * 0.44, 40, 'white', 8).at(0, -6),
    ...(reading ? [word(reading, 30).at(0, -6)] : []),
  ).centre();

/** A watering can with its spout to the right, centred on the origin. `colour` defaults to `'green'`. */
export const wateringCan = (width: number, colour: Colour = 'green'): Art =>
  group(
    stroke('M-30 -30Q-78 -64 -87 -36Q-96 -8 -52 18', 12, darker(colour, 0.22)),
    fill('M40 10V34L98 -44L84 -52Z', darker(colour, 0.12), 6),
    fill('M74 -66L108 -36L98 -30L68 -56Z', lighter(colour, 0.3), 8),
    fill('M-50 46L-42 -46H42L50 46Q0 60 -50 46Z', colour),
    rect(96, 12, lighter(colour, 0.35), 6).at(0, 46),
    oval(30, 30, 'yellow').at(0, 2),
  )
    .scale(width / 206)
    .centre();

/**
 * Five columns of falling drops that roughly fill this size round the origin, without an outline. `colour` defaults to
 * `'cyan'`.
 */
export function spray(width: number, height: number, colour: Colour = 'cyan'): Art {
  const drop = (tone: Colour) => fill('M0 -11C6 -2 8 2 8 6A8 8 0 0 1 -8 6C-8 2 -6 -2 0 -11Z', tone);
  const drops = steps(-2, 3).flatMap((column) =>
    steps(0, 3 + Math.abs(column % 2)).map((row) =>
      drop(row % 2 ? 'sea' : colour).at(column * 0.21 * width, height * (0.36 - row * 0.24) - Math.abs(column) * 6),
    ),
  );
  return group(...drops).plain();
}

/** Rows of blue streaks that roughly fill this size round the origin, without an outline. */
export function rain(width: number, height: number): Art {
  const drop = stroke('M5 4L0 26', 6, 'blue');
  const drops = steps(0, height, 46).flatMap((down, row) =>
    steps(row % 2 ? 24 : 0, width, 48).map((x) => drop.at(x - width / 2, height / 2 - down)),
  );
  return group(...drops).plain();
}

/** A shooting star about `width` wide: the star at the lower right, its tail towards the upper left. */
export function shootingStar(width: number): Art {
  const tail = (colour: Colour, breadth: number) =>
    fill(
      `M-100 -78L${34 - breadth * 0.42} ${34 + breadth * 0.5}L${34 + breadth * 0.5} ${34 - breadth * 0.42}Z`,
      colour,
      3,
    );
  return group(tail('lemon', 66), tail('yellow', 40), tail('amber', 18), draw('⭐', 96).at(46, -38)).scale(width / 200);
}

/**
 * The light of a lamp: a see-through wedge that widens downwards, centred on the origin and without an outline.
 * `colour` defaults to `'lemon'`.
 */
export const beam = (width: number, height: number, colour: Colour = 'lemon'): Art =>
  fill(`M${-width * 0.14} ${-height / 2}H${width * 0.14}L${width / 2} ${height / 2}H${-width / 2}Z`, colour)
    .plain()
    .fade(0.5);

/** A single unpeeled banana, lying with its ends up. `length` is its width. */
export const banana = (length: number): Art =>
  group(
    fill('M-46 -18C-44 -24 -36 -24 -34 -18C-20 8 14 14 38 0C44 -4 48 2 46 8C30 40 -34 36 -46 -18Z', 'yellow'),
    oval(10, 10, 'bark').at(-40, 20),
    oval(9, 9, 'bark').at(43, -4),
  ).scale(length / 92);
