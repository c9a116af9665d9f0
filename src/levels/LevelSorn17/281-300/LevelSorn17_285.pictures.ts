import {
  bubble,
  bust,
  draw,
  type Face,
  fill,
  group,
  hearts,
  line,
  mug,
  oval,
  placeCard,
  rect,
  ring,
  sparkles,
  states,
  vase,
  word,
} from '#draw';

const lady = (face: Face) => bust('lady', 140, { face, pose: 'desk' });
const man = (face: Face) => bust('man', 140, { face, pose: 'desk' });
const lens = group(oval(52, 52, 'white').plain().fade(0.35), ring(58, 58, 7, 'navy').ink('ink', 2));

/** A clown's paint, round the point between her eyes. */
const paint = group(
  ring(56, 60, 11, 'cyan').at(-39, 0),
  ring(56, 60, 11, 'lime').at(39, 0),
  oval(34, 34, 'rose').at(-66, -44),
  oval(34, 34, 'amber').at(66, -44),
  fill('M-4 36Q-30 30 -46 44Q-30 52 -4 42Z', 'purple'),
  fill('M4 36Q30 30 46 44Q30 52 4 42Z', 'purple'),
).plain();

const haze = group(...[250, 215, 180].map((size) => oval(size, size, 'wallPink').plain().fade(0.25)));

export const pictures = {
  teaTable: placeCard(
    'park',
    0.5,
    group(rect(26, 130, 'wood').at(-180, -310), rect(26, 130, 'wood').at(180, -310)).ink(),
    group(rect(490, 190, 'white', 18), rect(490, 14, 'pink').at(0, -62))
      .at(0, -185)
      .ink(),
    mug(62, { colour: 'rose' }).at(-140, -140),
    mug(62, { colour: 'teal' }).at(80, -140),
    draw('🍰', 80).at(-30, -180),
    draw('🌷', 76).at(202, -52),
    vase(84).at(202, -122),
  ),
  ...states({
    girl: lady('smile'),
    girlCross: lady('angry'),
    girlFlattered: lady('shy'),
  }),
  ...states({
    face1: group(paint, oval(36, 34, 'red').at(0, -20).ink()).crop(180, 160),
    face2: group(haze, paint.fade(0.2), sparkles(80).at(-90, 80)),
  }),
  ...states({ boy: man('worry'), boyCaught: man('scared'), boySmitten: man('love') }),
  glasses: group(
    line(
      [
        [-8, 4],
        [8, 4],
      ],
      8,
      'navy',
    ).plain(),
    lens.at(-32, 0),
    lens.at(32, 0),
  ).pad(0, 7),
  // A liar's nose.
  nose: rect(70, 16, 'skinShade', 10),
  bubble: bubble(rect(150, 44, 'white'), 'middle'),
  hearts: hearts(100),
  /** "In a haze, she really is!" */
  truth: bubble(word('朦胧美，是真美！', 30), 'right'),
};
