import {
  anchored,
  animal,
  bubble,
  bucket,
  card,
  draw,
  type Face,
  fill,
  foam,
  frame,
  group,
  line,
  melt,
  oval,
  person,
  place,
  rect,
  states,
  stink,
  stroke,
  towel,
} from '#draw';

/** The fairy in her bathrobe. */
const bather = (face: Face) =>
  person('fairy', 330, { face, clothes: 'coat', colour: 'pink', second: 'rose', without: ['leftArm'], pose: 'hips' });

export const pictures = {
  /** Cut from the middle of a wide place, without the earth in its corner: the earth is a part of its own here. */
  moon: card(frame(510, 820, place('moon', 900, 820, { ground: 0.42 }))),
  earth: draw('🌏️', 190),
  ...states({ girl: bather('sad'), fairyBathed: bather('happy') }),
  bathtub: melt(
    fill('M-170 -70H170Q165 70 90 75H-90Q-165 70 -170 -70Z', 'white'),
    rect(364, 26, 'ice', 13).at(0, 66),
    rect(40, 24, 'gold', 6).at(-90, -84),
    rect(40, 24, 'gold', 6).at(90, -84),
  ),
  /** Her arm, which holds a sock that was never washed. It turns about the shoulder. */
  hands: anchored(
    group(
      line(
        [
          [0, 0],
          [-16, -78],
        ],
        28,
        'pink',
      ).ink(),
      oval(32, 36, 'pink').plain().at(6, -4), // no seam between sleeve and jacket
      oval(32, 32, 'skin').ink().at(-18, -88),
      draw('🧦', 76).at(-26, -126),
    ),
    { x: 0.5, y: 0.9 },
  ),
  stink: stink(110),
  rabbit: animal('rabbit', 170, { pose: 'sit' }),
  // Its paw, on its belly and over its nose, in a box as large as the rabbit.
  rabbitHand1: frame(128, 189, oval(34, 28, 'white').ink().at(-14, -62)),
  rabbitHand2: frame(128, 189, oval(60, 36, 'white').ink().at(-11, -26)),
  bucket: bucket(130),
  splash: draw('💦', 110),
  water1: oval(96, 26, 'cyan').plain(),
  /** What runs over the bucket's edge, in an arc that widens as it falls. */
  water2: frame(
    140,
    250,
    fill('M36 -88Q-18 -86 -26 -20Q-32 40 -44 118H32Q12 40 12 -14Q14 -42 36 -50Z', 'cyan'),
    stroke('M14 -66Q-10 -56 -12 -6Q-14 50 -22 96M0 0Q-2 44 10 92', 5, 'ice'),
    ...[
      [-56, -62],
      [48, -36],
      [-50, -20],
    ].map(([x, y]) => oval(12, 17, 'cyan').at(x!, y!)),
  ).plain(),
  /** A fish from the earth: "Has the sea shrunk?" */
  stowaway: animal('fish', 115, { face: 'shock' }),
  puzzled: bubble('海变小了？', 'middle'),
  bubbles: foam(330),
  cloth: towel(110),
};
