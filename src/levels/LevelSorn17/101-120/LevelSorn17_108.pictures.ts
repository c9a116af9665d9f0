import { type Art, animal, blackboard, bubble, type Colour, column, draw, group, row, states, word } from '#draw';

const chalk = (text: string, colour: Colour = 'white') => word(text, 62, { colour });

/** One line of the board. The equals signs stand below each other. */
const equation = (sum: string, result: Art) =>
  group(chalk(sum).at(-100, 0), chalk('=').at(10, 0), result.centre().at(55 + result.width / 2, 0));

const SUMS = [
  [5, 2],
  [6, 4],
  [9, 2],
  [8, 5],
  [7, 3],
] as const;

const board = (result: (difference: number, sum: number, last: boolean) => Art) =>
  group(
    blackboard(490, 590),
    ...SUMS.map(([a, b], i) =>
      equation(`${a} + ${b}`, result(a - b, a + b, i === SUMS.length - 1)).at(0, 223 - 76 * i),
    ),
  );

/** A bubble for the owl, who sits on its right. */
const hoot = (content: Art) => bubble(content, 'rightSide');

export const pictures = {
  icon: board((difference, sum, last) => (last ? chalk('?', 'yellow') : chalk(`${difference}${sum}`))),
  iconExplained: board((difference, sum) => row([chalk(`${difference}`, 'pink'), chalk(`${sum}`, 'yellow')])),
  cap: draw('🎓', 96),
  ...states({
    owlSly: animal('owl', 160, { face: 'sly' }),
    owlLaughing: animal('owl', 160, { face: 'happy', open: true }),
    owlSelling: animal('owl', 160, { face: 'sly', pose: 'fly' }).at(-22, 0),
    owlAmazed: animal('owl', 160, { face: 'wow', pose: 'fly' }).at(-22, 0),
  }),
  /** "Would I ask you, if it were 10?" */
  tooEasy: hoot(word('要是10，还用问你？', 30)),
  /** "Hoo, hoo, not that!" */
  notQuite: hoot(word('咕咕，不对不对', 30)),
  /** "That makes 410, please!" */
  bill: hoot(
    column(
      [
        row([draw('🥬', 62), word('7元', 32), draw('🥕', 58), word('3元', 32)], 8),
        word('收您410元！', 40, { colour: 'red' }),
      ],
      8,
    ),
  ),
  reason: hoot(column([word('7 - 3 = 4', 38, { colour: 'rose' }), word('7 + 3 = 10', 38, { colour: 'orange' })], 6)),
};
