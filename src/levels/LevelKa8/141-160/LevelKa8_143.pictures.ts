import {
  bigFace,
  books,
  bubble,
  bust,
  desk,
  type Face,
  fill,
  frame,
  melt,
  placeCard,
  portrait,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

/** The width of the man's face. */
const FACE = 260;
const man = (face: Face) => bust('man', FACE, { face });
/** A shaggy mop that hangs over the eyes, from its middle. */
const mop = melt(
  fill(
    'M-150 92Q-176 30 -168 -20Q-170 -84 -128 -104Q-134 -134 -98 -132Q-86 -164 -48 -148Q-22 -178 8 -152Q44 -172 62 -144Q100 -154 108 -122Q146 -118 146 -78Q180 -30 166 30Q170 66 148 96Q132 84 124 54Q112 84 92 88Q78 72 70 48Q58 84 34 92Q16 78 8 50Q-6 86 -28 92Q-46 74 -50 48Q-64 82 -88 88Q-108 74 -116 50Q-126 84 -150 92Z',
    'tan',
    4,
  ),
  stroke(
    'M-122 44Q-142 -20 -104 -84M-62 40Q-80 -30 -54 -112M-2 42Q-10 -40 -4 -122M66 40Q76 -30 48 -112M122 44Q138 -20 102 -84M-92 62Q-112 0 -86 -60M94 62Q110 0 84 -60M34 66Q38 0 24 -74M-30 66Q-40 0 -30 -74',
    6,
    'wood',
  ),
);
const professor = (face: Face) => {
  return portrait(136, 164, { content: bust('grandpa', 76, { face }) });
};

export const pictures = {
  classroom: placeCard('classroom', 0.5),
  ...states({
    sum: word('1+1=？', 64, { colour: 'white' }),
    /** The man's own idea. */
    sumBotched: word('1+1=11', 64, { colour: 'white' }),
    sumSolved: word('1+1=2！', 64, { colour: 'white' }),
  }),
  /** The professor, the cleverest head of the school. */
  ...states({ professor: professor('smile'), professorSurprised: professor('shock') }),
  title: word('教授', 32, { rim: 'white' }),
  ...states({ role: man('puzzled'), manDizzy: man('dizzy'), manAsleep: man('sleep'), manProud: man('smug') }),
  /** What the man wears over his own neat hair. */
  hair: mop,
  shine: sparkles(110),
  ...states({
    pleaRubbed: bubble('别揉，往上撩才看得见！', 'right'),
    pleaLifted: bubble('好痒！要撩就快点！', 'right'),
  }),
  desk: frame(502, 130, desk(480, 200).at(0, -38)),
  glasses: bigFace('grandpa', FACE, { only: 'glasses' }).tint('amber'),
  books: books(100, 4),
};
