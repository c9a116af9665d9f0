import { bubble, bust, openHand, placeCard, states, tears } from '#draw';

export const pictures = {
  livingRoom: placeCard('livingRoom', { ground: 0.2 }),
  // His eyes are shut with laughter, which looks like crying as long as nobody sees the mouth.
  ...states({
    boy: bust('boy', 380, { face: 'happy' }),
    boyCaught: bust('boy', 380, { face: 'sly' }),
  }),
  effect: tears(330),
  hand: openHand(200),
  /** "Waaah!" */
  wail: bubble('呜哇哇——'),
  /** "Pfff…" */
  snigger: bubble('噗…', 'right'),
};
