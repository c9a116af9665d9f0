import {
  type Art,
  animal,
  banknote,
  bottle,
  bubble,
  card,
  column,
  group,
  melt,
  type PersonOptions,
  panel,
  person,
  place,
  rect,
  row,
  states,
  steps,
  stroke,
  word,
} from '#draw';

const soda = (height: number, level = 0.85) => bottle(height, { level, liquid: 'orange' });
const emptyRow = row(
  steps(0, 7).map(() => soda(72, 0.05)),
  2,
);
const rule = (left: Art, right: Art) => row([left, word('＝', 34), right], 14);
const rabbit = (options: PersonOptions) => person('rabbit', 262, options);

export const pictures = {
  beach: card(place('beach', 510, 564, 0.4)),
  /** The prices: a bottle for 2 yuan, for 4 caps, or for 2 empties. */
  form: group(
    panel(290, 184, 'lemon').ink(),
    column(
      [rule(word('2元', 36), soda(44)), rule(word('4个瓶盖', 32), soda(44)), rule(word('2个空瓶', 32), soda(44))],
      4,
    ).centre(),
  ),
  machine: group(
    melt(rect(200, 330, 'blue', 20), rect(164, 180, 'ice', 12).at(0, 32), rect(120, 46, 'navy', 10).at(0, -110)).ink(),
    ...[-50, 0, 50].map((x) => soda(76).at(x, 76)),
    ...[-50, 0].map((x) => soda(76).at(x, -10)),
    word('汽水', 38, { colour: 'white' }).at(0, 150 - 6),
  ),
  bottle: soda(76),
  /** All the money there is. */
  money: banknote(104, 10),
  ...states({
    rabbit: rabbit({ face: 'hot' }),
    rabbitDry: rabbit({ face: 'sad', pose: 'shrug' }),
    rabbitFull: rabbit({ face: 'wow', pose: 'cheer', extra: ['belly'], hold: soda(80, 0.2) }).hovering(),
  }),
  ...states({
    mouse: animal('mouse', 78, { pose: 'sit', face: 'bored' }),
    /** With the empties that the rabbit has left. */
    mouseCollecting: group(
      ...[-34, 0, 34].map((x) => soda(64, 0.05).at(x - 4, 64)),
      animal('mouse', 78, { pose: 'sit', face: 'sly' }),
    ),
    /** With the full bottle that it got for them. */
    mouseDrinking: group(animal('mouse', 78, { pose: 'sit', face: 'yum' }).ink(), soda(84).at(-44, 6)),
    mouseSelling: group(
      stroke('M62 -5Q66 -90 -43 -138', 5, 'crimson').plain(),
      animal('mouse', 96, { pose: 'sit', face: 'sly' }).at(-4, 9),
    ),
    /** With a string that leads from its tail up to the rabbit's foot. */
    mouseProud: group(
      stroke('M54 3Q60 -70 -43 -138', 5, 'crimson').plain(),
      animal('mouse', 78, { pose: 'sit', face: 'happy' }),
    ),
  }),
  /** The mouse: "A balloon, 20 yuan!" */
  forSale: bubble('卖气球，\n20元！', 'topRight'),
  /** 14 of them; the rabbit holds the fifteenth bottle. */
  empties: group(emptyRow.at(0, 34), emptyRow),
  /** "Do the sum before you buy!" */
  advice: bubble('先算好再买！', 'right'),
  /** The mouse: "You don't want the empties? They're mine!" */
  tooFew: bubble('空瓶不要？归我啦！', 'right'),
  /** The mouse: "Got another bottle for them. Delicious!" */
  traded: bubble('又换来一瓶，真香！', 'right'),
  /** "Where would so many come from?" */
  tooMany: bubble('哪来这么多瓶呀！', 'right'),
  /** "Burp! I'm taking off!" */
  burp: bubble('嗝～飘起来啦！', 'right'),
};
