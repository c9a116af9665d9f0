import {
  type Art,
  bubble,
  card,
  draw,
  fill,
  frame,
  group,
  type Look,
  melt,
  panel,
  person,
  place,
  rect,
  states,
  stroke,
  type Who,
  window,
  word,
} from '#draw';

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

export const pictures = {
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
};
