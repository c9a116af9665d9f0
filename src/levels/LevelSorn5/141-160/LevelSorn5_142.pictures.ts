import { animal, bubble, bush, card, group, oval, type PersonOptions, person, place, row, states } from '#draw';

const mum = (options: PersonOptions) => person('mum', 400, options);
const auntie = (options: PersonOptions) => person('auntie', 380, options);
const girl = (options: PersonOptions) => group(person('girl', 300, options).ink(), bush(230).ink().at(-10, -120));
/** Father, who has worn a bush all along. */
const bushMan = group(
  person('dad', 400, { pose: 'shrug', face: 'wink' }).ink().at(-70, 50),
  bush(230).ink().at(-70, -40),
  bush(90).ink().at(-70, 250),
);

export const pictures = {
  park: card(place('park', 2556, 820, { ground: 0.5 })),
  /** Small footprints, which lead off the screen. */
  footprints: row(
    [-13, 13, -13, 13, -13, 13].map((y) => oval(30, 17, 'wood').plain().at(0, y)),
    24,
  ),
  ...states({
    cat: animal('cat', 110, { pose: 'sit', face: 'smug' }),
    catStartled: animal('cat', 110, { pose: 'sit', face: 'shock' }),
  }),
  bush: bush(210),
  ...states({
    woman1: mum({ pose: 'coverEyes' }),
    /** One hand still covers an eye. */
    mumPeeking: mum({ face: 'sly', look: 'left', reach: { right: mum({}).spot('rightEye') } }),
  }),
  ...states({
    woman2: auntie({ pose: 'think', face: 'puzzled' }),
    auntieShrugging: auntie({ pose: 'shrug', face: 'worry' }),
  }),
  ...states({
    girl: girl({ pose: 'coverMouth', face: 'shy' }),
    girlFound: group(person('girl', 300, { pose: 'cheer', face: 'happy' }).ink().at(130, 0), bushMan),
  }),
  /** Hide-and-seek: mother is still counting. */
  count: bubble('…八、九、十！'),
  countOn: bubble('十一、十二…', 'right'),
  /** "Meow? Only me." */
  onlyMe: bubble('喵？只有我呀'),
  /** "Nobody has found me yet!" */
  notFound: bubble('还没找到我喵！', 'left'),
  notMe: bubble('这儿没有呀', 'right'),
};
