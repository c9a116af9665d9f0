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
).withSpots({ grip: [0, 8] });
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
    ring(150, 150, 5, 'coal'),
    ...steps(0, 360, 30).map((angle) => rect(7, 24, 'coal', 3).at(0, 90).turn(angle)),
    ...[-46, 46].map((x) => oval(16, 16, 'coal').at(x, 0)),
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
  /** "It was fading! Don't stop!" */
  urge: bubble('变淡了！别停呀'),
};
