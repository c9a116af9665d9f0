import {
  animal,
  bubble,
  draw,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sofa,
  states,
  stroke,
  word,
  zzz,
} from '#draw';

/** The cub's drawings on the wall. */
const scribbles = [
  stroke(
    'M-40 10Q-60 -40 -20 -50Q30 -60 40 -20Q50 30 0 36Q-30 36 -40 10M-20 -10V-16M10 -10V-16M-20 10Q-4 26 14 10',
    6,
    'red',
  ).at(110, 290),
  stroke('M-30 0q10 -16 20 0t20 0t20 0', 6, 'leaf').at(-200, 335),
  stroke('M-24 30V-6L0 -30L24 -6V30Z', 6, 'purple').at(205, 320),
];

const CUB = 300;
const HOST = 380;
const cub = (options: PersonOptions) => person('bear', CUB, { clothes: 'dungarees', colour: 'blue', ...options });

export const pictures = {
  /** The living room, after five minutes of his visit. */
  bg: placeCard(
    'livingRoom',
    0.4,
    ...scribbles.map((one) => one.plain()),
    sofa(340, { colour: 'orange' }).at(-76, -100),
  ),
  ...states({
    role: cub({ pose: 'jump', face: 'happy' }),
    cubOnSugar: cub({ pose: 'jump', face: 'wow', hold: draw('🍭', 80).turn(50) }),
    cubTooting: group(cub({ pose: 'jump', face: 'whistle' }).ink(), draw('🎺', 110).turn(35).at(70, 16).ink()),
    cubCurious: cub({ pose: 'jump', face: 'wow' }),
    cubAsleep: group(cub({ pose: 'lie', face: 'sleep' }).at(0, -60).ink(), zzz(80).at(-60, 90)),
  }),
  taunt: bubble('略略略～', 'left'),
  purr: bubble('呼噜～', 'left'),
  // "I am tired of humouring him!"
  sigh: bubble('我都哄累了！', 'right'),
  ...states({
    host: person('mum', HOST, { pose: 'coverEars', face: 'worry' }),
    hostDizzy: person('mum', HOST, { pose: 'coverEars', face: 'dizzy' }),
    hostAtPeace: person('mum', HOST, { pose: 'clasp', face: 'happy', look: 'right' }).flip(),
    hostAghast: person('mum', HOST, { pose: 'startle', face: 'shock', look: 'left' }),
  }),
  /** "Hibernating. See you in spring!" */
  notice: melt(rect(216, 120, 'white', 12), word('冬眠中\n春天见', 44, { colour: 'blue' }))
    .ink()
    .turn(-5),
  ...states({
    cat: animal('cat', 105, { pose: 'lie', face: 'scared' }),
    catAsleep: animal('cat', 105, { pose: 'lie', face: 'sleep' }),
  }),
  lollipop: draw('🍭', 110),
  trumpet: draw('🎺', 120),
  ...states({
    /** The "bedtime story", closed and open. */
    book: melt(draw('📘', 125), word('睡前\n故事', 36, { colour: 'white' }).at(6, 9)).turn(10),
    book_1: draw('📖', 110).turn(-8),
  }),
};
