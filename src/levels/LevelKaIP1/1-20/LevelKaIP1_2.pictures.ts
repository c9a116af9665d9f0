import { bubble, draw, person, placeCard, states, tree } from '#draw';
import { seekingBears } from './bearDrawings';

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
  ...seekingBears(
    { height: 300, face: 'puzzled', pose: 'think', clothes: 'dungarees', colour: 'blue' },
    { height: 230, face: 'smile', pose: 'coverEyes', skin: 'tan', clothes: 'dress', colour: 'yellow' },
  ),
};
