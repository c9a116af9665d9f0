import {
  barbell,
  draw,
  type Face,
  line,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  scales,
  sketch,
  states,
} from '#draw';

/** The bear in its tracksuit. */
const bear = (face: Face, pose: Pose = 'stand') =>
  person('bear', 380, { face, pose, clothes: 'jumper', colour: 'cyan', second: 'navy' });

export const pictures = {
  gym: placeCard('gym', { ground: 0.45 }),
  scales: scales(270, '101斤'),
  scalesRight: scales(270, '100斤'),
  ...states({
    girl: bear('worry'),
    girlChewing: bear('chew'),
    girlTired: bear('hot'),
    girlGlad: bear('happy', 'cheer'),
  }),
  /** A down jacket. */
  clothe: melt(
    oval(70, 130, 'red').at(-84, -6).turn(8),
    oval(70, 130, 'red').at(84, -6).turn(-8),
    ...[48, 14, -20, -54].map((y) => rect(176, 40, 'red', 20).at(0, y)),
    ...[31, -3, -37].map((y) =>
      line(
        [
          [-78, y],
          [78, y],
        ],
        4,
        'crimson',
      ),
    ),
    line(
      [
        [0, 62],
        [0, -70],
      ],
      6,
      'yellow',
    ),
    rect(110, 26, 'orange', 13).at(0, 72),
  ),
  prop1: draw('🥗', 130),
  prop2: barbell(160),
  prop3: sketch('skipping-rope', 120, 'purple'),
};
