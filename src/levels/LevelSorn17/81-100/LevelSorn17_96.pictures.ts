import {
  type Art,
  animal,
  bubble,
  bubbles,
  chest,
  coin,
  draw,
  fill,
  group,
  placeCard,
  rect,
  sparkles,
  states,
  word,
} from '#draw';

const holding = (content: Art) => chest(200, { open: true, content });

const loser = animal('shark', 160, { face: 'cry' });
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
    boxTooth: holding(draw('🦷', 100)),
    boxDuck: holding(animal('duck', 88, { colour: 'yellow', face: 'shock', pose: 'sit' })),
  }),
  ...states({
    shark: animal('shark', 160, { face: 'smile' }),
    sharkDisgusted: animal('shark', 160, { face: 'dizzy' }),
    sharkRich: animal('shark', 160, { face: 'wow', open: true }),
    sharkTasting: group(taster, coin(58).at(...taster.spot('mouth'))),
    /** One of his front teeth is missing. */
    sharkGappy: group(
      loser.ink(),
      group(
        fill('M-34 -16H34Q34 24 0 26Q-34 24 -34 -16Z', 'crimson').ink(),
        ...[-23, 23].map((x) => rect(19, 19, 'white', 3).ink('ink', 2).at(x, 7)),
      ).at(...loser.spot('mouth')),
    ),
  }),
  /** "They're made of chocolate!" */
  chocolate: bubble('是巧克力做的！', 'middle'),
  /** "Ouch, my tooth!" */
  myTooth: bubble('哎哟，我的牙！', 'middle'),
  bubbles: bubbles(110),
  gleam: sparkles(100),
};
