import {
  animal,
  bubble,
  type Colour,
  frame,
  group,
  lighter,
  line,
  melt,
  oval,
  type Point,
  panel,
  placeCard,
  states,
  stroke,
} from '#draw';

/** A point of the pretzel in which all three ropes lie. `t` runs from 3.6, near the right end, to 8.97. */
const pretzel = (t: number): Point => [
  38 * (Math.sin(t) + 2 * Math.sin(2 * t)),
  38 * (Math.cos(t) - 2 * Math.cos(2 * t)) + 14,
];
const stretch = (from: number, to: number) =>
  Array.from({ length: 61 }, (_, i) => pretzel(from + ((to - from) * i) / 60));
const edge = (points: readonly Point[]) => line(points, 24, 'ink');
const cord = (points: readonly Point[], colour: Colour) => [
  line(points, 16, colour),
  line(points, 5, lighter(colour, 0.5)),
];

/** The rope passes each of its three crossings twice, in the order A, B, C, A, B, C. */
const PASSES = { a1: 3.917, b1: 4.46, c1: 6.012, a2: 6.554, b2: 8.106, c2: 8.649 };

/** A loose rope that lies on top at these passes. Only over, under, over, under all the way makes a knot. */
function loose(colour: Colour, onTop: readonly number[]) {
  const whole: Point[] = [[104, -92], [62, -90], [48, -82], ...stretch(3.6, 8.97), [-48, -82], [-62, -90], [-104, -92]];
  const bridges = onTop.flatMap((t) => [
    // A gap on both sides of the upper strand shows that the other one passes beneath.
    line(stretch(t - 0.05, t + 0.05), 40, 'paper'),
    edge(stretch(t - 0.17, t + 0.17)),
    ...cord(stretch(t - 0.26, t + 0.26), colour),
  ]);
  return frame(236, 220, melt(edge(whole), ...cord(whole, colour), ...bridges).plain());
}

const TAUT: readonly Point[] = [
  [-104, 0],
  [104, 0],
];
const taut = (colour: Colour) => melt(edge(TAUT), ...cord(TAUT, colour)).plain();
const knot = melt(
  oval(44, 56, 'amber').turn(25).at(-13, 0),
  oval(44, 56, 'amber').turn(25).at(13, 0),
  stroke('M10 -24Q-8 -2 -10 24', 4, 'ink'),
).ink();

export const pictures = {
  gym: placeCard('gym', { ground: 0.26 }, panel(490, 480, 'paper').at(0, 140)),
  tie1: loose('amber', [PASSES.a1, PASSES.c1, PASSES.b2]),
  tie2: loose('rose', [PASSES.a1, PASSES.b1, PASSES.c2]),
  tie3: loose('blue', [PASSES.a2, PASSES.c1, PASSES.b2]),
  tie1Pulled: frame(236, 220, group(taut('amber'), knot)),
  tie2Pulled: frame(236, 220, taut('rose')),
  tie3Pulled: frame(236, 220, taut('blue')),
  ...states({
    catWatching: animal('cat', 230, { pose: 'sit', face: 'puzzled' }),
    catLaughing: animal('cat', 230, { pose: 'sit', face: 'happy', open: true }),
    // It has had a go itself.
    catTangled: group(
      animal('cat', 230, { pose: 'sit', face: 'dizzy' }),
      stroke('M-66 40Q0 70 56 30M-70 74Q0 56 62 78M-60 100Q0 92 60 52M62 78Q110 120 150 100', 9, 'rose').ink(),
    ),
  }),
  /** "Whoosh, it came undone!" */
  undone: bubble('哧溜，散啦！', 'right'),
  /** "I've tied one too." */
  tangled: bubble('我也打好了……', 'right'),
};
