import { banknote, bubble, draw, group, type PersonOptions, person, placeCard, states } from '#draw';

const princess = (options: PersonOptions) => person('princess', 380, options);
const prince = (options: PersonOptions) => person('prince', 385, options);

export const pictures = {
  land: placeCard('palace', { ground: 0.5 }),
  ...states({
    girl1: princess({ pose: 'point' }),
    princessPouting: princess({ pose: 'hips', face: 'pout' }),
    girl2: princess({ pose: 'wave', face: 'happy' }),
  }),
  ...states({
    boy1: prince({ pose: 'fold', face: 'bored' }),
    princeYawning: prince({ pose: 'coverMouth', face: 'yawn' }),
    princeChewing: prince({ pose: 'stand', face: 'chew' }),
    princeShy: prince({ pose: 'shrug', face: 'shy' }),
    boy2: prince({ pose: 'carry', face: 'smug' }),
  }),
  chocolate: draw('🍫', 100),
  ring: draw('💍', 95),
  money: group(banknote(110, 100).turn(-8).at(0, 12), banknote(110, 100).turn(6).at(4, -10)),
  ...states({ bag1: draw('🎒', 120), bag2: draw('🎒', 135) }),
  /** "But I still don't feel like going out." */
  notGoing: bubble('可我还是懒得出门', 'middle'),
};
