// Parts of heads that several animals share. The middle of the head is the origin, and y points down.
import type { Art } from '../art';
import type { Colour } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { dot, edged, ellipse, mirrored } from './pen';

/** A round head, a little wider at the cheeks. */
export const skull = (colour: Colour): Art =>
  edged(colour, fill('M-36 4C-36 -22 -20 -31 0 -31C20 -31 36 -22 36 4C36 23 20 31 0 31C-20 31 -36 23 -36 4Z', colour));

/** A head with pointed tufts on its cheeks, whose lower half has the colour `cheeks`. */
export const tuftedSkull = (colour: Colour, cheeks: Colour): Art =>
  edged(
    colour,
    mirrored(fill('M-1 -30C18 -30 31 -22 34 -4L44 8L37 11L40 17C28 27 14 31 -1 31Z', colour, 1)),
    mirrored(fill('M-1 10C6 10 8 6 16 9C24 5 34 4 44 8L37 11L40 17C28 27 14 31 -1 31Z', cheeks, 1)),
  );

/** A pair of pointed ears whose tips are `length` above the middle of the head. */
export const pointedEars = (colour: Colour, inside: Colour, length: number): Art =>
  mirrored(
    edged(colour, fill(`M7 -27Q17 ${8 - length} 30 ${-length}Q37 -28 32 -10Z`, colour, 3)),
    fill(`M15 -26Q21 ${12 - length} 28 ${8 - length}Q32 -28 29 -17Z`, inside, 1),
  );

/** A pair of round ears. */
export const roundEars = (colour: Colour, inside: Colour): Art =>
  mirrored(edged(colour, dot(26, -25, 11.5, colour)), dot(26, -25, 6.5, inside));

/** A pair of leaf-shaped ears that grow from (±x, y), raised from the level by `degrees`. */
export const leafEars = (colour: Colour, inside: Colour, x: number, y: number, degrees: number): Art =>
  mirrored(
    melt(edged(colour, fill('M0 0Q12 -14 26 -1Q13 13 0 0Z', colour, 2)), fill('M6 0Q14 -7 21 -1Q14 6 6 0Z', inside))
      .turn(-degrees)
      .at(x, -y),
  );

/** A small shiny nose above the mouth. */
export const nose = (colour: Colour = 'ink'): Art =>
  melt(fill('M-5 7.5Q0 5 5 7.5Q4 12.5 0 12.5Q-4 12.5 -5 7.5Z', colour, 1), ellipse(-1.5, 7.8, 1.6, 0.8, 'white'));

/** Whiskers on both cheeks. */
export const whiskers = (colour: Colour): Art => mirrored(stroke('M25 12L34 10M25 16.5L33 18', 1.3, colour));
