import {
  bubble,
  draw,
  type Face,
  group,
  hearts,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

const HEIGHT = 420;
const man = (options: PersonOptions) => person('man', HEIGHT, { pose: 'hips', clothes: 'jumper', ...options }).ink();
/** Muscles, printed on a vest. */
const print = stroke(
  'M-30 -34Q-15 -14 0 -32Q15 -14 30 -34M0 -30V34M-20 -6H20M-19 12H19M-22 -10Q-24 20 -14 34M22 -10Q24 20 14 34',
  5,
  'orange',
)
  .plain()
  .at(0, -34);
const woman = (face: Face, more: PersonOptions = {}) => person('lady', 390, { face, ...more });

export const pictures = {
  gym: placeCard('gym', { ground: 0.36 }),
  ...states({
    man: man({ face: 'smug' }),
    /** The hem of his jumper comes up a little. */
    manPeeping: group(man({ face: 'wink' }), rect(76, 22, 'white', 6).at(0, -72), print.crop(70, 16, 0, -72)),
    /** The jumper is rolled up to his neck. */
    muscle: group(
      man({ face: 'happy', clothes: 'vest', colour: 'white', second: 'coal' }),
      print,
      rect(104, 26, 'teal', 13).at(0, 30),
    ),
  }),
  ...states({
    girl: woman('bored', { pose: 'fold' }),
    womanYawning: woman('yawn', { pose: 'fold' }),
    face: woman('love', { pose: 'carry' }),
  }),
  doll: draw('🧸', 110),
  key: group(draw('🔑', 90), draw('🚗', 54).at(26, -30)),
  tissue: draw('🧻', 96),
  hearts: hearts(120),
  got: bubble('这个我有了', 'middle'),
};
