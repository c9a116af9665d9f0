import { bubble, type Colour, card, draw, frame, group, melt, oval, person, rect, shade, states, stroke } from '#draw';

/** The neighbour's room, seen through the frame of the wall. When `lit`, he misses that wall. */
const neighbour = (lit: boolean) => {
  const [posts, floor]: [Colour, Colour] = lit ? ['wood', 'floor'] : ['plum', 'dusk'];
  return card(
    frame(
      510,
      690,
      shade(510, 690, 'lemon', 'wall'),
      rect(442, 170, 'sandDeep').plain().at(0, -205),
      stroke('M-80 -310V-270', 5, 'ink').plain(),
      draw('💡', 90).turn(180).at(-80, 236),
      person('uncle', 300, { face: lit ? 'shock' : 'happy', pose: 'give', hold: '🍜' }).at(64, 10),
      ...(lit ? [bubble('我的墙呢？', 'middle').at(64, 216)] : []),
      ...[-238, 238].map((x) => rect(34, 690, posts).plain().at(x, 0)),
      rect(510, 40, posts).plain().at(0, 325),
      rect(510, 65, floor).plain().at(0, -313),
    ),
  );
};

/** The wall, with a handle like a shutter. Light falls through a small hole, and over the top. */
const wall = melt(
  rect(446, 640, '#4B4784'),
  ...Array.from({ length: 66 }, (_, i) => {
    const [row, column] = [Math.floor(i / 6), i % 6];
    const colour = (column * 5 + row * 3) % 4 ? '#5F5A9C' : '#6D67AB';
    return rect(86, 50, colour, 8).at(column * 94 - 258 + (row % 2) * 47, 291 - row * 58);
  }),
  oval(64, 64, 'amber').plain().fade(0.22).at(-117, 175),
  oval(22, 22, 'lemon').at(-117, 175),
  group(stroke('M-54 0V30H54V0', 16, 'gold'), ...[-54, 54].map((x) => oval(34, 34, 'amber').at(x, 0)))
    .ink()
    .at(90, 262),
  stroke('M70 -190L90 -172L110 -190M70 -162L90 -144L110 -162', 7, '#8F89C9'),
  rect(446, 22, 'amber').fade(0.22).at(0, 309),
)
  .crop(446, 640)
  .plain();

export const pictures = {
  ...states({ bg: neighbour(false), light: neighbour(true) }),
  wall,
  ...states({
    role: person('boy', 300, { face: 'worry', pose: 'carry' }),
    boyReading: person('boy', 300, { face: 'happy', pose: 'carry' }),
  }),
  desk: group(
    melt(rect(380, 105, 'wood', 6), rect(410, 26, 'tan', 8).at(0, 52)).ink(),
    draw('📖', 150).scale(1, 0.55).at(-95, 83),
  ),
  candle: group(
    melt(oval(96, 26, 'gold').at(0, -22), rect(44, 34, 'paper', 10), stroke('M0 -14V-28', 5, 'ink')).ink(),
    stroke('M0 -38Q-14 -52 0 -64T2 -92', 6, 'silver').plain(),
  ),
};
