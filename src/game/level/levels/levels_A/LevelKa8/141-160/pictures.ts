import {
  type Art,
  blackboard,
  type Colour,
  card,
  darker,
  draw,
  fill,
  frame,
  lighter,
  melt,
  oval,
  person,
  poly,
  rect,
  shade,
  states,
  word,
} from '#draw';

/** At the blackboard, from the chest up. */
const man = (sum: string, face: 'worry' | 'sly', ...more: readonly Art[]) =>
  card(
    frame(
      510,
      690,
      rect(510, 690, 'wallGreen').plain(),
      blackboard(460, 150).at(0, 250),
      word(sum, 76, { colour: 'white' }).at(0, 252),
      person('man', 700, { hair: 'none', face }).at(0, -180),
      ...more,
    ),
  );

const torch = (colour: Colour) =>
  melt(
    rect(110, 44, colour, 12).at(-25, 0),
    ...[-66, -52, -38].map((x) => rect(6, 44, darker(colour)).at(x, 0)),
    rect(28, 12, lighter(colour), 6).at(0, 12),
    fill('M24 -22L58 -42V42L24 22Z', darker(colour), 6),
    oval(20, 88, 'lemon').at(60, 0),
  );

/** What it shines on ends the light. */
const beam = (length: number, end: number) =>
  melt(
    poly(
      [
        [0, 36],
        [length, end],
        [length, -end],
        [0, -36],
      ],
      'lemon',
    ),
    oval(end * 0.5, end * 2, 'lemon').at(length, 0),
  )
    .plain()
    .fade(0.7);

/** A store-room at night, with shelves that go on and on. */
const store = frame(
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
  LevelKa8_143: {
    role: man('1+1=？', 'worry'),
    role_2: man('1+1=2！', 'sly', draw('✨', 110).at(100, 120).plain()),
    hair: person('man', 700, { only: 'hair' }),
  },
  LevelKa8_145: {
    night: store,
    torch_1: torch('green'),
    torch_2: torch('blue'),
    torch_3: torch('red'),
    beam_1: beam(70, 44),
    beam_2: beam(150, 55),
    beam_3: beam(230, 75),
    bear: draw('🧸', 90),
    ball: draw('🏀', 80),
    box: draw('📦', 120),
    vase: draw('🏺', 120),
    ...states({
      thief: person('thief', 200, { pose: 'walk' }),
      thief_2: person('thief', 200, { pose: 'lift', face: 'shock' }),
    }),
  },
};
