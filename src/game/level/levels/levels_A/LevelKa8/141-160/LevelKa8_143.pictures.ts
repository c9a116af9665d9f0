import {
  bigFace,
  books,
  bubble,
  bust,
  card,
  desk,
  type Face,
  frame,
  place,
  portrait,
  sparkles,
  states,
  word,
} from '#draw';

/** The width of the man's face. */
const FACE = 260;
const man = (face: Face) => bust('man', FACE, { hair: 'none', face });

export const pictures = {
  classroom: card(frame(510, 820, place('classroom', 510, 820, 0.5))),
  sum: word('1+1=？', 64, { colour: 'white' }),
  sumSolved: word('1+1=2！', 64, { colour: 'white' }),
  /** The professor, the cleverest head of the school. Look for his hair. */
  ...states({
    professor: portrait(136, 164, { content: bust('grandpa', 76, { hair: 'none' }) }),
    professorSurprised: portrait(136, 164, { content: bust('grandpa', 76, { hair: 'none', face: 'shock' }) }),
  }),
  title: word('教授', 32, { rim: 'white' }),
  ...states({ role: man('puzzled'), manDizzy: man('dizzy'), manAsleep: man('sleep'), manProud: man('smug') }),
  hair: bigFace('man', FACE, { only: 'hair' }),
  shine: sparkles(110),
  plea: bubble('好痒！要掀就快点！', 'right'),
  desk: frame(502, 130, desk(480, 200).at(0, -38)),
  glasses: bigFace('grandpa', FACE, { only: 'glasses' }),
  books: books(100, 4),
};
