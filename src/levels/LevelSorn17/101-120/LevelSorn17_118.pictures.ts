import { bubble, draw, fill, group, oval, type PersonOptions, person, placeCard, spray, states, stroke } from '#draw';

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
  // An old husk, cracked and half buried, so that nobody takes it for a cup.
  coconut: group(
    group(
      fill('M-50 0Q-52 -62 0 -62Q52 -62 50 0Z', 'bark'),
      stroke('M8 -60L-4 -42L12 -30L0 -10', 5, 'ink'),
      ...[-32, -20].map((x) => oval(8, 10, 'ink').at(x, 28)),
    ).ink(),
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
  /** "Don't pick it. Just tap the leaf!" */
  gently: bubble('别捏，轻轻点一下！', 'middle'),
  /** "Waiter, another drop!" */
  oneMore: bubble('老板，再来一滴！', 'middle'),
  /** "I said a drop, not a bath!" */
  enough: bubble('一滴！不是一盆！', 'middle'),
  /** The dew of the whole leaf. */
  gush: spray(190, 330),
};
