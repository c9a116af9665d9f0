import {
  animal,
  bubble,
  draw,
  fill,
  group,
  melt,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  sign,
  states,
  window,
  word,
} from '#draw';

const keeper = (options: PersonOptions) => person('mum', 290, { extra: ['apron'], ...options });
const stripes = [-216, -144, -72, 0, 72, 144, 216];

/** What stands on the shelves: its middle, and the height of its shelf. */
const goods = [
  ['🧃', -140, -10],
  ['🍭', -84, -10],
  ['🧸', 84, -10],
  ['🍯', 140, -10],
  ['🥫', -140, -100],
  ['🍪', -84, -100],
  ['🪀', 84, -100],
  ['🥛', 140, -100],
] as const;

const upstairsWindow = group(
  window(92, 92),
  ...[-30, 0, 30].map((x) => draw('🌷', 40).at(x, -38)),
  rect(108, 24, 'wood', 6).at(0, -62),
);

export const pictures = {
  street: placeCard(
    'street',
    { ground: 0.36, colouring: 'morning' },
    rect(340, 330, 'wall').at(0, -106),
    // Shelves full of goods.
    ...goods.map(([emoji, x, y]) => draw(emoji, 58).at(x, y + 32)),
    ...[-10, -100].flatMap((y) => [-112, 112].map((x) => rect(112, 12, 'wood', 4).at(x, y))),
  ),
  ...states({
    girl: keeper({ face: 'bored', pose: 'fold' }),
    keeperRefusing: keeper({ face: 'pout', pose: 'shrug' }),
    keeperHappy: keeper({ face: 'happy', pose: 'cheer' }),
    /** The first customer is the new shopkeeper. */
    dogKeeper: group(
      animal('corgi', 230, { pose: 'sit', face: 'shock' }).flip().ink(),
      draw('👒', 110).turn(8).at(30, 112),
    ),
  }),
  /** She leaves for the seaside. */
  holiday: person('mum', 260, { pose: 'sideWalk', face: 'happy', hold: draw('🧳', 84) }).flip(),
  /** The shutter of the shop. */
  board: melt(
    rect(330, 320, 'silver', 4),
    ...[-120, -80, -40, 0, 40, 80, 120].map((y) => rect(330, 5, 'grey').at(0, y)),
  ),
  shopFront: group(
    rect(440, 330, 'amber', 10).ink(),
    ...stripes.map((x, i) =>
      fill('M-36 -34H36V20Q36 44 0 44Q-36 44 -36 20Z', i % 2 ? 'white' : 'red')
        .ink()
        .at(x, -140),
    ),
    ...[-140, 140].map((x) => upstairsWindow.at(x, 100)),
    sign('小卖部').fit({ width: 230 }).at(0, -42),
  ),
  counter: group(
    rect(344, 70, 'tan', 6),
    rect(356, 18, 'wood', 8).at(0, 36),
    draw('🍎', 46).at(-128, 66),
    draw('🍊', 46).at(-86, 66),
    draw('🔔', 50).at(110, 68),
  ),
  /** The first customer has been waiting since early morning. */
  ...states({
    customer: animal('corgi', 114, { pose: 'sit', face: 'bored' }).flip(),
    customerServed: group(animal('corgi', 114, { pose: 'sit', face: 'happy' }).flip(), draw('🦴', 62).at(38, -34)),
  }),
  /** "Today … open", with a gap for the "not". */
  placard: group(
    panel(330, 110, 'board', 14),
    word('今天', 52, { colour: 'white' }).at(-80, 6),
    word('营业', 52, { colour: 'white' }).at(100, 6),
  ),
  text: word('不', 60, { colour: 'yellow' }),
  /** "The placard says no!" */
  notToday: bubble('牌子上写着呢！'),
  /** "Written in chalk: nobody can carry that away!" */
  chalk: bubble('粉笔字，搬不走呀！', 'middle'),
};
