import { bubble, confetti, melt, type PersonOptions, person, placeCard, states, stroke } from '#draw';
import { handSign } from './LevelSorn17_198.pictures';

const { folded1, folded2, ...boyAndHand } = handSign;

/** The colours of the finger's joints and of its shining tip. */
const CREASE = '#E0A88F';
const NAIL = '#FFE8DE';

const dancer = (options: PersonOptions) => person('pig', 230, { clothes: 'dress', colour: 'purple', ...options });

export const pictures = {
  ...boyAndHand,
  stage: placeCard('stage', { ground: 0.62 }),
  // The thumb and the index finger, bent into the two halves of a ring.
  finger1_2: melt(
    stroke('M-75 100C-130 112 -172 96 -190 64Q-204 40 -212 4', 46, 'skin'),
    stroke('M-140 80Q-146 87 -145 95M-176 47Q-183 53 -190 51', 4, CREASE),
    stroke('M-207 18L-211 2', 25, NAIL),
  ),
  finger2_2: melt(
    stroke('M-70 -15Q-72 -80 -98 -108Q-122 -134 -158 -122Q-190 -108 -212 -40', 42, 'skin'),
    stroke('M-108 -92Q-107 -99 -101 -104M-155 -103Q-152 -110 -157 -117', 4, CREASE),
    stroke('M-207 -58L-212 -43', 23, NAIL),
  ),
  ...states({
    pigWaiting: dancer({ face: 'worry', pose: 'bow' }),
    pigPlaying: dancer({ face: 'sly', pose: 'give' }),
    pigDancing: dancer({ face: 'happy', pose: 'jump' }),
    pigSwinging: dancer({ face: 'happy', pose: 'seated' }).scale(0.56),
  }),
  /** "Can we start?" */
  asking: bubble('可以开演了吗？', 'left'),
  /** "Rock, paper, scissors? I'm in!" */
  guessing: bubble('要猜拳？我奉陪！', 'right'),
  /** "Start at one o'clock?", and so on: what the raised fingers mean when one counts with one hand. */
  one: bubble('一点钟开演？', 'left'),
  three: bubble('三点钟开演？', 'left'),
  four: bubble('四点钟开演？', 'left'),
  six: bubble('六点钟开演？', 'left'),
  eight: bubble('八点钟开演？', 'left'),
  /** "A cat's paw?" */
  paw: bubble('小猫爪子？', 'left'),
  /** "Thanks for the praise!" */
  praise: bubble('夸我？谢谢！', 'left'),
  /** "OK, music!" */
  starting: bubble('OK！音乐起！', 'left'),
  boyStartled: person('boy', 300, { face: 'shock', pose: 'startle' }),
  /** "Hey, what about the show?" */
  swing: bubble('喂，戏不演啦？', 'left'),
  confetti: confetti(460, 300),
};
