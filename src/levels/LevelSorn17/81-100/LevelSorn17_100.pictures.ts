import {
  animal,
  bubble,
  draw,
  fill,
  group,
  house,
  melt,
  moon,
  oval,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  zzz,
} from '#draw';

const WIDTH = 430;
const dark = house(WIDTH, { roof: 'snow' });
const [doorX, doorY] = dark.spot('door');

const lock = melt(
  rect(54, 70, 'gold', 14),
  oval(22, 22, 'ink').at(0, 10),
  poly(
    [
      [-10, -22],
      [10, -22],
      [0, 12],
    ],
    'ink',
  ),
);

export const pictures = {
  snow: placeCard('snow', { colouring: 'night', ground: 0.42 }),
  ...states({
    house1: group(dark.ink(), lock.at(doorX + 14, doorY)),
    house2: house(WIDTH, { roof: 'snow', open: true, lit: true }),
  }),
  moon: moon(120, 'sleep'),
  snore: zzz(80),
  sack: group(
    draw('🧸', 64).at(-22, 66),
    draw('🎁', 60).at(24, 62),
    melt(
      fill('M-46 -44C-90 20 -80 62 0 62S90 20 46 -44Z', 'tan'),
      rect(112, 22, 'wood', 11).at(0, 42),
      stroke('M-20 -20L-28 8M18 -20L26 2', 5, 'wood'),
    ),
  ),
  ...states({
    santa: person('santa', 300, { face: 'worry', pose: 'think' }),
    santaSearching: person('santa', 300, { face: 'puzzled', pose: 'shrug' }),
    santaFreezing: person('santa', 300, { face: 'sneeze', pose: 'fold' }),
    santaGlad: person('santa', 300, { face: 'happy', pose: 'cheer' }),
  }),
  girl: person('girl', 180, { clothes: 'jumper', face: 'wow', pose: 'cheer' }),
  present: draw('🎁', 84),
  reindeer: animal('deer', 210, { face: 'shock' }),
  /** "There's a door? Why didn't you say so!" */
  doorAfterAll: bubble('有门？不早说！', 'middle'),
  /** "Achoo! It's locked!" */
  locked: bubble('阿嚏！门锁着呢', 'right'),
  /** "The chimney is still hot. By the door, please!" */
  chimney: bubble('烟囱还烫着，走门吧！', 'right'),
  /** "Nothing but sweets in my pockets." */
  emptyPockets: bubble('我兜里只有糖……', 'right'),
};
