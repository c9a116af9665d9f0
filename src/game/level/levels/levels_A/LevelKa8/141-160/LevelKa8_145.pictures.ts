import { type Colour, darker, draw, fill, frame, group, lighter, melt, oval, person, rect, shade, states } from '#draw';

/** A torch that points to the right. */
const torch = (colour: Colour) =>
  melt(
    rect(110, 44, colour, 12).at(-25, 0),
    ...[-66, -52, -38].map((x) => rect(6, 44, darker(colour)).at(x, 0)),
    rect(28, 12, lighter(colour), 6).at(0, 12),
    fill('M24 -22L58 -42V42L24 22Z', darker(colour), 6),
    oval(20, 88, 'lemon').at(60, 0),
  );

/** A torch's beam, which starts at the lamp and fades away in three steps. */
const beam = (length: number) =>
  group(
    ...[1, 0.8, 0.6].map((share) => {
      const [far, end] = [length * share, 38 + length * share * 0.16];
      return fill(`M0 -36L${far} ${-end}Q${far + end * 0.4} 0 ${far} ${end}L0 36Z`, 'lemon')
        .plain()
        .fade(0.3);
    }),
  );

/** A store-room at night, with shelves that go on and on. */
const storeRoom = frame(
  852,
  690,
  shade(852, 690, '#2A2750', '#3F3B70').plain(),
  ...[145, -35].map((y) => rect(860, 20, '#6B4A5C').at(0, y)),
  rect(860, 130, '#4C3F63').at(0, -290),
  ...[-1, 1].map((side) =>
    rect(852, 4, 'ink')
      .plain()
      .at(0, side * 343),
  ),
);

export const pictures = {
  storeRoom,
  torch_1: torch('green'),
  torch_2: torch('blue'),
  torch_3: torch('red'),
  shortBeam: beam(50),
  mediumBeam: beam(110),
  longBeam: beam(230),
  teddy: draw('🧸', 90),
  ball: draw('🏀', 80),
  box: draw('📦', 120),
  vase: draw('🏺', 120),
  ...states({
    thiefSneaking: person('thief', 200, { pose: 'walk' }),
    thiefCaught: person('thief', 200, { pose: 'lift', face: 'shock' }),
  }),
};
