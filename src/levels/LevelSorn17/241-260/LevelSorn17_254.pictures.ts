import { type Art, animal, bubble, card, draw, fill, group, melt, panel, place, rect, states, word } from '#draw';

/** The length of one 寸 on the ruler. Ten of them make one 尺. */
const INCH = 40;
const mark = (inches: number) => (inches - 5) * INCH;

const flag = (text: string) =>
  group(
    rect(8, 150, 'wood', 4).at(0, 75).ink(),
    panel(84, 84, 'white', 14).at(0, 185),
    word(text, 58, { colour: 'crimson' }).at(0, 187),
  );

const wood = rect(470, 110, 'yellow', 10);
/** The ruler after a hearty bite out of its upper edge. */
const bitten = fill(
  'M-235 -55H52Q44 -28 62 -20Q58 8 84 8Q94 30 112 12Q138 10 134 -16Q152 -28 146 -55H235V55H-235Z',
  'yellow',
  6,
);
const ruler = (shape: Art, first: string, second: string, inches: readonly number[]) =>
  group(
    flag(first).at(mark(1), 50),
    flag(second).at(mark(10), 50),
    melt(shape, ...inches.map((inch) => rect(4, inch % 5 ? 24 : 38, 'ink').at(mark(inch), inch % 5 ? 43 : 36))).ink(),
    word('1寸', 38).at(mark(1), -14),
    word('1尺', 38).at(mark(10) - 8, -14),
  );

export const pictures = {
  table: card(place('tableTop', 510, 590, { colouring: 'blue', ground: 0.42 })),
  ...states({
    icon: ruler(wood, '？', '？', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]),
    iconHinting: ruler(wood, '得', '？', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]),
    iconSolved: ruler(wood, '得', '进', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]),
    iconGnawed: ruler(bitten, '得', '进', [0, 1, 2, 3, 4, 5, 10]),
  }),
  crumb: draw('🧀', 44),
  cheese: draw('🧀', 110),
  ...states({
    mouse: animal('mouse', 120, { face: 'sly' }).flip(),
    mouseFeasting: animal('mouse', 120, { face: 'love' }).flip(),
  }),
  /** "Can I eat the ruler too?" */
  stillHungry: bubble('尺子能吃吗？', 'middle'),
  /** "Delicious!" */
  tasty: bubble('嘎嘣脆，真香！', 'middle'),
  /** "Can I eat the question too?" */
  evenMore: bubble('题目能吃吗？', 'middle'),
  /** "One wrong guess, one bite for me!" */
  bite: bubble('猜错一次，\n我吃一口！', 'left'),
  /** "Short-sighted, me? I spotted that cheese long ago!" */
  farSighted: bubble('谁目光短浅？\n我早看见奶酪了！', 'left'),
  /** "First this piece, then that one!" */
  greed: bubble('吃了这块，\n还要那块！', 'left'),
  idiom: group(panel(330, 96), word('得寸进尺', 64, { colour: 'crimson' })),
};
