/*
 * Draws the exponent puzzle: the board, three digits that can each grow a face, the owl and its
 * remarks. A plain digit and its living version share one drawing, so swapping them leaves the
 * digit in place.
 */
import {
  type AnimalOptions,
  animal,
  blackboard,
  bubble,
  type Face,
  group,
  oval,
  placeCard,
  states,
  withFace,
  word,
} from '#draw';

/**
 * The crop gives the digits equal boxes, 130 wide. The scene sets them 140 apart, which leaves
 * gaps of 10.
 */
const digit = (text: string, colour: 'lemon' | 'pink' | 'cyan') =>
  word(text, 190, { colour, rim: 'white', weight: 1 }).centre().crop(130, 170, 0, -8);
/** A digit with a face. */
const alive = (text: string, colour: 'lemon' | 'pink' | 'cyan', face: Face, [x, y]: [number, number]) =>
  group(
    digit(text, colour),
    withFace(oval(100, 80, colour).fade(0), face)
      .at(x, y)
      .plain(),
  );
const owl = (options: AnimalOptions) => animal('owl', 190, options);
const chalk = (text: string, size: number) => word(text, size, { colour: 'white' });

/**
 * The numbers in the `text_` keys are not the digits shown: `text_1` is the 2 and `text_2` the 1.
 * The total is 3 to the 21st, so it holds only for these digits.
 */
export const pictures = {
  room: placeCard('room', { ground: 0.2, colouring: 'mint' }),
  /** Wiped where the small digits belong. The last lesson still stands in a corner. */
  board: group(
    blackboard(490, 500).ink(),
    oval(210, 110, 'white').plain().fade(0.07).at(28, 100),
    group(chalk('5', 38).at(-50, 0), chalk('2', 22).at(-32, 14), chalk('= 25', 38).at(22, 0)).fade(0.5).at(150, -195),
  ),
  ...states({ text_1: digit('2', 'pink'), twoMerry: alive('2', 'pink', 'happy', [6, 24]) }),
  ...states({ text_2: digit('1', 'cyan'), oneMerry: alive('1', 'cyan', 'happy', [6, 24]) }),
  ...states({ text_3: digit('3', 'lemon'), threeGroans: alive('3', 'lemon', 'strain', [10, 6]) }),
  /** "You two are heavy!" */
  groan: bubble('你俩快下来！', 'leftSide'),
  total: chalk('= 10460353203', 50),
  ...states({
    owl: owl({ face: 'smug' }),
    owlYawning: owl({ face: 'yawn' }),
    owlDizzy: owl({ face: 'dizzy', pose: 'fly' }),
  }),
  tooSmall: bubble('几百也算大？', 'right'),
  /** "3 to the 12th? It can be larger!" */
  larger: bubble('12次方？还能更大！', 'right'),
  hundredMillions: bubble('一百多亿！', 'right'),
};
