import { bubble, type Colour, draw, group, type PersonOptions, panel, person, poly, states, stroke, word } from '#draw';

/** A digit out of which a piece has broken, in the colour of the paper. */
const broken = (digit: number, colour: Colour, x: number, y: number) =>
  group(
    word(String(digit), 290, { colour, weight: 1 }),
    poly(
      [
        [x - 40, y + 24],
        [x - 6, y + 6],
        [x + 12, y + 26],
        [x + 42, y - 5],
        [x + 9, y - 34],
        [x - 14, y - 10],
        [x - 42, y - 26],
      ],
      'white',
    ),
  ).plain();

const shard = (colour: Colour, angle: number) =>
  poly(
    [
      [-24, 14],
      [-4, 4],
      [8, 18],
      [25, -3],
      [5, -20],
      [-10, -7],
    ],
    colour,
  ).turn(angle);

const sweeper = (options: PersonOptions) =>
  person('auntie', 250, { hold: draw('🧹', 130), extra: ['apron'], ...options });

export const pictures = {
  /** The pieces that are on their way down. */
  falling: group(
    shard('blue', 20).at(-150, -80),
    shard('rose', 80).at(10, -120),
    shard('green', 140).at(155, -90),
    stroke('M-165 100V70M-138 104V72M-4 70V36M24 66V32M142 90V60M170 86V58', 5, 'silver'),
  ).plain(),
  /** The sheet, with the pieces that have fallen. */
  paper: group(
    panel(500, 570, 'white', 20).ink(),
    group(
      ...(['blue', 'green', 'rose', 'blue', 'rose', 'green', 'blue', 'rose'] as const).map((colour, i) =>
        shard(colour, 47 * i).at(-190 + 54 * i, -238 + 14 * (i % 3)),
      ),
    ).plain(),
  ),
  ...states({
    sweeper: sweeper({ pose: 'side', face: 'worry' }),
    sweeperTired: sweeper({ pose: 'shrug', face: 'dizzy' }).at(-9, 0),
    sweeperResigning: person('auntie', 250, {
      extra: ['apron'],
      pose: 'give',
      face: 'pout',
      hold: draw('🧹', 160),
    }),
    sweeperStunned: sweeper({ pose: 'cheer', face: 'shock' }).at(-11, 0),
  }),
  /** "I'd only just swept up!" */
  sigh: bubble('我刚扫干净！', 'middle'),
  /** "You've guessed it, you sweep it up!" */
  yourTurn: bubble('你猜的，你扫！', 'middle'),
  almost: bubble('最后一个字不对！', 'right'),
  seven: broken(7, 'blue', 14, -50),
  zero: broken(0, 'rose', 74, 30),
  eight: broken(8, 'green', -66, -42),
};
