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

/** The boy's test. */
const test = melt(
  rect(130, 120, 'white', 6),
  penDigit(66, 6, { colour: 'red' }).at(0, -12),
  word('小明', 34).at(0, 38),
).turn(180);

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
  report: group(
    person('mum', 290, { face: 'happy', pose: 'clasp' }).at(130, 0),
    person('boy', 240, { face: 'smug', pose: 'carry', hold: test.at(0, 26) }).at(-90, -25),
    bubble('妈，我考了9分！').at(-75, 162),
  ),
  ...states({
    acrobat: cat('smile').turn(180),
    acrobatDizzy: cat('dizzy').turn(180),
    acrobatProud: cat('happy').turn(180),
  }),
  nine: penDigit(130, 9, { colour: 'red' }).fade(0.75),
  unknown: word('?', 80, { colour: 'orange' }),
  seventeen: word('17', 68, { colour: 'red' }),
};
