import {
  blackboard,
  bubble,
  bust,
  type Colour,
  fill,
  group,
  line,
  oval,
  type PersonOptions,
  placeCard,
  states,
  stroke,
  withFace,
} from '#draw';

const teacher = (options: PersonOptions) => bust('teacher', 130, options).pin('bottom', [0, 0]);

const chalkFlower = (colour: Colour) =>
  group(
    stroke('M0 60V-6M0 44Q-26 40 -28 16M0 44Q26 40 28 16', 6, 'meadow'),
    ...[0, 72, 144, 216, 288].map((angle) => oval(24, 32, colour).at(0, 21).turn(angle).at(0, 26)),
    oval(18, 18, 'orange').at(0, 26),
  ).plain();

export const pictures = {
  classroom: placeCard('classroom', { ground: 0.14, colouring: 'blue' }, blackboard(480, 520).at(0, 125)),
  ...states({
    teacher: teacher({ face: 'smile', pose: 'fold' }),
    teacherFrowning: teacher({ face: 'bored', pose: 'fold' }),
    teacherAmazed: teacher({ face: 'wow', pose: 'wide' }),
  }),
  // All three are plainly lopsided: a bitten heart with a curled tip, a star with a hooked ray, a nibbled leaf.
  heart: fill(
    'M-62 84Q-16 62 -46 26C-100 -20 -64 -84 -14 -44C-6 -70 14 -80 34 -78Q24 -52 46 -46Q44 -20 70 -22Q70 -2 84 2C60 56 10 90 -62 84Z',
    'rose',
  ),
  star: fill('M-30 -44L-8 -22Q56 -22 60 -84Q108 -14 24 20L26 46L-12 40L-76 84L-50 16L-78 -12L-44 -16Z', 'yellow', 8),
  ...states({
    leaf: group(
      fill('M14 -84C-30 -60 -72 10 0 58C34 50 56 34 58 14Q36 18 32 0Q10 2 14 -20Q10 -40 34 -48Q28 -66 14 -84Z', 'lime'),
      stroke('M8 -52Q-6 20 0 58Q2 76 -14 86M0 -4L-24 -22M-1 42L22 30', 6, 'leaf'),
    ),
    leafMatched: group(
      stroke('M0 50V86', 6, 'leaf'),
      withFace(
        fill(
          'M0 -84C20 -74 34 -60 40 -46Q14 -42 16 -22Q14 0 38 -2Q44 14 60 10C58 34 34 54 0 60C-34 54 -58 34 -60 10Q-44 14 -38 -2Q-14 0 -16 -22Q-14 -42 -40 -46C-34 -60 -20 -74 0 -84Z',
          'lime',
        ),
        'happy',
        { width: 62, at: [0, -28] },
      ),
    ),
  }),
  // The left half of a butterfly. It has no outline, so that two halves join without a seam.
  puzzle: group(
    fill('M0 -24C-30 -96 -116 -100 -112 -44C-110 -14 -84 2 -56 6C-96 26 -90 84 -52 84C-24 84 -8 56 0 36Z', 'cyan'),
    oval(34, 34, 'ice').at(-72, 44),
    oval(22, 22, 'ice').at(-50, -48),
  ).plain(),
  body: group(
    stroke('M0 -50Q-8 -84 -26 -92M0 -50Q8 -84 26 -92', 5, 'yellow'),
    oval(24, 104, 'amber').at(0, -6),
    oval(34, 34, 'amber').at(0, 48),
  ),
  /** Chalk flowers for the butterfly, all of them symmetric. */
  flowers: group(
    ...([-185, -108, 108, 185] as const).map((x) => chalkFlower(Math.abs(x) > 150 ? 'rose' : 'lemon').at(x, 0)),
  ),
  fold: line(
    [
      [0, -130],
      [0, 130],
    ],
    4,
    'white',
    { dash: [12, 12] },
  ).plain(),
  /** "Folded, its halves don't match." */
  lopsided: bubble('对折一下，\n两边不一样哦', 'left'),
  /** "Not joined yet. Line them up, and closer!" */
  nearly: bubble('还没拼上，\n对齐，再靠近点！', 'left'),
  /** "The leaf is symmetric too!" */
  fullMarks: bubble('叶子也咬对称了！', 'left'),
};
