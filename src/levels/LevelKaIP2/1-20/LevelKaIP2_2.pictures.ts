import { bubble, draw, group, melt, oval, person, placeCard, states, tree } from '#draw';
import { seekingBears } from '../../LevelKaIP1/1-20/bearDrawings';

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
  ...seekingBears(
    { height: 300, face: 'puzzled', pose: 'think', clothes: 'jumper', colour: 'red', second: 'navy' },
    { height: 230, face: 'smile', pose: 'coverEyes', skin: 'tan', clothes: 'jumper', colour: 'green', second: 'wood' },
  ),
};
