import {
  animal,
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  melt,
  nightcap,
  numbered,
  oval,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

const girl = (face: Face, pose: 'wring' | 'cheeks') =>
  person('girl', 290, { face, pose, clothes: 'dress', colour: 'green', hair: 'long', hairColour: 'amber' });

const shirtColours: readonly Colour[] = ['red', 'amber', 'yellow', 'green', 'cyan', 'blue', 'purple'];

/** A wing of the wild goose, raised from its shoulder. */
const wing = fill(
  'M14 4C10 -40 -20 -68 -58 -76C-54 -64 -50 -58 -44 -52C-52 -52 -54 -50 -56 -46C-48 -36 -44 -30 -36 -26C-42 -24 -44 -22 -44 -18C-32 0 -12 14 14 4Z',
  'bark',
);
/** In flight to the right, with its neck stretched out. */
const goose = group(
  wing.turn(30).at(10, 10).ink(),
  melt(
    fill('M-40 -12L-86 -18L-76 -2L-84 12L-36 16Z', 'bark'),
    stroke('M30 -4Q56 -8 84 -18', 18, 'bark'),
    oval(108, 50, 'tan'),
    fill('M94 -28L126 -16L94 -8Z', 'orange'),
    oval(34, 30, 'bark').at(88, 20),
  ).ink(),
  oval(7, 8, 'white').plain().at(92, 24),
  wing.ink(),
);

export const pictures = {
  /** With a washing line. */
  hills: placeCard(
    'hills',
    { ground: 0.24, colouring: 'evening' },
    stroke('M-236 240V350M92 240V350', 10, 'wood').ink(),
    stroke('M-236 248Q-72 264 92 248', 4, 'ink').plain(),
  ),
  /** The brothers' seven shirts, which still hang on the line. */
  ...numbered(
    'shirt',
    shirtColours.map((colour) => draw('👕', 58).tint(colour)),
  ),
  crown: draw('👑', 40),
  topHat: draw('🎩', 40),
  glasses: draw('👓', 34),
  cap: draw('🧢', 40),
  headphones: draw('🎧', 50),
  mortarboard: draw('🎓', 46),
  nightcap: nightcap('blue').front!.scale(0.52),
  ...states({
    bird: animal('crow', 84, { pose: 'fly' }),
    crowCawing: animal('crow', 84, { pose: 'fly2', face: 'angry', open: true }),
    crowDozing: animal('crow', 84, { pose: 'fly2', face: 'sleep' }),
    crowProud: animal('crow', 84, { pose: 'fly', face: 'happy', open: true }),
  }),
  ...states({ girl: girl('sad', 'wring'), girlCrying: girl('cry', 'wring'), girlPuzzled: girl('happy', 'cheeks') }),
  /** The character for "person", behind the finished formation. */
  character: stroke('M0 -170Q-10 0 -195 150M-12 -80Q50 50 195 150', 64, 'white').plain().fade(0.8),
  /** "Caw! I'm where I belong!" */
  caw: bubble('哇！我的位置没错！', 'middle'),
  /** "Five more minutes. Carry me!" */
  snooze: bubble('再睡五分钟，\n你抱我去！', 'left'),
  /** "Caw! Even dressed I don't look human!" */
  dressedUp: bubble('哇！穿上也不像人！', 'middle'),
  goose,
  /** "You copied our formation!" */
  copied: bubble('抄我们队形？', 'top'),
  /** "Well, that's the shape of a person too." */
  closeEnough: bubble('“人”形……也行吧！', 'right'),
};
