import {
  blackboard,
  bubble,
  bust,
  card,
  fill,
  frame,
  group,
  line,
  oval,
  type PersonOptions,
  place,
  poly,
  states,
  stroke,
} from '#draw';

const teacher = (options: PersonOptions) => bust('teacher', 130, options).pin('bottom', [0, 0]);

export const pictures = {
  classroom: card(
    frame(510, 820, place('room', 510, 820, { ground: 0.14, colouring: 'blue' }), blackboard(480, 520).at(0, 125)),
  ),
  ...states({
    teacher: teacher({ face: 'smile', pose: 'fold' }),
    teacherFrowning: teacher({ face: 'bored', pose: 'fold' }),
    teacherAmazed: teacher({ face: 'wow', pose: 'fold' }),
  }),
  // Each of the three is a little lopsided.
  heart: fill('M24 76C-24 50 -70 24 -68 -8C-66 -40 -30 -44 -12 -14C-16 -90 76 -92 82 -34C86 4 44 30 24 76Z', 'rose'),
  star: poly(
    [
      [-14, 80],
      [20, 26],
      [100, 44],
      [34, -14],
      [36, -52],
      [0, -38],
      [-54, -74],
      [-34, -12],
      [-66, 20],
      [-20, 24],
    ],
    'yellow',
    8,
  ),
  leaf: group(
    fill('M14 -84C-30 -60 -72 10 0 58C44 44 58 14 50 -12Q22 -16 40 -38Q30 -60 14 -84Z', 'lime'),
    stroke('M8 -52Q-6 20 0 58Q2 76 -14 86M0 -4L-24 -22M-1 28L26 8', 6, 'leaf'),
  ),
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
  /** "Full marks!" */
  fullMarks: bubble('一百分！', 'left'),
};
