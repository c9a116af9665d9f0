import { bubble, coin, draw, group, type PersonOptions, person, placeCard, states } from '#draw';

const princess = (options: PersonOptions) =>
  person('princess', 380, { colour: 'teal', second: 'lemon', hairColour: 'hair', ...options });
const prince = (options: PersonOptions) => person('prince', 400, { colour: 'purple', hairColour: 'wood', ...options });

export const pictures = {
  land: placeCard('village', { ground: 0.5, colouring: 'morning' }),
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
    boy2: prince({ pose: 'carry', face: 'hot' }),
  }),
  chocolate: draw('🍫', 100),
  ring: draw('💍', 95),
  money: group(coin(60, 1).at(-28, -14), coin(60, 1).at(28, -14), coin(64, 5).at(0, 18)),
  ...states({ bag1: draw('🎒', 120), bag2: draw('🎒', 135) }),
  notGoing: bubble('可我还是懒得出门', 'middle'),
};
