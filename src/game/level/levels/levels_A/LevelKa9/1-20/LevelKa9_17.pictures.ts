import {
  type Art,
  banana,
  card,
  curtain,
  draw,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  place,
  quilt,
  rect,
  rod,
  shade,
  states,
} from '#draw';

/** A body with two eyes and a mouth, in the same places on the fruit and on its shadow. */
const withFace = (body: Art, eye: Art, mouth: Art) => group(body, eye.at(-27, 4), eye.at(27, 4), mouth.at(0, -46));
/** A pineapple that raises two bananas for arms: somebody has been playing with the fruit. */
const fruitBody = group(
  banana(140).turn(50).at(-96, 40),
  banana(140).turn(50).flip().at(96, 40),
  draw('🍍', 250).turn(22).at(0, 10),
);

/** The boy in bed, holding on to his quilt; `headY` is how far he dares to come out. */
const inBed = (face: 'shock' | 'happy', headY: number) =>
  group(
    person('boy', 390, { only: 'head', face }).centre().at(0, headY).ink(),
    quilt(400, 118, 'cyan').at(0, -94).ink(),
    ...[-1, 1].map((side) =>
      oval(44, 34, 'skin')
        .at(side * 110, -44)
        .ink(),
    ),
  );

export const pictures = {
  /** The bedroom. */
  bg: card(place('room', 510, 690, 0.3)),
  darkness: rect(510, 690, 'night', 28).plain().fade(0.5),
  window: melt(
    rect(320, 320, 'white', 12),
    frame(296, 296, shade(296, 296, 'dusk', 'duskLow'), draw('🌕', 90).at(96, 96)),
    rect(344, 16, 'lilac', 6).at(0, -164),
  ),
  bars: melt(rect(9, 300, 'white').at(-84, 0), rect(9, 300, 'white').at(84, 0)),
  fruit: withFace(fruitBody, draw('🥝', 50), draw('🍉', 70).turn(-45)),
  ...states({
    /** The curtain closed, and pushed aside. */
    curtain_1: curtain(390, 400, 'lilac'),
    curtain_2: curtain(70, 400, 'lilac').at(-185, 0),
  }),
  rod: rod(450),
  /** The ghost: the fruit's shadow on the curtain. */
  role_2: withFace(
    fruitBody.shape('plum').fade(0.8),
    oval(40, 46, 'lemon').plain(),
    fill('M-32 -10Q0 -2 32 -10Q26 18 0 18Q-26 18 -32 -10Z', 'lemon').plain(),
  ).scale(1.25),
  ...states({ role_1: inBed('shock', 22), role_3: inBed('happy', 70) }),
  /** The catalogue lists this exclamation mark, but the scene doesn't show it. */
  point: draw('❗', 90),
};
