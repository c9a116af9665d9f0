import {
  animal,
  bubble,
  bubbles,
  type Face,
  glass,
  group,
  lilyPad,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  water,
} from '#draw';

const eagle = (face: Face) => animal('eagle', 165.9, { pose: 'fly', face });
const rabbit = (face: Face, pose: 'coverMouth' | 'fall' | 'cheer') => person('rabbit', 270, { face, pose });
const reed = (height: number) => melt(stroke(`M0 0V${-height}`, 6, 'leaf'), rect(18, 56, 'wood', 9).at(0, height - 20));
const drinker = (face: Face) => animal('frog', 105, { face });

export const pictures = {
  shore: placeCard('meadow', 0.56, water(510, 450).at(0, -185), oval(640, 150, 'sand').plain().at(0, -410)),
  // The surface, which lies in front of whatever is under water.
  river: rect(506, 380, 'seaDeep').plain().fade(0.22),
  leaves: group(reed(130).turn(-4), reed(170).turn(4).at(24, 0), stroke('M12 0Q30 -60 58 -84', 8, 'leaf')),
  leaf: lilyPad(200, 44),
  ...states({
    eagle: eagle('angry'),
    eagleKeen: eagle('shock'),
    eagleAsleep: eagle('sleep'),
  }),
  ...states({ boy1: rabbit('freeze', 'coverMouth'), boy2: rabbit('dizzy', 'fall'), boy3: rabbit('kiss', 'cheer') }),
  breath: bubbles(90),
  straw: melt(
    stroke('M-26 108L8 76V-84L30 -108', 15, 'white'),
    stroke('M-26 108L8 76V-84L30 -108', 15, 'red', { flat: true, dash: [15, 15] }),
  )
    .ink()
    .pad(14, 0),
  juice: glass(95, { level: 0.75, liquid: 'orange' }),
  ...states({ frog: drinker('yum'), frogRobbed: drinker('shock') }),
  /** "Don't rock my leaf, the juice will spill!" */
  careful: bubble('别晃，果汁要洒了', 'right'),
  /** "My straw!" */
  myStraw: bubble('我的吸管！', 'right'),
  /** "I can wait all day." */
  patience: bubble('我就不走！', 'left'),
};
