import { bubble, draw, type PersonOptions, person, placeCard, states } from '#draw';

const brother = (options: PersonOptions) => person('boy', 290, options);

export const pictures = {
  street: placeCard('village', { ground: 0.55 }),
  /** Two girls who aren't his sister. */
  ...states({
    girl_1: person('clerk', 330, { face: 'smile', pose: 'give' }),
    girl1Refusing: person('clerk', 330, { face: 'puzzled', pose: 'give' }),
  }),
  ...states({
    girl_2: person('jogger', 330, { face: 'smile', pose: 'hips' }),
    girl2Refusing: person('jogger', 330, { face: 'puzzled', pose: 'shrug' }),
  }),
  ...states({ boy: brother({ face: 'worry', pose: 'give' }), boyHappy: brother({ face: 'happy', pose: 'back' }) }),
  girl_3: person('girl', 270, { face: 'yum', pose: 'cheer' }),
  sweets: draw('🍭', 120),
  /** "Sister, where are you?" */
  call: bubble('妹妹，你在哪儿？', 'middle'),
  /** "It isn't me!" */
  notMe: bubble('不是我呀！', 'middle'),
  /** "Sweets! Mine!" */
  mine: bubble('糖！我来啦！', 'middle', 'lemon'),
};
