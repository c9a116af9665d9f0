import { type Art, animal, badge, bigFace, bubble, type Colour, group, lighter, melt, rect, states, word } from '#draw';

const tablet = (colour: Colour, ...content: readonly Art[]) =>
  group(melt(rect(150, 226, colour, 18), rect(136, 212, lighter(colour, 0.85), 12)).ink(), ...content);

/** The words leave room for the numerals on their left. */
const term = (text: string, colour: Colour) => tablet(colour, word([...text].join('\n'), 64).at(8, 0));

/** The looks of a tablet once it shows somebody of that age: without the years, and with them. */
const aged = (key: string, text: string, years: number, colour: Colour, face: Art) => {
  const side = (...more: readonly Art[]) =>
    tablet(colour, face.fit({ width: 88, height: 96 }).centre().at(21, 44), word(text, 38).at(14, -32), ...more);
  return { [`${key}Shown`]: side(), [`${key}Told`]: side(word(`${years}岁`, 38, { colour: 'crimson' }).at(14, -76)) };
};

const numeral = (text: string) => badge(36, text, { colour: 'red', writing: 'white' });

export const pictures = {
  age1: term('不惑', 'blue'),
  age2: term('古稀', 'green'),
  age3: term('花甲', 'pink'),
  age4: term('而立', 'purple'),
  age5: term('豆蔻', 'amber'),
  ...aged('age1', '不惑', 40, 'blue', bigFace('dad', 90, { face: 'smug' })),
  ...aged('age2', '古稀', 70, 'green', bigFace('grandpa', 90, { face: 'happy' })),
  ...aged('age3', '花甲', 60, 'pink', bigFace('grandma', 90, { face: 'wink' })),
  ...aged('age4', '而立', 30, 'purple', bigFace('clerk', 90)),
  ...aged('age5', '豆蔻', 13, 'amber', bigFace('girl', 90, { face: 'happy' })),
  number_1: numeral('1'),
  number_2: numeral('2'),
  number_3: numeral('3'),
  number_4: numeral('4'),
  number_5: numeral('5'),
  ...states({
    tortoise: animal('tortoise', 150, { face: 'calm' }),
    tortoiseHiding: animal('tortoise', 150, { pose: 'hide', face: 'worry' }),
    tortoiseLaughing: animal('tortoise', 150, { face: 'happy' }),
  }),
  mother: animal('tortoise', 155, { face: 'love' }).flip(),
  /** "Growing younger, are we?" */
  backwards: bubble('怎么还越活越小了？', 'right'),
  /** "Little children, all of them. I'm 800." */
  boast: bubble('都是小朋友，我八百岁', 'right'),
  /** "Baby, come home for supper!" */
  supper: bubble('宝宝，回家吃饭啦！', 'right'),
};
