import {
  bubble,
  type Colour,
  card,
  draw,
  fill,
  group,
  melt,
  oval,
  person,
  place,
  poly,
  states,
  stroke,
  sweat,
} from '#draw';

/** A wrapped sweet. */
const sweet = (colour: Colour) =>
  melt(
    poly(
      [
        [-40, 16],
        [-40, -16],
        [0, 0],
      ],
      colour,
      5,
    ),
    poly(
      [
        [40, 16],
        [40, -16],
        [0, 0],
      ],
      colour,
      5,
    ),
    oval(46, 42, colour),
    stroke('M-8 -18Q4 0 -8 18M10 -17Q20 0 10 17', 5, 'white'),
  ).ink();

const ear = group(oval(86, 86, 'tan'), oval(50, 50, 'blush')).ink();
const eye = group(oval(36, 42, 'ink'), oval(12, 14, 'white').at(-5, 9)).plain();
const paw = group(oval(62, 46, 'blush').ink(), stroke('M-10 -20V-4M8 -20V-4', 4, 'rose').plain());

/** An eye that has been caught: wide open, and looking away. */
const caughtEye = group(
  oval(62, 68, 'white').ink(),
  oval(24, 28, 'ink').plain().at(14, 8),
  oval(8, 9, 'white').plain().at(11, 13),
);

/** A hamster whose cheeks are as wide as `cheeks`. */
const hamster = (cheeks: number, look = eye) =>
  group(
    ear.at(-112, 138),
    ear.at(112, 138),
    oval(300, 230, 'tan').ink().at(0, -130),
    melt(oval(330, 290, 'tan'), ...[-1, 1].map((side) => oval(cheeks, cheeks * 0.86, 'tan').at(side * 118, -48))).ink(),
    ...[-1, 1].map((side) =>
      oval(cheeks * 0.8, cheeks * 0.66, 'white')
        .plain()
        .at(side * 112, -52),
    ),
    oval(190, 130, 'white').plain().at(0, -66),
    look.at(-74, 38),
    look.at(74, 38),
    oval(34, 24, 'rose').ink().at(0, 2),
    paw.at(-74, -190),
    paw.at(74, -190),
  );

/** The hamster with its mouth wide open. */
const openMouthed = group(
  hamster(150, caughtEye),
  stroke('M-108 -98Q-84 -112 -58 -100M58 -100Q84 -112 108 -98', 8, 'bark').plain(),
  sweat(44).at(138, 84),
  fill('M-108 14Q0 -8 108 14Q104 130 0 134Q-104 130 -108 14Z', 'crimson').ink(),
);

export const pictures = {
  forest: card(place('forest', 510, 590, { ground: 0.3, colouring: 'autumn' })),
  ...states({
    baby1: group(hamster(210), stroke('M-24 -32Q-12 -20 0 -32Q12 -20 24 -32', 7, 'ink').plain()),
    baby2: group(
      openMouthed,
      sweet('cyan').at(-46, -44),
      sweet('lime').at(46, -44),
      sweet('yellow').at(-42, -96),
      sweet('purple').at(42, -96),
    ),
  }),
  dentist: person('doctor', 290, { face: 'happy', pose: 'give', hold: draw('🪥', 70).flip() }).flip(),
  /** "Four sweets: brush four times!" */
  fourTimes: bubble('四颗糖，刷四遍牙！', 'right'),
  /** "Don't shut it! Time for your teeth!" */
  checkUp: bubble('别闭嘴！正好看牙！', 'right'),
  noSweets: bubble('唔…一颗也没有', 'left'),
  lookHands: bubble('唔唔！不对！', 'left'),
  tickled: bubble('唔唔！痒痒！', 'left'),
  /** "Count them, but don't take any!" */
  mine: bubble('只许数，不许拿！', 'left'),
  oops: bubble('啊——露馅了', 'left'),
};
