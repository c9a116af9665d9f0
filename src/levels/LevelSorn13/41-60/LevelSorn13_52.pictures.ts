/*
 * Draws the sports ground, the record sign and the looks of the jumper and the judge. The level
 * runs through several of the jumper's looks during one leap, and lets the two loose figures trade
 * places between sign and sand.
 */
import {
  animal,
  type Face,
  frame,
  group,
  type PersonOptions,
  type Pose,
  panel,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

/** The jumper in a frame of one size for all his looks. */
const jumper = (options: PersonOptions) => frame(250, 270, person('boy', 240, options).ink().at(0, -8));
const judge = (face: Face, pose: Pose) => person('teacher', 250, { face, pose, colour: 'green' });
/**
 * Both figures share one panel size, so either fits the other's place after a swap.
 */
const figure = (text: string) => group(panel(84, 78, 'lemon', 14), word(text, 44));
/**
 * One metre is 85 wide: 1米 stands at -98, 2米 at -13 and 4米 at 157. The gap for 3米 is at -13 + 85 =
 * 72, where the level puts the loose figure and ends the jump.
 */
const distance = (text: string, x: number) => word(text, 34, { colour: 'bark' }).at(x, -345);

/**
 * After the swap, newRecord replaces 3米 on the sign: centred at y 145 and 124 high, it reaches up
 * to 207 and stays below the heading at 232.
 */
export const pictures = {
  /** The record sign, on two posts. */
  brand: group(
    ...[-80, 80].map((x) => rect(14, 330, 'wood', 5).at(x, -50)),
    panel(230, 200, 'cyan', 18).at(0, 60),
    word('跳远纪录', 44).at(0, 122),
  ),
  /** The ground with the sandpit and its scale. */
  playground: placeCard(
    'playground',
    { ground: 0.5 },
    rect(374, 96, 'sandDeep', 20).at(46, -260),
    rect(14, 96, 'white').at(-148, -260),
    distance('1米', -98),
    distance('2米', -13),
    distance('4米', 157),
  ),
  brandText: figure('6米'),
  disText: figure('3米'),
  newRecord: group(
    panel(206, 124, 'lemon', 14),
    word('6米', 72, { colour: 'red' }).at(0, 18),
    word('刚刚打破！', 30).at(0, -40),
  ),
  boy1: jumper({ pose: 'side' }),
  boy2: jumper({ pose: 'sideRun', step: 1, face: 'strain' }),
  boy3: jumper({ pose: 'jump', face: 'strain' }),
  boy4: jumper({ pose: 'sideRun', step: 3 }),
  boy5: jumper({ pose: 'jump', face: 'happy' }),
  boyCheering: jumper({ pose: 'cheer', face: 'happy' }),
  boyCrowned: jumper({ pose: 'cheer', face: 'wow' }),
  frog: animal('frog', 105, { face: 'happy' }).hovering(),
  ...states({
    judge: judge('calm', 'stand'),
    judgeDoubting: judge('puzzled', 'think'),
    judgeShrugging: judge('calm', 'shrug'),
    judgeCheering: judge('wow', 'cheer'),
  }),
};
