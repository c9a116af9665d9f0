import {
  barbell,
  bubble,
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
  word,
} from '#draw';

/** The bear in its tracksuit. */
const bear = (face: Face, pose: Pose = 'stand') =>
  person('bear', 380, { face, pose, clothes: 'jumper', colour: 'cyan', second: 'navy' });

/** Bathroom scales with a red button: "Zero". */
const scalesWithButton = (reading: string, height: number) =>
  group(
    scales(270, reading).ink(),
    group(rect(60, height, 'red', 10), word('归零', 24, { colour: 'white' }))
      .ink()
      .at(93, -8),
  );

/** A down jacket. Each sleeve is given as its x and its turn. */
const jacket = (...sleeves: readonly (readonly [x: number, turn: number])[]) =>
  melt(
    ...sleeves.map(([x, turn]) => oval(70, 130, 'teal').turn(turn).at(x, -6)),
    ...[48, 14, -20, -54].map((y) => rect(176, 40, 'teal', 20).at(0, y)),
    ...[31, -3, -37].map((y) =>
      line(
        [
          [-78, y],
          [78, y],
        ],
        4,
        'navy',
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
  ...states({
    scales: scalesWithButton('101斤', 40),
    scalesPressed: scalesWithButton('102斤', 34),
    scalesRight: scalesWithButton('100斤', 40),
  }),
  /** "Your finger weighs half a kilo, too!" */
  fingerToo: bubble('手指也有一斤重！', 'left'),
  ...states({
    girl: bear('worry'),
    girlChewing: bear('chew'),
    girlTired: bear('hot'),
    girlStartled: bear('shock'),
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
