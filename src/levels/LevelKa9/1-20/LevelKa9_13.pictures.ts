import { type Art, animal, bigFace, type Face, frame, group, oval, penDigit, states, stroke, word } from '#draw';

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

export const pictures = {
  /** The cat and the result of the last row are pictures of their own. */
  equation: frame(
    510,
    540,
    sum(180, [cat('smile'), cat('smile'), cat('smile')], '18'),
    sum(0, [cat('smile'), cat('smile'), fish], '16'),
    sum(-180, [fish, fish]),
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
