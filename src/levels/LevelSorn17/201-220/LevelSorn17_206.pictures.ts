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

/** The degrees above the level at which the camera points to the left when it is not turned. */
const RAISED = 55;

/** The degrees by which the arm points lower than the camera that it holds. */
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

/** A camera from the side, with its lens on the left. */
const camera = group(
  rect(34, 42, 'stone', 4).at(-46, -2).ink(),
  rect(10, 50, 'cyan', 4).at(-66, -2).ink(),
  melt(rect(70, 62, 'coal', 10), rect(70, 12, 'silver').at(0, 12)).ink(),
  rect(26, 18, 'lemon', 4).at(-14, 40).ink(),
  oval(14, 10, 'red').at(18, 35).ink(),
);

/** The referee's arm with his camera, drawn pointing left from the shoulder on the origin. */
const arm = group(
  melt(stroke('M0 0H-100', 30, 'white'), ...[-16, -42, -68].map((x) => rect(11, 30, 'navy').at(x, 0))).ink(),
  camera.at(-150, 16),
  oval(38, 38, 'skin').at(-116, 0).ink(),
);

/** The looks of a runner: ready, posing for a photo, and off too early. */
const runner = (who: Who, face: Face) =>
  [
    person(who, 160, { pose: 'sneak', face }),
    person(who, 160, { pose: who === 'fox' ? 'hips' : 'wave', face: who === 'fox' ? 'wink' : 'happy' }),
    person(who, 160, { pose: 'sideRun', face: 'happy' }),
  ] as const;

const [fox, foxPosing, foxRunning] = runner('fox', 'sly');
const [rabbit, rabbitPosing] = runner('rabbit', 'sly');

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
  /** The light of the flash, which shows where the camera points. */
  jet: poly(
    [
      [0, 0],
      [-170, 74],
      [-170, -74],
    ],
    'lemon',
  )
    .plain()
    .fade(0.6)
    .turn(RAISED),
  ...states({ fox, foxPosing, foxRunning }),
  tortoise: group(animal('tortoise', 76, { face: 'sleep' }).flip(), zzz(60).at(50, 70)),
  ...states({ rabbit, rabbitPosing }),
  /** "Cheese! We won't move!" */
  promise: bubble('茄——子！我们不动！', 'left'),
};
