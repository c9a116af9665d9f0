/** Things to lift and things that weigh. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { rect } from '../shapes';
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
