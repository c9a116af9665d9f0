import { bubble, draw, type Face, group, melt, oval, person, placeCard, states, tree } from '#draw';

const bigBear = (face: Face, pose: 'think' | 'hips' | 'cheer') =>
  person('bear', 300, { face, pose, clothes: 'jumper', colour: 'red', second: 'navy' });
const smallBear = (face: Face, pose: 'coverEyes' | 'fold' | 'cheer') =>
  person('bear', 230, { face, pose, skin: 'tan', clothes: 'jumper', colour: 'green', second: 'wood' });

export const pictures = {
  land: placeCard('snow', { ground: 0.56 }),
  tree: tree(360, { look: 'bare' }),
  ...states({
    man: person('worker', 290, { pose: 'sit', face: 'freeze' }),
    manFound: person('worker', 290, { pose: 'sit', face: 'happy' }),
  }),
  /** A boulder under a cap of snow. */
  stone: group(
    draw('🪨', 330).ink(),
    melt(oval(190, 54, 'white').at(0, 0), oval(90, 50, 'white').at(-70, -12), oval(90, 46, 'white').at(74, -14))
      .at(10, 92)
      .ink(),
  ),
  /** "Achoo!" */
  giggle: bubble('阿嚏！'),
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
