import {
  bubble,
  card,
  draw,
  fill,
  frame,
  group,
  line,
  melt,
  oval,
  person,
  place,
  rect,
  row,
  signpost,
  sketch,
  states,
  stroke,
  window,
  word,
} from '#draw';

/** What he has drawn on the wall. */
const scribbles = [
  stroke(
    'M-40 10Q-60 -40 -20 -50Q30 -60 40 -20Q50 30 0 36Q-30 36 -40 10M-20 -10V-16M10 -10V-16M-20 10Q-4 26 14 10',
    6,
    'red',
  ).at(-195, 250),
  stroke('M-30 30L-20 -30L-4 10L8 -34L22 30Z', 6, 'blue').at(-80, 285),
  stroke('M-30 0q10 -16 20 0t20 0t20 0', 6, 'leaf').at(-205, 165),
  stroke('M-24 30V-6L0 -30L24 -6V30Z', 6, 'purple').at(20, 275),
];

/** One finger high, and it knows that it matters. */
const face = group(
  ...[-1, 1].flatMap((side) => [
    oval(15, 20, 'ink').at(side * 24, 0),
    oval(5, 6, 'white').at(side * 24 - 3, 4),
    oval(20, 12, 'blush').at(side * 42, -14),
  ]),
  stroke('M-12 12Q0 26 12 12', 5, 'ink'),
);

/** Its stripes run in zigzags from pole to pole. */
const watermelon = melt(
  stroke('M0 -70Q-4 -96 12 -98Q28 -98 24 -86Q18 -78 12 -86', 5, 'leaf'),
  oval(190, 150, 'lime'),
  ...[-76, -40, 0, 40, 76].map((x) =>
    line(
      Array.from({ length: 10 }, (_, i) => [
        x * Math.sin((Math.PI * (i + 0.6)) / 10.2) + (i % 2 ? 7 : -7),
        66 - i * 14.6,
      ]),
      10,
      'leaf',
    ),
  ),
);

/** Four lanes, grass for those who look on, and one finish for all. */
const track = melt(
  place('meadow', 510, 690, 0.9),
  rect(510, 440, '#F2B48A').at(0, 125),
  ...[235, 125, 15, -95].map((y) => rect(510, 6, 'white').at(0, y)),
  ...Array.from({ length: 70 }, (_, i) =>
    rect(20, 20, (i + (i >> 1)) % 2 ? 'ink' : 'white').at(i % 2 ? 205 : 185, 335 - 20 * (i >> 1)),
  ),
)
  .crop(510, 690)
  .plain();

const frog = melt(
  ...[-1, 1].flatMap((side) => [oval(44, 40, 'green').at(side * 30, -46), oval(30, 14, 'lime').at(side * 36, -62)]),
  oval(76, 60, 'green').at(0, -38),
  draw('🐸', 84),
);

/** It has come as far as its shoelace. */
const snail = draw('🐌', 95).flip();
const shoe = group(
  fill('M-34 -12Q-20 -4 -8 -16Q2 4 26 4Q40 6 38 22H-34Z', 'red', 4),
  rect(80, 11, 'white', 5).at(2, -22),
  ...[4, 14].map((x) => stroke(`M${x} -6L${x - 8} 4`, 5, 'white')),
);
const slowSnail = group(snail, shoe.ink().at(8, -32), bubble('等我系个鞋带！', 'left').ink().at(185, 16));

export const pictures = {
  LevelKa8_137: {
    bg: card(
      frame(
        510,
        690,
        place('room', 510, 690, 0.36),
        window(150, 160).at(150, 190),
        ...scribbles.map((one) => one.plain()),
        sketch('sofa', 260, 'teal').at(-60, -60),
        draw('🪴', 90).turn(80).at(195, -80),
        draw('🧸', 90).turn(-30).at(-190, -230),
        draw('🍭', 60).at(-80, -290),
      ),
    ),
    ...states({
      role: person('kid', 280, { pose: 'jump', face: 'happy' }),
      role_2: person('kid', 280, { pose: 'sit', face: 'pout' }),
    }),
    ...states({
      book: melt(draw('📘', 190), word('暑假\n作业', 56, { colour: 'white', weight: 0 }).at(9, 13)),
      book_1: group(draw('📖', 146).ink(), draw('✏️', 64).at(40, 26).ink()),
    }),
  },
  LevelKa8_138: {
    bg: card(
      frame(
        510,
        690,
        place('hills', 510, 690, 0.6),
        signpost(270, 210, row([word('大', 52), rect(56, 56, 'white', 8), word('为重', 52)], 6)).at(28, -106),
      ),
    ),
    elephant: draw('🐘', 210),
    tree: draw('🌳', 300),
    missing: word('橘', 52, { colour: 'orange' }),
    fruit: watermelon,
    ...states({
      tangerine: draw('🍊', 150),
      tangerine_2: group(
        draw('💪', 72).at(84, 4).ink(),
        draw('💪', 72).flip().at(-84, 4).ink(),
        draw('🍊', 150).ink(),
        face.at(0, -14),
      ),
    }),
  },
  LevelKa8_140: {
    track: card(frame(510, 690, track, signpost(140, 120, word('观众席', 36)).at(-8, -250))),
    ant: draw('🐜', 95).flip(),
    frog,
    ...states({ snail, snail_2: slowSnail }),
    tortoise: draw('🐢', 125).flip(),
    ...states({
      role: person('boy', 230, { hold: '🥤' }),
      role_2: person('boy', 230, { pose: 'run', face: 'happy' }),
      role_3: group(person('boy', 230, { pose: 'cheer', face: 'happy' }).ink(), draw('🥇', 70).at(0, -40).ink()),
    }),
    gasp: draw('❗', 50),
  },
};
