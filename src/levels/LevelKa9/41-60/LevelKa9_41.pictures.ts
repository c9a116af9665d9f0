/*
 * Draws the street, the courier and the twelve brothers for a memory game. One table of looks
 * drives it: a mapper turns each row into a keyed picture, and it runs three times, for the
 * smiling window, the glad face and the hungry face. The same number therefore means the same
 * brother in all three sets, and the level pairs them by that number. Open and curtained windows
 * share one sash, so they line up.
 */
import {
  type Art,
  bubble,
  bust,
  button,
  column,
  curtain,
  draw,
  type Face,
  frame,
  group,
  oval,
  type PersonOptions,
  panel,
  person,
  placeCard,
  poly,
  rect,
  ring,
  states,
  word,
} from '#draw';

/**
 * Three hats (none, cap, straw) times four sets of extras (none, glasses, moustache, both) make
 * exactly the twelve rows below. A thirteenth brother would need a new feature.
 */
const cap = { hat: 'cap', second: 'red' } as const;
const straw = { hat: 'straw' } as const;

/** What tells the twelve brothers apart. No two rows are alike. */
const BROTHERS: readonly PersonOptions[] = [
  { extra: ['glasses'] },
  { ...cap, extra: ['moustache'] },
  { ...straw, extra: ['glasses', 'moustache'] },
  straw,
  { extra: ['glasses', 'moustache'] },
  { ...cap, extra: ['glasses'] },
  { ...cap, extra: ['glasses', 'moustache'] },
  { ...straw, extra: ['moustache'] },
  {},
  { extra: ['moustache'] },
  cap,
  { ...straw, extra: ['glasses'] },
];

const sash = ring(142, 154, 8, 'white', 12).ink();

const atWindow = (looks: PersonOptions) =>
  group(frame(134, 146, rect(150, 160, 'sky').plain(), bust('man', 84, looks).at(0, -8)), sash);

/**
 * Keys count from 1 while rows count from 0: row 0 becomes `role_1`. The level builds the names 1
 * to 12 itself, so the table must keep twelve rows.
 */
const numbered = (key: string, art: (looks: PersonOptions) => Art) =>
  Object.fromEntries(BROTHERS.map((looks, i) => [`${key}_${i + 1}`, art(looks)]));

/** A brother's face alone, to lie 18 units below the middle of his window. */
const faces = (key: string, face: Face) =>
  numbered(key, (looks) =>
    atWindow({ ...looks, face })
      .ink()
      .crop(64, 56, 0, -18),
  );

/**
 * The halves are 66 wide, so at -33 and 33 they meet in the middle.
 */
const drawnCurtains = group(...[-33, 33].map((x) => curtain(66, 142, 'sea').at(x, 0)), sash).fade(0.6);

const parcel = group(rect(104, 84, 'yellow', 8).ink(), word('外卖', 30).at(0, -25));

const courier = (face: Face, hold: Art) =>
  person('monkey', 310, { clothes: 'jumper', colour: 'orange', pose: 'carry', hold, face });

/**
 * The curtains must sit where the level lays out its brothers: columns 152 apart and rows 166
 * apart, as in its grid. The rows centre on (219 - 279) / 2 = -30, and with the street at y -40
 * that gives -70, the y of the level's windows layer.
 */
export const pictures = {
  street: placeCard(
    'street',
    { ground: 0.12 },
    rect(478, 690, 'wallPink').ink().at(0, -35),
    poly(
      [
        [-248, 305],
        [248, 305],
        [205, 365],
        [-205, 365],
      ],
      'wood',
      6,
    ).ink(),
    ...[219, 53, -113, -279].flatMap((y) => [-152, 0, 152].map((x) => drawnCurtains.at(x, y))),
  ),
  time: group(rect(30, 20, 'red', 5).at(0, 42), oval(88, 88, 'red').at(0, -6), oval(68, 68, 'white').at(0, -6)),
  ...states({
    courier: courier('puzzled', parcel),
    courierLoaded: courier('happy', column([draw('🍜', 84), draw('🍜', 84)], -14)),
  }),
  /** The courier: "Who is who?" */
  whoIsWho: bubble('谁是谁呀？', 'middle'),
  button: button(230, 92, 'green', '开始'),
  box: group(panel(340, 450), word('外卖单', 40).at(0, 185), word('牛肉面一碗', 34).at(0, -165)),
  ...numbered('role', (looks) => atWindow({ ...looks, face: 'smile' })),
  ...faces('glad', 'yum'),
  ...faces('hungry', 'cry'),
  noodles: draw('🍜', 84),
  /** "Me!" */
  claim: word('我！', 38, { colour: 'red', rim: 'white' }).turn(8),
};
