import {
  basket,
  bubble,
  draw,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  sparkles,
  states,
} from '#draw';

const actor = (face: Face, options: PersonOptions = {}) => person('archer', 380, { face, ...options });
const hurt = actor('dizzy', { pose: 'shrug', tilt: -10 });
/** The juice that squirts out of his mouth to the left. */
const juice = group(
  fill('M6 -8C-30 -34 -76 -30 -104 2C-78 -8 -62 2 -66 18C-40 0 -20 22 6 8Z', 'red'),
  oval(18, 18, 'red').at(-118, -24),
  oval(13, 13, 'red').at(-92, -40),
);

export const pictures = {
  stage: placeCard('stage'),
  basket: basket(170, { handle: false }),
  ...states({
    boy1: actor('calm', { pose: 'hips' }),
    boyChewing: actor('chew', { pose: 'hips' }),
    boyBored: actor('bored', { pose: 'shrug' }),
    boy2: group(hurt, juice.at(...hurt.spot('mouth'))),
  }),
  burner: draw('🎬️', 120),
  light: group(oval(150, 74, 'cyan').fade(0.6), oval(110, 48, 'sky'), sparkles(90).at(-20, 0)),
  tomato: draw('🍅', 96),
  wreath: draw('💐', 120),
  cut: bubble('卡！没有效果', 'right'),
  bravo: bubble('过！演得真像！', 'right'),
};
