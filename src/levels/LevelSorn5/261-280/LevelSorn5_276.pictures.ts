import { bubble, person, placeCard, states } from '#draw';
import { nestingDoll } from './LevelSorn5_277.pictures';

export const pictures = {
  shop: placeCard('shop', { ground: 0.36 }),
  ...states({
    keeper: person('grandpa', 400, { extra: ['apron'], pose: 'hips' }),
    keeperHappy: person('grandpa', 400, { extra: ['apron'], pose: 'cheer', face: 'happy' }),
    keeperAmazed: person('grandpa', 400, { extra: ['apron'], pose: 'startle', face: 'shock' }),
  }),
  girl1: nestingDoll(185, 'rose'),
  girl2: nestingDoll(280, 'teal', 'happy'),
  girl3: nestingDoll(400, 'purple', 'happy'),
  /** "There is a bigger one still to come." */
  sameSize: bubble('还能更大呢！'),
};
