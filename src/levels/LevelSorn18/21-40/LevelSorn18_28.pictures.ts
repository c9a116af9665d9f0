import {
  basket,
  bubble,
  draw,
  type Face,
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
/** The juice that squirts out of his mouth, to the left. */
const juice = group(
  ...[
    [-2, -4, 30],
    [-18, -24, 26],
    [-40, -42, 30],
    [-70, -54, 26],
    [-58, -78, 16],
    [-100, -64, 20],
    [-94, -92, 15],
  ].map(([x, y, size]) => oval(size!, size!, 'red').at(x!, y!)),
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
