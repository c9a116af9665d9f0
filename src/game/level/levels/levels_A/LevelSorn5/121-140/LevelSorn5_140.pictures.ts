import { card, draw, melt, person, place, word } from '#draw';

/** The girl, at one size for all that she wears. */
const girl = (look: Parameters<typeof person>[2]) => person('girl', 360, look);
/** The girl's box. Her clothes are drawn as they sit on her, in boxes measured from it. */
const { left, right, top, bottom } = girl({}).box;

export const pictures = {
  girl: girl({ face: 'hot', clothes: 'shorts', colour: 'blue' }),
  /** The coat, far too warm for a beach. */
  clothes1: girl({ only: 'body', clothes: 'coat', colour: 'tan', second: 'bark' }).boxed({
    left,
    right,
    top,
    bottom,
  }),
  /** The dress under the stone. */
  clothes2_1: draw('👗', 190),
  /** The girl in the dress, which covers her first picture. */
  clothes2_2: girl({ face: 'happy', clothes: 'gown', colour: 'blue' }).boxed({
    left: left - 32,
    right,
    top: top + 24,
    bottom,
  }),
  /** The stone says: "One finger will never move me". */
  stone: melt(draw('🪨', 300), word('一根手指\n休想搬动', 38).turn(-6).at(0, -50)),
  fire: draw('🔥', 150),
  beach: card(place('beach', 510, 810, 0.56)),
};
