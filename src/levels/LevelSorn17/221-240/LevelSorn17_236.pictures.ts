import {
  type AnimalOptions,
  animal,
  bubble,
  type Colour,
  fill,
  frame,
  group,
  line,
  magnifier,
  markerRing,
  melt,
  type Point,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  word,
} from '#draw';

type Crack = readonly Point[];

/** The cracks of the first shot. Nothing was in their way, so all run to the edge. */
const FIRST: readonly Crack[] = [
  [
    [0, -120],
    [-30, -20],
    [-40, 100],
    [-62, 228],
  ],
  [
    [0, -120],
    [70, -60],
    [150, -35],
    [228, 10],
  ],
  [
    [0, -120],
    [-110, -128],
    [-228, -170],
  ],
  [
    [0, -120],
    [-14, -180],
    [-50, -228],
  ],
  [
    [0, -120],
    [80, -165],
    [130, -228],
  ],
];
/** The cracks of the two later shots. One of each ends at a crack of the first. */
const LATER: readonly Crack[] = [
  [
    [-150, 80],
    [-90, 56],
    [-36, 52],
  ],
  [
    [-150, 80],
    [-190, 120],
    [-228, 132],
  ],
  [
    [-150, 80],
    [-146, 160],
    [-170, 228],
  ],
  [
    [-150, 80],
    [-180, 20],
    [-228, -20],
  ],
  [
    [115, 115],
    [98, 30],
    [110, -47],
  ],
  [
    [115, 115],
    [180, 140],
    [228, 185],
  ],
  [
    [115, 115],
    [88, 170],
    [84, 228],
  ],
  [
    [115, 115],
    [175, 84],
    [228, 80],
  ],
];

const jagged = (radius: number) =>
  [1.15, 0.85, 1.05, 0.8, 1.2, 0.9, 1.1, 0.8, 1.15, 0.88, 1, 0.82, 1.2, 0.85].map((reach, i, all): Point => {
    const angle = (2 * Math.PI * i) / all.length;
    return [radius * reach * Math.cos(angle), radius * reach * Math.sin(angle)];
  });

/** A hole with its number. Its size says nothing about its age. */
const hole = (number: string, size: number) =>
  melt(poly(jagged(size / 2), 'navy', 3), word(number, 44, { colour: 'white' })).ink('white', 6);

const cracks = (list: readonly Crack[], width: number, colour: Colour) =>
  list.map((crack) => line(crack, width, colour).plain());
const sleuth = (options: AnimalOptions) => group(animal('penguin', 200, options), magnifier(100).at(-96, -6));
const fish = animal('fish', 62);

/** A toy gun, with a cork on a string. */
const corkGun = group(
  stroke('M60 -4Q90 60 112 22', 3, 'ink').plain(),
  melt(
    fill('M-60 -10H-26L-38 48H-72Z', 'orange', 8),
    rect(130, 36, 'yellow', 14).at(0, 10),
    rect(16, 46, 'rose', 5).at(60, 10),
  ),
  rect(30, 24, 'tan', 5).turn(-30).at(116, -14),
);

export const pictures = {
  snow: placeCard('snow', { colouring: 'morning', ground: 0.36 }),
  icon: group(
    melt(
      rect(464, 464, 'ice', 10),
      stroke('M-200 130L-130 60M-190 170L-160 140M130 130L200 60M-10 -130L50 -190', 16, 'white'),
      fill(
        'M-232 -214Q-236 -250 -200 -248H200Q236 -250 232 -214Q200 -190 170 -216Q130 -196 90 -220Q30 -192 -20 -218Q-80 -198 -120 -220Q-190 -190 -232 -214Z',
        'white',
      ),
    ).ink(),
    ...cracks([...FIRST, ...LATER], 6, 'navy'),
  ).crop(480, 504),
  firstCracks: frame(480, 504, ...cracks(FIRST, 8, 'orange')),
  bt1: hole('1', 88),
  bt2: hole('2', 62),
  bt3: hole('3', 72),
  circle: markerRing(150),
  corkGun,
  ...states({
    penguinThinking: sleuth({ face: 'puzzled' }),
    penguinDoubting: sleuth({ face: 'bored' }),
    penguinCheering: sleuth({ face: 'wow' }),
    penguinPaid: group(sleuth({ face: 'happy' }), fish.turn(-90).at(0, -32)),
  }),
  fish,
  /** "The fee for my work!" */
  fee: bubble('破案费到手！', 'rightSide'),
  /** "And your evidence?" */
  doubt: bubble('证据呢？', 'rightSide'),
};
