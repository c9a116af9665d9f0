import { basket, bubble, draw, type Face, person, placeCard, row, seesaw, states } from '#draw';

const monkey = (face: Face) => person('monkey', 220, { face, pose: 'sit' });

export const pictures = {
  meadow: placeCard('forest', { ground: 0.6 }),
  ...states({
    boy: monkey('smug'),
    monkeyRefusing: monkey('angry'),
    monkeyDelighted: person('monkey', 220, { face: 'yum', pose: 'cheer' }),
  }),
  basket: basket(200, { content: row([draw('🍎', 60), draw('🍌', 64)]) }),
  ...states({
    girl_1: person('mum', 330, { face: 'worry', pose: 'shrug' }),
    mumHappy: person('mum', 330, { face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    girl_2: person('girl', 250, { face: 'pout' }),
    girlHappy: person('girl', 250, { face: 'happy', pose: 'cheer' }),
  }),
  sweet: draw('🍬', 84),
  ...states({ plank: seesaw(300, { tilt: 14 }), plankTipped: seesaw(300, { tilt: -14 }) }),
  /** A loaf as long as a child. */
  bowie: draw('🥖', 165),
  /** "I won't go!" */
  refusal: bubble('我就不走！', 'middle'),
  /** "Too heavy for one finger." */
  heavy: bubble('好重，一根手指推不动！', 'middle'),
  noBread: bubble('我才不吃面包！', 'middle'),
};
