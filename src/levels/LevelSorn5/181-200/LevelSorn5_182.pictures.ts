import {
  bottle,
  bubble,
  draw,
  foam,
  glass,
  group,
  oval,
  type PersonOptions,
  panel,
  person,
  placeCard,
  poster,
  rect,
  sofa,
  states,
  stroke,
  table,
  window,
  word,
} from '#draw';

const woman = (options: PersonOptions) => person('woman', 340, options);
/** A bottle whose label says: "Shake before drinking". */
const lemonade = (open: boolean) =>
  group(
    bottle(270, { level: 0.9, liquid: 'amber', open }),
    group(panel(98, 78, 'paper', 8), word('喝前\n摇一摇', 27)).at(0, -62),
  );
/** Lemonade that shoots up from the bottle (y down), and into the woman's glass. */
const fountain = group(
  ...['M-4 -140Q-56 -350 -114 -76', 'M0 -140V-232', 'M4 -140Q14 -240 62 -212'].map((jet) => stroke(jet, 13, 'amber')),
  oval(16, 20, 'amber').at(80, 184),
  oval(12, 15, 'amber').at(90, 152),
);

export const pictures = {
  room: placeCard('room', { colouring: 'mint' }, draw('🕸️', 90).at(-150, 265)),
  /** A poster, and the window beside it. */
  icon1: poster(150, 180, { content: draw('🍋', 84) }),
  icon2: window(170, 160),
  sofa: sofa(330),
  /** "So it's the phone that has to be shaken!" */
  phone: bubble('原来是\n摇手机呀！'),
  ...states({
    girl1: woman({ face: 'pout' }),
    girl2: woman({ face: 'puzzled', pose: 'shrug' }),
    womanStraining: woman({ face: 'strain' }),
    womanScared: woman({ face: 'scared' }),
    womanHappy: woman({ face: 'yum', pose: 'give', hold: glass(80, { level: 0.8, liquid: 'amber' }) }),
  }),
  table: table(290, 130),
  ...states({
    wine1: lemonade(false),
    wine2: group(lemonade(true), fountain, foam(90).at(0, 130), rect(32, 34, 'tan', 7).turn(25).at(-20, 262)),
  }),
  /** What foams up in the neck of the bottle when it is shaken. */
  fizz: group(
    foam(46).at(0, 22),
    ...[
      [-14, -14, 12],
      [10, -24, 16],
      [-6, -46, 10],
      [18, -52, 12],
    ].map(([x = 0, y = 0, size = 0]) => oval(size, size, 'white').at(x, y)),
  ),
  /** "Let me out!" */
  bursting: bubble('快放我出去！', 'middle'),
  /** "No bottle opener here either." */
  bubble: bubble('这儿也没有开瓶器'),
};
