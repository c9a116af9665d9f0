import {
  type Art,
  banana,
  bigFace,
  bubble,
  card,
  draw,
  frame,
  group,
  headAndBody,
  oval,
  type PersonOptions,
  panel,
  person,
  place,
  row,
  states,
  word,
} from '#draw';

/** One eater's record: who, what, and in which time. */
const record = (eater: Art, meal: Art, time: string) =>
  group(panel(156, 164), eater.at(0, 38), meal.at(0, -20), word(time, 28).at(0, -57));

const pears = (count: number) => row(Array.from({ length: count }, () => draw('🍐', 38).ink()));
const apple = draw('🍎', 48).ink();
const apples = (count: number, y: number) =>
  row(
    Array.from({ length: count }, () => apple),
    -9,
  ).at(0, y);
const girl = (options: PersonOptions) => person('girl', 220, options);

/** The pig after eighteen apples: an apple with a snout, whose feet hardly reach the ground. */
const applePig = group(
  ...[-1, 1].map((side) =>
    oval(40, 28, 'blush')
      .at(44 * side, -104)
      .ink(),
  ),
  draw('🍎', 226).ink(),
  headAndBody('pig', 200, { face: 'yum' }).head.at(0, -70),
);

export const pictures = {
  restaurant: card(
    frame(
      510,
      520,
      place('restaurant', 510, 520, 0.25),
      record(bigFace('dad', 52), pears(1), '1分钟').at(-164, 166),
      record(bigFace('grandma', 52), banana(62), '1分钟').at(0, 166),
      record(bigFace('uncle', 52), pears(3), '3分钟').at(164, 166),
    ),
  ),
  heap: group(apples(6, 0), apples(5, 40), apples(4, 80), apples(3, 120)),
  ...states({
    pig: person('pig', 230, { face: 'yum', clothes: 'dungarees', colour: 'sky', second: 'blue' }),
    pigStuffed: applePig,
  }),
  topApples: apples(2, 0),
  ...states({
    girl: girl({ face: 'worry', pose: 'think' }),
    girlAghast: girl({ face: 'shock', pose: 'shrug' }),
    girlFull: girl({ face: 'yum', pose: 'carry', extra: ['belly'] }),
  }),
  /** "Who could eat that many?" */
  tooMany: bubble('这么多，我的肚子呀！', 'left'),
  /** "Burp! Two, and I'm full!" */
  full: bubble('嗝！两个就饱啦！', 'left'),
  /** "I'll help her! It can't be too many for me!" */
  pigOffers: bubble('我帮她！我不嫌多！', 'right'),
  /** "The rest was on me!" */
  leftovers: bubble('剩下的我包啦！', 'right'),
};
