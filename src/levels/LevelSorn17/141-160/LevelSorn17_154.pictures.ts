import {
  type Art,
  animal,
  bubble,
  card,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  panel,
  place,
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

const board = (pear: Art, cherries: Art, cherry: Art, result: string) =>
  group(
    panel(480, 380),
    equation(128, cherries, '+', cherries, '+', cherries, '=', '12'),
    equation(20, cherries, '+', pear, '+', pear, '=', '10'),
    equation(-88, pear, '+', cherry, '×', pear, '=', result),
  );
const stems = stroke('M-14 20Q-10 -8 8 -20M8 -20L16 18', 4, 'leaf');
const stem = stroke('M-2 20Q-6 -8 8 -20', 4, 'leaf');
const pearCore = melt(
  stroke('M0 -24L6 -40', 5, 'bark'),
  fill('M-13 -26Q0 -18 13 -26Q6 -6 8 6Q12 20 24 28Q0 36 -24 28Q-12 20 -8 6Q-6 -6 -13 -26Z', 'paper', 4),
  oval(6, 10, 'bark').at(0, -4),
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
  icon: board(pear, twoCherries, oneCherry, '?'),
  /** The owl has cleared it, but for the result. */
  iconEaten: board(pearCore, stems, stem, '9'),
  working: word('3  +  2  ×  3  =  9', 46, { colour: 'red' }),
  ...states({
    owl: slyOwl,
    owlDizzy: owl('dizzy'),
    owlChewing: owl('happy', 'fly'),
    owlFull: group(animal('owl', 185, { face: 'yum' }).scale(1.25, 1).ink(), draw('🎓', 84).at(0, 92)),
  }),
  /** "Look closely at the last line." */
  look: bubble('最后一行，看仔细哦', 'left'),
  /** "Nothing left, class dismissed!" */
  dismissed: bubble('题没了，下课！', 'left'),
  /** "I ate that cherry." */
  confession: bubble('少的那颗是我吃的', 'left'),
};
