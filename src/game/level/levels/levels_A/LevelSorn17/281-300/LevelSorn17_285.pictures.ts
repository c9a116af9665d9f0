import {
  bubble,
  type Face,
  fill,
  group,
  hearts,
  line,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  sparkles,
  states,
  word,
} from '#draw';

const lady = (options: PersonOptions) => person('lady', 560, { pose: 'back', ...options });
const man = (face: Face) => person('man', 560, { face });
const lens = group(oval(66, 66, 'white').plain().fade(0.35), ring(74, 74, 9, 'navy').ink('ink', 2));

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
  park: placeCard('park'),
  ...states({
    girl: lady({ face: 'smile' }),
    girlCross: lady({ face: 'angry', pose: 'hips' }),
    girlFlattered: lady({ face: 'shy', pose: 'bow' }),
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
    lens.at(-41, 0),
    lens.at(41, 0),
  ).pad(0, 4),
  // A liar's nose.
  nose: rect(86, 20, 'skinShade', 10),
  bubble: bubble(rect(150, 44, 'white'), 'middle'),
  hearts: hearts(100),
  /** "In a haze, she really is!" */
  truth: bubble(word('朦胧美，是真美！', 30), 'right'),
};
