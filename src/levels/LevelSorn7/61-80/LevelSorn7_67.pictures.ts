import { bubble, type Face, group, type PersonOptions, person, placeCard, states, sweat } from '#draw';

/** He smiles, but sweats. */
const boyfriend = (face: Face) => group(person('man', 500, { face, hold: '🛍️' }).ink(), sweat(44).at(84, 190));
const girlfriend = (options: PersonOptions) =>
  person('lady', 460, { colour: 'rose', extra: ['sunglasses'], ...options });

export const pictures = {
  shop: placeCard('shop', { ground: 0.36, colouring: 'pink' }),
  ...states({
    boy: boyfriend('smile'),
    /** His closed eyes, laid over him to blink. */
    eye: boyfriend('blink'),
    boyfriendTalking: boyfriend('talk'),
  }),
  ...states({
    girl: girlfriend({ face: 'happy', pose: 'hips' }),
    girlfriendCheering: girlfriend({ face: 'wow', pose: 'cheer' }),
    girlfriendCaught: girlfriend({ face: 'worry', pose: 'coverMouth' }),
  }),
  bubble1: bubble('我很开心', 'left'),
  bubble2: bubble('真的很开心', 'left'),
  bubble3: bubble('是我自己来的', 'left'),
  bubble4: bubble('你看我眼睛……', 'left'),
  /** "My feet! Help!" */
  help: bubble('我的脚！救命！', 'left', 'lemon'),
};
