import {
  beam,
  bubble,
  bulb,
  cardShade,
  draw,
  type Face,
  fill,
  group,
  lightSwitch,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

const shade = fill('M-100 40Q-92 -44 0 -48Q92 -44 100 40Z', 'teal', 6);
const worker = (face: Face, pose: Pose) => person('worker', 380, { face, pose });

export const pictures = {
  room: placeCard('room', { colouring: 'blue' }),
  gloom: cardShade('dusk', 0.34),
  lamp: melt(
    oval(76, 76, 'silver').at(0, -46),
    stroke('M0 -40V-108', 8, 'coal'),
    shade,
    stroke('M-66 14Q-58 -22 -24 -30', 7, 'green'),
  ),
  // The spare bulb, and the lamp's own when it is on.
  light1: bulb(130).turn(60),
  light2: group(
    beam(460, 560).at(0, -280),
    oval(68, 34, 'lemon').plain().at(0, -14),
    rect(76, 14, 'lemon', 4).plain().at(0, -6),
  ),
  // The lamp's flex, which hangs in a tangle, and a spare coil.
  line1: stroke('M0 0Q30 90 70 60C110 20 40 10 60 80S150 130 130 70S80 150 140 180', 8, 'amber'),
  line2: melt(
    stroke(
      'M-70 24Q-40 34 -10 26C60 20 60 -30 0 -30C-60 -30 -56 16 0 14C44 12 44 -18 4 -18C-30 -18 -24 40 72 30',
      9,
      'red',
    ),
    stroke('M-70 24l-14 -4M72 30l14 -2', 5, 'gold'),
  ).pad(0, 8),
  ...states({ switch: lightSwitch(66).pad(10), switchOn: lightSwitch(66, { on: true }).pad(10) }),
  plant: draw('🪴', 230),
  ...states({
    worker: worker('worry', 'think'),
    workerDizzy: worker('dizzy', 'shrug'),
    workerAshamed: worker('shy', 'salute'),
    workerPaid: worker('smug', 'give'),
  }),
  /** "I've changed eight bulbs already!" */
  bulbs: bubble('灯泡都换八个了！', 'left'),
  /** "I've checked the wires three times!" */
  wires: bubble('电线都查三遍了！', 'left'),
  /** "Oh, it wasn't switched on." */
  oops: bubble('啊……忘按开关了', 'left'),
  /** "That makes 200 yuan!" */
  fee: bubble('修好了，两百块！', 'left'),
};
