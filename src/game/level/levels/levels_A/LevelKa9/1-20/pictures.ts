import { card, draw, group, line, oval, path, person, place, rect, ring, states } from '#draw';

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

const thrower = states({
  role_1: person('boy', 330, { pose: 'carry', hold: '🏀' }),
  role_2: person('boy', 330, { pose: 'lift', hold: '🏀' }),
  role_3: person('boy', 330, { pose: 'lift', face: 'strain' }),
});
/** Cords from the rim down to a narrower mouth. */
const net = group(
  ...[-3, -2, -1, 0, 1, 2, 3].map((n) =>
    line(
      [
        [n * 19, 46],
        [n * 13 - 12, -46],
      ],
      5,
      'white',
    ),
  ),
  ...[-3, -2, -1, 0, 1, 2, 3].map((n) =>
    line(
      [
        [n * 19, 46],
        [n * 13 + 12, -46],
      ],
      5,
      'white',
    ),
  ),
);

export const pictures = {
  LevelKa9_3: {
    hole,
    star: draw('⭐', 90),
    space: card(place('space', 510, 700)),
  },
  LevelKa9_15: {
    ...thrower,
    ball: draw('🏀', 84),
    /** The far half of the rim, and the near one with its net. */
    ball_box_1: ring(136, 34, 10, 'orange'),
    ball_box_2: group(rect(190, 130, 'white', 14), ring(190, 130, 9, 'red', 14), ring(76, 56, 7, 'red', 4).at(0, -14)),
    ball_box_3: group(
      net.at(0, -46),
      line(
        [
          [-63, 0],
          [-44, -14],
          [44, -14],
          [63, 0],
        ],
        10,
        'orange',
        { curve: true },
      ),
    ),
    ball_box_4: rect(26, 560, 'stone', 8),
    court: card(place('meadow', 510, 700)),
  },
};
