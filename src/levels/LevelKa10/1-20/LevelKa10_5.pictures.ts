import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  hearts,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
  table,
  tears,
} from '#draw';

const elephant = (face: Face) => animal('elephant', 205, { pose: 'sit', face }).flip();
const man = (options: PersonOptions) => person('dad', 380, options);

const ingot = melt(
  oval(66, 56, 'yellow').at(0, 18),
  fill('M-68 -26Q0 14 68 -26Q58 38 0 38Q-58 38 -68 -26Z', 'gold', 6),
  stroke('M-42 6Q-32 22 -14 24', 6, 'lemon'),
);

export const pictures = {
  village: placeCard('village', { ground: 0.48 }),
  ...states({
    elephant: elephant('smile'),
    elephantPeckish: elephant('yum'),
    elephantCrying: elephant('cry'),
    elephantFed: elephant('happy'),
    elephantChewing: elephant('chew'),
  }),
  ...states({
    role: man({ face: 'wow', pose: 'carry' }),
    manCrying: man({ face: 'cry', pose: 'carry' }),
    manRich: man({ face: 'happy', pose: 'hips' }),
    manEnvious: man({ face: 'yum', pose: 'hips', look: 'left' }),
  }),
  desk: table(330, 130),
  gold: ingot,
  radish: draw('🥕', 84).turn(40).crop(116, 76),
  tears: tears(290),
  hearts: hearts(110),
  /** "Will you swap me a bite?" */
  swap: bubble('能换一口胡萝卜吗？', 'right'),
};
