import {
  bubble,
  type Face,
  fill,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
} from '#draw';

const actor = (options: PersonOptions) => person('man', 400, { without: ['hair'], clothes: 'suit', ...options });
const actress = (face: Face, pose: 'stand' | 'hips' | 'fall' = 'stand') => person('grandma', 330, { face, pose });

export const pictures = {
  stage: placeCard('stage', { ground: 0.42 }),
  /** A gymnastics mat for her fall, in three parts. */
  mat: melt(
    fill('M-176 -46H176L218 34H-218Z', 'cyan', 10),
    rect(440, 24, 'blue', 8).at(0, -42),
    ...[-1, 1].map((side) => stroke(`M${58 * side} -46L${72 * side} 30`, 5, 'blue')),
  ),
  /** A painted mountain of cardboard. */
  mountain: group(
    poly(
      [
        [-130, -90],
        [-30, 100],
        [10, 50],
        [50, 84],
        [130, -90],
      ],
      'teal',
      8,
    ).ink(),
    poly(
      [
        [-54, 52],
        [-30, 98],
        [-4, 66],
        [-28, 58],
      ],
      'white',
      4,
    ).plain(),
  ).scale(1.5),
  ...states({
    role1: actor({ face: 'smile' }),
    role2: actor({ face: 'furious', pose: 'lift' }),
    roleProud: actor({ face: 'happy', pose: 'hips' }),
  }),
  hair: person('man', 400, { only: 'hair' }).centre(),
  ...states({
    grandma1: actress('calm'),
    grandma2: actress('bored', 'hips'),
    grandma3: actress('shock'),
    actressWinks: actress('wink'),
  }),
  /** "Is that all?" */
  bubble: bubble('就这？', 'right'),
};
