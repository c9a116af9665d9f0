import {
  bubble,
  bust,
  cable,
  computer,
  darker,
  desk,
  door,
  draw,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  sign,
  states,
  word,
} from '#draw';

const boy = (face: Face, options: PersonOptions = {}) =>
  bust('boy', 146, { face, ...options })
    .ink()
    .pad(12, 0);
const mum = (face: Face, options: PersonOptions = {}) => person('mum', 250, { face, ...options });

export const pictures = {
  room: placeCard(
    'room',
    { ground: 0.42 },
    // "Study well!"
    group(panel(330, 74, 'red', 10).ink(), word('好好学习', 46, { colour: 'lemon' })).at(0, 330),
  ),
  /** A door frame and the dark behind it. */
  doorBG: group(rect(182, 326, darker('wood', 0.28), 8).at(0, 6), rect(152, 308, '#5B4A63').at(0, -3)),
  ...states({
    door_1: door(152, 308),
    door_2: group(fill('M-76 -154L-44 -130V168L-76 154Z', 'tan'), oval(10, 10, 'gold').at(-52, -8)),
  }),
  sign: sign('衣柜').fit({ height: 50 }),
  /** "Somebody's in here!" */
  taken: bubble('里面有人！', 'left'),
  /** Dad plays in the wardrobe. */
  kiss: person('dad', 250, { face: 'shy', hold: '🎮', pose: 'give' }),
  bubble: bubble('咚咚，开门！', 'middle'),
  ...states({ mother: mum('angry', { pose: 'hips' }), motherProud: mum('love') }),
  ...states({
    role1: boy('happy', { turned: true }),
    roleStudying: boy('whistle'),
    role2: boy('calm', { extra: ['glasses'] }),
    roleCaught: boy('scared'),
  }),
  desk: desk(480, 190),
  line: cable([0, 60], [6, -60], { sag: 16 }).pad(20, 0),
  computer: computer(140, { content: draw('👾', 60) }),
  computerLesson: computer(140, { content: word('1+1=2', 34) }),
  computerUpdating: computer(140, { content: word('正在更新\n请勿关机', 22) }),
  book: draw('📖', 88),
  key: draw('🔑', 84),
};
