import {
  type Art,
  bird,
  bubble,
  button,
  type Colour,
  card,
  type Drawing,
  darker,
  draw,
  frame,
  group,
  type Look,
  lighter,
  line,
  melt,
  panel,
  person,
  place,
  rect,
  ring,
  shade,
  states,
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

export const pictures = {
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
