import { bubble, type Face, melt, type PersonOptions, person, placeCard, states } from '#draw';

const HEIGHT = 370;
const fox = (face: Face, options: PersonOptions = {}) =>
  person('fox', HEIGHT, { face, clothes: 'gown', colour: 'rose', ...options });
const princess = (options: PersonOptions) => person('princess', HEIGHT, options);

export const pictures = {
  palace: placeCard('palace', { ground: 0.42, colouring: 'marble' }),
  ...states({
    girl1: fox('smug'),
    foxSly: fox('sly'),
    foxShocked: fox('shock', { pose: 'gasp' }),
  }),
  /** A wig with a crown. */
  hair: melt(princess({ only: 'hair', hair: 'bob', hairColour: 'gold' }), princess({ only: 'hat' }))
    .scale(1.25)
    .centre(),
  ...states({
    girl2: princess({ face: 'calm' }),
    princessAngry: princess({ face: 'angry', pose: 'hips' }),
    princessHappy: princess({ face: 'happy', pose: 'clasp' }),
  }),
  proof: bubble('证据呢？', 'left'),
  claim: bubble('我才是公主！', 'left'),
};
