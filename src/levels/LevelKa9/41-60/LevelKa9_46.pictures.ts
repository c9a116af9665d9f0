import {
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  glow,
  groundShadow,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const santa = (face: Face, options: PersonOptions) =>
  group(groundShadow(190).at(0, -198), person('santa', 400, { face, ...options }));

const tier = (width: number, y: number, height: number) =>
  poly(
    [
      [-width / 2, y],
      [width / 2, y],
      [0, y + height],
    ],
    'green',
    8,
  ).ink();
const bauble = (x: number, y: number, colour: Colour) => oval(26, 26, colour).ink().at(x, y);

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.36, colouring: 'blue' }),
  tree: group(
    groundShadow(200).at(0, -225),
    rect(36, 70, 'bark').ink().at(0, -160),
    rect(96, 54, 'red', 8).ink().at(0, -200),
    tier(230, -140, 210),
    tier(190, -25, 170),
    tier(135, 85, 145),
    bauble(-60, -105, 'red'),
    bauble(5, -70, 'white'),
    bauble(62, -110, 'purple'),
    bauble(-38, 10, 'cyan'),
    bauble(36, 25, 'red'),
    bauble(-4, 120, 'pink'),
  ),
  ...states({
    role_1: santa('puzzled', { pose: 'salute' }),
    role_2: santa('dizzy', { tilt: 10 }),
    santaTickled: santa('happy', { pose: 'fold' }),
    santaPleased: santa('wow', { pose: 'hips' }),
  }),
  forgot: bubble('星星忘带了，\n瞧我这脑袋！', 'middle'),
  myTree: bubble('别砍我的树！', 'middle'),
  seeingStars: bubble('咦，这不就有了？', 'middle'),
  idea: bubble('眼冒金星，\n还能这么用！', 'middle'),
  halo: glow(220),
  dizzy: stroke('M-85 0A85 24 0 1 0 85 0A85 24 0 1 0 -85 0', 6, 'amber', { dash: [18, 14] }).plain(),
  star: draw('⭐', 100).pad(20),
  /** A blow-up toy, all round, with a valve. */
  axe: group(
    groundShadow(240, 26).at(0, -52),
    rect(14, 18, 'white', 4).ink().at(-118, -28),
    group(rect(230, 44, 'yellow', 22), stroke('M-80 16l14 -32M-45 16l14 -32M-10 16l14 -32', 10, 'orange'))
      .ink()
      .at(0, -28),
    group(
      fill('M42 56H94V12Q100 -18 138 -30Q68 -92 -2 -30Q36 -18 42 12Z', 'cyan', 4),
      fill('M138 -30Q68 -92 -2 -30L16 -22Q68 -60 120 -22Z', 'white', 2),
    ).ink(),
    word('充\n气', 28).at(68, -10),
  ),
};
