import {
  animal,
  bubble,
  cardLayer,
  type Face,
  fill,
  line,
  melt,
  oval,
  type Point,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

/** A large glass with a straw, and juice of this outline in it. */
const cup = (face: Face, juice: readonly Point[]) =>
  withFace(
    melt(
      line(
        [
          [10, -40],
          [40, 135],
          [76, 150],
        ],
        13,
        'rose',
      ),
      poly(
        [
          [-80, 100],
          [80, 100],
          [60, -100],
          [-60, -100],
        ],
        'ice',
        10,
      ),
      poly(juice, 'amber', 4),
      rect(176, 16, 'white', 8).at(0, 100),
    ),
    face,
    { width: 96, at: [0, -20] },
  );

/** The juice lies level while the glass leans to the left. */
const SLOPPING: readonly Point[] = [
  [-73, 84],
  [57, -72],
  [54, -93],
  [-54, -93],
];

/** The juice while the glass leans a little: to the left, or with -1 to the right. */
const swaying = (side: 1 | -1): readonly Point[] => [
  [-67, 30 + 28 * side],
  [67, 30 - 28 * side],
  [54, -93],
  [-54, -93],
];

export const pictures = {
  sea: placeCard('sea', { ground: 0.4 }),
  wave: cardLayer(
    fill('M-260 410V370Q-130 340 -60 270L170 -4Q215 -60 260 -50V410Z', 'seaDeep').plain(),
    stroke('M-260 370Q-130 340 -60 270L170 -4Q215 -60 260 -50', 16, 'white').plain(),
    stroke('M130 200q18 -16 36 0t36 0M30 320q18 -16 36 0t36 0M160 350q18 -16 36 0t36 0', 6, 'ice').plain(),
  ),
  boat: melt(
    fill('M-200 -40H215Q190 50 120 50H-130Q-190 50 -200 -40Z', 'red', 6),
    rect(430, 22, 'white', 10).at(6, 40),
    ...[-100, 0, 100].map((x) => oval(34, 34, 'sky').at(x, -8)),
  ),
  ...states({
    cup: cup('worry', SLOPPING),
    cupSwaying: cup('worry', swaying(1)),
    cupOvershot: cup('worry', swaying(-1)),
    cupClinging: cup('strain', SLOPPING),
    /** With a penguin in it, it is full to the brim. */
    cupBrimful: cup('shock', [
      [-76, 82],
      [76, 82],
      [54, -93],
      [-54, -93],
    ]),
    cupLevel: cup('happy', [
      [-67, 30],
      [67, 30],
      [54, -93],
      [-54, -93],
    ]),
  }),
  ...states({
    penguinSeasick: animal('penguin', 140, { face: 'dizzy' }),
    penguinBathing: animal('penguin', 140, { face: 'happy' }),
    penguinCheering: animal('penguin', 140, { face: 'happy', pose: 'fly' }),
  }),
  /** "I'm stuck fast, don't pull!" */
  stuck: bubble('我粘在船上啦，别掰！', 'left'),
  /** "You can't push the sea. If we tilt, we all tilt!" */
  allTogether: bubble('大海推不动，\n要歪大家一起歪！', 'left'),
  /** "A pool!" */
  pool: bubble('哇，泳池！', 'right'),
  /** "The other way, I'm spilling!" */
  wrongWay: bubble('反啦反啦，要洒啦！', 'left'),
  /** "That's it, gently!" */
  nearly: bubble('对对对，慢慢来！', 'left'),
  /** "Too far, back a little!" */
  tooFar: bubble('过头啦，回来一点！', 'left'),
  /** "Don't lay me flat, stand me up!" */
  tooFlat: bubble('别让我躺着，竖起来！', 'left'),
};
