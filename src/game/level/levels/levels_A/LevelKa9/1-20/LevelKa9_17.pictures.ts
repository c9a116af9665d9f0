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

/** Slices of kiwi for eyes, a slice of melon for a mouth: somebody has been playing with the fruit. */
const fruitFace = (body: Art, slice: Art, mouth: Art) =>
  group(body, slice.at(-27, 4), slice.at(27, 4), mouth.at(0, -46));
const fruitBody = group(
  banana(140).turn(50).at(-96, 40),
  banana(140).turn(50).flip().at(96, 40),
  draw('🍍', 250).turn(22).at(0, 10),
);

/** In bed, the quilt up to the eyes; `up` looks out of it. */
const inBed = (face: 'shock' | 'happy', up: number) =>
  group(
    person('boy', 390, { only: 'head', face }).centre().at(0, up).ink(),
    quilt(400, 118, 'cyan').at(0, -94).ink(),
    ...[-1, 1].map((side) =>
      oval(44, 34, 'skin')
        .at(side * 110, -44)
        .ink(),
    ),
  );

export const pictures = {
  bg: card(place('room', 510, 690, 0.3)),
  mask: rect(510, 690, 'night', 28).plain().fade(0.5),
  window: melt(
    rect(320, 320, 'white', 12),
    frame(296, 296, shade(296, 296, 'dusk', 'duskLow'), draw('🌕', 90).at(96, 96)),
    rect(344, 16, 'lilac', 6).at(0, -164),
  ),
  bars: melt(rect(9, 300, 'white').at(-84, 0), rect(9, 300, 'white').at(84, 0)),
  fruit: fruitFace(fruitBody, draw('🥝', 50), draw('🍉', 70).turn(-45)),
  ...states({
    curtain_1: curtain(390, 400, 'lilac'),
    curtain_2: curtain(70, 400, 'lilac').at(-185, 0),
  }),
  rod: rod(450),
  role_2: fruitFace(
    fruitBody.shape('plum').fade(0.8),
    oval(40, 46, 'lemon').plain(),
    fill('M-32 -10Q0 -2 32 -10Q26 18 0 18Q-26 18 -32 -10Z', 'lemon').plain(),
  ).scale(1.25),
  ...states({ role_1: inBed('shock', 22), role_3: inBed('happy', 70) }),
  point: draw('❗', 90),
};
