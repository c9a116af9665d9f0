import { bubble, draw, type Face, person, placeCard, states, tree } from '#draw';

const bigBear = (face: Face, pose: 'think' | 'hips' | 'cheer') =>
  person('bear', 300, { face, pose, clothes: 'dungarees', colour: 'blue' });
const smallBear = (face: Face, pose: 'coverEyes' | 'fold' | 'cheer') =>
  person('bear', 230, { face, pose, skin: 'tan', clothes: 'dress', colour: 'yellow' });

export const pictures = {
  land: placeCard('hills', { ground: 0.56 }),
  tree: tree(360),
  ...states({
    man: person('worker', 290, { pose: 'sit', face: 'sly' }),
    manFound: person('worker', 290, { pose: 'sit', face: 'happy' }),
  }),
  stone: draw('🪨', 330),
  /** "Hee hee." */
  giggle: bubble('嘻嘻…'),
  ...states({
    bear_1: bigBear('puzzled', 'think'),
    bigBearInsulted: bigBear('angry', 'hips'),
    bigBearGlad: bigBear('happy', 'cheer'),
  }),
  ...states({
    bear_2: smallBear('smile', 'coverEyes'),
    smallBearInsulted: smallBear('pout', 'fold'),
    smallBearGlad: smallBear('happy', 'cheer'),
  }),
};
