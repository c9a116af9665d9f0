import { card, draw, group, oval, path, place } from '#draw';

/** One arm of the whirl, in a box with the middle of the hole in its middle. */
const arm = path('M-26 -72C-24 -98 0 -110 28 -104C62 -96 88 -68 94 -36C70 -66 30 -84 -26 -72Z', 236, 236, 'purple');

/** It looks up at the stars and opens its mouth. */
const eye = group(oval(30, 34, 'white'), oval(14, 17, 'ink').at(-3, 6), oval(5, 6, 'white').at(-5, 10));

const hole = group(
  oval(236, 236, 'plum'),
  ...[0, 72, 144, 216, 288].map((degrees) => arm.turn(degrees)),
  oval(146, 146, 'night'),
  ...[-1, 1].flatMap((side) => [eye.at(side * 26, 22), oval(20, 11, 'rose').at(side * 44, -6)]),
  oval(54, 40, 'rose').at(0, -30),
  oval(36, 17, 'blush').at(0, -40),
);

export const pictures = {
  LevelKa9_3: {
    hole,
    star: draw('⭐', 90),
    space: card(place('space', 510, 700)),
  },
};
