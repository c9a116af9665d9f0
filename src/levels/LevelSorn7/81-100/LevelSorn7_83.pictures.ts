import {
  bubble,
  bubbles,
  bust,
  draw,
  type Face,
  group,
  lilyPad,
  magnifier,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  pond,
  rect,
  states,
  steam,
  stroke,
  telescope,
  towel,
} from '#draw';

const seeker = (face: Face, pose: Pose) => person('lady', 320, { face, pose });
const hotpot = draw('🍲', 130);

export const pictures = {
  meadow: placeCard('hills', { ground: 0.6 }),
  ...states({ girl1: seeker('puzzled', 'salute'), girl2: seeker('happy', 'point') }),
  stone: draw('🪨', 150).tint('silver'),
  water: group(pond(440, 200), lilyPad(110, 40).at(120, -10), lilyPad(70, 26).at(-130, 50)),
  /** The breathing pipe that sticks out of the pond. */
  pipe: melt(stroke('M0 50V-30Q0 -50 24 -50', 20, 'orange'), rect(30, 12, 'red').at(0, -6)),
  bubbles: bubbles(110),
  ...states({ pot1: hotpot, pot2: group(hotpot, steam(90).at(0, 84)) }),
  /** Lao Wang comes up for dinner. */
  man: group(
    bust('uncle', 130, { face: 'yum' }).pin('bottom', [0, 0]).ink(),
    oval(190, 44, 'seaDeep').plain().at(0, -4),
    stroke('M-84 -4Q-60 8 -36 0M30 2Q56 10 82 -4', 5, 'white').plain(),
  ),
  telescope: telescope().scale(1.4),
  magnifier: magnifier(110),
  clothes: towel(90),
  smell: bubble('好香啊！\n开饭啦？', 'middle'),
  /** His stomach. */
  gurgle: bubble('肚子咕噜噜～', 'left'),
};
