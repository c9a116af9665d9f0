import {
  type Art,
  animal,
  draw,
  type Face,
  frame,
  group,
  hearts,
  line,
  melt,
  oval,
  placeCard,
  rect,
  states,
  steps,
  stroke,
} from '#draw';

const giraffe = (face: Face) => animal('giraffe', 620, { face, neck: 1.3 });

/** A knitted tube round the neck, which unrolls downwards. All lengths have one box, for a flip-book. */
function collar(rows: number) {
  const stripes = steps(0, rows, 1).map((row) => rect(104, 27, row % 2 ? 'white' : 'rose', 13).at(0, 100 - 23 * row));
  const roll = rect(122, 34, 'crimson', 17).at(0, 100 - 23 * rows);
  return frame(170, 240, melt(...stripes, roll).ink());
}

/** The end of the neck warmer, from the giraffe's chest down to the penguin's neck. */
const sharedEnd = group(
  stroke('M92 -96C84 10 -10 0 -52 108', 44, 'ink').plain(),
  stroke('M92 -96C84 10 -10 0 -52 108', 36, 'rose').plain(),
  ...[
    [90, 62, 4],
    [72, 14, 40],
    [30, -20, 62],
    [-14, -54, 50],
  ].map(([x, y, angle]) => rect(36, 15, 'white').plain().turn(angle!).at(x!, y!)),
  melt(rect(112, 30, 'rose', 15), ...[-30, 12].map((x) => rect(16, 30, 'white').at(x, 0)))
    .ink()
    .at(-92, -116),
);

const bowTie = melt(...[-1, 1].map((side) => oval(50, 42, 'cyan').at(25 * side, 0)), rect(18, 26, 'navy', 7));
const bib = melt(oval(74, 74, 'lemon').at(0, -18), rect(70, 12, 'amber', 6).at(0, 14), draw('🥕', 44).at(0, -20));
/** What hangs on the rail, with a clip and a margin for the finger. */
const hung = (garment: Art) =>
  group(
    line(
      [
        [0, 12],
        [0, 44],
      ],
      6,
      'stone',
    ),
    garment,
  ).pad(4, 8);

export const pictures = {
  snowyPark: placeCard(
    'snow',
    { ground: 0.44 },
    group(
      rect(12, 410, 'wood', 6).at(-165, -75),
      rect(110, 14, 'wood', 7).at(-165, -276),
      ...[132, -22].map((y) => rect(150, 14, 'wood', 7).at(-165, y)),
    ),
  ),
  ...states({
    girl: giraffe('freeze'),
    giraffeShocked: giraffe('shock'),
    giraffeSceptical: giraffe('bored'),
    giraffeCosy: giraffe('happy'),
  }),
  /** Four red boots. */
  foot: group(
    ...[-60, 60].flatMap((x) => [
      melt(rect(66, 50, 'crimson', 10), rect(76, 20, 'crimson', 10).at(-5, -16)).at(x, 0),
      rect(72, 14, 'white', 7).at(x, 24),
    ]),
  ),
  skirt1: collar(1),
  skirt2: collar(2),
  collar3: collar(3),
  collar4: collar(4),
  skirt3: collar(5),
  collar6: collar(6),
  collar7: collar(7),
  skirt4: collar(8),
  clothe1: hung(bowTie),
  clothe2: hung(bib),
  ...states({
    penguin: animal('penguin', 130, { face: 'worry' }),
    penguinGlad: animal('penguin', 130, { face: 'love' }),
  }),
  sharedEnd,
  hearts: hearts(100),
};
