import { bubble, bust, card, draw, frame, group, type PersonOptions, place, rect, sign, states, withFace } from '#draw';

const grandpa = (options: PersonOptions) => bust('grandpa', 150, options).pin('bottom', [0, 0]);
const shelf = rect(486, 20, 'wood', 8);

export const pictures = {
  icon: card(
    frame(
      510,
      620,
      place('shop', 510, 620, 0.12),
      group(rect(470, 290, 'tan', 10).at(0, -165), shelf.at(0, -20)),
      shelf.at(0, -156),
      shelf.at(0, -286),
    ),
  ),
  ...states({
    grandpa: grandpa({ face: 'smile', pose: 'desk' }),
    grandpaPuzzled: grandpa({ face: 'puzzled', pose: 'think' }),
    grandpaCooking: grandpa({ face: 'yum', pose: 'give', hold: draw('🍳', 130) }),
    grandpaChewing: grandpa({ face: 'chew', pose: 'desk' }),
  }),
  apple: draw('🍎', 82),
  ...states({
    tomato: draw('🍅', 82),
    tomatoGiggling: withFace(draw('🍅', 82), 'sly', { at: [0, -12], width: 50 }),
    tomatoAghast: withFace(draw('🍅', 82), 'shock', { at: [0, -12], width: 50 }),
    tomatoShy: withFace(draw('🍅', 82), 'shy', { at: [0, -12], width: 50 }),
  }),
  /** "Fruit shop", and "fruit and vegetables". */
  fruitShop: sign('水果店', { colour: 'lemon' }),
  fruitAndVegetables: sign('水果蔬菜店', { colour: 'lime' }),
  /** "That can't be right…" */
  doubt: bubble('好像不对吧……', 'left'),
  /** Scrambled egg with tomatoes is everybody's favourite dish, also the egg's. */
  egg: withFace(draw('🥚', 112), 'love', { at: [0, -8], width: 62 }),
  eggAghast: withFace(draw('🥚', 112), 'shock', { at: [0, -8], width: 62 }),
  /** Grandpa: "Coming up!" */
  atOnce: bubble('好，马上炒！', 'left'),
  /** "So you're a vegetable! Shall we be a dish?" */
  proposal: bubble('你是菜呀！\n炒一盘？', 'middle'),
};
