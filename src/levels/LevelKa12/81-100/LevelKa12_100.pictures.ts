import { animal, box, bubble, type Colour, draw, group, oval, placeCard, poly, rect, states, stroke } from '#draw';

const tower = (colour: Colour) => rect(64, 110, colour, 4);
const roof = (colour: Colour) =>
  poly(
    [
      [-40, 0],
      [40, 0],
      [0, 62],
    ],
    colour,
    4,
  );
const wall = (colour: Colour) => group(rect(96, 64, colour, 4), oval(36, 44, 'white').at(0, -7));

/** A house of building blocks, about as wide as a box. */
const blockHouse = (walls: Colour, towers: Colour, roofs: Colour) =>
  group(
    ...[-78, 78].map((x) => group(tower(towers), roof(roofs).at(0, 55)).at(x, -20)),
    wall(walls).at(0, -43),
    rect(96, 44, roofs, 4).at(0, 11),
  )
    .scale(0.82)
    .standing();

export const pictures = {
  bedroom: placeCard('bedroom', { ground: 0.6, colouring: 'mint' }),
  house_1: blockHouse('amber', 'blue', 'red'),
  house_2: blockHouse('lime', 'pink', 'purple'),
  /** What the second house is made of. */
  blockTower: tower('pink').scale(0.82),
  blockRoof: roof('purple').scale(0.82),
  blockWall: wall('lime').scale(0.82),
  coffin_1: box(200, { colour: 'sky' }),
  coffin_2: box(200),
  ...states({
    mouse: animal('mouse', 78, { pose: 'sit', face: 'yawn' }),
    mouseGleeful: animal('mouse', 78, { pose: 'sit', face: 'happy' }),
  }),
  dog: animal('dog', 200, { pose: 'sit', face: 'cry' }),
  /** The dog: "Why does nobody look for me?" */
  forgotten: bubble('怎么没人找我？', 'left'),
  /** The kitten that has hidden behind its box. */
  boy: animal('cat', 170, { pose: 'sit', face: 'happy' }),
  /** All that is seen of it. */
  tail: group(stroke('M30 40Q-40 40 -30 -30', 20, 'amber')),
  /** Two teddies live in the first house. */
  hug: group(draw('🧸', 90).at(-30, 0), draw('🧸', 90).flip().at(30, 0), bubble('别拆我们家！', 'middle').at(0, 90)),
  /** A toy tractor. */
  axe: draw('🚜', 150),
  mew: bubble('喵～我出不来啦！', 'middle'),
  /** "I'm shut in by blocks!" */
  /** "Found you! Now you seek!" */
  found: bubble('找到你啦！该你找了！', 'left'),
  blocked: bubble('喵～积木挡住啦！', 'middle'),
};
