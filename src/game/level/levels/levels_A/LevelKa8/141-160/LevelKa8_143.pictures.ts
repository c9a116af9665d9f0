import { type Art, blackboard, card, draw, frame, group, person, rect, word } from '#draw';

/** The portrait of the professor, the cleverest head of the school. Look for its hair. */
const professor = (face: 'smile' | 'wink') =>
  group(
    rect(136, 168, 'gold', 8).ink(),
    frame(
      112,
      114,
      rect(112, 114, 'sea'),
      person('grandpa', 260, { hair: 'none', face }).ink().pin('head', [0, -8]),
    ).at(0, 15),
    word('教授', 32).at(0, -62),
  );

/** The whole card: the man without his hair, the sum on the blackboard, and his idol the professor. */
const man = (sum: string, face: 'worry' | 'sly', idol: 'smile' | 'wink', ...more: readonly Art[]) =>
  card(
    frame(
      510,
      690,
      rect(510, 690, 'wallGreen').plain(),
      blackboard(320, 150).ink().at(-77, 245),
      rect(320, 14, 'tan', 4).ink().at(-77, 176),
      rect(46, 14, 'white', 5).ink().at(-10, 189),
      word(sum, 76, { colour: 'white' }).at(-77, 250),
      professor(idol).at(167, 240),
      person('man', 836, { hair: 'none', face }).pin('head', [0, -24]),
      ...more,
    ),
  );

export const pictures = {
  role: man('1+1=？', 'worry', 'smile'),
  manClever: man('1+1=2！', 'sly', 'wink', draw('✨', 110).at(100, 120).plain()),
  hair: person('man', 836, { only: 'hair' }),
};
