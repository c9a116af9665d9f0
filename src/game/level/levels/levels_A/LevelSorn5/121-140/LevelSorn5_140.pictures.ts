import { card, draw, melt, person, place, word } from '#draw';

const girl = (look: Parameters<typeof person>[2]) => person('girl', 360, look);
/** All that she puts on is drawn as it sits on her. */
const { left, right, top, bottom } = girl({}).box;

export const pictures = {
  girl: girl({ face: 'hot', clothes: 'shorts', colour: 'blue' }),
  clothes1: girl({ only: 'body', clothes: 'coat', colour: 'tan', second: 'bark' }).boxed({
    left,
    right,
    top,
    bottom,
  }),
  clothes2_1: draw('👗', 190),
  clothes2_2: girl({ face: 'happy', clothes: 'gown', colour: 'blue' }).boxed({
    left: left - 32,
    right,
    top: top + 24,
    bottom,
  }),
  stone: melt(draw('🪨', 300), word('一根手指\n休想搬动', 38).turn(-6).at(0, -50)),
  fire: draw('🔥', 150),
};

export const extras = { beach: card(place('beach', 510, 810, 0.56)) };
