import { bubble, bust, type Face, fill, group, melt, oval, placeCard, rect, sparkles, states, stroke } from '#draw';

const pupil = (face: Face) => bust('girl', 190, { face });
const shaft = (length: number, height: number) =>
  melt(
    rect(length, height, 'yellow', 5),
    rect(length, 17, 'amber').at(0, -height / 2 + 10),
    rect(length, 5, 'lemon').at(0, 14),
  );

export const pictures = {
  classroom: placeCard('classroom', 0.45),
  deskTop: group(rect(490, 330, 'wood', 22), rect(490, 304, 'sand', 22).at(0, 13)),
  ...states({ pupil: pupil('worry'), pupilCrying: pupil('cry'), pupilAmazed: pupil('wow') }),
  /** A sharp pencil that points right. */
  pen_1: group(
    fill('M80 -27L160 0L80 27Z', 'skin').ink(),
    fill('M134 -9L162 0L134 9Z', 'coal').plain(),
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
  knife: group(
    fill('M0 -17H78Q100 -14 104 17H0Z', 'silver', 3),
    rect(105, 44, 'green', 18).at(-42, 0),
    oval(11, 11, 'white').at(-8, 0),
  ).pad(18),
  pencil_sharpener: group(
    rect(125, 105, 'blue', 20),
    rect(88, 26, 'silver', 5).at(4, 24),
    oval(12, 12, 'stone').at(4, 24),
    oval(42, 42, 'ink').at(-24, -20),
    stroke('M18 8V34M32 8V34M46 8V34', 4, 'navy'),
  ),
  tooSlow: bubble('来不及啦！', 'middle'),
  relief: bubble('原来是笔帽！', 'middle'),
  glint: sparkles(80),
};
