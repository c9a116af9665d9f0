import { card, draw, group, oval, place } from '#draw';

/** A hole with an appetite. */
const hole = group(
  oval(236, 236, 'plum'),
  oval(196, 196, 'purple'),
  oval(156, 156, 'plum'),
  oval(122, 122, 'night'),
  ...[-1, 1].flatMap((side) => [oval(15, 18, 'white').at(side * 30, 16), oval(20, 11, 'rose').at(side * 42, -4)]),
  oval(50, 36, 'rose').at(0, -24),
  oval(34, 16, 'blush').at(0, -34),
);

export const pictures = {
  LevelKa9_3: {
    hole,
    star: draw('⭐', 90),
    space: card(place('space', 510, 700)),
  },
};
