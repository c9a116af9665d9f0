import {
  type Art,
  bubble,
  button,
  type Colour,
  type Face,
  fill,
  group,
  melt,
  oval,
  panel,
  person,
  placeCard,
  poly,
  rect,
  ring,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

// The notches of a key, as pieces of the upper edge of its blade, which runs to the right (y down).
const WEDGE = 'L-36 -22L-19 10L-2 -22';
const SQUARE = 'L6 -22V8H30V-22';
const NEAR_ROUND = 'L38 -22V-8A12 12 0 0 0 62 -8V-22';
const FAR_ROUND = 'L72 -22V-8A12 12 0 0 0 96 -8V-22';

const key = (notches: readonly string[], colour: Colour = 'gold') =>
  melt(ring(76, 76, 24, colour).at(-82, 0), fill(`M-54 -22${notches.join('')}L108 -22L120 0L108 24H-54Z`, colour));
/** A key with a margin for the finger. */
const looseKey = (...notches: readonly string[]) => key(notches).ink().pad(0, 6);

const padlock = (shackle: Art, content: Art) =>
  group(shackle.ink(), melt(rect(290, 150, 'navy', 24), rect(268, 116, 'ice', 16)).ink(), content);
const shackle = stroke('M-70 -60V-90A70 62 0 0 1 70 -90V-60', 26, 'silver');
const keyhole = key([WEDGE, SQUARE, FAR_ROUND], 'coal').plain();

const machine = (running: boolean) =>
  group(
    melt(
      rect(480, 290, 'teal', 28),
      rect(300, 76, 'night', 16).at(0, -92),
      word('钥匙放进来', 28, { colour: running ? 'night' : 'lilac' }).at(0, -106),
    ).ink(),
    ...[-90, -30, 30, 90].map((x) =>
      poly(
        [
          [-18, 0],
          [18, 0],
          [0, running ? -40 : -20],
        ],
        'silver',
      ).at(x, -58),
    ),
    ...[-195, 195].map((x) => oval(40, 40, running ? 'red' : 'lime').at(x, -92)),
    ...(running ? [sparkles(90).at(-130, -95), sparkles(80).at(130, -85)] : []),
  );

const locksmith = (face: Face) => person('bear', 250, { face, extra: ['glasses', 'apron'] });
const arrow = button(
  80,
  96,
  'amber',
  poly(
    [
      [-12, -20],
      [-12, 20],
      [18, 0],
    ],
    'ink',
    4,
  ).plain(),
);

export const pictures = {
  shop: placeCard('shop', { ground: 0.3, colouring: 'mint' }),
  ...states({ bear: locksmith('calm'), bearPuzzled: locksmith('puzzled'), bearProud: locksmith('happy') }),
  ...states({
    lock: padlock(shackle, keyhole),
    unlock: padlock(stroke('M-70 -60V-116A70 62 0 0 1 70 -116V-104', 26, 'silver'), keyhole),
  }),
  ...states({ machine1: machine(false), machine2: machine(true) }),
  // The machine's display, and the tray of the blank key.
  frame1: panel(280, 160, 'white', 16),
  frame2: panel(330, 120, 'rose'),
  previous: arrow.flip(),
  next: arrow,
  keyTarget: looseKey(),
  key1: looseKey(WEDGE, FAR_ROUND),
  key2: looseKey(WEDGE, SQUARE, NEAR_ROUND),
  key3: looseKey(SQUARE),
  key12: looseKey(WEDGE, SQUARE, NEAR_ROUND, FAR_ROUND),
  key13: looseKey(WEDGE, SQUARE, FAR_ROUND),
  key23: looseKey(WEDGE, SQUARE, NEAR_ROUND),
  /** "Another pattern, and one more cut!" */
  advice: bubble('换个齿形，再切一刀', 'right'),
};
