import {
  type Art,
  bird,
  bubble,
  button,
  type Colour,
  card,
  cloud,
  darker,
  draw,
  fill,
  frame,
  group,
  type Look,
  lighter,
  line,
  melt,
  oval,
  panel,
  person,
  place,
  rect,
  ring,
  shade,
  states,
  stroke,
  type Who,
  window,
  word,
} from '#draw';

/** It sits on a branch, with a beak that is hard to overlook. */
const crow = (calls: boolean) => bird(330, { colour: '#4B4760', belly: '#726D8C', beakSize: [1.9, 1.9], calls });

const spines: readonly Colour[] = ['navy', 'leaf', 'plum', 'tan', 'teal', 'purple', 'stone'];

/** Books side by side, no two neighbours alike; their feet stand on 0. */
function books(count: number, first: number): Art {
  const all = Array.from({ length: count }, (_, i) => {
    const height = 94 + ((i * 5 + first) % 4) * 8;
    const colour = spines[(i * 3 + first) % spines.length] as Colour;
    return group(rect(30, height, colour, 4), rect(30, 7, lighter(colour, 0.4)).at(0, height / 2 - 18)).at(
      i * 32,
      height / 2,
    );
  });
  return group(...all);
}

/** The middle shelf has room for the book that is a thing of its own. */
const bookcase = melt(
  rect(290, 470, 'wood', 10),
  ...[150, 0, -150].map((y) => rect(262, 132, darker('bark', 0.35)).at(0, y)),
  books(8, 1).at(-112, 84),
  books(4, 4).at(-112, -66),
  books(1, 2).at(112, -66),
  books(8, 0).at(-112, -216),
);

/** No daylight comes in here. */
const brickWall = group(
  rect(238, 406, '#3E2C3C'),
  ...Array.from({ length: 56 }, (_, i) => {
    const [row, column] = [Math.floor(i / 4), i % 4];
    const colour = (column * 5 + row * 3) % 4 ? '#7A4A4C' : '#8A5853';
    return rect(68, 26, colour, 4).at(column * 74 - 130 + (row % 2) * 37, 190 - row * 32);
  }),
).plain();

const inQueue = (n: number, who: Who, height: number, waits: Look, after: Look, ...gets: readonly Art[]) =>
  states({ [`role_${n}`]: person(who, height, waits), [`after_${n}`]: group(person(who, height, after), ...gets) });

/** 红烧肉: cubes of braised pork, still steaming. */
const pork = group(
  ...[-24, 0, 24].map((x) => stroke(`M${x} 40q-8 -9 0 -18t0 -18`, 5, 'silver').at(0, 84).plain()),
  melt(
    ...[
      [-27, 22],
      [0, 24],
      [27, 22],
      [-14, 38],
      [14, 38],
    ].flatMap(([x = 0, y = 0]) => [rect(28, 24, '#B5402A', 6).at(x, y), rect(28, 8, '#F0A27A', 4).at(x, y + 8)]),
    fill('M-52 -14H52Q46 26 20 30H-20Q-46 26 -52 -14Z', 'blue'),
    rect(104, 9, 'white', 4).at(0, 10),
  ).ink(),
);

const server = (words: string, ...carries: readonly Art[]) =>
  group(
    bubble(words, 'left').ink().at(20, 202),
    person('lady', 300, { hat: 'chef', pose: 'give', extra: ['apron'] })
      .crop(230, 220, 0, 55)
      .ink(),
    ...carries,
  );
const sign = (words: string) => group(panel(360, 64, 'lemon', 12).ink(), word(words, 38));

const spots = (colour: Colour, at: readonly (readonly [x: number, y: number, size: number])[]) =>
  at.map(([x, y, size]) => oval(size, size * 0.86, colour).at(x, y));

/** Its neck, drawn apart from it, can be pulled out. */
const giraffe = (full: boolean) =>
  melt(
    ...[-36, -2].flatMap((x) => [stroke(`M${x} -30V-58`, 8, 'amber'), oval(17, 15, 'bark').at(x, 60)]),
    oval(48, 25, 'amber').turn(28).at(-54, 26),
    oval(30, 13, 'blush').turn(28).at(-52, 26),
    oval(88, 82, 'amber').at(-10, 4),
    oval(84, 58, '#FFE3A8').at(34, -14),
    oval(6, 9, 'bark').at(60, -2),
    oval(22, 13, 'blush').at(2, -14),
    ...(full
      ? [stroke('M-12 -14Q0 -28 12 -14M26 22Q46 36 66 20', 5, 'ink'), draw('🌿', 60).flip().turn(60).at(86, -18)]
      : [
          oval(15, 20, 'ink').at(2, 16),
          oval(5, 6, 'white').at(0, 20),
          stroke('M30 28Q46 18 62 26', 5, 'ink'),
          draw('💧', 22).at(74, -38),
        ]),
  ).scale(1.2);

/** The neighbour's room, seen through the frame of a house without its wall. */
const neighbour = (lit: boolean) => {
  const [posts, floor]: [Colour, Colour] = lit ? ['wood', 'floor'] : ['plum', 'dusk'];
  return card(
    frame(
      510,
      690,
      shade(510, 690, 'lemon', 'wall'),
      rect(442, 170, 'sandDeep').plain().at(0, -205),
      stroke('M-80 -310V-270', 5, 'ink').plain(),
      draw('💡', 90).turn(180).at(-80, 236),
      person('uncle', 300, { face: lit ? 'shock' : 'happy', pose: 'give', hold: '🍜' }).at(64, 10),
      ...(lit ? [bubble('我的墙呢？', 'middle').at(64, 216)] : []),
      ...[-238, 238].map((x) => rect(34, 690, posts).plain().at(x, 0)),
      rect(510, 40, posts).plain().at(0, 325),
      rect(510, 65, floor).plain().at(0, -313),
    ),
  );
};

/** Light falls through a small hole, and over the top. It has a handle, like a shutter. */
const wall = melt(
  rect(446, 640, '#4B4784'),
  ...Array.from({ length: 66 }, (_, i) => {
    const [row, column] = [Math.floor(i / 6), i % 6];
    const colour = (column * 5 + row * 3) % 4 ? '#5F5A9C' : '#6D67AB';
    return rect(86, 50, colour, 8).at(column * 94 - 258 + (row % 2) * 47, 291 - row * 58);
  }),
  oval(64, 64, 'amber').plain().fade(0.22).at(-117, 175),
  oval(22, 22, 'lemon').at(-117, 175),
  group(stroke('M-54 0V30H54V0', 16, 'gold'), ...[-54, 54].map((x) => oval(34, 34, 'amber').at(x, 0)))
    .ink()
    .at(90, 262),
  stroke('M70 -190L90 -172L110 -190M70 -162L90 -144L110 -162', 7, '#8F89C9'),
  rect(446, 22, 'amber').fade(0.22).at(0, 309),
)
  .crop(446, 640)
  .plain();

export const pictures = {
  LevelKa9_44: {
    savanna: card(place('hills', 510, 690, 0.36)),
    tree: group(
      fill(
        'M10 -100C4 60 6 170 14 230Q10 276 -22 304Q8 294 36 306Q62 292 92 302Q58 270 52 220C46 140 46 40 52 -100Z',
        'bark',
        6,
      ),
      cloud(270, 'leaf').at(30, 130).ink(),
      ...[-50, 20, 90].map((x) =>
        oval(30, 12, 'lime')
          .at(x, 130 + x * 0.2)
          .plain(),
      ),
    ),
    ...states({ giraffe_1: giraffe(false), full: giraffe(true) }),
    giraffe_2: melt(
      rect(60, 279, 'amber', 10),
      ...spots('#D98A35', [
        [-10, 100, 28],
        [14, 60, 26],
        [-12, 20, 28],
        [12, -20, 26],
        [-12, -64, 28],
        [12, -104, 26],
      ]),
    ),
    giraffe_3: melt(
      stroke('M-100 -30Q-130 0 -118 46', 8, 'amber'),
      oval(20, 34, 'bark').at(-118, -56),
      ...[-78, -44, 44, 78].flatMap((x) => [
        rect(28, 150, 'amber', 10).at(x, -70),
        rect(30, 22, 'bark', 8).at(x, -136),
      ]),
      rect(224, 122, 'amber', 58),
      oval(84, 90, 'amber').at(66, 34),
      ...spots('#D98A35', [
        [-70, 16, 34],
        [-30, 28, 30],
        [-48, -22, 30],
        [4, -10, 36],
        [40, 28, 30],
        [70, -20, 32],
      ]),
    ),
  },
  LevelKa9_49: {
    ...states({ bg: neighbour(false), light: neighbour(true) }),
    wall,
    ...states({
      role: person('boy', 300, { face: 'worry', pose: 'carry' }),
      reads: person('boy', 300, { face: 'happy', pose: 'carry' }),
    }),
    desk: group(
      melt(rect(380, 105, 'wood', 6), rect(410, 26, 'tan', 8).at(0, 52)).ink(),
      draw('📖', 150).scale(1, 0.55).at(-95, 83),
    ),
    candle: group(
      melt(oval(96, 26, 'gold').at(0, -22), rect(44, 34, 'paper', 10), stroke('M0 -14V-28', 5, 'ink')).ink(),
      stroke('M0 -38Q-14 -52 0 -64T2 -92', 6, 'silver').plain(),
    ),
  },
  LevelKa9_52: {
    back_room_bg: card(
      frame(
        510,
        690,
        place('room', 510, 690, 0.3),
        ...[0, 1, 2].map((i) =>
          draw('👣', 44)
            .turn(60)
            .shape('floorDeep')
            .plain()
            .at(i * 58 - 30, i * 36 - 310),
        ),
      ),
    ),
    back_room_1: bookcase,
    back_room_2: group(
      rect(262, 430, 'night', 8),
      frame(
        238,
        406,
        brickWall,
        rect(238, 50, 'bark').plain().at(0, -178),
        oval(200, 200, 'lemon').plain().fade(0.25).at(0, 155),
        draw('💡', 72).turn(180).ink().at(0, 164),
        person('uncle', 310, { pose: 'sit', face: 'shock' }).ink().at(0, -60),
        draw('🍦', 96).turn(-12).ink().at(62, -88),
      ),
    ),
    book: melt(
      rect(78, 122, 'red', 6),
      ...[-48, 48].map((y) => rect(78, 8, 'lemon').at(0, y)),
      word('不是\n开关', 32, { colour: 'white', weight: 1 }),
    ),
    ...states({
      role: person('woman', 310, { pose: 'hips', face: 'worry' }),
      found: person('woman', 310, { pose: 'point', face: 'happy' }),
    }),
  },
  LevelKa9_53: {
    bg: card(frame(510, 690, place('room', 510, 690, 0.36), window(170, 190).at(0, 190))),
    ...states({ role_text_1: sign('红烧肉只剩一份！'), sold_out: sign('红烧肉卖光啦！') }),
    ...states({ role_text_2: server('端给谁呢？', pork.at(104, -14)), serves: server('最后一份！') }),
    counter: frame(
      510,
      244,
      draw('🥗', 64).ink().at(-216, 88),
      draw('🍗', 64).ink().at(216, 88),
      rect(530, 130, 'silver').ink(),
      rect(530, 22, 'smoke').at(0, 56).ink(),
    ),
    ...inQueue(1, 'uncle', 235, { face: 'happy' }, { face: 'shock' }),
    ...inQueue(2, 'boss', 235, {}, { face: 'shock' }),
    ...inQueue(3, 'woman', 235, { face: 'calm' }, { face: 'shock' }),
    ...inQueue(4, 'boy', 195, { face: 'worry' }, { face: 'happy', pose: 'carry' }, pork.scale(0.8).at(0, -66)),
  },
  LevelKa9_56: {
    sky: card(
      frame(
        510,
        590,
        place('hills', 510, 590, 0.2),
        line(
          [
            [-260, -215],
            [-60, -235],
            [150, -205],
            [270, -170],
          ],
          30,
          'bark',
          { curve: true },
        ),
        draw('🌿', 96).at(196, -146),
      ),
    ),
    ...states({ bird: crow(true), bird_2: crow(false) }),
    ...states({ words: bubble(word('你肯定会答错！', 36)), words_2: bubble(word('唔唔唔……', 36)) }),
    /** A plaster for a beak. */
    circle: group(
      oval(136, 122, 'pink'),
      ring(118, 104, 4, 'white'),
      word('嘘', 66, { colour: 'white', weight: 1 }),
    ).turn(-8),
    button: button(236, 90, 'amber'),
  },
};
