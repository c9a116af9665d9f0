import {
  bigFace,
  books,
  bubble,
  bust,
  desk,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  placeCard,
  portrait,
  rect,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

/** The width of the man's face. */
const FACE = 260;
const man = (face: Face) => bust('man', FACE, { face });
/** The head of a floor mop, whose strings hang into the eyes, from its middle. */
const mop = melt(
  fill(
    'M-150 92Q-176 30 -168 -20Q-170 -84 -128 -104Q-134 -134 -98 -132Q-86 -164 -48 -148Q-22 -178 8 -152Q44 -172 62 -144Q100 -154 108 -122Q146 -118 146 -78Q180 -30 166 30Q170 66 148 96Q132 76 124 34Q114 58 100 62Q88 46 82 24Q74 44 60 48Q46 40 38 22Q26 58 4 66Q-20 58 -32 22Q-42 42 -56 48Q-72 40 -80 22Q-88 52 -102 60Q-118 50 -124 32Q-132 76 -150 92Z',
    '#E4EEF6',
    4,
  ),
  stroke(
    'M-122 20Q-142 -20 -104 -84M-56 26Q-80 -30 -54 -112M4 40Q-10 -40 -4 -122M60 26Q76 -30 48 -112M118 20Q138 -20 102 -84M-94 34Q-112 0 -86 -60M94 34Q110 0 84 -60M30 18Q38 0 24 -74M-28 18Q-40 0 -30 -74',
    6,
    '#8FA9C4',
  ),
  rect(96, 34, 'red', 10).at(0, 150),
  rect(34, 22, 'amber', 6).at(0, 172),
);
/** The doctor's cap that the mop had hidden. */
const graduate = () => {
  const head = man('smug');
  const [x, y] = head.spot('top');
  return group(head, draw('🎓', 215).at(x, y - 6));
};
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
  ...states({
    role: bust('man', FACE, { face: 'puzzled', look: 'down' }),
    manDizzy: man('dizzy'),
    manAsleep: man('sleep'),
    manProud: graduate(),
  }),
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
