import { type Art, LINE } from '../art';
import { ring } from '../shapes';
import { group } from '../together';

/**
 * Turns a backdrop into a card: rounds its corners and draws a line along its edge, which adds 3.5 to its width and
 * height. The line is a rectangle, so the drawing should fill its box, as a `place` does.
 *
 * @param radius Of the corners. Default: 28.
 * @example card(place('meadow', 510, 690))
 */
export function card(art: Art, radius = 28): Art {
  const picture = art.ink().rounded(radius).plain();
  const { left, right, bottom, top } = picture.box;
  const edge = ring(picture.width + LINE, picture.height + LINE, LINE, 'ink', radius);
  return group(picture, edge.plain().at((left + right) / 2, (bottom + top) / 2));
}
