import {
  type Art,
  bubble,
  type Colour,
  card,
  curled,
  curtain,
  darker,
  draw,
  type Face,
  fill,
  frame,
  group,
  line,
  melt,
  oval,
  panel,
  path,
  person,
  place,
  quilt,
  rect,
  ring,
  rod,
  row,
  shade,
  states,
  stroke,
  window,
  word,
} from '#draw';

/** One arm of the whirl, in a box with the middle of the hole in its middle. */
const arm = path('M-26 -72C-24 -98 0 -110 28 -104C62 -96 88 -68 94 -36C70 -66 30 -84 -26 -72Z', 236, 236, 'purple');

/** It looks up at the stars and opens its mouth. */
const eye = group(oval(30, 34, 'white'), oval(14, 17, 'ink').at(-3, 6), oval(5, 6, 'white').at(-5, 10));

const whirl = group(
  oval(236, 236, 'plum'),
  ...[0, 72, 144, 216, 288].map((degrees) => arm.turn(degrees)),
  oval(146, 146, 'night'),
);
const hungry = group(
  whirl,
  ...[-1, 1].flatMap((side) => [eye.at(side * 26, 22), oval(20, 11, 'rose').at(side * 44, -6)]),
  oval(54, 40, 'rose').at(0, -30),
  oval(36, 17, 'blush').at(0, -40),
);
/** Round as a ball and sleepy, with the last bite still in its cheeks. */
const full = group(
  whirl.scale(1.5, 1.3),
  ...[-1, 1].flatMap((side) => [
    stroke('M-17 8Q0 -14 17 8', 8, 'white').at(side * 36, 24),
    oval(46, 36, 'rose').at(side * 62, -14),
  ]),
  stroke('M-16 0Q0 14 16 0', 7, 'white').at(0, -22),
);

const thrower = states({
  role_1: person('boy', 285, { pose: 'carry', hold: '🏀' }),
  role_2: person('boy', 285, { pose: 'lift', hold: '🏀' }),
  role_3: person('boy', 285, { pose: 'lift', face: 'strain' }),
  scored: person('boy', 285, { pose: 'lift', face: 'happy' }),
});
const upAndDown = stroke('M0 -24V24M-10 -15L0 -26L10 -15M-10 15L0 26L10 15', 7, 'red');
/** Cords from the rim down to a narrower mouth, far enough apart to see a ball between them. */
const net = group(
  ...[-2, -1, 0, 1, 2].flatMap((n) =>
    [-1, 1].map((side) => stroke(`M${n * 28} -46L${n * 19 + side * 11} 46`, 5, 'white')),
  ),
  stroke('M-50 -8Q0 6 50 -8', 5, 'white'),
);

const post = rect(22, 90, 'wood', 8);

const fence = (posts: number, width: number) =>
  melt(
    ...[-20, 14].map((y) => rect(width, 16, 'tan', 6).at(0, y)),
    ...Array.from({ length: posts }, (_, i) => post.at((i / (posts - 1) - 0.5) * (width - 22), 0)),
  );

/** The left side of the fold, from its far corner to the near one. */
const side = melt(
  stroke('M-140 -114L-168 91M-140 -80L-168 125', 16, 'tan'),
  ...[0.25, 0.5, 0.75].map((way) => post.at(-140 - 28 * way, 100 - 205 * way)),
);

/** Something in a fleece, on four legs. */
function woolly(head: Art, leg: Colour, foot: Colour, tail: Art): Art {
  const legs = [-34, 2, 52, 88].map((x, i) =>
    melt(rect(22, 62, i % 2 ? darker(leg, 0.12) : leg, 8), rect(26, 20, foot, 8).at(0, -26)).at(x, i % 2 ? -66 : -74),
  );
  const wool = [-52, -18, 22, 64, 96].flatMap((x, i) => [
    oval(74, 70, 'white').at(x, 26 - Math.abs(i - 2) * 5),
    oval(70, 62, 'white').at(x * 0.92 + 2, -26 + Math.abs(i - 2) * 4),
  ]);
  const curl = stroke('M-12 0Q-8 12 2 8T8 -8', 5, 'lilac');
  return group(
    tail,
    melt(...legs),
    melt(...wool, curl.at(52, 8), curl.at(88, -16), curl.at(20, -20)),
    head.at(-58, 34),
  ).scale(0.78);
}
const sheepHead = (face: Face) => person('sheep', 205, { only: 'head', face }).centre();
const sheep = (face: Face) => woolly(sheepHead(face), '#EBD3BF', 'coal', oval(38, 32, 'white').at(132, 20));

/** The wolf has thought of everything but his tail. */
const tail = fill('M112 14C124 -18 152 -34 166 -22C178 -4 152 24 116 30Z', '#8F93AD', 8);
const wolfHead = (face: Face) =>
  melt(
    person('wolf', 205, { only: 'head', face }).centre(),
    ...[-30, 0, 30].map((x) => oval(46, 38, 'white').at(x, x ? 26 : 34)),
  );

const banana = (length: number): Art =>
  group(
    fill('M-46 -18C-44 -24 -36 -24 -34 -18C-20 8 14 14 38 0C44 -4 48 2 46 8C30 40 -34 36 -46 -18Z', 'yellow'),
    oval(10, 10, 'bark').at(-40, 20),
    oval(9, 9, 'bark').at(43, -4),
  ).scale(length / 92);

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

/** A pony without its head: a melon on a bunch of bananas, with grapes for a tail. */
const fruit = {
  fruit_1: melt(
    oval(164, 118, 'green'),
    ...[-2, -1, 0, 1, 2].map((n) => stroke(`M${n * 14} -50Q${n * 42} 0 ${n * 14} 50`, 8, 'teal')),
  ),
  fruit_2: group(
    ...[1, 1, -1, -1].map((way, i) =>
      banana(104)
        .turn(74)
        .scale(way, 1)
        .at(i * 28 - 42, 0),
    ),
    rect(76, 18, 'bark', 8).at(0, 50).ink(),
  ).centre(),
  fruit_3: draw('🍇', 96).turn(-20).centre(),
};
const ponyHead = (...eye: readonly Art[]) =>
  melt(
    draw('🐴', 136, { without: [6], swap: { '#1c1c1c': 'rose' } }),
    oval(20, 12, 'blush').at(-28, -12),
    oval(6, 8, 'ink').at(-58, -16),
    ...eye,
  );
/** Each part lies where the level has its place. */
const pony = group(ponyHead().at(-58, 66), fruit.fruit_1.at(5, -12), fruit.fruit_2.at(5, -88), fruit.fruit_3.at(96, 2));

export const pictures = {
  LevelKa9_3: {
    ...states({ hole: hungry, full }),
    star: draw('⭐', 90),
    moon: draw('🌕', 160).tint('lilac'),
    burp: bubble(row([word('嗝～', 44), draw('⭐', 40).ink()], 8), 'left'),
    space: card(
      frame(
        510,
        700,
        shade(510, 700, '#2C2A5C', '#57509A'),
        ...Array.from({ length: 16 }, (_, i) =>
          oval(5, 5, '#6F69B0')
            .plain()
            .at((((i * 137) % 100) - 50) * 4.8, (((i * 71) % 100) - 50) * 6.6),
        ),
      ),
    ),
  },
  LevelKa9_5: {
    ...fruit,
    ...states({
      horse_1: ponyHead(oval(12, 17, 'ink').at(-23, 16), oval(4, 5, 'white').at(-25, 20)),
      happy: ponyHead(stroke('M-32 -12Q-23 -24 -14 -12', 5, 'ink')),
    }),
    horse_2: frame(320, 290, pony.shape('meadowDeep'), word('?', 110, { colour: 'white' }).at(5, -12)),
    ...states({
      role: person('girl', 210, { face: 'worry' }),
      rider: person('girl', 210, { pose: 'cheer', face: 'happy' }),
    }),
    picnic: card(
      group(
        place('meadow', 510, 690, 0.66),
        melt(
          rect(480, 250, 'wallPink', 14),
          ...[-3, -2, -1, 0, 1, 2, 3].map((n) => rect(30, 250, 'white').at(n * 64, 0)),
        ).at(0, -200),
      ),
    ),
  },
  LevelKa9_10: {
    room: card(
      frame(
        510,
        690,
        place('room', 510, 690, 0.3),
        window(400, 270).at(0, 135),
        oval(360, 110, 'purple').at(0, -265).ink(),
        oval(290, 66, 'lilac').at(0, -252),
      ),
    ),
    sun: draw('☀️', 140),
    line: rod(490),
    curtain: curtain(236, 345, 'rose'),
    rays: fill('M-82 -130H82L170 130H-120Z', 'lemon').plain().fade(0.5),
    ...states({
      dog: person('dog', 300, { face: 'worry', pose: 'sit' }),
      /** It dreams of a bone. */
      asleep: group(curled('dog', 250).at(0, -78), bubble(draw('🦴', 84), 'left').at(10, 66).ink()),
    }),
    dark: rect(510, 690, 'night', 28).plain().fade(0.45),
  },
  LevelKa9_12: {
    hill: card(place('hills', 510, 690, 0.72)),
    sheep_2: group(
      fill('M-136 -80H136L168 120H-168Z', 'sandDeep').plain(),
      side,
      side.flip(),
      fence(8, 290).at(0, 100),
    ),
    rails: group(fence(10, 350), panel(120, 62, 'tan', 10).ink().at(0, 4), word('羊圈', 40).at(0, 5)),
    ...states({
      sheep_1: sheep('smile'),
      safe: sheep('happy'),
    }),
    ...states({
      wolf: woolly(sheepHead('shy'), '#EBD3BF', 'coal', tail),
      caught: woolly(wolfHead('worry'), '#8F93AD', '#6E728E', tail),
      wolf_2: woolly(wolfHead('cry'), '#8F93AD', '#6E728E', tail),
    }),
  },
  LevelKa9_15: {
    ...thrower,
    ball: draw('🏀', 84),
    /** The far half of the rim, and the near one with its net. */
    ball_box_1: ring(136, 34, 10, 'orange'),
    ball_box_2: group(
      rect(190, 130, 'white', 14),
      ring(190, 130, 9, 'red', 14),
      ring(76, 56, 7, 'red', 4).at(0, -14),
      ...[-1, 1].map((side) => upAndDown.at(side * 65, 8)),
    ),
    ball_box_3: group(
      net.at(0, -46),
      line(
        [
          [-63, 0],
          [-44, -14],
          [44, -14],
          [63, 0],
        ],
        10,
        'orange',
        { curve: true },
      ),
    ),
    /** A slot with notches, for something that slides. */
    ball_box_4: group(
      rect(44, 580, 'stone', 10),
      rect(12, 540, 'coal', 6),
      ...Array.from({ length: 14 }, (_, i) => rect(24, 7, 'coal', 3).at(6, 247 - i * 38)),
    ),
    court: card(place('meadow', 510, 700)),
  },
  LevelKa9_17: {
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
  },
};
