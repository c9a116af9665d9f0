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
    duckHiding: animal('duck', 330, { face: 'happy', colour: 'white' }),
  }),
  ...states({
    chicken: animal('chick', 108, { face: 'sly' }),
    chickenGlad: animal('chick', 108, { face: 'happy', pose: 'fly' }),
  }),
  /** "My turn! Come and find me!" */
  myTurn: bubble('轮到我躲啦，快来找！', 'left'),
  /** "Quack! Do I look like a chick?" */
  quack: bubble('嘎！我像小鸡吗？', 'left'),
};
