import { bubble, card, draw, frame, group, oval, path, row, shade, states, stroke, word } from '#draw';

/** One arm of the whirl, in a box with the middle of the hole in its middle. */
const arm = path('M-26 -72C-24 -98 0 -110 28 -104C62 -96 88 -68 94 -36C70 -66 30 -84 -26 -72Z', 236, 236, 'purple');

/** An eye of the black hole, looking up at the stars. */
const eye = group(oval(30, 34, 'white'), oval(14, 17, 'ink').at(-3, 6), oval(5, 6, 'white').at(-5, 10));

/** The black hole without a face. */
const whirl = group(
  oval(236, 236, 'plum'),
  ...[0, 72, 144, 216, 288].map((degrees) => arm.turn(degrees)),
  oval(146, 146, 'night'),
);
/** The black hole with its mouth wide open. */
const hungry = group(
  whirl,
  ...[-1, 1].flatMap((side) => [eye.at(side * 26, 22), oval(20, 11, 'rose').at(side * 44, -6)]),
  oval(54, 40, 'rose').at(0, -30),
  oval(36, 17, 'blush').at(0, -40),
);
/** The black hole after its meal: round and sleepy, with the last bite still in its cheeks. */
const full = group(
  whirl.scale(1.5, 1.3),
  ...[-1, 1].flatMap((side) => [
    stroke('M-17 8Q0 -14 17 8', 8, 'white').at(side * 36, 24),
    oval(46, 36, 'rose').at(side * 62, -14),
  ]),
  stroke('M-16 0Q0 14 16 0', 7, 'white').at(0, -22),
);

export const pictures = {
  ...states({ hole: hungry, holeFull: full }),
  star: draw('⭐', 90),
  moon: draw('🌕', 160).tint('lilac'),
  burp: bubble(row([word('嗝～', 44), draw('⭐', 40).ink()], 8), 'left'),
  space: card(
    frame(
      510,
      700,
      shade(510, 700, '#2C2A5C', '#57509A'),
      ...Array.from({ length: 16 }, (_, i) =>
        oval(5, 5, '#6F69B0')
          .plain()
          .at((((i * 137) % 100) - 50) * 4.8, (((i * 71) % 100) - 50) * 6.6),
      ),
    ),
  ),
};
