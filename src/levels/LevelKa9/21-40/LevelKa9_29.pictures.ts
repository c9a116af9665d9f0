/*
 * Draws the snow, the lamb, the wolf and the bubbles; the level swaps each animal's faces and
 * poses by key, and adds a copy of the powder for each footprint it wipes.
 */
import {
  type AnimalOptions,
  animal,
  bubble,
  bush,
  cloud,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

/**
 * One size serves all his states. The level's touch outline for him, from -150 to 150 in height,
 * is in fixed units and does not follow a change of the 270.
 */
const wolf = (options: PersonOptions) => person('wolf', 270, options);
const lamb = (options: AnimalOptions) => animal('lamb', 135, options);
/**
 * The two toes are 15 wide and centred 18 apart, which leaves a cleft of about 3 between them.
 */
const hoof = group(oval(15, 36, '#8FA8C8').turn(-6).at(-9, 0), oval(15, 36, '#8FA8C8').turn(6).at(9, 0)).plain();

/**
 * In the woolly cloud the ears at x -106 and -42 lie 32 to either side of the head at -74, so they
 * have to move with it.
 */
export const pictures = {
  bg: placeCard('snow', 0.62),
  ...states({
    lamb: lamb({ face: 'worry' }),
    lambFound: lamb({ face: 'shock' }),
    lambGiggling: lamb({ face: 'happy' }),
  }),
  bush: bush(200, { leaves: '#7CC4A0', fruit: 'red' }),
  foot: frame(108, 100, hoof.at(-22, -14), hoof.at(22, 14)).plain(),
  wind: stroke('M-60 0H30a16 16 0 1 0 -16 -16M-40 20H52a14 14 0 1 1 -14 14M-56 40H6', 6, 'seaDeep').plain(),
  /** What flies up where a footprint is wiped away. */
  powder: cloud(90).plain(),
  /** The wind: "No breakfast yet, I can't blow!" */
  weak: bubble('没吃早饭，吹不动！', 'middle'),
  ...states({
    woof: wolf({ face: 'sly', pose: 'sneak', hold: '🔍' }),
    wolfFinding: wolf({ face: 'happy', pose: 'point' }),
    wolfPuzzled: wolf({ face: 'puzzled', pose: 'scratch' }),
    wolfBaffled: wolf({ face: 'dizzy', pose: 'shrug' }),
    wolfStargazing: wolf({ face: 'puzzled', pose: 'salute', look: 'up' }),
  }),
  found: bubble('找到你啦！', 'right'),
  /** "Has it flown away?" */
  baffled: bubble('难道飞走了？', 'middle'),
  /** "It really has!" */
  flown: bubble('真的飞走了！', 'middle'),
  /** A cloud in the shape of the lamb. */
  woollyCloud: melt(
    ...[-44, -16, 16, 44].map((x) => stroke(`M${x} 0V62`, 16, 'white')),
    oval(34, 20, 'white').turn(20).at(-106, 28),
    oval(34, 20, 'white').turn(-20).at(-42, 28),
    oval(58, 62, 'white').at(-74, 20),
    oval(30, 30, 'white').at(84, 6),
    cloud(150),
  ),
};
