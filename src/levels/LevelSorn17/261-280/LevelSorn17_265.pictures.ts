import {
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  line,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  table,
  watermelon,
} from '#draw';

const APPLE = 'M0 -52C40 -84 80 -50 74 0S36 80 0 66C-36 80 -68 50 -74 0S-40 -84 0 -52Z';
const PEAR = 'M0 -92C30 -92 30 -50 48 -22C86 30 56 72 0 72S-86 30 -48 -22C-30 -50 -30 -92 0 -92Z';

const stalk = (y: number) =>
  line(
    [
      [0, y],
      [6, y + 26],
    ],
    8,
    'bark',
  );
const cutPear = group(
  stalk(86),
  fill(PEAR, '#CDB84E'),
  fill(PEAR, 'paper').scale(0.88),
  oval(10, 18, 'bark').at(-12, -18),
  oval(10, 18, 'bark').at(12, -18),
).withSpots({ grip: [0, -60] });
const cutLine = (top: number) =>
  line(
    [
      [0, top],
      [0, -62],
    ],
    4,
    'white',
    { dash: [9, 12] },
  );

/** A tenant who looks out of his hole. */
const worm = (face: Face) => animal('worm', 134, { pose: 'hide', face, colour: 'lime' }).ink().at(-13, 26);

/** Leaves room above and below a fruit, where a cutting stroke may begin. */
const withRoom = (...parts: Art[]) =>
  group(...parts)
    .ink()
    .pad(0, 40);

const cook = (options: PersonOptions) => person('farmer', 440, options);

export const pictures = {
  garden: placeCard('garden', { ground: 0.4 }),
  table: table(490, 190),
  ...states({
    farmer: cook({ pose: 'think', face: 'puzzled' }),
    farmerShrugging: cook({ pose: 'shrug', face: 'worry' }),
    farmerShocked: cook({ pose: 'coverMouth', face: 'shock' }),
    farmerDelighted: cook({ face: 'yum', hold: cutPear.ink() }),
  }),
  ...states({
    apple1: withRoom(stalk(50), fill(APPLE, 'red'), oval(16, 34, 'white').turn(25).at(-44, 22), cutLine(44)),
    apple2: withRoom(stalk(50), fill(APPLE, 'red'), fill(APPLE, 'paper').scale(0.88), worm('happy')),
    /** Its tenant has packed his suitcase. */
    applePacked: withRoom(
      stalk(50),
      fill(APPLE, 'red'),
      fill(APPLE, 'paper').scale(0.88),
      worm('love'),
      draw('🧳', 70).at(46, -40),
    ),
  }),
  ...states({
    pear1: withRoom(
      stalk(86),
      fill(PEAR, '#CDB84E'),
      oval(22, 16, 'wood').at(-34, -20),
      oval(14, 12, 'wood').at(30, -42),
      oval(10, 10, 'wood').at(18, 30),
      cutLine(80),
    ),
    pear2: withRoom(cutPear),
  }),
  ...states({
    watermelon1: withRoom(watermelon(160, 190).at(0, 23), cutLine(108)),
    watermelon2: withRoom(
      oval(160, 190, 'green').at(0, 23),
      oval(144, 174, 'paper').at(0, 23),
      oval(130, 160, 'rose').at(0, 23),
      oval(8, 14, 'ink').at(-42, 44),
      oval(8, 14, 'ink').at(42, 4),
      oval(8, 14, 'ink').at(20, -34),
      worm('chew').at(0, 16),
    ),
  }),
  /** "All cut: which one do you pick?" */
  choose: bubble('切好啦，挑哪个？', 'middle'),
  /** The worm in the apple: "Any rooms free in the pear?" */
  moving: bubble('梨里有空房吗？', 'middle'),
  /** The worm in the apple: "It's sweetest here!" */
  here: bubble('我这儿最甜！', 'middle'),
  /** The worm in the watermelon: "Nonsense, here!" */
  noHere: bubble('瞎说，这儿才甜！', 'left'),
};
