import {
  banknote,
  bubble,
  type Face,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  steps,
} from '#draw';

/** The right sliding door, with a sunken grip and a lamp that shows whether it is bolted. */
const door = (lamp: 'red' | 'green') =>
  melt(
    rect(118, 270, '#8FB3C9', 8),
    rect(96, 248, '#B4D0E0', 6),
    oval(30, 30, 'coal').at(0, 92),
    oval(22, 22, lamp).at(0, 92),
    rect(30, 96, 'stone', 15).at(-24, 4),
    rect(16, 82, 'coal', 8).at(-24, 4),
    ...[-70, -86, -102].map((y) => rect(60, 6, '#8FB3C9', 3).at(0, y)),
  );

const grandpa = (face: Face, options: PersonOptions) => person('grandpa', 276, { face, ...options });
const grandma = (face: Face, options: PersonOptions) => person('grandma', 270, { face, ...options });

export const pictures = {
  office: placeCard('office', { ground: 0.55 }),
  safe: group(
    ...[-110, 110].map((x) => rect(46, 30, 'coal', 6).at(x, -168)),
    rect(300, 420, 'stone', 18).at(0, 48),
    rect(236, 266, 'night', 6),
    rect(236, 10, 'grey').at(0, -56),
    rect(10, 266, 'grey'),
    // The rails of the doors.
    ...[-142, 142].map((y) => rect(490, 14, 'silver', 7).at(0, y)),
  ),
  money: banknote(96, 5, { colour: 'green' }),
  door: door('red'),
  doorUnbolted: door('green'),
  // A knob with a grip, which shows how the bolt lies.
  handle: group(
    melt(...steps(0, 180, 30).map((degrees) => rect(18, 92, 'silver', 6).turn(degrees)), oval(80, 80, 'silver')).ink(),
    rect(84, 28, 'red', 12).ink(),
    oval(11, 11, 'white').plain().at(-33, 0),
  ).crop(104, 104),
  ...states({
    grandpa: grandpa('whistle', { pose: 'back' }),
    grandpaSmug: grandpa('smug', { pose: 'fold' }),
    grandpaCaught: grandpa('shy', { pose: 'give', hold: '🍭' }).flip(),
    grandpaSweating: grandpa('scared', { pose: 'coverMouth' }),
    grandpaCrying: grandpa('cry', { pose: 'stand' }),
    grandpaTouched: grandpa('love', { pose: 'clasp' }),
  }),
  ...states({
    grandma: grandma('sly', { pose: 'hips' }),
    grandmaAmazed: grandma('shock', { pose: 'shrug' }),
    grandmaGiving: grandma('happy', { pose: 'give', hold: banknote(84, 10, { colour: 'green' }) }),
  }),
  /** "It's only a lollipop! Don't tell her…" */
  sweets: bubble('就藏了根棒棒糖……', 'right'),
  /** "Ha, it's still bolted." */
  bolted: bubble('嘿嘿，还锁着呢', 'right'),
  /** "Knocking won't open a sliding door." */
  knock: bubble('这门可敲不开', 'right'),
  /** "That's all, honestly!" */
  thatsAll: bubble('就这些，真没了！', 'right'),
  /** "All this safe for ten yuan?" */
  tenYuan: bubble('这么大的柜子，就藏十块？', 'left'),
  /** "Oh dear. Here's another ten!" */
  tenMore: bubble('怪可怜的，再给你十块！', 'left'),
};
