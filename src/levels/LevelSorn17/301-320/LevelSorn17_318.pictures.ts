import {
  bubble,
  cardLayer,
  draw,
  type Face,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  word,
} from '#draw';

const dad = (options: PersonOptions) => person('dad', 490, options);
/** The boy behind his report, which he holds with both hands. */
const boy = (face: Face) => person('boy', 360, { reach: { left: [-84, -14], right: [92, -14] }, face });

export const pictures = {
  livingRoom: placeCard('livingRoom', { colouring: 'cream' }),
  ...states({
    man1: dad({ pose: 'scratch', face: 'puzzled', look: 'right' }),
    dadFurious: dad({ pose: 'droop', face: 'sad', look: 'right' }),
    dadProud: dad({ pose: 'cheeks', face: 'happy' }),
  }),
  man2: dad({ face: 'love' }),
  ...states({ boy: boy('worry'), boyScared: boy('scared'), boyCheering: boy('happy') }),
  /** The mark leaves room between its 1 and its zeros for a finger. */
  paper: group(
    rect(270, 220, 'white', 8).ink(),
    // The boy's other hand holds the edge.
    ...[-4, -22, -40].map((y) => oval(38, 20, 'skin').ink().at(118, y)),
    stroke('M0 -30V30', 11, 'red').at(-78, 52),
    ...[-20, 36].map((x) => ring(48, 70, 11, 'red').at(x, 52)),
    stroke('M-86 0H66M-80 11H62', 5, 'red').at(-4, 0),
    stroke('M-100 0H100M-100 28H100M-100 56H50', 8, 'silver').at(0, -32),
  ),
  /** A hand over the edge of the sheet, one finger stretched down. */
  hand: group(
    melt(
      oval(76, 40, 'skin').at(12, 44),
      rect(26, 104, 'skin', 13).at(0, 0),
      ...[32, 50].map((x) => rect(22, 44, 'skin', 11).at(x - 2, 26)),
    ).ink(),
  ),
  outcryZero: bubble('怎么是0分？！', 'left'),
  /** "Full marks: 1000" */
  fullMarks: group(
    rect(270, 44, 'white', 8).ink(),
    rect(267, 22, 'white').plain().at(0, 18),
    word('满分1000', 34, { colour: 'red' }).at(0, -2),
  ),
  tableEdge: cardLayer(rect(520, 80, 'wood').ink().at(0, -384)),
  lateOne: stroke('M0 -30V30', 11, 'green').plain(),
  crayon: draw('🖍️', 92),
  outcryOne: bubble('001分？！', 'left'),
  outcryHundred: bubble('哇，100分！', 'left'),
  /** "Something is still covered!" */
  covered: bubble('还挡着一点呢！', 'middle'),
  /** "The finger takes up all the room!" */
  noRoom: bubble('手指占了地方！', 'middle'),
  /** "Pull on, and it tears!" */
  tearing: bubble('再拽就撕破啦！', 'middle'),
};
