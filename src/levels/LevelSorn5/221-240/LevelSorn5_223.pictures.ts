import { bubble, type Drawing, type Face, person, picnicCloth, placeCard, row, states, type Who } from '#draw';

const cook = (who: Who, dish: Drawing) => (face: Face) =>
  person(who, 400, { face, hat: 'chef', extra: ['apron'], pose: 'give', hold: dish });
const left = cook('lady', '🍜');
const right = cook('woman', '🍰');
const guest = (face: Face) => person('neighbour', 300, { face, pose: 'desk' });

export const pictures = {
  customIcon: row([left('smile'), right('smile'), person('neighbour', 420)], 40).scale(0.43),
  kitchen: placeCard('kitchen', { ground: 0.4 }),
  ...states({ girl1: left('wink'), girl1Hurt: left('pout'), girl1Happy: left('happy') }),
  ...states({ girl2: right('wink').flip(), girl2Hurt: right('pout').flip(), girl2Happy: right('happy').flip() }),
  ...states({ boy: guest('worry'), boyYummy: guest('yum') }),
  table: picnicCloth(470, 150, { slant: 0, colour: 'sky' }),
  /** "Not fair!" */
  unfair: bubble('偏心！', 'middle'),
};
