/*
 * Draws the table, the cloth, the numbered balls and a cat in three moods. `wool` lays a white
 * disc over the strands and the number on top, so that the number stands clear of the pattern.
 */
import { animal, type Colour, melt, oval, panel, placeCard, states, stroke, word } from '#draw';

/** A ball of wool with a number on it. */
const wool = (colour: Colour, number: string) =>
  melt(
    oval(84, 84, colour),
    stroke('M-34 -18Q0 -44 34 -18M-38 8Q-10 -22 20 -34M-30 26Q10 14 36 -8M-14 38Q20 34 36 14', 4, 'white').fade(0.5),
    oval(48, 48, 'white'),
    word(number, 38),
  );

export const pictures = {
  table: placeCard('tableTop', { ground: 0.86 }),
  cloth: panel(470, 470, 'paper', 40),
  one: wool('rose', '1'),
  two: wool('blue', '2'),
  three: wool('amber', '3'),
  ...states({
    cat: animal('cat', 150, { pose: 'sit' }),
    catHappy: animal('cat', 150, { pose: 'sit', face: 'happy' }),
    catShocked: animal('cat', 150, { pose: 'sit', face: 'shock' }),
  }),
};
