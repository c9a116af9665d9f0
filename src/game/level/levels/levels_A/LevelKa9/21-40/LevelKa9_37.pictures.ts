import { type Art, card, draw, fill, group, melt, oval, person, place, rect, states, stroke } from '#draw';

/** The giraffe, which looks up and gapes as soon as somebody is higher than it is. */
const giraffe = (gapes: boolean) =>
  melt(
    stroke('M-66 30Q-96 40 -88 90', 8, 'amber'),
    oval(16, 28, 'bark').at(-88, -100),
    ...[-54, -26, 26, 54].flatMap((x) => [rect(22, 150, 'amber', 8).at(x, -130), rect(24, 18, 'bark', 6).at(x, -198)]),
    oval(156, 104, 'amber').at(0, -46),
    stroke('M46 40L60 -200', 42, 'amber'),
    ...[
      [-46, -30],
      [-10, -46],
      [-40, -66],
      [26, -30],
      [58, 24],
      [44, 62],
      [62, 100],
      [48, 142],
    ].map(([x = 0, y = 0]) => oval(28, 24, '#D98A35').at(x, y)),
    melt(
      ...[-14, 6].flatMap((x) => [stroke(`M${x} -24V-50`, 7, 'amber'), oval(15, 14, 'bark').at(x, 52)]),
      oval(38, 18, 'amber').turn(28).at(-38, 22),
      oval(70, 64, 'amber'),
      oval(66, 42, '#FFE3A8').at(32, -10),
      oval(5, 8, 'bark').at(54, 0),
      oval(18, 11, 'blush').at(0, -14),
      ...(gapes
        ? [oval(12, 16, 'ink').at(8, 14), oval(18, 22, 'crimson').at(40, -20)]
        : [stroke('M0 -12Q8 -20 16 -12M26 14Q40 26 54 12', 4.5, 'ink')]),
    )
      .turn(gapes ? -30 : 0)
      .at(68, 215),
  );

/** The ostrich, which gapes along with the giraffe. */
const ostrich = (gapes: boolean) =>
  melt(
    ...[-16, 20].map((x) => stroke(`M${x} 40L${x + 4} 92L${x} 142H${x + 22}`, 10, '#F2A98F')),
    ...[24, 6, -16].map((y, i) => oval(46, 30, 'white').at(-70 - 7 * i, y)),
    stroke('M44 10Q74 -20 52 -58T58 -106', 18, '#F9CDBD'),
    oval(140, 102, 'coal').at(-4, -6),
    oval(84, 54, 'stone').at(-20, -4),
    melt(
      ...[-4, 0, 4].map((x) => stroke(`M${x} -22L${x * 2.5} -40`, 4, 'coal')),
      fill(gapes ? 'M14 -6L50 4L18 6L40 24L8 18Z' : 'M14 -6L50 4L14 12Z', 'amber', 6),
      oval(48, 46, '#F9CDBD'),
      oval(20, 24, 'white').at(6, 6),
      oval(11, 14, 'ink').at(9, gapes ? 9 : 5),
      oval(14, 9, 'blush').at(-4, -12),
    )
      .turn(gapes ? -30 : 0)
      .at(60, 118),
  ).scale(0.9);

/** The red balloon on its string, with this face. */
const balloon = (...face: readonly Art[]) =>
  melt(
    stroke('M0 56Q-14 80 0 100T0 140', 5, 'bark'),
    fill('M-12 68L0 50L12 68Z', 'crimson', 5),
    fill('M0 58C-40 40 -54 10 -54 -12C-54 -44 -30 -66 0 -66S54 -44 54 -12C54 10 40 40 0 58Z', 'red'),
    oval(16, 24, '#FF8687').turn(30).at(34, 38),
    ...[-32, 32].map((x) => oval(16, 10, 'blush').at(x, -4)),
    ...face,
  ).scale(0.92);

export const pictures = {
  meadow: card(group(place('meadow', 510, 690, 0.3), draw('🪨', 64).at(200, -290))),
  ...states({ giraffe: giraffe(false), giraffeGaping: giraffe(true) }),
  ...states({ ostrich: ostrich(false), ostrichGaping: ostrich(true) }),
  ...states({
    role: person('boy', 200, { pose: 'hips' }),
    boyGaping: person('boy', 200, { pose: 'wave', face: 'shock' }),
  }),
  ...states({
    balloon: balloon(
      ...[-18, 18].flatMap((x) => [oval(20, 24, 'white').at(x, 16), oval(10, 13, 'ink').at(x - 2, 21)]),
      stroke('M-8 10Q2 16 10 6', 4.5, 'ink'),
    ),
    balloonCrowned: balloon(
      stroke('M-26 -8Q-18 -20 -10 -8M10 -8Q18 -20 26 -8', 5, 'ink'),
      fill('M-13 8H13Q10 26 0 26T-13 8Z', 'ink', 3),
      draw('👑', 62).at(0, 82),
    ),
  }),
};
