import {
  bubble,
  type Face,
  group,
  melt,
  oval,
  type Pose,
  panel,
  person,
  placeCard,
  poly,
  rect,
  safe,
  states,
  steps,
  table,
  word,
} from '#draw';

const owner = (face: Face, pose: Pose) => person('monkey', 275, { face, pose });
const SIDE = 350;
const keyhole = group(
  rect(62, 92, 'gold', 14).ink(),
  melt(
    oval(28, 28, 'ink').at(0, 12),
    poly(
      [
        [-8, 12],
        [8, 12],
        [13, -26],
        [-13, -26],
      ],
      'ink',
      3,
    ),
  ).plain(),
);

export const pictures = {
  office: placeCard('office', { colouring: 'mint' }, table(460, 190).at(0, -170)),
  ...states({
    /** The shut safe. A keypad of its own lies over its dial. */
    box1: group(safe(SIDE), keyhole.at(-84, -8)),
    box2: safe(SIDE, { open: true }),
  }),
  /** The little keypad on the safe's door. */
  pad: group(
    panel(104, 124, 'smoke', 14).ink(),
    rect(80, 24, 'lime', 5).at(0, 38),
    ...steps(0, 9).map((i) => rect(20, 16, 'navy', 4).at(-28 + (i % 3) * 28, 8 - Math.floor(i / 3) * 24)),
  ),
  /** The sheet behind the large keypad. */
  password: panel(366, 470, 'lilac', 36),
  /** "The Secret of Winning" */
  book: group(
    rect(118, 150, 'red', 8).ink(),
    rect(14, 150, 'crimson', 4).at(-50, 0),
    rect(52, 116, 'lemon', 4).at(12, 0),
    word('过\n关\n秘\n籍', 25).at(12, 0),
  ),
  /** "Page one: find the key!" */
  firstPage: group(
    rect(330, 236, 'red', 12).ink(),
    ...[-1, 1].map((side) =>
      rect(150, 210, 'paper', 6)
        .ink()
        .at(side * 75, 0),
    ),
    word('第一招', 40, { colour: 'red' }).at(-75, 0),
    word('先找\n钥匙', 50).at(75, 0),
  ),
  ...states({
    owner: owner('puzzled', 'think'),
    ownerSulks: owner('worry', 'shrug'),
    ownerCheers: owner('happy', 'cheer').at(-13, 0),
    ownerSpeechless: owner('shock', 'scratch'),
  }),
  /** "Not my birthday either …" */
  notThat: bubble('也不是我生日…', 'right'),
};
