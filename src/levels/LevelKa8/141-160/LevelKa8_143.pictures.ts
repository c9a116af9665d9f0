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
const man = (face: Face) => bust('man', FACE, { face });
const tuft = fill(
  'M-22 10Q-26 -20 -48 -34Q-18 -36 -6 -16Q-6 -48 16 -62Q12 -36 16 -18Q28 -36 50 -32Q26 -18 24 10Z',
  'ink',
);
/** Long strands that hang over the eyes, from the middle of the brow. */
const fringe = fill(
  'M-118 -60Q-60 -116 0 -112Q60 -116 118 -60Q126 -4 108 40Q96 16 88 -4Q82 26 60 48Q50 24 40 2Q30 34 4 52Q-4 28 -12 4Q-24 34 -48 48Q-56 24 -62 0Q-80 26 -104 40Q-124 -4 -118 -60Z',
  'ink',
  4,
);
/** The same strands on end. */
const quiff = fill(
  'M-104 40Q-124 6 -140 -10Q-112 -16 -92 -4Q-100 -40 -104 -64Q-74 -50 -56 -24Q-50 -62 -34 -90Q-14 -64 -6 -32Q14 -70 40 -90Q44 -58 40 -28Q66 -54 98 -62Q90 -32 82 -8Q108 -18 138 -12Q116 8 104 40Q0 -20 -104 40Z',
  'ink',
  4,
);
const professor = (face: Face) => {
  const head = bust('grandpa', 76, { face });
  return portrait(136, 164, {
    content: group(
      head,
      quiff
        .tint('silver')
        .scale(0.3)
        .at(...head.spot('top'))
        .at(0, 2),
    ),
  });
};

export const pictures = {
  classroom: placeCard('classroom', 0.5),
  ...states({
    sum: word('1+1=？', 64, { colour: 'white' }),
    /** The man's own idea. */
    sumBotched: word('1+1=11', 64, { colour: 'white' }),
    sumSolved: word('1+1=2！', 64, { colour: 'white' }),
  }),
  /** The professor, the cleverest head of the school. Look at his hair. */
  ...states({ professor: professor('smile'), professorSurprised: professor('wow') }),
  title: word('教授', 32, { rim: 'white' }),
  ...states({ role: man('puzzled'), manDizzy: man('dizzy'), manAsleep: man('sleep'), manProud: man('smile') }),
  /** The man's hair, over his eyes and swept up. */
  ...states({ hair: group(fringe, tuft.at(0, 112)), hairSwept: quiff.at(0, 118) }),
  shine: sparkles(110),
  ...states({
    pleaRubbed: bubble('别揉，往上撩才看得见！', 'right'),
    pleaLifted: bubble('好痒！要撩就快点！', 'right'),
  }),
  desk: frame(502, 130, desk(480, 200).at(0, -38)),
  glasses: bigFace('grandpa', FACE, { only: 'glasses' }).tint('amber'),
  books: books(100, 4),
};
