import {
  bubble,
  button,
  type Colour,
  fill,
  group,
  melt,
  oval,
  panel,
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
const WEDGE = 'L-42 -30L-22 12L-2 -30';
const SECOND_WEDGE = 'L10 -30L30 12L50 -30';
const SQUARE = 'L12 -30V10H48V-30';
const ROUND = 'L62 -30V-8A18 18 0 0 0 98 -8V-30';

const key = (notches: readonly string[], colour: Colour = 'gold') =>
  melt(ring(84, 84, 26, colour).at(-88, 0), fill(`M-56 -30${notches.join('')}L110 -30L124 0L110 30H-56Z`, colour));
/** A key with a margin for the finger. */
const looseKey = (...notches: readonly string[]) => key(notches).ink().pad(0, 6);

const eyeball = group(oval(50, 56, 'white'), oval(22, 26, 'ink').at(0, -12)).ink();
const EYES = {
  hungry: group(eyeball.at(-60, 52), eyeball.at(60, 52)),
  disgusted: stroke('M-82 -70L-48 -54L-82 -38M82 -70L48 -54L82 -38', 9, 'ink').plain(),
  happy: stroke('M-86 -42Q-62 -76 -38 -42M38 -42Q62 -76 86 -42', 9, 'ink').plain(),
};
/** A padlock whose keyhole is its mouth. */
const padlock = (eyes: keyof typeof EYES, shackle = 'M-76 -90V-110A76 60 0 0 1 76 -110V-90') =>
  group(
    stroke(shackle, 30, 'silver').ink(),
    rect(350, 210, 'blue', 36).ink(),
    oval(44, 26, 'pink').at(-138, 12).plain(),
    oval(44, 26, 'pink').at(138, 12).plain(),
    EYES[eyes],
    key([WEDGE, SQUARE, ROUND], 'night').at(0, -48).plain(),
  );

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
  ...states({
    lock: padlock('hungry'),
    lockDisgusted: padlock('disgusted'),
    unlock: group(padlock('happy', 'M-76 -90V-134C-76 -196 66 -204 74 -152'), sparkles(76).at(128, -40)),
  }),
  ...states({ machine1: machine(false), machine2: machine(true) }),
  // The machine's display, and the tray of the blank key.
  frame1: panel(280, 160, 'white', 16),
  /** The lock has taken a bite out of it. */
  displayBitten: group(
    fill(
      'M30 -80H124Q140 -80 140 -64V64Q140 80 124 80H-124Q-140 80 -140 64V-4a26 26 0 0 0 48 2a26 26 0 0 0 48 -8a26 26 0 0 0 42 -26a26 26 0 0 0 32 -44Z',
      'white',
    ).ink(),
    ...[-30, 34, 92].map((x, i) =>
      rect(16, 12, 'gold', 4)
        .turn(40 * i)
        .at(x, -54 + 8 * (i % 2)),
    ),
  ),
  frame2: panel(330, 120, 'rose'),
  previous: arrow.flip(),
  next: arrow,
  keyTarget: looseKey(),
  key1: looseKey(WEDGE, ROUND),
  key2: looseKey(WEDGE, SECOND_WEDGE),
  key3: looseKey(SQUARE),
  key12: looseKey(WEDGE, SECOND_WEDGE, ROUND),
  key13: looseKey(WEDGE, SQUARE, ROUND),
  key23: looseKey(WEDGE, SQUARE),
  /** "Another pattern, and one more cut!" */
  more: bubble('换个齿形，\n再来一刀！', 'left'),
  /** "Yuck! That hurts my teeth!" */
  spat: bubble('呸！\n硌牙！', 'left'),
  /** "You won't get these gold teeth back!" */
  goldTeeth: bubble('这副金牙\n不还啦！', 'left'),
};
