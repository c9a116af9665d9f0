import { animal, button, draw, fill, group, melt, oval, placeCard, rect, sign } from '#draw';

/** A Christmas tree in a pot, with or without the four decorations that come off when it is shaken. */
const tree = (decked: boolean) =>
  group(
    melt(
      rect(34, 70, 'wood').at(0, -170),
      fill('M0 -190L64 -92H34L86 0H48L106 118H-106L-48 0H-86L-34 -92H-64Z', 'green', 10),
    ).ink(),
    rect(92, 58, 'red', 10).at(0, -196).ink(),
    oval(36, 36, 'red').at(-12, 88),
    oval(36, 36, 'yellow').at(24, 10),
    oval(36, 36, 'red').at(-62, -92),
    oval(36, 36, 'yellow').at(0, -72),
    ...(decked
      ? [
          draw('⭐', 84).at(0, 192),
          draw('🔔', 50).at(-34, 22),
          draw('🍭', 56).at(62, -84),
          oval(40, 40, 'blue').at(24, 118),
        ]
      : []),
  ).boxed({ left: -112, right: 112, bottom: -230, top: 238 });

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.5, colouring: 'pink' }),
  icon1: tree(true),
  icon2: tree(false),
  /** "Left" and "right" */
  titleBox1: sign('左边'),
  titleBox2: sign('右边'),
  bt: button(104, 104, 'amber'),
  /** The cat has caught all four decorations. */
  cat: group(
    animal('cat', 160, { pose: 'sit', face: 'happy' }).ink(),
    draw('⭐', 70).at(-30, 96),
    draw('🔔', 48).at(-22, -18),
    draw('🍭', 62).at(-72, -40),
    oval(44, 44, 'blue').at(40, -72),
  ),
};
