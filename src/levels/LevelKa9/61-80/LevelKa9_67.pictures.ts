import {
  banknote,
  bubble,
  bust,
  cardLayer,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  placeCard,
  rect,
  states,
  watermelon,
} from '#draw';

const boy = (options: PersonOptions) => bust('kid', 250, options);

const seeds = (...places: [number, number][]) => places.map((place) => oval(7, 11, 'ink').at(...place));

/** A slice without its flesh. */
const rind = [
  fill('M-78 -30Q0 4 78 -30C70 56 -70 56 -78 -30Z', 'green'),
  fill('M-71 -27Q0 4 71 -27C60 42 -60 42 -71 -27Z', 'white'),
];

export const pictures = {
  park: placeCard('park', { ground: 0.5 }),
  table: cardLayer(
    melt(
      rect(540, 320, 'skyLow').at(0, -260),
      ...[-150, -250, -350].map((y) => rect(540, 46, 'sea').at(0, y)),
      ...[-200, -100, 0, 100, 200].map((x) => rect(46, 314, 'sea').at(x, -262)),
    ).ink(),
  ),
  ...states({
    role: boy({ face: 'sad' }),
    boyCrying: boy({ face: 'cry' }),
    boyBored: boy({ face: 'bored' }),
    boyCross: boy({ face: 'angry' }),
    boyBeaming: boy({ face: 'happy', without: ['mouth'] }),
  }),
  game: draw('🎮', 150),
  money: group(banknote(130, 100).turn(-14), banknote(130, 100).turn(6).at(4, -10)),
  ring: draw('💍', 105),
  watermelon_1: watermelon(180, 135),
  watermelon_2: melt(
    fill('M-75 -30A75 85 0 0 0 75 -30Z', 'green'),
    oval(150, 84, 'green').at(0, 30),
    oval(134, 70, 'white').at(0, 31),
    oval(122, 60, 'rose').at(0, 31),
    ...seeds([-30, 34], [0, 44], [30, 34], [0, 20]),
  ),
  ...states({
    /** A crescent with its corners up, and a pale edge like a row of teeth. */
    laugh: melt(
      ...rind,
      fill('M-64 -24Q0 4 64 -24C52 33 -52 33 -64 -24Z', 'rose'),
      ...seeds([-32, 4], [0, -4], [32, 4]),
    ),
    /** As white as a row of teeth. */
    rind: melt(...rind),
  }),
  // "You're covering my face!", and "Another smile, please!"
  blocked: bubble('挡着我的脸啦！', 'left'),
  more: bubble('再来一片笑容！', 'left'),
};
