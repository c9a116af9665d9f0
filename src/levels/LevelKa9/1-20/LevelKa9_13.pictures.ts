import {
  type Art,
  animal,
  bigFace,
  bubble,
  type Face,
  frame,
  group,
  melt,
  oval,
  penDigit,
  person,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** A cat curled into a ball, whose raised tail makes it a 6. */
const cat = (face: Face) =>
  group(
    stroke('M-35 36C-50 -24 -30 -76 24 -66', 16, 'orange').ink(),
    oval(88, 84, 'orange').ink().at(0, -36),
    ...[-16, 16].map((x) => oval(26, 18, 'white').ink().at(x, -72)),
    bigFace('cat', 62, { face }).ink().centre().at(3, -16),
  );

const fish = animal('fish', 60, { colour: 'cyan' }).ink();
const plus = word('+', 54);

const sum = (y: number, terms: readonly Art[], result = '') =>
  group(
    ...terms.map((term, i) => term.at(130 * i - 195, 0)),
    plus.at(-130, -10),
    plus.at(0, -10),
    word('=', 54).at(138, -10),
    ...(result ? [word(result, 68).at(202, -10)] : []),
  ).at(0, y);

/** The boy's test with a 6, upside down, his name and all. */
const test = melt(
  rect(130, 120, 'white', 6),
  penDigit(66, 6, { colour: 'red' }).at(0, -12),
  word('小明', 34).at(0, 38),
).turn(180);

const pupil = (face: Face) => person('boy', 270, { face, pose: 'carry', hold: test.scale(0.78).at(0, 30) });

export const pictures = {
  /** The cat and the result of the last row are pictures of their own. */
  examples: frame(
    510,
    360,
    sum(90, [cat('smile'), cat('smile'), cat('smile')], '18'),
    sum(-90, [cat('smile'), cat('smile'), fish], '16'),
  ),
  equation: frame(510, 180, sum(0, [fish, fish])),
  /** A test with a 6, upside down, the pupil's name and all. */
  report: pupil('smug'),
  ...states({
    mum: person('mum', 290, { face: 'happy', pose: 'clasp' }),
    mumSuspicious: person('mum', 290, { face: 'puzzled', pose: 'hips', look: 'left' }),
  }),
  /** "Mum, I got a 9!" */
  boast: bubble('妈，我考了9分！', 'left'),
  /** "Why is your name upside down?" */
  doubt: bubble('名字怎么倒着？', 'right'),
  ...states({
    acrobat: cat('smile').turn(180),
    acrobatDizzy: cat('dizzy').turn(180),
    acrobatProud: cat('happy').turn(180),
  }),
  nine: penDigit(130, 9, { colour: 'red' }).fade(0.75),
  unknown: word('?', 80, { colour: 'orange' }),
  seventeen: word('17', 68, { colour: 'red' }),
};
