import {
  animal,
  chequers,
  confetti,
  type Face,
  group,
  inCar,
  line,
  melt,
  oval,
  placeCard,
  poly,
  rect,
  smoke,
  states,
  word,
} from '#draw';

const driving = (face: Face) => inCar('rabbit', 212, { face, faceWidth: 103.4 });

const road = group(
  rect(510, 250, 'road'),
  ...[-125, 125].map((y) => rect(510, 8, 'white').at(0, y)),
  ...[-210, -120, -30, 60, 210].map((x) => rect(56, 8, 'white', 4).at(x, -10)),
).plain();

export const pictures = {
  desert: placeCard('desert', { ground: 0.52, colouring: 'morning' }, road.at(0, -185)),
  line: chequers(24, 2, 10).plain(),
  flag: group(
    rect(12, 290, 'wood', 6),
    chequers(30, 5, 3).at(0, 95),
    melt(rect(110, 52, 'yellow', 10), word('终点', 36)).at(0, 5),
  ),
  ...states({
    car: driving('worry'),
    carCoughing: driving('dizzy'),
    carRolling: driving('wow'),
    carWinning: driving('happy'),
  }),
  balloon: group(
    line(
      [
        [0, -40],
        [0, -230],
      ],
      3,
      'ink',
    ).plain(),
    melt(
      oval(76, 92, 'cyan'),
      poly(
        [
          [-8, -54],
          [8, -54],
          [0, -42],
        ],
        'cyan',
      ),
      oval(14, 24, 'white').turn(25).at(-17, 20),
    ),
  ),
  soot: smoke(95, { colour: 'stone' }),
  ...states({
    snail: animal('snail', 95, { face: 'smug' }).flip(),
    snailShocked: animal('snail', 95, { face: 'shock' }).flip(),
  }),
  /** An empty fuel can, thrown away. */
  can: melt(rect(22, 18, 'coal', 3).at(-18, 44), rect(66, 78, 'green', 10), word('空', 40, { colour: 'white' }))
    .turn(-12)
    .scale(0.85),
  confetti: confetti(420, 170),
};
