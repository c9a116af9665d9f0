import { bubble, cabinet, door, draw, type Face, fill, group, mug, person, placeCard, ring, states } from '#draw';

const baby = (face: Face) => person('baby', 220, { pose: 'sit', face });

export const pictures = {
  home: placeCard('room', { ground: 0.42, colouring: 'mint' }),
  ...states({ baby: baby('sad'), babyCrying: baby('cry'), babyWhistling: baby('whistle') }),
  cabinet: cabinet(195),
  ...states({
    cup1: mug(86, { colour: 'blue' }),
    /** Three shards and the handle. */
    cup2: group(
      fill('M-64 26L-70 -14L-44 -2L-30 -22L-12 8L-24 28Z', 'blue'),
      fill('M-6 28L2 -10L20 -26L30 -4L44 2L40 28Z', 'blue'),
      fill('M-22 -20L-8 -34L4 -18Z', 'cyan'),
      ring(38, 44, 10, 'blue').at(68, -8),
    ),
  }),
  door1: door(170, 330),
  door2: door(170, 330, { open: true }),
  horse: draw('🎠', 180),
  mom: person('mum', 300, { face: 'shock', pose: 'hips' }),
  /** "What was that noise?" */
  question: bubble('什么声音？！', 'right'),
};
