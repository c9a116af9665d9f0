/*
 * Draws a propped-up house, the heap of planks it falls into, and the mushrooms and crow around
 * it. Each part is built around its own origin, with y pointing up, and is then turned, moved and
 * inked where it is put together. The roof is shared between the standing house and the big
 * mushroom's hat, so a change to it shows in both. The scene finds these pictures by their keys,
 * so a key renamed here must be renamed there too.
 */
import {
  animal,
  bubble,
  type Colour,
  draw,
  type Face,
  group,
  line,
  oval,
  placeCard,
  poly,
  rect,
  smoke,
  states,
  withFace,
  word,
} from '#draw';

/**
 * The nails sit 14 units in from either end whatever the length: plank(116) puts them at -44 and
 * 44. A plank shorter than 28 would swap them over.
 */
const plank = (length: number, colour: Colour = 'tan') =>
  group(
    rect(length, 26, colour, 4),
    ...[-1, 1].map((side) => oval(6, 6, 'bark').at(side * (length / 2 - 14), 0)),
  ).ink();

/**
 * Left without ink, because house1 inks the walls as one piece. The top edge slopes from 80 down
 * to 70, and the roof has to cover it.
 */
const walls = group(
  poly(
    [
      [-140, -190],
      [140, -190],
      [150, 70],
      [-132, 80],
    ],
    '#D9AE7E',
  ),
  ...[-84, -28, 28, 84].map((x) =>
    line(
      [
        [x, -188],
        [x + 9, 70],
      ],
      3,
      'wood',
    ),
  ),
  line(
    [
      [128, -60],
      [104, -84],
      [120, -108],
      [98, -140],
    ],
    5,
    'bark',
  ),
);

/** Something red shows through the broken window. */
const brokenWindow = group(
  rect(84, 80, 'bark', 4),
  rect(68, 64, 'plum'),
  poly(
    [
      [-34, -32],
      [8, -32],
      [-34, 14],
    ],
    'red',
  ),
);

/**
 * Its eaves, at 62 and 46, hang below the top of the walls, so no gap shows between the two. Ink
 * is left to the users, since the hat is first shrunk to 0.55.
 */
const roof = group(
  poly(
    [
      [-162, 62],
      [-20, 186],
      [30, 168],
      [60, 174],
      [162, 46],
    ],
    'stone',
    8,
  ),
  poly(
    [
      [20, 126],
      [48, 140],
      [76, 108],
      [54, 86],
      [30, 98],
    ],
    'night',
  ),
  rect(52, 40, 'amber', 3).turn(-20).at(-54, 104),
);

/** A small mushroom that hid there too. */
const littleOne = (height: number, face: Face) =>
  withFace(draw('🍄', height), face, { at: [0, 3], width: height * 0.6 });

/** The big mushroom with the roof for a hat. */
const hatted = group(
  withFace(draw('🍄', 236), 'happy', { at: [0, 8], width: 130 }),
  roof.scale(0.55).turn(-8).at(-6, 66).ink(),
);

/**
 * Parts listed later lie over earlier ones: in house1 the planks cross the door and the window,
 * and the roof comes last to hide the top of the walls. The big mushroom is not part of house2,
 * because the scene moves it as a picture of its own.
 */
export const pictures = {
  village: placeCard('village', { ground: 0.42 }),
  house1: group(
    walls.ink(),
    rect(84, 146, 'bark', 4).turn(4).at(-52, -114).ink(),
    plank(116).turn(24).at(-52, -140),
    group(rect(104, 44, 'paper', 4), word('没人住', 28))
      .turn(-8)
      .at(-50, -78)
      .ink(),
    brokenWindow.turn(5).at(66, -14).ink(),
    plank(104).turn(-22).at(68, 4),
    roof.ink(),
  ),
  house2: group(
    littleOne(130, 'happy').at(-160, 44),
    littleOne(120, 'happy').at(160, 72),
    plank(200).turn(-14).at(110, 6),
    plank(170, 'wood').turn(16).at(130, -12),
    plank(210).turn(7).at(-100, -18),
    plank(190, 'wood').turn(-4).at(20, -34),
  ),
  // A loose log that leans to the right.
  column: group(
    rect(34, 230, 'wood', 12),
    line(
      [
        [-4, 70],
        [-4, 10],
      ],
      4,
      'bark',
    ),
    line(
      [
        [6, -20],
        [6, -80],
      ],
      4,
      'bark',
    ),
    oval(28, 14, 'tan').at(0, 106),
  ).turn(20),
  ...states({
    mushroom: withFace(draw('🍄', 236), 'sleep', { at: [0, 8], width: 130 }),
    mushroomFound: hatted,
    mushroomHiding: group(hatted, plank(130).turn(4).at(0, -72)),
  }),
  ...states({
    crow: animal('crow', 100, { face: 'sleep' }),
    crowStartled: animal('crow', 100, { face: 'shock', pose: 'fly', open: true }),
  }),
  dust: smoke(400),
  /** The crow is "it" at hide-and-seek, and counts. */
  counting: bubble('九十七……九十八……', 'left'),
  /** "Careful, it's about to fall!" */
  careful: bubble('轻点儿，快塌了！', 'left'),
  /** "But I haven't reached a hundred!" */
  ready: bubble('我还没数到一百呢！', 'left'),
  /** "Once more! One… two…" */
  again: bubble('重来！一……二……', 'left'),
  /** "I'm well hidden!" */
  hidden: bubble('藏好啦！', 'left'),
  /** "You've found me!" */
  found: bubble('被你找到啦！', 'left'),
};
