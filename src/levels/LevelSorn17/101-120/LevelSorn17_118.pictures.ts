import {
  animal,
  bubble,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

/** A palm leaf that grows from the origin to the left. */
const frond = group(
  fill('M0 0Q-130 -84 -232 30L-196 8L-186 22L-150 -6L-136 14L-104 -10L-86 12L-56 -4Z', 'green', 4),
  stroke('M-8 -4Q-126 -52 -214 14', 4, 'teal'),
);

const mound = fill('M-70 14Q0 -34 70 14Q0 28 -70 14Z', 'sandDeep').plain();

const wanderer = (options: PersonOptions, width = 240) =>
  person('dad', 360, { clothes: 'shorts', colour: 'tan', ...options })
    .ink()
    .crop(width, 380);

export const pictures = {
  desert: placeCard('savannah', { ground: 0.42, colouring: 'morning' }).flip(),
  tree: group(
    group(
      fill('M-14 -200Q44 0 20 270H84Q84 0 20 -204Z', 'tan'),
      stroke('M6 -130L36 -136M20 -60L54 -64M26 10L68 8M28 80L76 80M28 150L78 152M24 214L80 218', 5, 'wood'),
    ).ink(),
    mound.at(52, -268),
    ...[
      frond.scale(0.6).turn(50),
      frond.scale(0.55).flip().turn(-50),
      frond.scale(0.55).flip(),
      frond.scale(0.5).flip().turn(45),
      frond.scale(0.5).turn(-48),
    ].map((one) => one.at(5, 205).ink()),
  ).crop(276, 660),
  leaf: frond,
  drop: group(fill('M0 -20Q13 0 12 6A12 12 0 0 1 -12 6Q-13 0 0 -20Z', 'ice'), oval(6, 8, 'white').at(-4, -5)).ink(
    'teal',
    3,
  ),
  // Half a coconut, cracked and as dry as dust.
  coconut: group(
    group(
      oval(124, 112, 'bark'),
      oval(104, 92, 'white'),
      oval(84, 72, 'wood'),
      stroke('M44 -50L30 -34L40 -22L26 -10', 5, 'ink'),
    )
      .ink()
      .at(0, 36),
    mound.scale(1.15),
  ),
  ...states({
    man1: wanderer({ face: 'hot', tilt: -6 }),
    manDisgusted: wanderer({ face: 'cry' }),
    man2: wanderer({ face: 'happy', pose: 'cheer' }, 300),
    manDrenched: group(
      wanderer({ face: 'wow', pose: 'cheer' }, 300),
      draw('💦', 70).at(-100, 60),
      draw('💦', 60).at(105, 10),
    ),
  }),
  /** "Sweat is salty!" */
  salty: bubble('汗是咸的呀！', 'middle'),
  /** "I can't chew bark." */
  woody: bubble('树皮可啃不动', 'middle'),
  /** "It dried out ages ago." */
  empty: bubble('早就干透啦', 'middle'),
  /** "Don't pinch it. Just tap!" */
  gently: bubble('别捏，轻轻点一下！', 'middle'),
  /** "Waiter, another drop!" */
  oneMore: bubble('老板，再来一滴！', 'middle'),
  /** "I said a drop, not a bath!" */
  enough: bubble('一滴！不是一盆！', 'left'),
  /** What the basin held. */
  gush: melt(
    fill('M24 -118Q-80 -60 -96 130Q-60 110 -40 138Q0 108 36 138Q62 112 96 130Q104 0 92 -118Z', 'ice'),
    stroke('M14 -70Q-44 -10 -52 90M42 -64Q10 0 4 90M70 -60Q64 0 58 84', 7, 'white'),
  ).hovering(),
  /** It sits in the palm and tips its basin over. */
  monkey: group(
    animal('monkey', 170, { pose: 'sit', face: 'happy' }).ink().at(30, 20),
    group(
      fill('M-84 -14Q-74 60 -44 66H44Q74 60 84 -14Z', 'pink'),
      oval(176, 60, 'rose').at(0, 16),
      oval(142, 38, 'ice').at(0, 14),
    )
      .ink()
      .turn(-118)
      .at(-84, -4),
  ).hovering(),
};
