import {
  type Art,
  animal,
  banana,
  bubble,
  cardShade,
  curtain,
  darker,
  draw,
  type Face,
  fill,
  frame,
  ghost,
  group,
  inBed,
  lighter,
  melt,
  moon,
  oval,
  placeCard,
  rod,
  shade,
  states,
  stroke,
  window,
} from '#draw';

/** A pear that raises two bananas for arms: somebody has been playing with the fruit. */
const figure = group(
  banana(120).turn(40).at(-104, -6),
  banana(120).turn(40).flip().at(104, -6),
  melt(
    stroke('M0 -110Q2 -130 14 -138', 9, 'bark'),
    fill(
      'M0 -116C44 -116 54 -76 60 -44C66 -16 94 10 94 56C94 104 50 118 0 118S-94 104 -94 56C-94 10 -66 -16 -60 -44C-54 -76 -44 -116 0 -116Z',
      'lime',
    ),
  ),
);
/** Two eyes and a mouth, in the same places on the fruit and on its shadow. */
const features = (eye: Art, mouth: Art) => group(eye.at(-26, 48), eye.at(26, 48), mouth.at(0, -14));
const shadow = group(
  figure.shape('plum').fade(0.75),
  features(oval(30, 40, 'lemon').plain(), oval(44, 50, 'lemon').plain()),
);

/** Dad's quilt, pulled up over his head with its white hem. */
const quiltOverHead = melt(
  fill(
    'M-196 76C-204 10 -208 -60 -192 -98C-178 -130 -150 -140 -128 -138C-96 -134 -74 -100 -62 -64Q-50 -50 -20 -54C10 -56 40 -48 60 -42S111 -54 126 -33Q136 -6 132 66L-80 76H-196Z',
    'cyan',
    4,
  ),
  fill('M-196 51Q45 63 132 51V66L-80 76H-196Z', darker('cyan', 0.14), 4),
  ...[
    [-140, 92],
    [-104, 62],
    [-150, 36],
    [-110, 4],
    [-146, -28],
    [-70, 24],
    [-72, -30],
    [-33, 6],
    [3, 28],
    [12, -33],
    [51, -3],
    [87, 15],
    [90, -33],
  ].map(([x, y]) => oval(15, 15, lighter('cyan', 0.55)).at(x!, y!)),
  stroke('M-184 64C-192 0 -196 -60 -180 -96', 25, 'white'),
);

const dad = (face: Face) => inBed('dad', 450, { face, feetOut: true });

export const pictures = {
  realGhost: ghost(190, { face: 'scared' }),
  /** The ghost: "That one out there is scary!" */
  tooScary: bubble('外面那个好吓人！', 'right'),
  bg: placeCard('room', { colouring: 'blue' }),
  darkness: cardShade('night', 0.5),
  window: window(380, 340, frame(380, 340, shade(380, 340, 'dusk', 'duskLow'), moon(84).at(120, 106))),
  fruit: group(figure.ink(), features(draw('🥝', 44).ink(), draw('🍓', 58).ink())),
  mouse: animal('mouse', 100, { pose: 'sit', face: 'happy' }),
  ...states({
    curtain_1: group(
      ...[-1, 1].map((side) =>
        curtain(216, 400, 'lilac')
          .ink()
          .at(side * 110, 0),
      ),
    ),
    curtain_2: group(...[-1, 1].map((side) => curtain(56, 400, 'lilac').at(side * 205, 0))),
  }),
  rod: rod(490),
  ...states({
    /** The ghost: the fruit's shadow on the curtain. */
    role_2: shadow,
    ghostHowling: group(shadow, bubble('呜～吱吱！').ink().at(110, 140)),
  }),
  ...states({
    role_1: dad('scared'),
    dadCrying: group(dad('cry'), bubble('别过来呀！').ink().at(-40, 150)),
    /** Head covered, feet bare: "My feet are freezing!" */
    dadHiding: group(dad('scared'), quiltOverHead.ink(), bubble('脚好冷！', 'right').ink().at(70, 130)),
    /** Feet covered, eyes open: "But it still looks at me!" */
    dadCosy: group(inBed('dad', 450, { face: 'scared' }), bubble('可它还盯着我呢！').ink().at(-20, 150)),
    role_3: dad('happy'),
  }),
  /** The catalogue lists this exclamation mark, but the scene doesn't show it. */
  point: draw('❗', 90),
};
