import {
  animal,
  bubble,
  card,
  carFromAbove,
  draw,
  type Face,
  frame,
  group,
  melt,
  poly,
  rect,
  ring,
  row,
  spray,
  states,
  stroke,
  water,
  withFace,
  word,
} from '#draw';

/** A road that ends in the lake. */
const pier = (x: number) =>
  group(
    rect(150, 440, 'meadow', 30).ink(),
    rect(96, 440, 'road').plain(),
    stroke('M0 -200V200', 5, 'white', { dash: [22, 22] }).plain(),
  ).at(x, -196);

const ARCH = 'M-121 30C-121 -66 121 -66 121 6';
const duck = (face: Face) => animal('duck', 100, { face, pose: 'sit', colour: 'yellow' });

export const pictures = {
  road: card(
    frame(
      510,
      820,
      water(510, 820),
      rect(540, 190, 'meadow', 30).ink().at(0, 330),
      pier(-121),
      pier(121),
      melt(rect(420, 172, 'wood', 14), rect(400, 152, 'paper', 8))
        .ink()
        .at(0, 312),
      word('路线图', 28, { colour: 'stone' }).at(0, 262),
    ),
  ),
  arrow: melt(
    stroke(ARCH, 56, 'amber', { flat: true }),
    poly(
      [
        [74, 0],
        [168, 0],
        [121, -46],
      ],
      'amber',
      6,
    ),
  )
    .at(0, -10)
    .ink()
    .crop(350, 150),
  /** "Five stars!", on the board that the arrow has left. */
  rating: melt(
    rect(400, 152, 'paper', 8),
    row(
      [1, 2, 3, 4, 5].map(() => draw('⭐', 66)),
      8,
    ).at(0, 26),
    word('五星好评！', 40).at(0, -42),
  ),
  /** The board without its stars. */
  ratingPaid: melt(
    rect(400, 152, 'paper', 8),
    row(
      [1, 2, 3, 4, 5].map(() => draw('⭐', 66).shape('sandDeep')),
      8,
    ).at(0, 26),
    word('已收走', 40).at(0, -42),
  ),
  /** The duck with the five stars. */
  duckCashing: group(
    animal('duck', 150, { face: 'sly', pose: 'sit', colour: 'yellow' }).ink(),
    ...[0, 1, 2, 3, 4].map((i) =>
      draw('⭐', 54)
        .turn(i * 24)
        .at(26 * i - 30, i % 2 ? -58 : -78)
        .ink(),
    ),
  ),
  car: carFromAbove(140),
  ...states({
    star: withFace(draw('⭐', 150), 'cry', { width: 68 }),
    starGlad: withFace(draw('⭐', 150), 'love', { width: 68 }),
  }),
  splash: group(ring(150, 150, 8, 'white').plain(), spray(110, 110)),
  ...states({ duck: duck('smile'), duckShocked: duck('shock'), duckAmazed: duck('wow') }),
  /** "A tap sets the car going." */
  go: bubble('点小车，就出发', 'right'),
  /** "Cars can't swim!" */
  noSwimming: bubble('汽车可不会游泳！', 'right'),
  /** "Drive sideways? It's no crab!" */
  sideways: bubble('横着开？\n它又不是螃蟹！', 'right'),
  /** "Bridge toll: five stars!" */
  toll: bubble('过桥费：五颗星！', 'rightSide'),
  /** "So an arrow is a bridge too!" */
  bridge: bubble('箭头还能当桥？', 'right'),
};
