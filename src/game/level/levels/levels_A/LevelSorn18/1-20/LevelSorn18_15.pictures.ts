import { bubble, cabinet, door, draw, type Face, group, mug, person, placeCard, states } from '#draw';

const baby = (face: Face) => person('baby', 220, { pose: 'sit', face });

export const pictures = {
  home: placeCard('room', { ground: 0.42, colouring: 'mint' }),
  ...states({ baby: baby('sad'), babyCrying: baby('cry'), babyWhistling: baby('whistle') }),
  cabinet: cabinet(195),
  ...states({
    cup1: mug(86, { colour: 'blue' }),
    cup2: group(
      mug(86, { colour: 'blue' }).crop(50, 93, -28, 0).centre().turn(-80).at(-28, -22),
      mug(86, { colour: 'blue' }).crop(55, 93, 25, 0).centre().turn(70).at(34, -20),
    ),
  }),
  door1: door(170, 330),
  door2: door(170, 330, { open: true }),
  horse: draw('🎠', 180),
  mom: person('mum', 300, { face: 'shock', pose: 'hips' }),
  /** "What was that noise?" */
  question: bubble('什么声音？！', 'right'),
};
