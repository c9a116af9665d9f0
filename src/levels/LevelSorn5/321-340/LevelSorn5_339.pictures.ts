import { bubble, type Face, glass, group, person, placeCard, sparkles, states, table } from '#draw';

const lemonade = glass(150, { level: 0.8, liquid: 'yellow' });
const friend = (face: Face) => person('neighbour', 520, { face, pose: 'give', hold: lemonade });

export const pictures = {
  restaurant: placeCard('restaurant', { colouring: 'mint' }),
  ...states({ people: friend('smile'), friendHiccuping: friend('puzzled'), friendHappy: friend('happy') }),
  table: table(440, 130),
  /** A glass of lemonade, alone and at the toast. */
  ...states({
    liqueur1: lemonade.pad(20, 10),
    liqueur2: group(glass(150, { level: 0.6, liquid: 'yellow' }).turn(-12), sparkles(80).at(-56, 84)),
  }),
  /** "Hic! I don't want to drink alone." */
  hiccup: bubble('嗝！一个人喝没意思'),
};
