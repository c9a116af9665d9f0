import {
  animal,
  bubble,
  cloth,
  type Face,
  fill,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  sign,
  states,
} from '#draw';

const keeper = (face: Face, pose: Pose) => person('worker', 350, { face, pose });
const panda = (face: Face) => animal('panda', 350, { pose: 'sit', face });

/** Black paint that has come off on the handkerchief. */
const smears = group(
  ...(
    [
      [-22, 12, 46],
      [24, -14, 40],
      [20, 24, 44],
      [-26, -22, 42],
      [0, 2, 52],
    ] as const
  ).map(([x, y, size]) =>
    oval(size, size * 0.7, 'ink')
      .turn(x)
      .at(x, y),
  ),
)
  .plain()
  .fade(0.85);

/** One bamboo stalk with a few leaves. */
const stalk = melt(
  ...[-56, -19, 18, 55].map((y) => rect(20, 34, 'lime', 6).at(0, y)),
  fill('M6 -40Q40 -64 64 -46Q36 -30 6 -34Z', 'green'),
  fill('M-6 0Q-40 -24 -60 -4Q-34 12 -6 6Z', 'green'),
);

export const pictures = {
  zoo: placeCard(
    'garden',
    { colouring: 'morning' },
    ...[-84, 84].map((x) => rect(16, 430, 'bark', 4).at(x, 60)),
    sign('熊猫馆', { colour: 'lime' }).scale(1.4).at(0, 250),
  ),
  ...states({ boy1: keeper('smug', 'fold'), boyLaughs: keeper('happy', 'hips'), boy2: keeper('shock', 'coverMouth') }),
  ...states({
    girl2: animal('bear', 350, { pose: 'sit', colour: 'white', face: 'happy' }),
    /** Black paint has made a panda of the white bear. */
    girl1: panda('worry'),
    girlRefuses: panda('sick'),
    girlTickled: panda('happy'),
  }),
  ...states({
    handkerchief: cloth(140, { colour: 'cyan' }),
    clothBlack: group(cloth(140, { colour: 'cyan' }), smears),
  }),
  next: animal('penguin', 165, { face: 'happy' }),
  /** "Wipe me too! I'm a duck!" */
  meToo: bubble('也擦擦我！\n我是鸭子！', 'right'),
  bamboo: group(stalk.ink().turn(-12).at(-18, 0), stalk.ink().turn(14).at(20, -4)),
  /** "A panda that is choosy!" and "The black comes off? Go on wiping!" */
  choosy: bubble('还挺挑食！', 'right'),
  goOn: bubble('掉色了？接着擦！', 'right'),
};
