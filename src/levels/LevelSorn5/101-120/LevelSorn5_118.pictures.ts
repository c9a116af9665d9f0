import {
  animal,
  fill,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  tiledRoof,
} from '#draw';

const man = (options: PersonOptions) => person('uncle', 380, options);
const redCrayon = melt(
  rect(18, 44, 'rose', 3),
  rect(10, 14, 'crimson', 4).at(0, 26),
  rect(18, 6, 'crimson').at(0, -8),
).turn(35);
const HOLE = 'M-40 40V-4Q-40 -44 0 -44Q40 -44 40 -4V40Z';

export const pictures = {
  park: placeCard('park'),
  /** A washroom in the park: a house with one door. */
  toilet: group(
    rect(370, 420, 'wallBlue').at(0, -40),
    rect(260, 400, 'white', 8).at(0, -50),
    rect(228, 384, 'cyan', 4).at(0, -58),
    oval(26, 26, 'gold').at(90, -90),
    tiledRoof(420, 70).at(0, 170),
  ),
  /** The sign of a man. */
  icon1: melt(
    rect(176, 176, 'navy', 20),
    oval(38, 38, 'white').at(0, 54),
    rect(56, 66, 'white', 12).at(0, -2),
    ...[-1, 1].map((side) => rect(14, 62, 'white', 7).at(side * 39, -2)),
    ...[-1, 1].map((side) => rect(24, 66, 'white', 8).at(side * 15, -42)),
  ),
  /** A skirt in red crayon. */
  icon2: group(
    fill('M-22 -30L22 -32L66 44L-64 46Z', 'rose', 10).plain(),
    line(
      [
        [-20, 22],
        [18, 26],
        [-34, 4],
        [34, 6],
        [-48, -16],
        [50, -14],
        [-58, -36],
        [62, -34],
      ],
      9,
      'crimson',
    ).plain(),
  ),
  ...states({
    hole1: fill(HOLE, 'night'),
    hole2: group(
      fill('M-64 50V-10L-48 -40L-30 -66L0 -58L34 -72L52 -36L66 -8V50Z', 'night').ink(),
      animal('mouse', 84, { face: 'angry' }).ink().at(0, -6),
    ),
  }),
  /** The mouse that drew the skirt. */
  culprit: group(animal('mouse', 88, { face: 'shy' }).ink(), redCrayon.at(46, -6)),
  ...states({
    boy: man({ face: 'worry', pose: 'run' }),
    manRefusing: man({ face: 'shy', pose: 'shrug' }),
    manRelieved: man({ face: 'happy', pose: 'cheer' }),
  }),
};
