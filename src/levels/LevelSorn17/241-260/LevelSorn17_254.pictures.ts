import { animal, bubble, card, draw, group, melt, panel, place, rect, states, word } from '#draw';

/** The length of one 寸 on the ruler. Ten of them make one 尺. */
const INCH = 40;
const mark = (inches: number) => (inches - 5) * INCH;

const flag = (text: string) =>
  group(
    rect(8, 150, 'wood', 4).at(0, 75).ink(),
    panel(84, 84, 'white', 14).at(0, 185),
    word(text, 58, { colour: 'crimson' }).at(0, 187),
  );

export const pictures = {
  table: card(place('tableTop', 510, 590, { colouring: 'blue', ground: 0.42 })),
  icon: group(
    flag('得').at(mark(1), 50),
    flag('进').at(mark(10), 50),
    melt(
      rect(470, 110, 'yellow', 10),
      ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((inches) =>
        rect(4, inches % 5 ? 24 : 38, 'ink').at(mark(inches), inches % 5 ? 43 : 36),
      ),
    ).ink(),
    word('1寸', 38).at(mark(1), -14),
    word('1尺', 38).at(mark(10) - 8, -14),
  ),
  crumb: draw('🧀', 44),
  cheese: draw('🧀', 110),
  ...states({
    mouse: animal('mouse', 120, { face: 'sly' }).flip(),
    mousePuzzled: animal('mouse', 120, { face: 'puzzled' }).flip(),
    mouseFeasting: animal('mouse', 120, { face: 'love' }).flip(),
  }),
  /** "Can I eat the ruler too?" */
  stillHungry: bubble('尺子能吃吗？', 'middle'),
  /** "First this piece, then that one!" */
  greed: bubble('吃了这块，\n还要那块！', 'left'),
  idiom: group(panel(330, 96), word('得寸进尺', 64, { colour: 'crimson' })),
};
