import {
  type Art,
  animal,
  bubble,
  type Colour,
  type Face,
  group,
  numbered,
  oval,
  panel,
  states,
  stroke,
  word,
} from '#draw';

const COLOURS: readonly Colour[] = ['purple', 'orange', 'green', 'rose', 'blue', 'teal'];
const digit = (text: string, i: number, margin = 8) =>
  word(text, 165, { colour: COLOURS[i]!, weight: 3 }).pad(margin, 0).ink();
const owl = (face: Face, pose: 'stand' | 'fly' = 'stand') => animal('owl', 170, { face, pose });

const infinity = (eye: Art) =>
  group(
    stroke('M0 0C-30 -56 -94 -56 -94 0S-30 56 0 0S94 -56 94 0S30 56 0 0Z', 28, 'purple').ink(),
    ...[-52, 52].map((x) => eye.plain().at(x, 0)),
  );

export const pictures = {
  inputBox: panel(330, 180, 'paper'),
  ...states({ owl: owl('calm'), owlBored: owl('bored'), owlAmazed: owl('wow', 'fly') }),
  /** Two of these may overlap or stand apart a little, so its box keeps close to it. */
  zero: digit('0', 0, 3),
  ...numbered(
    'digit',
    [...'19653'].map((text, i) => digit(text, i + 1)),
  ),
  /** What two zeros make together. */
  infinity: infinity(group(oval(34, 38, 'white'), oval(18, 22, 'ink').at(3, 2), oval(7, 7, 'white').at(7, 7))),
  infinityDozes: infinity(stroke('M-16 -2Q0 14 16 -2', 6, 'ink')),
  /** "There's a greater one!" */
  greater: bubble('还有更大的！', 'left'),
  /** "That can be counted! It takes one that can't!" */
  countable: bubble('这数得完呀！\n要数不完的！', 'left'),
  /** "Stand side by side!" */
  sideBySide: bubble('要肩并着肩！', 'left'),
  /** "You're squashing each other. Make some room!" */
  squeezed: bubble('挤成一团啦，\n松开一点！', 'left'),
  /** "So an 8 wins lying down?" */
  lying: bubble('8躺着也能赢？', 'left'),
  /** "There's room enough for the greatest!" */
  roomy: bubble('框够大啦！', 'left'),
};
