import {
  type Art,
  bigFace,
  books,
  bubble,
  bust,
  type Colour,
  desk,
  type Face,
  fill,
  frame,
  group,
  melt,
  placeCard,
  poly,
  portrait,
  sparkles,
  states,
  steps,
  stroke,
  word,
} from '#draw';

/** The width of the man's face. */
const FACE = 260;
/** The colour of the man's hair. */
const HAIR = '#3A2A3C';
const man = (face: Face) => bust('man', FACE, { face });
/** Limp hair that hangs over the forehead, from its middle. */
const limpHairOf = (colour: Colour, strands: Colour) =>
  melt(
    fill(
      'M-146 96Q-172 30 -160 -30Q-140 -140 0 -150Q140 -140 160 -30Q172 30 146 96Q128 78 122 34Q112 56 98 58Q86 44 80 22Q72 42 58 46Q44 38 36 20Q24 54 2 60Q-20 54 -32 20Q-42 40 -56 46Q-72 38 -80 20Q-88 50 -102 56Q-118 48 -124 30Q-130 78 -146 96Z',
      colour,
      4,
    ),
    stroke('M-88 -84Q-128 -30 -112 14M-30 -104Q-52 -40 -48 14M34 -104Q50 -40 48 10M90 -84Q126 -30 114 20', 6, strands),
  ).ink();
/** A head with the hair of a genius, which stands up all round it. */
const genius = (head: Art, width: number, colour: Colour) => {
  const tips = 9;
  const spikes = steps(0, 2 * tips + 1).map((i): [number, number] => {
    const angle = ((i / tips - 1) * 98 * Math.PI) / 180;
    const reach = width * (i % 2 ? 0.86 : 0.56);
    return [reach * Math.sin(angle), reach * Math.cos(angle)];
  });
  const [x, y] = head.spot('head');
  return group(
    poly(spikes, colour, width / 40)
      .ink()
      .at(x, y),
    head.ink(),
  );
};
const professor = (face: Face) => {
  return portrait(136, 164, { content: genius(bust('grandpa', 64, { face }), 64, 'white') });
};

const robbed = bust('grandpa', 64, { face: 'cry' });
const [robbedX, robbedY] = robbed.spot('head');

export const pictures = {
  classroom: placeCard('classroom', 0.5),
  ...states({
    sum: word('1+1=？', 64, { colour: 'white' }),
    /** The man's own idea. */
    sumBotched: word('1+1=11', 64, { colour: 'white' }),
    sumSolved: word('1+1=2！', 64, { colour: 'white' }),
  }),
  /** The professor, the cleverest head of the school. */
  ...states({
    professor: professor('smile'),
    professorSurprised: professor('shock'),
    professorLimp: portrait(136, 164, {
      content: group(
        robbed.ink(),
        limpHairOf('white', 'silver')
          .scale(0.27)
          .at(robbedX, robbedY + 20),
      ),
    }),
  }),
  title: word('教授', 32, { rim: 'white' }),
  ...states({
    role: bust('man', FACE, { face: 'puzzled', look: 'down' }),
    manDizzy: man('dizzy'),
    manAsleep: man('sleep'),
    manProud: genius(man('smug'), FACE, HAIR),
  }),
  hair: limpHairOf(HAIR, '#6A5668'),
  shine: sparkles(110),
  ...states({
    pleaRubbed: bubble('别揉，越揉越塌！', 'right'),
    pleaLifted: bubble('好痒！要撩就快点！', 'right'),
  }),
  desk: frame(502, 130, desk(480, 200).at(0, -38)),
  glasses: bigFace('grandpa', FACE, { only: 'glasses' }).tint('amber'),
  books: books(100, 4),
};
