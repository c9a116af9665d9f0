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
const biter = animal('shark', 160, { face: 'strain' });

export const pictures = {
  text1: word('让宝箱里开出', 44).pad(4, 16),
  /** "A chest has opened on gold coins!" */
  solved: word('宝箱里开出了金币！', 44).pad(4, 16),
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
    sharkBiting: group(biter, coin(58).at(...biter.spot('mouth'))),
    /** One of his front teeth is missing. */
    sharkGappy: group(
      loser.ink(),
      group(
        fill('M-34 -16H34Q34 24 0 26Q-34 24 -34 -16Z', 'crimson').ink(),
        ...[-23, 23].map((x) => rect(19, 19, 'white', 3).ink('ink', 2).at(x, 7)),
      ).at(...loser.spot('mouth')),
    ),
  }),
  /** "Ouch! It's real gold!" */
  realGold: bubble('哎哟！是真金！', 'middle'),
  bubbles: bubbles(110),
  gleam: sparkles(100),
};
