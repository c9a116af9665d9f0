/** Signs of motion, impact and joy, and shadows. */
import type { Art } from '../art';
import { draw } from '../draw';
import type { Colour } from '../palette';
import { fill } from '../shapes';
import { group } from '../together';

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
