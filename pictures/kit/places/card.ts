import { type Art, LINE } from '../art';
import type { Colour } from '../palette';
import { rect, ring } from '../shapes';
import { frame, group } from '../together';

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

/**
 * A picture to lie on the full card, at its position: `parts` are placed from its middle and cut where its line begins.
 * It is for a tree or a wave that runs out of the card, but lies in front of other parts or changes.
 */
export const cardLayer = (...parts: readonly Art[]): Art =>
  frame(507, 817, ...parts)
    .rounded(26)
    .plain();

/** A see-through sheet as large as the full card, for dusk, darkness or firelight. `opacity` runs from 0 to 1. */
export const cardShade = (colour: Colour, opacity: number): Art => rect(510, 820, colour, 28).plain().fade(opacity);
