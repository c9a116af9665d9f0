import { bubble, confetti, type PersonOptions, person, placeCard, states, stroke } from '#draw';
import { handSign } from './LevelSorn17_198.pictures';

const { folded1, folded2, ...boyAndHand } = handSign;

const dancer = (options: PersonOptions) => person('pig', 230, { clothes: 'dress', colour: 'purple', ...options });

export const pictures = {
  ...boyAndHand,
  stage: placeCard('stage', { ground: 0.62 }),
  // The thumb and the index finger, bent into the two halves of a ring.
  finger1_2: stroke('M-75 100C-150 112 -205 70 -212 4', 56, 'skin'),
  finger2_2: stroke('M-70 -15C-80 -140 -200 -150 -212 -44', 51, 'skin'),
  ...states({
    pigWaiting: dancer({ face: 'worry', pose: 'bow' }),
    pigPlaying: dancer({ face: 'sly', pose: 'give' }),
    pigDancing: dancer({ face: 'happy', pose: 'jump' }),
  }),
  /** "Can we start?" */
  asking: bubble('可以开演了吗？', 'left'),
  /** "Rock, paper, scissors? I'm in!" */
  guessing: bubble('要猜拳？我奉陪！', 'right'),
  /** "OK, music!" */
  starting: bubble('OK！音乐起！', 'left'),
  confetti: confetti(460, 300),
};
