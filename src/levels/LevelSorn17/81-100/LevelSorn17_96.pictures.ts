import { type Art, animal, bubble, bubbles, chest, coin, draw, group, placeCard, sparkles, states, word } from '#draw';

const holding = (content: Art) => chest(200, { open: true, content });

const taster = animal('shark', 160, { face: 'yum' });

export const pictures = {
  text1: word('让宝箱里开出', 44).pad(4, 16),
  /** Its rim keeps it readable under water. */
  text2: word('金币', 44, { rim: 'paper' }).pad(14, 14),
  seabed: placeCard('underwater', { ground: 0.48 }),
  ...states({
    box1: chest(200),
    box2: chest(200, { open: true }),
    boxBoot: holding(draw('🥾', 96)),
    boxSock: holding(draw('🧦', 88)),
    boxDuck: holding(animal('duck', 88, { colour: 'yellow', face: 'shock', pose: 'sit' })),
  }),
  ...states({
    shark: animal('shark', 160, { face: 'smile' }),
    sharkDisgusted: animal('shark', 160, { face: 'dizzy' }),
    sharkRich: animal('shark', 160, { face: 'wow', open: true }),
    sharkTasting: group(taster, coin(58).at(...taster.spot('mouth'))),
  }),
  /** "They're made of chocolate!" */
  chocolate: bubble('是巧克力做的！', 'middle'),
  bubbles: bubbles(110),
  gleam: sparkles(100),
};
