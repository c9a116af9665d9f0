import {
  type Art,
  bubble,
  fill,
  groundShadow,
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

const splat = melt(
  oval(124, 84, 'white'),
  ...[20, 75, 130, 175, 235, 290, 335].map((degrees, i) =>
    oval(32, 62, 'white')
      .at(0, 30 + 10 * (i % 2))
      .turn(degrees)
      .scale(1.2, 0.8),
  ),
).ink();

const splattered = (figure: Art) => group(figure.ink(), splat.at(...figure.spot('eyes')).at(0, 22));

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
    groundShadow(400).at(40, -345),
  ),
  ...states({
    role_1: wolf({ face: 'sly', pose: 'hips' }),
    wolfLaughing: wolf({ face: 'happy', pose: 'cheer' }),
    wolfSnowed: splattered(wolf({ face: 'shock', pose: 'shrug' })),
  }),
  ...states({
    role_2: lamb({ face: 'scared', pose: 'back' }),
    lambDucking: lamb({ face: 'cry', pose: 'coverEars' }),
    lambSafe: lamb({ face: 'happy', pose: 'cheer' }),
  }),
  hat: helmet,
  thrower: overTheWall({ face: 'sly', pose: 'wave' }),
  throwerCheering: overTheWall({ face: 'happy', pose: 'cheer' }),
  snowball: oval(50, 50, 'white'),
  taunt: bubble('我有人质，砸呀！', 'right'),
  lament: bubble('我的头盔呢？', 'right'),
};
