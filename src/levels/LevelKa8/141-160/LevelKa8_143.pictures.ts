import {
  bigFace,
  books,
  bubble,
  bust,
  desk,
  type Face,
  fill,
  frame,
  group,
  placeCard,
  portrait,
  sparkles,
  states,
  word,
} from '#draw';

/** The width of the man's face. */
const FACE = 260;
const man = (face: Face) => bust('man', FACE, { hair: 'none', face });
const tuft = fill(
  'M-22 10Q-26 -20 -48 -34Q-18 -36 -6 -16Q-6 -48 16 -62Q12 -36 16 -18Q28 -36 50 -32Q26 -18 24 10Z',
  'ink',
);

export const pictures = {
  classroom: placeCard('classroom', 0.5),
  sum: word('1+1=？', 64, { colour: 'white' }),
  sumSolved: word('1+1=2！', 64, { colour: 'white' }),
  /** The professor, the cleverest head of the school. Look for his hair. */
  ...states({
    professor: portrait(136, 164, { content: bust('grandpa', 76, { hair: 'none' }) }),
    professorSurprised: portrait(136, 164, { content: bust('grandpa', 76, { hair: 'none', face: 'shock' }) }),
  }),
  title: word('教授', 32, { rim: 'white' }),
  ...states({ role: man('puzzled'), manDizzy: man('dizzy'), manAsleep: man('sleep'), manProud: man('smug') }),
  /** A wig, with a tuft to lift it by. */
  hair: group(tuft.at(0, 160), bigFace('man', FACE, { only: 'hair' })),
  shine: sparkles(110),
  ...states({ pleaRubbed: bubble('假发只怕往上掀！', 'right'), pleaLifted: bubble('好痒！要掀就快点！', 'right') }),
  desk: frame(502, 130, desk(480, 200).at(0, -38)),
  glasses: bigFace('grandpa', FACE, { only: 'glasses' }),
  books: books(100, 4),
};
