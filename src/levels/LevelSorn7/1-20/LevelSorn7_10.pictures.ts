import {
  type Art,
  animal,
  bubble,
  cloud,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  place,
  states,
  stroke,
  umbrella,
} from '#draw';

const ROW = [-84, 0, 84];
const row = (penguin: (x: number) => Art) => group(...ROW.map((x) => penguin(x).at(x, 0)));
const penguin = (face: Face) => animal('penguin', 130, { face }).ink();
/** A penguin up to its belly in a soft drift, with more snow on its head. */
const snowy = (face: Face) =>
  group(
    penguin(face),
    cloud(136).ink().at(0, -30),
    oval(150, 44, 'snow').plain().at(0, -68),
    cloud(66).ink().at(0, 66),
  );

/** A tree without its leaves, whose bough reaches out to the right. */
const tree = melt(
  fill(
    'M-196 236Q-150 190 -154 70L-176 -52L-128 -60L-100 -10Q10 -56 150 -52L192 -30Q70 -6 -20 26Q-84 50 -88 120Q-88 190 -50 236Q-120 222 -196 236Z',
    '#B0744F',
    8,
  ),
  stroke('M-128 180Q-118 120 -124 70M-112 30L-96 46', 5, 'bark'),
).standing();
const snow = fill(
  'M-184 -40Q-210 -130 -110 -146Q-60 -196 20 -164Q110 -186 150 -128Q214 -108 190 -36Q150 -8 118 -36Q74 -8 28 -34Q-30 2 -70 -26Q-130 6 -184 -40Z',
  'white',
  8,
).ink();

export const pictures = {
  field: place('snow', 2556, 820, { ground: 0.5 }),
  /** An igloo. */
  hillside: melt(
    fill('M-96 60C-96 -78 96 -78 96 60Z', 'white'),
    stroke('M-84 12H84M-56 -26H56M-40 12V-26M30 12V-26M0 -26V-44M-66 60V12M62 60V12', 4, 'silver'),
    fill('M-30 60V30Q-30 0 0 0T30 30V60Z', 'navy'),
  ).standing(),
  ...states({ cliff1: group(tree.ink(), snow), cliff2: tree.ink() }),
  avalanche: snow,
  lateSnow: cloud(96).ink().hovering(),
  crumbsOfSnow: group(
    ...[-70, -25, 20, 66].map((x, i) =>
      oval(22, 20, 'white')
        .ink()
        .at(x, i % 2 ? 16 : -10),
    ),
  ).hovering(),
  ...states({
    privates: row((x) => penguin(x === 0 ? 'wink' : 'happy')),
    privatesUmbrellas: row(() => group(umbrella(96, 92).ink().at(0, 92), penguin('wink'))),
    privatesSnowy: row((x) => snowy(x === 0 ? 'wow' : 'happy')),
  }),
  ...states({
    girl: person('girl', 250, { face: 'wink', pose: 'hips', look: 'left' }),
    girlSnowy: person('girl', 250, { face: 'sneeze' }),
    girlHappy: person('girl', 250, { face: 'happy' }),
    /** With a heap of snow on her head. */
    girlBuried: group(
      person('girl', 250, { face: 'shock', pose: 'startle' }).ink(),
      ...[-62, 64].map((x) => cloud(60).ink().at(x, 8)),
      cloud(188).ink().at(6, 104),
    ),
  }),
  /** A snowball. */
  bomb: group(
    oval(100, 96, 'white').ink(),
    stroke('M-36 22Q-8 46 34 24M-30 -14q6 -14 18 -18M16 -6h8M-6 12h8M22 -26h6', 6, 'ice').plain(),
  ),
  blast: group(cloud(150).at(0, -40), cloud(50).at(-74, 46), cloud(40).at(70, 66)),
  glove: draw('🧤', 110),
  /** "Come on, you can't hit us!", "Only a few crumbs? Send us a big one!" and "Once more!" */
  ...states({
    dare: bubble('来呀，打不着！', 'left'),
    crumbs: bubble('才几粒雪渣？来个大的！', 'left'),
    more: bubble('好玩！再来一次！', 'left'),
  }),
};
