import {
  type Art,
  animal,
  bubble,
  card,
  draw,
  type Face,
  group,
  melt,
  oval,
  panel,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const fruit = (x: number, y: number) => melt(oval(34, 34, 'crimson'), oval(8, 8, 'blush').at(-6, 6)).at(x, y);
const twoCherries = melt(stroke('M-19 6Q-14 -22 4 -34Q18 -14 19 6', 4, 'leaf'), fruit(-19, -16), fruit(19, -16));
const oneCherry = melt(stroke('M-2 6Q-6 -20 8 -34', 4, 'leaf'), fruit(-2, -16));
const pear = draw('🍐', 72);

/** A line of the board: its terms and signs in fixed columns, which end at the right. */
const equation = (y: number, ...terms: readonly (Art | string)[]) =>
  group(
    ...terms.map((term, i) =>
      (typeof term === 'string' ? word(term, 48) : term.ink()).at(186 - 62 * (terms.length - 1 - i), y),
    ),
  );

const owl = (face: Face, pose: 'stand' | 'fly' = 'stand') =>
  group(animal('owl', 140, { face, pose }).ink(), draw('🎓', 84).at(0, 74));
const [beakX, beakY] = owl('sly').spot('mouth');
/** What is left of the missing cherry still hangs out of its beak. */
const slyOwl = group(
  owl('sly'),
  stroke('M0 0Q24 0 34 24M29 25L39 21', 4, 'leaf')
    .ink('ink', 1.5)
    .at(beakX + 6, beakY),
);

export const pictures = {
  classroom: card(place('classroom', 510, 620, { colouring: 'blue', ground: 0.25 })),
  icon: group(
    panel(480, 380),
    equation(128, twoCherries, '+', twoCherries, '+', twoCherries, '=', '12'),
    equation(20, twoCherries, '+', pear, '+', pear, '=', '10'),
    equation(-88, pear, '+', oneCherry, '×', pear, '=', '?'),
  ),
  bitten: group(
    rect(74, 84, 'white').plain(),
    pear.ink(),
    // The bite, as white as the board, with the pear's outline round it.
    ...[
      [22, 8],
      [16, -10],
      [28, -24],
    ].map(([x, y]) => oval(25, 25, 'ink').plain().at(x!, y!)),
    ...[
      [24, 8],
      [18, -10],
      [30, -24],
    ].map(([x, y]) => oval(22, 22, 'white').plain().at(x!, y!)),
    rect(34, 66, 'white').plain().at(40, -8),
  ).crop(74, 84),
  working: word('3  +  2  ×  3  =  9', 46, { colour: 'red' }),
  ...states({ owl: slyOwl, owlDizzy: owl('dizzy'), owlChewing: owl('happy', 'fly'), owlFull: owl('yum') }),
  /** "Look closely at the last line." */
  look: bubble('最后一行，看仔细哦', 'left'),
  /** "All right, I had a bite of the pear too." */
  pearToo: bubble('好吧，梨也咬了一口', 'left'),
  /** "I ate that cherry." */
  confession: bubble('少的那颗是我吃的', 'left'),
};
