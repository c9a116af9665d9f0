import {
  animal,
  bigFace,
  bubble,
  bucket,
  type Face,
  fill,
  group,
  hole,
  melt,
  mug,
  oval,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

/** The outline of the tub below its opening (y down). */
const TUB = 'M-220 0Q-206 42 0 48Q206 42 220 0Q214 172 130 178H-130Q-214 172 -220 0Z';

const duck = (face: Face) => animal('duck', 120, { colour: 'yellow', pose: 'sit', face });

/** The water that shoots out of the valve, and its puddle (y down). */
const gush = group(
  fill('M-34 20Q-50 70 -96 98Q-190 112 -180 134Q-150 162 0 160T180 134Q190 112 96 98Q50 70 34 20Z', 'cyan'),
  stroke(
    'M-16 34Q-24 84 -60 112M0 34V116M16 34Q24 84 60 112M-130 130Q-100 142 -70 138M80 138Q110 142 134 128',
    7,
    'ice',
  ),
  ...[
    [-92, 50],
    [-66, 22],
    [70, 26],
    [98, 54],
  ].map(([x, y]) => oval(15, 20, 'cyan').at(x!, -y!)),
).plain();

const valve = (open: boolean) =>
  group(
    rect(40, 90, 'silver', 6).ink().at(0, 18),
    ...(open ? [gush] : []),
    melt(rect(84, 30, 'stone', 8))
      .ink()
      .at(0, -14),
    group(
      oval(74, 74, open ? 'green' : 'stone'),
      oval(24, 24, 'white'),
      ...[0, 90].map((angle) => rect(66, 10, 'white', 5).turn(angle + (open ? 20 : 0))),
    )
      .ink()
      .at(0, 14),
  ).pad(8, 4);

export const pictures = {
  bathroom: placeCard('bathroom', { ground: 0.45, colouring: 'mint' }),
  ...states({
    bathtub: group(
      ...[-120, 120].map((x) => oval(50, 56, 'gold').ink().at(x, -176)),
      melt(oval(440, 120, 'white'), fill(TUB, 'white')).ink(),
      oval(400, 84, 'ice').plain(),
    ),
    /** The front of the tub, which hides whatever sinks in it. */
    front: group(fill(TUB, 'white').ink(), stroke('M-170 74Q-156 138 -110 148', 9, 'ice').plain()),
  }),
  water: group(
    oval(396, 74, 'cyan').plain(),
    stroke('M-120 6Q-90 -6 -60 6M40 -8Q70 -20 100 -8M-20 18Q10 8 40 18', 6, 'ice').plain(),
  ),
  ...states({
    duck: duck('smile'),
    duckBored: duck('bored'),
    duckStranded: duck('shock'),
  }),
  ...states({ sewer1: valve(false), sewer2: valve(true) }),
  bucket: bucket(140, { colour: 'blue' }),
  dustpan: group(
    rect(20, 90, 'red', 8).ink().at(0, 62),
    melt(fill('M-66 50L-48 -34H48L66 50Z', 'red'), fill('M-52 44L-38 -18H38L52 44Z', 'crimson')).ink(),
  ),
  cup: mug(110),
  slow: bubble('这要舀到天亮呀', 'left'),
  /** The man from the flat below comes up with the bucket on his head. */
  neighbour: group(
    hole(210),
    bigFace('uncle', 112, { face: 'furious' }).at(0, 42),
    bucket(96, { colour: 'blue' }).turn(180).at(0, 112),
    ...[-76, 76].map((x) => oval(14, 20, 'cyan').at(x, 40)),
    hole(210, { only: 'front' }),
  ),
  upstairs: bubble('喂，楼上的！', 'left'),
  dry: bubble('咦，水呢？', 'left'),
};
