import {
  bubble,
  bust,
  desk,
  type Face,
  group,
  line,
  melt,
  mug,
  oval,
  type Point,
  panel,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const FIGURES: readonly Point[] = [
  [-105, 105],
  [-78, 52],
  [-28, 34],
  [-4, -22],
  [52, -44],
  [72, -88],
  [105, -105],
];

const boss = (face: Face) => bust('boss', 150, { face }).pin('bottom', [0, 0]);

export const pictures = {
  office: placeCard('office', { ground: 0.25, colouring: 'blue' }),
  /** A square board that hangs on a single nail through its middle. */
  chart: group(
    melt(rect(300, 300, 'navy', 12), rect(274, 274, 'white', 4)).ink(),
    stroke([-90, -45, 0, 45, 90].map((at) => `M${at} -134V134M-134 ${at}H134`).join(''), 2, 'lilac').plain(),
    // Grips on the corners, where it is best turned.
    ...[-132, 132].flatMap((x) => [-132, 132].map((y) => rect(36, 36, 'amber', 10).at(x, y))),
    word('业绩', 44).at(68, 90),
    line(FIGURES, 11, 'red').plain(),
    ...FIGURES.map((point) =>
      oval(20, 20, 'red')
        .plain()
        .at(...point),
    ),
    // The nail is small and dull, so that nobody takes it for a knob.
    oval(13, 13, 'stone').ink('ink', 2),
  ),
  ...states({ man1: boss('angry'), manFurious: boss('furious'), manHopeful: boss('shock'), man2: boss('happy') }),
  table: group(desk(440, 150), mug(70, { level: 0.8 }).at(140, 108)),
  /** "Wages: 6". Upside down it is 9. */
  payslip: group(
    panel(176, 128, 'paper', 10).ink(),
    word('工资', 40).at(-36, 0),
    word('6', 100, { colour: 'red' }).at(46, 0),
  ),
  /** "It hangs crooked!" */
  crooked: bubble('挂歪啦！', 'left'),
  /** "Stop! Just like that!" */
  hold: bubble('停！就这样！', 'left'),
  /** "It's up! A raise for you!" */
  praise: bubble('涨了！加薪！', 'left'),
};
