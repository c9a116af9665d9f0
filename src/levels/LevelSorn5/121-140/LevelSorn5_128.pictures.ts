import { bubble, type Face, melt, oval, type PersonOptions, person, placeCard, states, withFace } from '#draw';

const HEIGHT = 370;
const fox = (face: Face, options: PersonOptions = {}) =>
  person('fox', HEIGHT, { face, clothes: 'gown', colour: 'rose', ...options });
const princess = (options: PersonOptions) => person('princess', HEIGHT, options);

const wig = melt(princess({ only: 'hair', hair: 'bob', hairColour: 'gold' }), princess({ only: 'hat' }))
  .scale(1.25)
  .centre();

export const pictures = {
  palace: placeCard('palace', { ground: 0.42, colouring: 'marble' }),
  ...states({
    girl1: fox('smug'),
    foxSly: fox('sly'),
    foxShocked: fox('shock', { pose: 'gasp' }),
  }),
  /** A wig with a crown. */
  ...states({
    hair: wig,
    /** Seen from behind, it is all hair. */
    hairOffended: withFace(melt(oval(150, 190, 'gold').at(0, -34), wig), 'furious', { width: 110, at: [0, -30] }),
  }),
  /** The wig: "I'm real hair!" */
  real: bubble('我是真头发！', 'middle'),
  ...states({
    girl2: princess({ face: 'calm' }),
    princessAngry: princess({ face: 'angry', pose: 'hips' }),
    princessStartled: princess({ face: 'shock', pose: 'startle' }),
    princessHappy: princess({ face: 'happy', pose: 'clasp' }),
  }),
  /** "It still touches me. That doesn't count!" */
  stillOn: bubble('还挨着我呢，不算！', 'left'),
  /** "Give it back!" */
  giveBack: bubble('快还给我！', 'left'),
  proof: bubble('证据呢？', 'left'),
  claim: bubble('我才是公主！', 'left'),
};
