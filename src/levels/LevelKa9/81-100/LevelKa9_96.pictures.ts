import {
  type Art,
  bubble,
  fill,
  group,
  melt,
  mound,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

const wolf = (options: PersonOptions) => person('wolf', 380, { clothes: 'jumper', colour: 'plum', ...options });
const lamb = (options: PersonOptions) => person('sheep', 250, { clothes: 'jumper', colour: 'red', ...options });

/** As much of the thrower as shows above the wall. */
const overTheWall = (options: PersonOptions) =>
  person('bear', 150, { clothes: 'jumper', colour: 'green', ...options })
    .ink()
    .crop(180, 100, 0, 28)
    .endsAt('bottom');

/** Snow on the wolf's head, in curls like the lamb's. */
const curls = melt(
  oval(150, 60, 'white'),
  ...[
    [-72, -8],
    [-48, 22],
    [-16, 36],
    [20, 36],
    [50, 20],
    [74, -8],
  ].map(([x, y]) => oval(56, 52, 'white').at(x!, y!)),
).ink();

const snowed = (figure: Art) => group(figure.ink(), curls.at(...figure.spot('eyes')).at(0, 56));

const helmet = group(
  stroke('M58 20Q74 58 60 84', 7, 'bark'),
  fill('M-72 22Q-76 -62 0 -62Q76 -62 74 30H40L30 22Z', 'orange', 4),
  fill('M-98 26Q-70 4 -20 12V26Z', 'red', 4),
  ...[-32, 0, 32].map((x) =>
    rect(11, 36, 'white', 5)
      .plain()
      .turn(x / 2)
      .at(x, 28),
  ),
);

export const pictures = {
  yard: placeCard(
    'brickYard',
    0.36,
    rect(520, 310, 'snow').plain().at(0, -262),
    ...[-190, 0, 190].map((x) => mound(260, 40, 'snow').plain().at(x, -92)),
  ),
  ...states({
    role_1: wolf({ face: 'smug', pose: 'hips' }),
    wolfLaughing: wolf({ face: 'happy', pose: 'hips' }),
    wolfRobbed: wolf({ face: 'shock', pose: 'hips' }),
    wolfAlarmed: snowed(wolf({ face: 'shock', pose: 'cheeks' })),
    wolfCurly: snowed(wolf({ face: 'happy', pose: 'wide' })),
  }),
  ...states({
    role_2: lamb({ face: 'worry', look: 'up' }),
    lambDucking: lamb({ face: 'pout', pose: 'coverEars' }),
    lambShearing: lamb({ face: 'sly', pose: 'give', hold: '✂️' }),
    lambSafe: lamb({ face: 'happy', pose: 'cheer' }),
  }),
  hat: helmet,
  thrower: overTheWall({ face: 'sly', pose: 'wave' }),
  throwerCheering: overTheWall({ face: 'happy', pose: 'cheer' }),
  snowball: oval(50, 50, 'white'),
  /** "Go on, throw it! I'm not afraid!" */
  taunt: bubble('砸呀，我才不怕！', 'right'),
  /** "Hide behind me? No way!" */
  noShield: bubble('想拿我挡？没门！', 'right'),
  /** "Give me back my helmet!" */
  giveBack: bubble('还我头盔！', 'right'),
  /** "Then it's time for shearing!" */
  shear: bubble('那该剪毛啦！', 'left'),
  /** "Now I'm a lamb too!" */
  curls: bubble('我也成小羊啦！', 'right'),
};
