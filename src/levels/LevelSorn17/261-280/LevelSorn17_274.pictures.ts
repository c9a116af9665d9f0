import {
  type AnimalOptions,
  animal,
  box,
  bubble,
  draw,
  fill,
  group,
  melt,
  placeCard,
  states,
  stroke,
  word,
} from '#draw';

/** The bull's fur. The calf has spots of it on its mother's white. */
const BROWN = '#C98B5B';

/** The cow, who wears a flower and looks to the right. */
const cow = (options: AnimalOptions) => {
  const body = animal('cow', 200, options).flip();
  const [x, y] = body.spot('head');
  return group(body.ink(), draw('🌸', 48).at(x - 44, y + 44));
};

/** The bull, with a ring in his nose. */
const bull = (options: AnimalOptions) => {
  const body = animal('cow', 205, { colour: BROWN, second: 'bark', ...options });
  const [x, y] = body.spot('head');
  return group(
    body.ink(),
    stroke('M-11 0A14 14 0 1 0 11 0', 5, 'gold')
      .ink('ink', 2)
      .at(x, y - 32),
  );
};

const calf = (face: 'happy' | 'shy') => animal('cow', 140, { second: BROWN, face });
/** What is left of the calf's exam paper: five marks, and the edge of a bite. */
const marks = melt(
  fill('M-46 -56H12Q10 -36 28 -34Q28 -16 48 -14V56H-46Z', 'white', 3),
  word('5分', 46, { colour: 'red' }).at(0, -16),
)
  .ink()
  .turn(8);

export const pictures = {
  farm: placeCard('farm', { ground: 0.6 }),
  ...states({
    cow: cow({ face: 'shy' }),
    cowWalking: cow({ face: 'happy', pose: 'walk' }),
    cowMooing: cow({ face: 'shock', open: true }),
    cowCalling: cow({ face: 'happy', open: true }),
  }),
  ...states({
    ox: bull({ face: 'calm' }),
    oxWalking: bull({ face: 'happy', pose: 'walk' }),
    oxMooing: bull({ face: 'shock', open: true }),
    oxCalling: bull({ face: 'happy', open: true }),
  }),
  ...states({ son: calf('happy'), calfCaught: group(calf('shy').ink(), marks.at(-98, -26)) }),
  /** "Moo!", twice as loud as one alone. */
  call: bubble('哞——！', 'middle'),
  /** "Five marks?!" */
  callQuestion: bubble('才5分？！', 'middle'),
  /** "Moo… I'm not coming out!" */
  faintMoo: bubble('哞……就不出来！', 'left'),
  haystack: melt(
    fill(
      'M-92 66L-80 40L-90 30Q-78 -14 -54 -38L-62 -52L-38 -52Q-24 -66 -12 -68L-14 -84L2 -72L18 -86L18 -66Q36 -60 46 -48L66 -50L60 -32Q80 -6 86 26L78 36L94 66L60 60L44 70L14 62L-12 70L-40 61L-62 70Z',
      'yellow',
      4,
    ),
    stroke('M-52 -10l-8 28M-14 -40l-4 26M26 -26l6 28M56 14l5 28M-24 22l-3 28M14 26l2 24M-64 38l-2 16', 5, 'amber'),
  ),
  hen: animal('hen', 130, { face: 'shock', open: true }),
  box: box(138, { open: true, only: 'front' }),
  boxBack: box(138, { open: true, only: 'back' }),
  piglet: animal('pig', 88, { pose: 'sit', face: 'wink' }),
};
