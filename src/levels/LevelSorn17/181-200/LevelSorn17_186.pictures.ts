import {
  animal,
  bubble,
  draw,
  fill,
  group,
  hammer,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  steps,
  stroke,
  withFace,
} from '#draw';

const master = (options: PersonOptions) =>
  person('archer', 450, { clothes: 'pyjamas', colour: 'white', second: 'coal', ...options }).flip();

/** Fine hairs that end in white fluff, from the origin to this radius. */
const hairs = (radius: number, angles: readonly number[]) =>
  angles.map((angle) =>
    group(
      rect(2, radius, 'stone')
        .plain()
        .at(0, radius / 2),
      oval(7, 7, 'white').ink('stone', 2).at(0, radius),
    ).turn(angle),
  );

/** A dandelion seed that hangs from its parachute. */
const seed = group(
  stroke('M0 -8V26', 3, 'bark').plain(),
  oval(8, 16, 'wood').plain().at(0, -28),
  fill('M0 -6L-24 -24Q0 -38 24 -24Z', 'white', 4).fade(0.8).plain(),
  ...hairs(27, [-54, -27, 0, 27, 54]).map((hair) => hair.at(0, 6)),
);

/** One half of the pliers: a jaw, and the grip on the other side. */
const plierHalf = melt(
  fill('M-2 -72Q-26 -50 -20 -16L8 4L14 -10L-4 -28Z', 'silver', 3),
  stroke('M8 0Q36 26 26 72', 16, 'blue'),
).ink();

export const pictures = {
  gym: placeCard('gym', { ground: 0.55, colouring: 'cream' }),
  /** A gym mat that lies on the floor. */
  mat: melt(
    fill('M-94 34L-70 -24H70L94 34Z', 'red', 6),
    fill('M-94 32H94V42H-94Z', 'crimson', 4),
    stroke('M-32 -20L-42 28M32 -20L42 28', 4, 'rose'),
  ),
  ...states({
    man1: master({ face: 'strain', pose: 'sneak' }),
    manScoffing: master({ face: 'bored', pose: 'fold' }),
    manTumbling: master({ face: 'shock', pose: 'fall' }).at(-62, -10),
    manReady: master({ face: 'sly', pose: 'sneak' }),
    man2: master({ face: 'wink', pose: 'kick' }),
  }),
  ...states({
    panda: animal('panda', 165, { pose: 'sit', face: 'worry' }),
    /** The panda with dandelion seeds on its head. */
    pandaFluffy: group(
      animal('panda', 165, { pose: 'sit', face: 'happy' }),
      ...[-46, -14, 20].map((x, i) => seed.turn(14 * (i - 1)).at(x, 100 - 4 * (i % 2))),
    ),
    /** It cowers behind the mat. */
    pandaShielded: group(
      animal('panda', 165, { pose: 'sit', face: 'scared' }),
      melt(rect(156, 92, 'red', 10), rect(156, 12, 'crimson', 4).at(0, -42), stroke('M-28 -42V34M28 -42V34', 4, 'rose'))
        .ink()
        .at(4, -40),
    ),
  }),
  /** A dandelion in a pot, without its seeds. */
  bottle: group(
    stroke('M0 60Q-8 10 0 -52', 8, 'green').ink(),
    fill('M0 36Q-34 30 -36 4Q-10 8 0 36M0 24Q34 20 38 -8Q10 -4 0 24', 'lime', 3).ink(),
    melt(fill('M-30 34H30L22 84H-22Z', '#D9744A', 4), rect(70, 18, '#D9744A', 6).at(0, -38)).ink(),
  ).pad(6, 0),
  /** All its seeds. */
  cover: group(
    oval(92, 92, 'white').fade(0.75).plain(),
    ...hairs(52, steps(0, 345, 15)),
    ...hairs(36, steps(7, 337, 30)),
    ...hairs(21, steps(0, 300, 60)),
    oval(16, 16, 'wood').plain(),
  ),
  seed,
  /** A young dandelion with a headband. */
  pupil: group(
    stroke('M0 10Q-6 50 0 90', 9, 'green').ink(),
    fill('M0 84Q-40 74 -44 44Q-8 52 0 84M0 84Q40 74 44 44Q8 52 0 84', 'lime', 3).ink(),
    oval(112, 108, 'white').ink('stone').at(0, 36),
    withFace(oval(92, 88, 'paper').plain(), 'happy', { width: 66 }).at(0, 32),
    rect(102, 15, 'red', 5).ink().at(0, 66),
  ),
  /** The seeds on their way. */
  seeds: group(
    ...(
      [
        [-20, -70],
        [22, -40],
        [-14, -14],
        [30, 14],
        [-8, 44],
        [36, 70],
      ] as const
    ).map(([x, y], i) => seed.turn(i % 2 ? 14 : -12).at(x, y)),
  ),
  hammer: hammer(125),
  lipstick: draw('💄', 115),
  pliers: group(plierHalf, plierHalf.flip(), oval(14, 14, 'stone').at(0, 10)),
  /** "That won't stop me!" */
  scoffing: bubble('硬碰硬？不怕！', 'right'),
  /** "Oops, I kicked the air!" */
  nothingThere: bubble('哎呀，踢空了！', 'right'),
  /** "Pat me, and I kick!" */
  ready: bubble('拍我就开踢！', 'right'),
  /** "Put it down at my feet!" */
  atMyFeet: bubble('放到我脚边来！', 'right'),
  /** "Master, teach us!" */
  teachUs: bubble('师父，\n教教我们！', 'right'),
  /** "Softness beats strength. I bow to you!" */
  respect: bubble('以柔克刚，佩服！', 'right'),
};
