import {
  barbell,
  draw,
  type Face,
  fill,
  group,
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

/** A down jacket. Each sleeve is given as its x and its turn. */
const jacket = (...sleeves: readonly (readonly [x: number, turn: number])[]) =>
  melt(
    ...sleeves.map(([x, turn]) => oval(70, 130, 'red').turn(turn).at(x, -6)),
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
  );

export const pictures = {
  gym: placeCard('gym', { ground: 0.45 }),
  scales: scales(270, '101斤'),
  scalesRight: scales(270, '100斤'),
  ...states({
    girl: bear('worry'),
    girlChewing: bear('chew'),
    girlTired: bear('hot'),
    girlGlad: bear('happy', 'cheer'),
    girlCaught: bear('shy', 'scratch'),
  }),
  ...states({
    clothe: jacket([-84, 8], [84, -8]),
    /** Its sleeves spread, and its pockets turned out. */
    clotheOff: group(
      jacket([-104, 50], [104, -50]),
      ...[-46, 46].map((x) => fill('M-20 -16H20L14 20H-14Z', 'white', 5).ink().at(x, -14)),
    ),
  }),
  jar: sketch('honey-jar', 66, 'amber'),
  cake: draw('🍰', 62),
  drumstick: draw('🍗', 66),
  prop1: draw('🥗', 130),
  prop2: barbell(160),
  prop3: sketch('skipping-rope', 120, 'purple'),
};
