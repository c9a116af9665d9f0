import { bubble, button, draw, type PersonOptions, person, placeCard, poly, row, states, word } from '#draw';

const cub = (options: PersonOptions) => person('bear', 330, { clothes: 'dungarees', ...options });

export const pictures = {
  park: placeCard('park', { ground: 0.5 }),
  ...states({
    baby1: cub({ pose: 'stand', face: 'cry' }),
    babySulking: cub({ pose: 'fold', face: 'pout' }),
    baby2: cub({ pose: 'wave', face: 'yum', hold: '🍭' }),
  }),
  candy: draw('🍭', 110),
  /** The button lies aslant: the room round it keeps its edges smooth. */
  bt: button(
    330,
    128,
    'green',
    row([
      poly(
        [
          [-16, -22],
          [-16, 22],
          [22, 0],
        ],
        'white',
        4,
      ).pad(8, 0),
      word('看视频，拿提示', 34, { colour: 'white' }),
    ]).plain(),
  ).pad(4),
  toy: draw('🧸', 120),
  crying: bubble('呜…我的糖呢？', 'left'),
  noToy: bubble('不要熊，要糖！', 'left'),
  yum: bubble('真甜！', 'left'),
};
