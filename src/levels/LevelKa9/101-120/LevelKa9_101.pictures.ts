import {
  animal,
  bubble,
  bust,
  card,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  place,
  plate,
  states,
  stroke,
  word,
} from '#draw';

const eater = (face: Face) => bust('worker', 170, { face });
const fruit = melt(
  stroke('M0 -80Q2 -112 16 -128', 11, 'bark'),
  oval(62, 28, 'green').turn(-25).at(44, 112),
  fill(
    'M0 -80C40 -112 116 -92 116 -10C116 60 60 116 0 96C-40 108 -76 88 -96 52Q-58 50 -62 18Q-40 -4 -64 -22Q-62 -52 -104 -52C-86 -98 -36 -106 0 -80Z',
    'red',
  ),
  fill('M-96 52Q-58 50 -62 18Q-40 -4 -64 -22Q-62 -52 -104 -52Q-30 -84 -18 0Q-24 84 -96 52Z', 'paper'),
  oval(44, 30, 'bark').at(48, 28),
  oval(30, 22, 'bark').at(40, -44),
);

export const pictures = {
  tableTop: card(place('tableTop', 510, 590, 0.175)),
  // The gap in the first line is for `title_2`.
  title_1: group(
    word('苹果吃到一', 40).at(-30, 23),
    word('，', 40).at(122, 23),
    word('发现几条虫最恶心？', 40).at(0, -23),
  ),
  title_2: frame(90, 84, word('半', 40, { colour: 'white' })),
  plate: plate(260, 80),
  apple: fruit,
  ...states({
    eater: eater('chew'),
    eaterUnmoved: eater('smug'),
    eaterSick: eater('sick'),
    eaterSorry: eater('shock'),
  }),
  ...states({
    worm: animal('worm', 120, { pose: 'hide', face: 'wink', colour: 'lime' }),
    wormAngry: animal('worm', 120, { pose: 'hide', face: 'angry', colour: 'lime' }),
  }),
  /** "You've eaten my living room!" */
  homeless: bubble('你吃了我家客厅！', 'middle'),
  shrug: bubble('这有什么好怕的', 'left'),
  /** "That number is too hard to bite!" */
  tooHard: bubble('数字太硬，咬不动！', 'left'),
  gulp: bubble('半条？！那另外半条呢……', 'left'),
  comfort: bubble('在苹果里呀！', 'middle'),
};
