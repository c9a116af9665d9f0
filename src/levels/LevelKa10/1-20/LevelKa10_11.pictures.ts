import {
  animal,
  bubble,
  confetti,
  curtain,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  smoke,
  sparkles,
  states,
} from '#draw';

const magician = (options: PersonOptions) => person('boss', 520, { colour: 'purple', pose: 'wave', ...options });

const wand = group(melt(rect(18, 150, 'coal', 6), rect(18, 32, 'white', 6).at(0, 60)).ink(), sparkles(60).at(0, 96));

/** The secret of the trick, on its lunch break. */
const rabbit = (face: 'shock' | 'happy') =>
  group(animal('rabbit', 180, { pose: 'sit', face }).ink(), draw('🥕', 56).at(-34, -58));

export const pictures = {
  stage: placeCard('stage', { colouring: 'blue' }),
  ...states({
    role: magician({ face: 'smug' }),
    magicianPuzzled: magician({ face: 'puzzled' }),
    magicianProud: magician({ pose: 'cheer', face: 'happy' }),
  }),
  table: group(curtain(380, 130, 'rose').ink(), rect(420, 24, 'gold', 10).at(0, 66)),
  ...states({
    rabbit: rabbit('shock'),
    rabbitPleased: rabbit('happy'),
    rabbitConjuring: person('rabbit', 180, { pose: 'wave', face: 'sly', hold: wand.scale(0.6) }).flip(),
  }),
  hat: melt(
    oval(300, 56, 'night').at(0, -84),
    fill('M-102 -104Q0 -122 102 -104L90 84Q0 104 -90 84Z', 'plum', 8),
    fill('M-96 40Q0 60 96 40L94 78Q0 98 -94 78Z', 'red'),
    rect(14, 100, 'purple', 7).turn(-3).at(-68, 30),
  ),
  wand: wand.pad(14, 0),
  /** All that the wand can do: a puff of smoke and a frog. */
  ...states({
    frog: group(smoke(150).at(0, -10), animal('frog', 100, { face: 'bored' })),
    frogCroaking: group(animal('frog', 150, { face: 'wow' }).ink(), bubble('呱？！', 'middle').ink().at(0, 115)),
  }),
  confetti: confetti(460, 360),
  curtain: curtain(250, 620, '#8AAADF'),
  /** The magician under the hat: "Who turned off the light?" */
  tooDark: bubble('刚才谁关的灯？', 'middle'),
  /** The audience: "Don't close it, we want to see!" */
  boo: bubble('别拉幕，我们要看！', 'middle'),
};
