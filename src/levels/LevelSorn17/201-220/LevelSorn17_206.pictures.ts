import {
  animal,
  bubble,
  type Face,
  group,
  melt,
  oval,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  type Who,
  zzz,
} from '#draw';

/** The degrees above the level at which the arm points to the left when it is not turned. */
const RAISED = 40;
/** The degrees between the arm and the traffic light, which lies level as long as the arm hangs. */
const BENT = 29;

const referee = (face: Face) =>
  person('uncle', 380, {
    face,
    tilt: 10,
    hat: 'cap',
    clothes: 'shirt',
    colour: 'white',
    extra: ['stripes'],
    without: ['leftArm'],
  });

/** A whistle whose mouthpiece points to the right. */
const whistle = melt(
  oval(62, 62, 'amber').at(-14, -8),
  rect(64, 26, 'amber', 5).at(22, 10),
  oval(24, 24, 'bark').at(-14, -8),
  rect(12, 12, 'bark', 2).at(10, 17),
).ink();
const puffing = referee('strain');
/** With the whistle in his mouth. */
const blowing = group(puffing.ink(), whistle.at(...puffing.spot('mouth')).at(-46, -14));

type Lamp = 'red' | 'yellow' | 'green' | 'none';

/** A traffic light on a handle, whose lower end is the origin. */
const trafficLight = (lit: Lamp) =>
  group(
    ...(lit === 'red' ? [oval(88, 88, 'red').plain().fade(0.35).at(0, 92)] : []),
    ...(lit === 'yellow' ? [oval(88, 88, 'gold').plain().fade(0.45).at(0, 70)] : []),
    ...(lit === 'green' ? [oval(88, 88, 'lime').plain().fade(0.45).at(0, 44)] : []),
    rect(14, 46, 'wood', 5).ink().at(0, 8),
    melt(
      rect(46, 98, 'coal', 13).at(0, 70),
      oval(32, 32, lit === 'red' ? 'red' : '#9C4A4A').at(0, 96),
      oval(23, 23, lit === 'yellow' ? 'gold' : '#8F7B3C').at(0, 66),
      oval(27, 27, lit === 'green' ? 'lime' : '#3F7A56').at(0, 39),
    ).ink(),
  );

/** The referee's arm with his traffic light, drawn pointing left from the shoulder on the origin. */
const arm = (lit: Lamp) =>
  group(
    melt(stroke('M0 0H-100', 30, 'white'), ...[-16, -42, -68].map((x) => rect(11, 30, 'navy').at(x, 0))).ink(),
    trafficLight(lit).turn(-BENT).at(-116, 0),
    oval(38, 38, 'skin').at(-116, 0).ink(),
  )
    .turn(RAISED)
    // The box is a square round the shoulder's upper left, large enough for a finger.
    .boxed({ left: -170, right: 30, bottom: -30, top: 240 });

/** The looks of a runner: ready, waiting, and off too early. */
const runner = (who: Who, face: Face) =>
  [
    person(who, 160, { clothes: 'vest', colour: who === 'fox' ? 'blue' : 'rose', pose: 'sneak', face }),
    person(who, 160, {
      clothes: 'vest',
      colour: who === 'fox' ? 'blue' : 'rose',
      pose: 'salute',
      face: who === 'fox' ? 'shy' : 'happy',
    }),
    person(who, 160, { clothes: 'vest', colour: who === 'fox' ? 'blue' : 'rose', pose: 'sideRun', face: 'happy' }),
  ] as const;

const [fox, foxWaiting, foxRunning] = runner('fox', 'sly');
const [rabbit, rabbitWaiting, rabbitRunning] = runner('rabbit', 'sly');

export const pictures = {
  playground: placeCard('raceTrack', { ground: 0.58, colouring: 'day' }),
  startLine: poly(
    [
      [-45, 217],
      [-33, 217],
      [45, -217],
      [23, -217],
    ],
    'white',
  ).plain(),
  ...states({
    judge: referee('worry'),
    refereeAngry: referee('furious'),
    refereePondering: referee('puzzled'),
    refereeSmug: referee('smug'),
    refereeBlowing: blowing,
  }),
  /** It hangs on a ribbon from his neck. */
  whistle: group(stroke('M-30 -62L-14 -20L44 -60', 6, 'red').ink(), whistle),
  hand: arm('none'),
  handLit: arm('red'),
  handYellow: arm('yellow'),
  handGreen: arm('green'),
  ...states({ fox, foxWaiting, foxRunning }),
  ...states({
    tortoise: group(animal('tortoise', 76, { face: 'sleep' }).flip(), zzz(60).at(50, 70)),
    tortoiseSneaking: animal('tortoise', 76, { face: 'sly', pose: 'walk' }).flip(),
    tortoiseFrozen: animal('tortoise', 76, { face: 'shock' }).flip(),
  }),
  ...states({ rabbit, rabbitWaiting, rabbitRunning }),
  /** "Red light! We're waiting!" */
  promise: bubble('红灯！我们等着！', 'left'),
  /** "Green light! Go!" */
  go: bubble('绿灯！冲呀！', 'left'),
  /** "Yellow! Get set…" */
  getSet: bubble('黄灯！预备……', 'left'),
  /** "The whistle! Run!" */
  whistled: bubble('哨响啦！快跑！', 'left'),
  /** "It isn't shining on us!" */
  unseen: bubble('没照到我们！', 'left'),
  /** "Almost! Shine in our faces!" */
  almost: bubble('差一点！照脸上！', 'left'),
  /** "I'm not moving!" */
  innocent: bubble('我没动！', 'left'),
  /** The tortoise: "I'm not running, I'm walking!" */
  onlyWalking: bubble('我没跑，\n我在走！', 'right'),
};
