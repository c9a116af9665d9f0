import { card, draw, frame, group, melt, person, place, sketch, states, stroke, window, word } from '#draw';

/** The brat's drawings on the wall. */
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

export const pictures = {
  /** The living room, after five minutes of his visit. */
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
    bratSulking: person('kid', 280, { pose: 'sit', face: 'pout' }),
  }),
  ...states({
    /** The "summer holiday homework", closed and open. */
    book: melt(draw('📘', 190), word('暑假\n作业', 56, { colour: 'white', weight: 0 }).at(9, 13)),
    book_1: group(draw('📖', 146).ink(), draw('✏️', 64).at(40, 26).ink()),
  }),
};
