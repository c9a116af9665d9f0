import {
  bubble,
  cloud,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  type PersonOptions,
  type Point,
  person,
  placeCard,
  rect,
  states,
  stroke,
  table,
  withFace,
  word,
} from '#draw';

const groom = (options: PersonOptions) => person('groom', 350, options);
const hailCloud = (face: Face) => withFace(cloud(270, 'lilac'), face);

const HAILSTONES: readonly Point[] = [
  [-190, 70],
  [-110, 40],
  [-40, 80],
  [40, 50],
  [130, 90],
  [200, 30],
  [-160, -40],
  [-80, -90],
  [0, -20],
  [90, -50],
  [180, -100],
  [-205, -120],
];
/** The hailstones, each `drop` units further down. */
const hail = (drop: number) =>
  frame(
    470,
    340,
    ...HAILSTONES.flatMap(([x, y], i) => [
      stroke('M4 -24L10 -52', 5, 'white')
        .at(x, y - drop)
        .plain(),
      oval(24 + 6 * (i % 3), 24 + 6 * (i % 3), 'ice')
        .at(x, y - drop)
        .ink(),
    ]),
  ).plain();

export const pictures = {
  village: placeCard('village', { ground: 0.38, colouring: 'evening' }),
  hail: hail(0),
  hailLower: hail(28),
  ...states({ cloud: hailCloud('sly'), cloudLaughing: hailCloud('happy'), cloudFoiled: hailCloud('furious') }),
  ...states({
    man: groom({ pose: 'coverEars', face: 'worry' }),
    manWincing: groom({ pose: 'coverEars', face: 'strain' }),
    manSafe: groom({ pose: 'hips', face: 'smug' }),
  }),
  shelf: group(
    table(180, 160),
    rect(150, 12, 'wood').at(0, -40).ink(),
    draw('🥬', 62).at(-28, -4).ink(),
    draw('🥕', 52).at(32, -8).ink(),
  ),
  shelfEmpty: group(table(180, 160), rect(150, 12, 'wood').at(0, -40).ink()),
  /** What was to be cooked in the pot. */
  veggies: group(
    stroke('M-84 6L-104 50M-20 6L-4 50M34 0L20 44M84 0L100 44', 8, 'leaf').ink(),
    withFace(draw('🥬', 112), 'happy', { width: 70 }).at(-50, 0).ink(),
    withFace(draw('🥕', 112), 'happy', { width: 62 }).at(56, 0).ink(),
  ),
  /** "No pot, no soup!" */
  saved: bubble('不用下锅啦！', 'middle'),
  pot: group(
    stroke('M-66 -20H-90V0H-66M66 -20H90V0H66', 9, 'coal'),
    fill('M-72 -40H72V14Q72 44 42 44H-42Q-72 44 -72 14Z', 'orange'),
    rect(156, 14, 'amber', 7).at(0, 40),
    stroke('M-52 -16V14', 7, 'lemon'),
  ),
  ...states({
    umbrella: group(
      stroke('M0 -10V62q0 16 -16 14', 7, 'wood').ink(),
      fill('M-72 0Q-64 -66 0 -66Q64 -66 72 0Q48 -16 24 0Q0 -16 -24 0Q-48 -16 -72 0Z', 'purple').ink(),
      stroke('M-24 0Q-20 -46 0 -64Q20 -46 24 0', 4, 'lilac').plain(),
    )
      .scale(1.15)
      .turn(-20),
    umbrellaHoley: group(
      stroke('M0 -10V62q0 16 -16 14', 7, 'wood').ink(),
      fill('M-72 0Q-64 -66 0 -66Q64 -66 72 0L52 -12L46 -36L30 -6L8 -10L-2 -30L-16 -4L-40 -12L-52 -2Z', 'purple').ink(),
      oval(20, 16, 'meadowDeep').at(-36, 34).ink(),
      oval(16, 14, 'meadowDeep').at(18, 46).ink(),
    )
      .scale(1.15)
      .turn(-20),
  }),
  /** "The umbrella is all holes!" */
  allHoles: bubble('这伞全是洞！', 'left'),
  ding: group(
    word('叮', 44, { colour: 'white', rim: 'orange' }).turn(-15).at(-85, 0),
    word('当', 44, { colour: 'white', rim: 'orange' }).turn(15).at(85, 0),
  ),
};
