import {
  bubble,
  bucket,
  card,
  fill,
  melt,
  oval,
  type PersonOptions,
  person,
  rect,
  ring,
  sparkles,
  states,
  steps,
} from '#draw';

const ASPHALT = '#CFCBDA';
const paintbrush = melt(
  rect(16, 70, 'wood', 8).at(0, 18),
  rect(58, 22, 'silver', 5).at(0, 60),
  rect(54, 42, 'rose', 12).at(0, 90),
);
const painter = (options: PersonOptions) => person('worker', 340, options);

export const pictures = {
  /** A road seen from above, with a pavement at its near side. */
  road: card(
    melt(
      rect(510, 820, ASPHALT),
      ...steps(0, 16).map((i) => oval(14, 8, '#C3BFD0').at(((i * 137) % 460) - 230, 330 - ((i * 71) % 480))),
      rect(510, 80, '#BFE3A0').at(0, 380),
      rect(510, 14, '#EFE6D6').at(0, 334),
      rect(510, 200, '#EFE6D6').at(0, -310),
      ...steps(-204, 256, 102).map((x) => rect(4, 200, '#DCCFB9').at(x, -310)),
      rect(510, 18, '#B9B3C6').at(0, -205),
    ),
  ),
  manholeCover: melt(
    oval(232, 232, 'stone'),
    ring(216, 216, 8, 'coal'),
    ...steps(-80, 100, 32).map((y) => rect(2 * Math.sqrt(92 ** 2 - y ** 2), 9, 'coal', 4).at(0, y)),
  ),
  /** A trail of spilt paint, with room for wide strokes. */
  line: fill(
    'M-22 -128Q-4 -150 16 -130Q34 -108 20 -78Q10 -50 26 -22Q44 8 24 40Q8 66 24 92Q36 124 10 138Q-20 146 -28 116Q-32 92 -18 68Q-2 38 -18 8Q-36 -24 -22 -58Q-12 -92 -22 -128Z',
    'rose',
  )
    .ink()
    .pad(34, 0),
  ...states({
    brush: painter({ face: 'worry', pose: 'wave', hold: paintbrush }),
    painterKeen: painter({ face: 'happy', pose: 'cheer', hold: paintbrush }),
    painterRelieved: painter({ face: 'love', pose: 'cheer' }),
  }),
  sparkles: sparkles(130),
  barrel: bucket(140, { level: 0.9, liquid: 'rose' }),
  /** "Shall I paint all of it?" */
  offer: bubble('要不全刷成粉色？'),
  /** "It was nearly gone, and now it has run back!" */
  sigh: bubble('差一点！又流回来了'),
};
