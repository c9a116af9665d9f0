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
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sign,
  states,
} from '#draw';

const boy = (face: Face, options: PersonOptions = {}) =>
  bust('boy', 146, { face, ...options })
    .ink()
    .pad(24, 0);
const cat = (options: PersonOptions) => person('cat', 150, options).at(0, -44);
const bigBook = group(
  melt(rect(122, 88, 'blue', 8), rect(110, 8, 'white', 3).at(0, 42)).ink(),
  rect(12, 88, 'navy').plain(),
  draw('⭐️', 36).at(34, 2),
);
const mum = (face: Face, options: PersonOptions = {}) => person('mum', 250, { face, ...options });

export const pictures = {
  room: placeCard('room', { ground: 0.42 }),
  /** "One, two, three, hide!" */
  /** A door frame and the dark behind it. */
  doorBG: group(rect(182, 326, darker('wood', 0.28), 8).at(0, 6), rect(152, 308, '#5B4A63').at(0, -3)),
  ...states({
    door_1: door(152, 308),
    door_2: group(fill('M-76 -154L-44 -130V168L-76 154Z', 'tan'), oval(10, 10, 'gold').at(-52, -8)),
  }),
  sign: sign('衣柜').fit({ height: 50 }),
  /** "Somebody's in here!" */
  taken: bubble('里面有人！', 'left'),
  /** Dad hides in the wardrobe. */
  ...states({
    kiss: person('dad', 250, { face: 'shy', pose: 'coverMouth' }),
    dadForgotten: person('dad', 250, { face: 'cry', pose: 'shrug' }),
  }),
  /** "Isn't anybody looking for me?" */
  forgotten: bubble('怎么没人找我？', 'middle'),
  bubble: bubble('咚咚，我来啦！', 'middle'),
  ...states({ mother: mum('happy', { pose: 'point' }), motherSeeking: mum('puzzled', { look: 'up' }) }),
  ...states({
    role1: boy('puzzled'),
    roleDucking: boy('shy'),
    role2: boy('happy'),
    roleFound: boy('shock'),
  }),
  desk: desk(480, 190),
  line: cable([0, 60], [6, -60], { sag: 16 }).pad(20, 0),
  /** On the screen is a cat, which looks away for the boy's sake. */
  computer: computer(140, { content: cat({ face: 'smile' }) }),
  computerBlind: computer(140, { content: cat({ pose: 'coverEyes' }) }),
  computerAmused: computer(140, { content: cat({ face: 'wink' }) }),
  /** A large open book, seen from its cover. */
  book: bigBook,
  /** "Well, where can he be?" */
  where: bubble('咦，人呢？', 'right'),
  /** "Under the desk, everybody sees me!" */
  underDesk: bubble('桌下一眼就看到啦！', 'middle'),
  /** "Half my face is still showing!" */
  halfHidden: bubble('还露着半张脸呢！', 'middle'),
  key: draw('🔑', 84),
};
