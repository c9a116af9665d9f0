import { animal, bubble, placeCard, states } from '#draw';

export const pictures = {
  pond: placeCard('pond', { ground: 0.5 }),
  ...states({
    hen: animal('hen', 230, { face: 'worry' }).flip(),
    henGlad: animal('hen', 230, { face: 'happy' }).flip(),
  }),
  ...states({
    duck: animal('duck', 330, { face: 'whistle', colour: 'white' }),
    duckQuacking: animal('duck', 330, { face: 'angry', open: true, colour: 'white' }),
    duckSurprised: animal('duck', 330, { face: 'shock', colour: 'white' }),
  }),
  ...states({
    chicken: animal('chick', 108, { face: 'sly' }),
    chickenGlad: animal('chick', 108, { face: 'happy', pose: 'fly' }),
  }),
  /** "Quack! Do I look like a chick?" */
  quack: bubble('嘎！我像小鸡吗？', 'left'),
};
