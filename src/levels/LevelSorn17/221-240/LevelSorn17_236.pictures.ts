/*
 * Draws a snowy window pane with three numbered bullet holes, and the penguin sleuth who looks
 * into them. The cracks are kept as lists of points around the middle of the pane, and `cracks`
 * turns them into lines twice: all of them on the window, and the first shot's alone as an
 * overlay. `jagged` gives `hole` its ragged outline, and `sleuth` is the base of each penguin
 * state.
 */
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

/**
 * The points run outwards from the shot, so cracks of one shot share their first point. A last
 * coordinate of 228 lies just inside the pane's edge at 464 / 2 = 232.
 */
type Crack = readonly Point[];

/** The cracks of the first shot. Nothing was in their way, so all run to the edge. */
const FIRST: readonly Crack[] = [
  [
    [125, -70],
    [60, -20],
    [-60, -10],
    [-150, 30],
    [-228, 20],
  ],
  [
    [125, -70],
    [150, 40],
    [140, 130],
    [170, 228],
  ],
  [
    [125, -70],
    [190, -90],
    [228, -80],
  ],
  [
    [125, -70],
    [140, -150],
    [120, -228],
  ],
  [
    [125, -70],
    [50, -130],
    [20, -228],
  ],
];
/** The cracks of the two later shots. Two of each end at cracks of the first. */
const LATER: readonly Crack[] = [
  [
    [-10, 120],
    [-30, 50],
    [-20, -13],
  ],
  [
    [-10, 120],
    [70, 100],
    [143, 105],
  ],
  [
    [-10, 120],
    [30, 180],
    [20, 228],
  ],
  [
    [-10, 120],
    [-90, 150],
    [-160, 130],
    [-228, 150],
  ],
  [
    [-130, -115],
    [-120, -50],
    [-105, 10],
  ],
  [
    [-130, -115],
    [-60, -130],
    [36, -175],
  ],
  [
    [-130, -115],
    [-180, -100],
    [-228, -130],
  ],
  [
    [-130, -115],
    [-150, -180],
    [-130, -228],
  ],
];

/**
 * Each number stretches or shrinks the radius at one corner, and the angles divide the full turn
 * by the length of the list, so corners can be added freely. With radius 44 the first corner lies
 * at 44 * 1.15 = 50.6, a little outside the nominal size.
 */
const jagged = (radius: number) =>
  [1.15, 0.85, 1.05, 0.8, 1.2, 0.9, 1.1, 0.8, 1.15, 0.88, 1, 0.82, 1.2, 0.85].map((reach, i, all): Point => {
    const angle = (2 * Math.PI * i) / all.length;
    return [radius * reach * Math.cos(angle), radius * reach * Math.sin(angle)];
  });

/** A hole with its number. Its size says nothing about its age. */
const hole = (number: string, size: number) =>
  melt(poly(jagged(size / 2), 'navy', 3), word(number, 44, { colour: 'white' })).ink('white', 6);

/**
 * A later crack stops where it meets an older one, so the two lists must be changed together. For
 * example, the end at (-20, -13) lies on the first shot's stretch from (60, -20) to (-60, -10).
 */
const cracks = (list: readonly Crack[], width: number, colour: Colour) =>
  list.map((crack) => line(crack, width, colour).plain());
const sleuth = (options: AnimalOptions) => group(animal('penguin', 200, options), magnifier(100).at(-96, -6));
/**
 * Shared by the picture `fish` and by `penguinPaid`, so that both show the same fish at the same
 * size.
 */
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

/**
 * `firstCracks` has the same 480 by 504 size as `icon`, so its lines fall on the window's own when
 * both are placed alike. At width 8 they cover the navy ones of width 6.
 */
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
