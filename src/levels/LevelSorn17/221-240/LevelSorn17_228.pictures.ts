/*
 * Draws the pond card with grandpa's boast, the angler and the fish. The card's text omits its
 * digits; each is a shared ring plus a loose piece, so the level can slide the pieces off and
 * leave three zeros.
 */
import {
  animal,
  bubble,
  bucket,
  card,
  draw,
  type Face,
  frame,
  group,
  line,
  person,
  place,
  rect,
  ring,
  states,
  stool,
  stroke,
  word,
} from '#draw';

const seat = stool(70);
/**
 * The grip at the origin lies on the rod, an eighth of the way along: 26 of 208 across.
 */
const rod = line(
  [
    [-26, -11],
    [182, 76],
  ],
  7,
  'bark',
)
  .withSpots({ grip: [0, 0] })
  .ink();
/**
 * Every face shares the same pinned seat, so changing his look doesn't shift him.
 */
const angler = (face: Face) =>
  group(seat, person('grandpa', 260, { pose: 'seated', face, hat: 'straw', hold: rod }).pin('seat', seat.spot('seat')));

/** The closed part of a digit: all that is left of it in the end. */
const loop = ring(40, 42, 10, 'rose').plain();

/**
 * Text heights 236, 160 and 82 plus the icon's y of 75 give the level's `LINES`: 311, 235 and 157.
 * Move them together.
 */
export const pictures = {
  icon: card(
    frame(
      510,
      590,
      place('pond', 510, 590, { colouring: 'autumn', ground: 0.45 }),
      bubble(rect(330, 226, 'white'), 'left').at(20, 148),
      word('条没有头', 40).at(12, 236),
      word('条没有尾', 40).at(12, 160),
      word('条只有半截', 40).at(32, 82),
    ),
  ),
  ...states({ anglerBoasting: angler('smug'), anglerLaughing: angler('happy'), anglerFoundOut: angler('shy') }),
  fishingLine: stroke('M0 0V96Q0 110 -8 110Q-16 110 -16 100', 3, 'ink').plain(),
  boot: draw('🥾', 80),
  bucket: group(bucket(90, { colour: 'blue' }), word('鱼', 34, { colour: 'white' }).at(0, -22)),
  ...states({
    fishPeeping: animal('fish', 60, { face: 'sly' }),
    fishLaughing: animal('fish', 60, { face: 'happy' }),
    fishBooted: group(animal('fish', 95, { face: 'wow' }).turn(50).at(-6, 30), draw('🥾', 110).at(6, -34)),
  }),
  /** "It fits!" */
  fits: bubble('正合脚！', 'middle'),
  loop,
  sixHead: stroke('M-15 12Q-16 -24 12 -24', 10, 'rose').plain(),
  nineTail: stroke('M15 -12Q16 24 -12 24', 10, 'rose').plain(),
  eightHalf: ring(34, 34, 10, 'rose').plain(),
};
