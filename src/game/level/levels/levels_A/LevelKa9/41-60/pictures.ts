import {
  type Art,
  bird,
  bubble,
  button,
  type Colour,
  card,
  cloud,
  type Drawing,
  darker,
  draw,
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

const inQueue = (n: number, who: Who, height: number, waits: Look, after: Look) =>
  states({ [`role_${n}`]: person(who, height, waits), [`after_${n}`]: person(who, height, after) });

// <LevelKa9_44>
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
// </LevelKa9_44>

export const pictures = {
  LevelKa9_44: {
    savanna: card(place('hills', 510, 690, 0.36)),
    tree: group(
      stroke('M40 300Q14 130 30 -100', 42, 'bark'),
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
      stroke('M-104 -30Q-140 0 -128 46', 8, 'amber'),
      oval(20, 34, 'bark').at(-128, -56),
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
        shade(238, 406, 'wallBlue', 'sky'),
        rect(238, 70, 'navy').at(0, -168),
        draw('💡', 64).turn(180).at(0, 170),
        person('uncle', 310, { pose: 'sit', face: 'shock', hold: '🍦' }).ink().at(0, -60),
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
    role_text_1: group(panel(360, 64, 'lemon', 12).ink(), word('红烧肉只剩一份！', 38)),
    role_text_2: group(
      bubble('下一位！', 'left').ink().at(20, 202),
      person('lady', 300, { hat: 'chef', hold: '🥄', pose: 'give', extra: ['apron'] })
        .crop(230, 220, 0, 55)
        .ink(),
    ),
    counter: group(
      ...['🍲', '🥗', '🍗'].map((dish, i) =>
        draw(dish as Drawing, 64)
          .ink()
          .at(i * 170 - 170, 88),
      ),
      rect(510, 130, 'silver').ink(),
      rect(510, 22, 'smoke').at(0, 56).ink(),
    ),
    ...inQueue(1, 'uncle', 235, { face: 'happy' }, { face: 'shock' }),
    ...inQueue(2, 'boss', 235, {}, { face: 'shock' }),
    ...inQueue(3, 'woman', 235, { face: 'calm' }, { face: 'shock' }),
    ...inQueue(4, 'boy', 195, { face: 'worry' }, { face: 'happy', pose: 'lift', hold: '🍖' }),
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
        draw('🍃', 80).at(190, -150),
      ),
    ),
    ...states({ bird: crow(true), bird_2: group(crow(false), draw('🩹', 92).at(0, 12)) }),
    ...states({ words: bubble(word('你肯定会答错！', 36)), words_2: bubble(word('唔唔唔……', 36)) }),
    circle: ring(206, 146, 10, 'red').plain(),
    button: button(236, 90, 'amber'),
  },
};
