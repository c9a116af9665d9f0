import { barbell, bubble, group, type PersonOptions, person, placeCard, states } from '#draw';
import { runner } from './LevelSorn5_1.pictures';

const athlete = (options: PersonOptions) =>
  person('woman', 310, { clothes: 'shorts', colour: 'lime', second: 'navy', hair: 'bun', ...options });
const lifting = athlete({ pose: 'lift', face: 'strain' });
const lady = (options: PersonOptions) =>
  person('lady', 390, { clothes: 'gown', colour: 'purple', hair: 'updo', extra: ['beads', 'earrings'], ...options });

export const pictures = {
  gym: placeCard('gym', { ground: 0.56 }),
  ...states({
    girl1: group(lifting.ink(), barbell(210, 'red').at(0, lifting.spot('rightHand')[1] + 6)),
    weightLifterOffended: athlete({ pose: 'hips', face: 'angry' }),
    weightLifterCheering: athlete({ pose: 'cheer', face: 'happy' }),
  }),
  ...states({
    girl2: lady({ pose: 'hips', face: 'smug' }),
    ladyRefusing: lady({ pose: 'fold', face: 'pout' }),
  }),
  ...states({
    girl3: runner,
    runnerOffended: person('jogger', 290, { pose: 'hips', face: 'angry' }),
    runnerCheering: person('jogger', 290, { pose: 'cheer', face: 'happy' }),
  }),
  /** "I won't change!" */
  refusal: bubble('我才不换！', 'right'),
};
