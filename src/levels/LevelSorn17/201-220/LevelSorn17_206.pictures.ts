import {
  animal,
  bubble,
  draw,
  type Face,
  group,
  line,
  oval,
  person,
  placeCard,
  poly,
  states,
  stroke,
  type Who,
  zzz,
} from '#draw';

/** The degrees above the level at which the pistol points to the left when it is not turned. */
const RAISED = 55;

/** The degrees by which the arm points lower than the pistol that it holds. */
const GRIP = 6;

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

/** The referee's arm with a water pistol, drawn pointing left from the shoulder on the origin. */
const arm = group(
  stroke('M0 0H-104', 28, 'white').ink(),
  draw('🔫', 110).at(-146, 20),
  oval(36, 36, 'skin').at(-116, 0),
);

/** The looks of a runner: ready, with the hands up, and off too early. */
const runner = (who: Who, face: Face) =>
  [
    person(who, 160, { pose: 'sneak', face }),
    person(who, 160, { pose: 'cheer', face: 'shock' }),
    person(who, 160, { pose: 'sideRun', face: 'happy' }),
  ] as const;

const [fox, foxFrozen, foxRunning] = runner('fox', 'sly');
const [rabbit, rabbitFrozen] = runner('rabbit', 'sly');

export const pictures = {
  playground: group(
    placeCard('raceTrack', { ground: 0.58, colouring: 'day' }),
    // The starting line.
    poly(
      [
        [-150, 26],
        [-138, 26],
        [-60, -408],
        [-82, -408],
      ],
      'white',
    ).plain(),
  ),
  ...states({ judge: referee('worry'), refereeAngry: referee('furious'), refereeSmug: referee('smug') }),
  // The box is a square round the shoulder's upper left, large enough for a finger.
  hand: arm.turn(RAISED - GRIP).boxed({ left: -170, right: 30, bottom: -30, top: 220 }),
  /** A thin jet from the muzzle, which shows where the pistol points. */
  jet: line(
    [
      [0, 0],
      [-110, 0],
    ],
    9,
    'cyan',
    { dash: [0.1, 20] },
  )
    .plain()
    .turn(RAISED),
  ...states({ fox, foxFrozen, foxRunning }),
  tortoise: group(animal('tortoise', 76, { face: 'sleep' }).flip(), zzz(60).at(50, 70)),
  ...states({ rabbit, rabbitFrozen }),
  /** "We won't move a whisker!" */
  promise: bubble('不动！我们绝对不动！', 'left'),
};
