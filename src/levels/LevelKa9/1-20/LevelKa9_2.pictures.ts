import {
  bubble,
  type Colour,
  cardLayer,
  confetti,
  darker,
  type Face,
  fill,
  frame,
  group,
  lighter,
  melt,
  oval,
  person,
  placeCard,
  rect,
  ring,
  states,
  steps,
  stroke,
  withFace,
} from '#draw';

const MOUTHPIECE = 50;

/** A party blower with its mouthpiece on the left, a paper tube of this length, and a roll of this size at the end. */
function blower(colour: Colour, length: number, roll: number) {
  const width = MOUTHPIECE + length + roll / 2 + 8;
  const end = MOUTHPIECE + length;
  return frame(
    width,
    96,
    group(
      rect(MOUTHPIECE + 10, 22, 'white', 7)
        .ink()
        .at(MOUTHPIECE / 2 + 9, 0),
      melt(
        rect(length, 36, colour, 6),
        ...steps(18 - length / 2, length / 2 - 10, 34).map((x) => rect(12, 36, lighter(colour, 0.6)).at(x, 0)),
      )
        .ink()
        .at(MOUTHPIECE + length / 2, 0),
      melt(
        oval(roll, roll, colour),
        ring(roll * 0.72, roll * 0.72, 4, darker(colour, 0.4)),
        ring(roll * 0.36, roll * 0.36, 4, darker(colour, 0.4)),
      )
        .ink()
        .at(end, 0),
    ).at(-width / 2, 0),
  );
}

const girl = (face: Face, pose: 'hips' | 'shrug' | 'cheer' = 'hips') =>
  person('girl', 470, { face, pose }).at(0, -45).crop(420, 450);

/** A party table seen from the front and above, with a frill along the near edge of its cloth. */
const table = cardLayer(
  group(
    rect(600, 60, 'rose').ink().at(0, -395),
    ...steps(-270, 270, 45).map((x) => oval(45, 44, 'white').ink().at(x, -366)),
    fill('M-215 35H215L330 366H-330Z', 'lemon', 10).ink(),
  ),
);

/** The middles of the caterpillar's rings, from its tail on the table up to its neck. */
const CURVE = [
  [-186, -222],
  [-142, -230],
  [-98, -232],
  [-54, -232],
  [-10, -230],
  [34, -222],
  [76, -204],
  [112, -176],
  [138, -140],
  [154, -98],
  [162, -54],
  [165, -10],
  [165, 34],
  [162, 78],
  [158, 122],
] as const;

export const pictures = {
  party: placeCard('livingRoom', { colouring: 'pink', ground: 0.45 }),
  table,
  ...states({
    role_1: girl('smile'),
    role_2: girl('kiss'),
    girlPuzzled: girl('puzzled', 'shrug'),
    girlAmazed: girl('wow', 'cheer'),
    girlStartled: girl('shock', 'hips'),
  }),
  // The fattest roll is mostly air.
  whistle_1_1: blower('red', 130, 88),
  whistle_1_2: blower('red', 215, 24),
  whistle_2_1: blower('blue', 95, 68),
  whistle_2_2: blower('blue', 290, 24),
  whistle_3_1: blower('green', 60, 50),
  whistle_3_2: blower('green', 375, 24),
  /** The green one with its head raised. */
  caterpillar: group(
    blower('green', 375, 24),
    group(
      stroke('M-14 -34Q-20 -58 -34 -62M14 -34Q20 -58 34 -62', 6, 'ink').plain(),
      withFace(oval(92, 84, 'green'), 'happy').ink(),
    ).at(172, 16),
  ).crop(445, 170),
  /** The caterpillar has risen from the table, and blows the red blower at the girl. */
  prankster: group(
    ...CURVE.map(([x, y], i) =>
      oval(64, 64, i % 2 ? 'green' : lighter('green', 0.5))
        .ink()
        .at(x, y),
    ),
    blower('red', 120, 24).flip().scale(0.62).turn(-8).at(50, 192),
    group(
      stroke('M-16 -40Q-22 -74 -42 -80M16 -40Q22 -74 42 -80', 7, 'ink').plain(),
      withFace(oval(112, 104, 'green'), 'sly').ink(),
    ).at(150, 205),
  ),
  /** "Now it's my turn to blow!" */
  myTurn: bubble('轮到我吹你了！', 'right'),
  confetti: confetti(470, 380),
};
