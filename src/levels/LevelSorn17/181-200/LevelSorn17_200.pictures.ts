import {
  animal,
  bubble,
  burst,
  cloud,
  draw,
  type Face,
  group,
  inCar,
  melt,
  oval,
  placeCard,
  rect,
  shower,
  states,
  stroke,
  water,
  withFace,
  word,
} from '#draw';

const driving = (face: Face) => inCar('rabbit', 98, { face, faceWidth: 56 });
/** The rabbit has an umbrella, and soon needs it. */
const sheltered = group(draw('☂️', 130).at(0, 60), driving('happy'));

/** Enough to lift a car, or so it seems. */
const balloons = group(
  draw('🎈', 105).tint('blue').turn(26).ink().at(-26, -8),
  draw('🎈', 105).tint('yellow').turn(-8).ink().at(26, -8),
  draw('🎈', 115).ink().at(0, 14),
);

export const pictures = {
  savannah: placeCard('savannah', { ground: 0.5 }),
  /** The road, cut open to show a pit that is 220 wide and 212 deep. */
  ground: group(
    rect(506, 420, 'floorDeep', 26).crop(506, 353, 0, -33.5).plain(),
    ...[
      [-190, 20],
      [-150, -90],
      [185, -10],
      [160, -130],
      [-30, -150],
      [-205, -160],
    ].map(([x = 0, y = 0]) => oval(40, 22, 'wood').plain().fade(0.4).at(x, y)),
    rect(220, 212, 'bark').plain().at(0, 37),
    ...[-182, 182].map((x) => rect(142, 22, 'roadDeep').plain().at(x, 132)),
    stroke('M-251 -141H-110V69H110V-141H251', 4, 'ink').plain(),
  ),
  water: water(216, 200, { colour: 'seaDeep' }),
  wood: melt(rect(206, 20, 'tan', 6), stroke('M-80 -2H-20M10 3H76', 3, 'wood')),
  ...states({ fish: animal('fish', 40, { face: 'worry' }), fishHappy: animal('fish', 40, { face: 'happy' }) }),
  target: group(
    rect(10, 230, 'wood').ink(),
    melt(rect(104, 56, 'red', 6), word('终点', 38, { colour: 'white' })).at(-42, 86),
  ),
  ...states({ car: driving('worry'), carScared: driving('scared'), carHappy: sheltered }),
  ...states({
    cloud: withFace(cloud(205, 'lilac'), 'cry'),
    cloudAsleep: withFace(cloud(205), 'sleep'),
    cloudProud: withFace(cloud(205, 'lilac'), 'happy'),
  }),
  rain1: shower(170, 250, 1),
  rain2: shower(170, 250, 2),
  rain3: shower(170, 250, 3),
  ...states({ balloon: balloons, balloonPopped: burst(130, { content: word('啪', 44) }) }),
  /** "Bang! And I was nearly flying!" */
  popped: bubble('啪！差点就飞过去了', 'left'),
  /** "How moving!" */
  moved: bubble('呜呜，太感人了！', 'right'),
  /** "The pit is too deep!" */
  tooDeep: bubble('坑太深，不敢开！', 'left'),
  /** "The plank can't be fished out." */
  outOfReach: bubble('木板捞不上来呀', 'left'),
};
