import {
  bubble,
  bust,
  clock,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  panel,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

const pupil = (face: Face) => bust('fox', 170, { face, clothes: 'jumper', colour: 'teal' });
const shaft = (length: number, height: number) =>
  melt(
    rect(length, height, 'yellow', 5),
    rect(length, 17, 'amber').at(0, -height / 2 + 10),
    rect(length, 5, 'lemon').at(0, 14),
  );

/** "Exam at nine", on a board that stands behind the desk. */
const examSign = group(
  ...[-1, 1].map((side) =>
    rect(14, 130, 'wood', 4)
      .turn(-8 * side)
      .at(55 * side, -90),
  ),
  panel(170, 130, 'paper'),
  word('9点\n考试', 42, { colour: 'crimson' }),
);

export const pictures = {
  classroom: placeCard('classroom', 0.45, examSign.at(135, 60), clock(130, { time: [8, 58] }).at(150, 290)),
  deskTop: group(rect(490, 330, 'wood', 22), rect(490, 304, 'sand', 22).at(0, 13)),
  ...states({
    pupil: pupil('worry'),
    pupilCrying: pupil('cry'),
    pupilAmazed: pupil('wow'),
    pupilHappy: pupil('happy'),
  }),
  /** A sharp pencil that points right. */
  pen_1: group(
    fill('M80 -27L138 0L80 27Z', 'skin').ink(),
    fill('M117 -10L140 0L117 10Z', 'coal').plain(),
    rect(50, 56, 'pink', 14).ink().at(-165, 0),
    shaft(225, 56).ink().at(-30, 0),
    rect(24, 60, 'silver', 4).ink().at(-142, 0),
  ).pad(16),
  /** The cap, which passes for the pencil's blunt end. */
  pen_2: group(
    shaft(125, 62).ink(),
    melt(oval(24, 60, 'skin'), oval(9, 20, 'coal'))
      .ink()
      .at(62, 0),
  ).pad(16),
  /** A craft knife with a short blade. */
  knife: frame(
    235,
    80,
    melt(fill('M30 -14H108L86 14H30Z', 'silver', 2), stroke('M64 -12L46 12M84 -12L66 12', 3, 'stone')).ink(),
    melt(
      fill('M-100 -20H52L36 20H-100Z', 'red', 8),
      rect(112, 12, 'silver', 6).at(-28, 0),
      rect(36, 24, 'coal', 7).at(-34, 0),
      stroke('M-42 -6V6M-34 -6V6M-26 -6V6', 3, 'silver'),
    ).ink(),
  ),
  /** A sharpener with a crank. Its drawer says "pencil sharpener". */
  pencil_sharpener: frame(
    125,
    105,
    melt(stroke('M30 -22H43V10H50', 7, 'silver'), rect(14, 20, 'red', 6).at(51, -10)).ink(),
    melt(
      fill('M-56 46V-16Q-56 -46 -12 -46T32 -16V46Z', 'blue', 4),
      rect(56, 36, 'silver', 8).at(-12, 19),
      oval(22, 22, 'ink').at(-12, 19),
      rect(82, 34, 'white', 7).at(-12, -25),
      word('削笔器', 26).at(-12, -25),
    ).ink(),
  ),
  /** "Exam, question 1: what sharpens a pencil fastest?" */
  paper: group(panel(450, 118, 'white', 8), word('试卷第一题：\n怎样最快削好铅笔？', 42, { colour: 'crimson' })),
  tooSlow: bubble('来不及啦！', 'middle'),
  relief: bubble('原来是笔帽！', 'middle'),
  glint: sparkles(80),
};
