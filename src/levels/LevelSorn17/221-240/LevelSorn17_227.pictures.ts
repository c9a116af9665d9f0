import {
  bubble,
  type Colour,
  card,
  type Face,
  frame,
  group,
  lighter,
  line,
  melt,
  oval,
  type Point,
  panel,
  person,
  rect,
  states,
  steps,
  stroke,
  withFace,
} from '#draw';

/** The colour of the mats, which also parts two strands where they cross. */
const MAT = '#D5F0E6';

/** A point of the pretzel in which all three snakes lie. `t` runs from 3.6, near the head, to 8.97. */
const pretzel = (t: number): Point => [
  38 * (Math.sin(t) + 2 * Math.sin(2 * t)),
  38 * (Math.cos(t) - 2 * Math.cos(2 * t)) + 24,
];
const stretch = (from: number, to: number) =>
  Array.from({ length: 61 }, (_, i) => pretzel(from + ((to - from) * i) / 60));
const edge = (points: readonly Point[]) => line(points, 27, 'ink');
const body = (points: readonly Point[], colour: Colour) => [
  line(points, 19, colour),
  line(points, 5, lighter(colour, 0.5)),
];
const head = (colour: Colour, face: Face) =>
  group(
    stroke('M26 4H44M44 4L52 -2M44 4L52 10', 4, 'red').plain(),
    withFace(oval(68, 54, colour), face, { width: 54 }).ink(),
  );

/** A snake passes each of its three crossings twice, in the order A, B, C, A, B, C. */
const PASSES = { a1: 3.917, b1: 4.46, c1: 6.012, a2: 6.554, b2: 8.106, c2: 8.649 };

/** A coiled snake that lies on top at these passes. Only over, under, over, under all the way makes a knot. */
function coiled(colour: Colour, onTop: readonly number[]) {
  const whole: Point[] = [[80, -84], [62, -80], [48, -72], ...stretch(3.6, 8.97), [-48, -72], [-62, -80], [-100, -84]];
  const bridges = onTop.flatMap((t) => [
    // A gap on both sides of the upper strand shows that the other one passes beneath.
    line(stretch(t - 0.05, t + 0.05), 43, MAT),
    edge(stretch(t - 0.17, t + 0.17)),
    ...body(stretch(t - 0.26, t + 0.26), colour),
  ]);
  return frame(
    236,
    236,
    melt(edge(whole), ...body(whole, colour), ...bridges).plain(),
    head(colour, 'calm').scale(0.9).at(70, -82),
  );
}

const STRAIGHT: readonly Point[] = [
  [-104, 0],
  [70, 0],
];
const straight = (colour: Colour, face: Face, knot = group()) =>
  frame(236, 236, melt(edge(STRAIGHT), ...body(STRAIGHT, colour)).plain(), knot, head(colour, face).at(62, 4));
const knot = melt(
  oval(52, 66, 'amber').turn(25).at(-15, 0),
  oval(52, 66, 'amber').turn(25).at(15, 0),
  stroke('M12 -28Q-9 -2 -12 28', 4, 'ink'),
)
  .ink()
  .at(-30, 0);

const coach = (face: Face, pose: 'hips' | 'shrug' | 'clasp') =>
  person('rabbit', 350, { face, pose, clothes: 'jumper', colour: 'purple', second: 'plum' });
const mat = panel(228, 250, MAT).ink();
/** Ties the rabbit's ears together. */
const earKnot = melt(
  oval(66, 44, 'white').turn(24).at(-20, 0),
  oval(66, 44, 'white').turn(-24).at(20, 0),
  oval(34, 50, 'blush'),
)
  .ink()
  .at(8, 176);
/** A wooden floor, seen from above. */
const floor = group(
  rect(510, 820, '#F8E2BC'),
  ...steps(-360, 360, 60).map((y, i) =>
    group(rect(510, 4, '#EED09C').at(0, y), rect(4, 60, '#EED09C').at(i % 2 ? -60 : 140, y + 30)),
  ),
).plain();

export const pictures = {
  floor: card(group(floor, mat.at(-124, 215), mat.at(124, 215), mat.at(-124, -230))),
  tie1: coiled('amber', [PASSES.a1, PASSES.c1, PASSES.b2]),
  tie2: coiled('rose', [PASSES.a1, PASSES.b1, PASSES.c2]),
  tie3: coiled('blue', [PASSES.a2, PASSES.c1, PASSES.b2]),
  tie1Stretched: straight('amber', 'dizzy', knot),
  tie2Stretched: straight('rose', 'happy'),
  tie3Stretched: straight('blue', 'happy'),
  ...states({
    coach: coach('smile', 'hips'),
    coachDisappointed: coach('bored', 'shrug'),
    coachProud: coach('wow', 'clasp'),
    coachKnotted: group(coach('dizzy', 'shrug').ink(), earKnot),
  }),
  /** "Too straight! Once more!" */
  again: bubble('太直了，重来！', 'middle'),
  /** "Who unties me?" */
  plea: bubble('谁来解开我？', 'middle'),
};
