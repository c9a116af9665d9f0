import {
  type Art,
  bubble,
  card,
  draw,
  fill,
  frame,
  group,
  melt,
  panel,
  person,
  place,
  rect,
  states,
  stroke,
  window,
  word,
} from '#draw';

/** A bowl of braised pork, still steaming. */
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

/** The cook from the apron up, with what she says and what she carries. */
const cook = (words: string, ...carries: readonly Art[]) =>
  group(
    bubble(words, 'left').ink().at(20, 202),
    person('lady', 300, { hat: 'chef', pose: 'give', extra: ['apron'] })
      .crop(230, 220, 0, 55)
      .ink(),
    ...carries,
  );
/** The sign on the counter, which tells how much pork is left. */
const sign = (words: string) => group(panel(360, 64, 'lemon', 12).ink(), word(words, 38));

export const pictures = {
  /** The canteen. */
  bg: card(frame(510, 690, place('room', 510, 690, 0.36), window(170, 190).at(0, 190))),
  ...states({ role_text_1: sign('红烧肉只剩一份！'), signSoldOut: sign('红烧肉卖光啦！') }),
  ...states({ role_text_2: cook('端给谁呢？', pork.at(104, -14)), cookServing: cook('最后一份！') }),
  counter: frame(
    510,
    244,
    draw('🥗', 64).ink().at(-216, 88),
    draw('🍗', 64).ink().at(216, 88),
    rect(530, 130, 'silver').ink(),
    rect(530, 22, 'smoke').at(0, 56).ink(),
  ),
  // The queue, from its head to its end.
  ...states({ role_1: person('uncle', 235, { face: 'happy' }), uncleShocked: person('uncle', 235, { face: 'shock' }) }),
  ...states({ role_2: person('boss', 235), bossShocked: person('boss', 235, { face: 'shock' }) }),
  ...states({ role_3: person('woman', 235, { face: 'calm' }), womanShocked: person('woman', 235, { face: 'shock' }) }),
  ...states({
    role_4: person('boy', 195, { face: 'worry' }),
    boyServed: group(person('boy', 195, { face: 'happy', pose: 'carry' }), pork.scale(0.8).at(0, -66)),
  }),
};
