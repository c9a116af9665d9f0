import {
  type Art,
  animal,
  badge,
  bubble,
  type Colour,
  draw,
  fill,
  frame,
  group,
  melt,
  numbered,
  oval,
  panel,
  rect,
  ring,
  states,
  steps,
  stroke,
  withFace,
} from '#draw';

const tile = (colour: Colour, ...things: Art[]) => frame(160, 236, panel(160, 236, colour).plain(), ...things);
const waves = stroke('M-66 0q11 -12 22 0t22 0t22 0t22 0t22 0t22 0', 6, 'seaDeep').plain().at(0, -92);

const lifebelt = melt(
  stroke('M0 -72C-62 -72 -62 72 0 72C62 72 62 -72 0 -72Z', 30, 'white'),
  stroke('M0 -72C-62 -72 -62 72 0 72C62 72 62 -72 0 -72Z', 30, 'orange', { flat: true, dash: [49, 49] }),
);
const lighthouse = melt(
  rect(36, 140, 'white').at(0, -14),
  ...[-58, -14, 30].map((y) => rect(36, 22, 'red').at(0, y)),
  rect(30, 26, 'yellow').at(0, 68),
  rect(44, 7, 'coal', 3).at(0, 55),
  fill('M-20 -80L0 -98L20 -80Z', 'red', 4),
  rect(62, 12, 'stone', 4).at(0, -86),
);
const swan = melt(
  stroke('M-30 -52C-16 -98 52 -78 28 -24C16 2 -34 30 -38 66', 21, 'white'),
  fill('M-46 62Q-50 84 -20 84H34Q58 80 64 44Q40 58 20 52Q-10 44 -46 62Z', 'white', 4),
  oval(36, 32, 'white').at(-28, 54),
  fill('M-43 -50L-56 -24L-30 -39Z', 'orange', 4),
  oval(7, 8, 'ink').at(-28, 57),
  stroke('M-4 64Q18 76 42 62', 3, 'lilac'),
);
const boat = group(
  melt(fill('M22 -86L-56 26H22Z', 'lemon'), stroke('M22 76V-88L-58 26H56', 10, 'wood')),
  fill('M-14 70H58L46 88H-2Z', 'blue', 4),
);
const cherry = group(
  stroke('M-42 36C-48 -20 -24 -76 30 -84', 11, 'leaf'),
  withFace(melt(oval(98, 94, 'crimson'), oval(20, 12, 'pink').turn(-35).at(-24, 28)), 'smile').at(1, -40),
);
const snowman = group(
  melt(oval(108, 104, 'white'), oval(9, 9, 'coal').at(0, 12), oval(9, 9, 'coal').at(0, -12))
    .at(0, -42)
    .ink(),
  withFace(oval(82, 80, 'white'), 'happy').at(0, 50),
  rect(54, 12, 'green', 6).at(0, 9),
);

const traced = (d: string, x: number, y: number) =>
  group(stroke(d, 21, 'white'), stroke(d, 13, 'rose'))
    .plain()
    .at(x, y);
const numeral = (n: number) => group(badge(50, n, { colour: 'amber' }), ring(42, 42, 3, 'white').plain());

export const pictures = {
  ...numbered('icon', [
    tile('sky', waves, lifebelt),
    tile('wallPink', waves, lighthouse),
    tile('wallGreen', waves, swan),
    tile('wallBlue', waves, boat),
    tile('sand', cherry),
    tile('lilac', snowman),
  ]),
  vacant: tile('wallPink', waves),
  ...states({
    ousted: group(lighthouse.scale(1.6), withFace(oval(78, 72, 'yellow'), 'shock').at(0, 102)),
    /** With spots, ears and horns, and a twig between its teeth. */
    oustedAsGiraffe: group(
      stroke('M-16 -132L-22 -166M16 -132L22 -166', 9, 'bark').ink(),
      group(oval(44, 24, 'yellow').turn(20).at(-56, 118), oval(44, 24, 'yellow').turn(-20).at(56, 118)).ink(),
      lighthouse.scale(1.6).tint('yellow'),
      ...(
        [
          [-14, 40],
          [14, 12],
          [-12, -22],
          [14, -56],
          [-12, -90],
        ] as const
      ).map(([x, y]) => oval(24, 22, 'bark').plain().at(x, y)),
      withFace(oval(84, 76, 'yellow'), 'smug').at(0, 102),
      draw('🌿', 70).at(-48, 78),
    ),
  }),
  /** The rays round its head. */
  shine: group(...steps(-75, 75, 25).map((angle) => stroke('M0 -62V-98', 13, 'orange').turn(angle))),
  ...numbered('num', [1, 2, 3, 4, 5, 6].map(numeral)),
  // The six digits, each over its thing.
  tracing: frame(
    500,
    490,
    traced('M-40 -46C-24 -102 52 -78 28 -24C16 2 -34 30 -40 72H52', -170, 125),
    traced('M30 -84C-24 -76 -48 -20 -45 40A46 46 0 0 0 47 40A46 46 0 0 0 -45 40', 0, 125),
    traced('M0 -86V84', 170, 125),
    traced('M0 -10A39 39 0 0 1 0 -88A39 39 0 0 1 0 -10A51 51 0 0 0 0 92A51 51 0 0 0 0 -10', -170, -125),
    traced('M0 -72C-62 -72 -62 72 0 72C62 72 62 -72 0 -72Z', 0, -125),
    traced('M22 80V-88L-58 26H56', 170, -125),
  ),
  ...states({
    giraffe: animal('giraffe', 300, { face: 'puzzled' }),
    giraffeCross: animal('giraffe', 300, { face: 'bored' }),
    // Its neck and foreleg make a 1.
    giraffeAsOne: group(animal('giraffe', 250, { face: 'smug' }), traced('M0 -66V66', -9, -44)),
  }),
  /** "I want to be a number too!" */
  wishing: bubble('我也想\n当个“数”！', 'right'),
  /** "It's not about size, or I'd have won." */
  looks: bubble('要是比个头，\n我早赢啦', 'right'),
  /** "Count them first, I can wait." */
  waiting: bubble('先数它们，\n我排队！', 'right'),
  /** "Then I'm the giraffe!" */
  swap: bubble('那我当\n长颈鹿！', 'right'),
  /** "Hey, the 1 was me!" */
  solved: bubble('喂！\n1是我呀！', 'right'),
};
