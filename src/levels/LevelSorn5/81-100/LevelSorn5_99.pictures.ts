import {
  animal,
  brickWall,
  bubble,
  bucket,
  dizzyStars,
  door,
  draw,
  type Face,
  group,
  mirror,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  spray,
  states,
  stroke,
} from '#draw';

/** Dad in his pyjamas, locked out. */
const dad = (face: Face, pose: Pose) =>
  person('dad', 350, { face, pose, clothes: 'pyjamas', colour: 'lilac', second: 'lilac' });

/** The lever and its plate, as wide as the plate is high. */
const lever = () => group(rect(96, 22, 'gold', 11).at(-34, 0), oval(34, 34, 'amber'));

/** Mum, who hears nothing but her music. */
const mum = person('mum', 350, { face: 'whistle', pose: 'dance' });
const [leftEar, rightEar, top] = [mum.spot('leftEar'), mum.spot('rightEar'), mum.spot('top')];
const headphones = group(
  stroke(
    `M${leftEar[0]} ${-leftEar[1]}C${leftEar[0]} ${-top[1] - 22} ${rightEar[0]} ${-top[1] - 22} ${rightEar[0]} ${-rightEar[1]}`,
    11,
    'red',
  ),
  ...[leftEar, rightEar].map((ear) => oval(30, 44, 'red').at(...ear)),
);

export const pictures = {
  yard: placeCard(
    'brickYard',
    { ground: 0.24 },
    brickWall(540, 680, 'tan').at(0, 92),
    rect(540, 22, 'stone').at(0, -250),
    rect(304, 490, 'paper', 8).at(95, 10),
  ),
  /** The plate of its handle has lost all screws but the one in the middle. */
  door: group(
    door(262, 460, { colour: 'teal' }),
    rect(42, 124, 'silver', 8).at(105, 0),
    ...[-46, 46].map((y) => oval(12, 12, 'bark').plain().at(105, y)),
  ),
  doorOpen: door(262, 460, { colour: 'teal', open: true }),
  ...states({
    handle1: group(lever(), oval(8, 8, 'bark')).pad(16, 30),
    /** Its last screw has come halfway out. */
    handleUnscrewed: group(
      lever().pad(16, 30),
      stroke('M0 0L12 14', 7, 'silver'),
      oval(20, 20, 'silver').at(14, 17),
      stroke('M9 -17H19', 4, 'ink').plain(),
    ),
    handle2: group(lever(), stroke('M-6 -10L2 0L-4 10', 4, 'bark')).pad(16, 30),
  }),
  ...states({
    boy: dad('worry', 'fold'),
    boyHoping: dad('wow', 'clasp'),
    boyDizzy: group(dad('dizzy', 'stand').ink(), dizzyStars(130).at(0, 150)),
    boySpeechless: dad('shock', 'gasp'),
  }),
  /** A bucket of water. */
  water1: bucket(140, { level: 0.9 }),
  /** The water that runs down the door. */
  water2: spray(200, 300),
  /** A cat that slept behind the bucket, soaked: "Stop splashing!" */
  doll: group(
    animal('cat', 170, { pose: 'sit', face: 'furious' }).ink(),
    draw('💦', 60).at(-75, 60),
    bubble('别泼啦！', 'left').at(60, 140),
  ),
  mirror: mirror(110, 150),
  mum: group(mum.ink(), headphones.ink()),
  /** "Eh? Did you knock?" */
  music: bubble('咦？你敲过门？', 'right'),
};
