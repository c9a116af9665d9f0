import {
  animal,
  bubble,
  type Colour,
  cloud,
  darker,
  draw,
  glow,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

/** An old book with an empty label. */
const book = (cover: Colour, trim: Colour) =>
  group(
    melt(
      rect(212, 292, 'paper', 10).at(8, -6),
      rect(206, 286, cover, 12),
      rect(24, 286, darker(cover), 8).at(-90, 0),
    ).ink(),
    ...[-110, 110].map((y) => rect(158, 8, trim, 4).plain().at(14, y)),
    rect(78, 196, 'paper', 6).at(8, 0),
  );
/** A title in a column. */
const title = (text: string) => word([...text].join('\n'), 42);

const openBook = group(
  melt(rect(472, 312, 'silver', 16), rect(472, 312, 'navy', 16)).ink(),
  melt(rect(222, 290, 'paper', 10).at(-111, 0), rect(222, 290, 'paper', 10).at(111, 0)).ink(),
  rect(4, 290, 'stone').plain(),
);

const bat = animal('bat', 130, { face: 'sleep' }).turn(180);

export const pictures = {
  cave: placeCard('cave', { ground: 0.42 }),
  ...states({ bat, batStartled: animal('bat', 130, { pose: 'fly', face: 'shock' }).at(10, 0) }),
  /** The pupil. */
  ...states({
    panda: animal('panda', 230, { pose: 'sit', face: 'puzzled' }),
    pandaSneezing: animal('panda', 230, { pose: 'sit', face: 'sneeze' }),
    pandaHungry: animal('panda', 230, { pose: 'sit', face: 'yum' }),
    pandaAghast: animal('panda', 230, { pose: 'sit', face: 'shock' }),
    pandaAmazed: animal('panda', 230, { pose: 'sit', face: 'wow' }),
  }),
  /** The master of old, who appears to the pupil on a cloud. */
  girl: group(
    glow(320),
    person('heroine', 250, { pose: 'clasp', face: 'happy' }).hovering().ink(),
    cloud(190).ink().at(0, -112),
  ),
  book1: book('crimson', 'gold'),
  book2: book('navy', 'silver'),
  /** "Secrets of cooking" */
  cooking: title('炒菜秘籍'),
  /** "Secrets of kung fu" */
  kungFu: title('武功秘籍'),
  /** "Let's eat first, then practise!" */
  lunch: bubble('先吃饱，再练功！'),
  /** The manual lies open: "Lesson one: wiping dust. Mastered!" */
  lesson: group(
    openBook,
    word('第一招', 44).at(-111, 80),
    word('擦灰', 84).at(-111, -24),
    word('你已经', 48).at(111, 80),
    word('练成了', 60, { colour: 'red' }).at(111, 8),
    draw('👍', 80).at(111, -82),
  ),
  /** "Lesson two: mopping. The whole cave!" */
  secondLesson: group(
    openBook,
    word('第二招', 44).at(-111, 80),
    word('拖地', 84).at(-111, -24),
    word('整个山洞', 44, { colour: 'red' }).at(111, 80),
    draw('🧹', 150).at(111, -40),
  ),
  /** Thick dust over the title. */
  line: melt(
    rect(112, 222, 'lilac', 34),
    ...[-80, -20, 50].flatMap((y, i) => [
      oval(34, 44, 'lilac').at(-54, y),
      oval(34, 50, 'lilac').at(54, y + 24),
      oval(22, 12, '#B4A9BF').at(i * 16 - 24, y + 10),
      oval(12, 8, '#B4A9BF').at(24 - i * 18, y + 46),
    ]),
  ),
};
