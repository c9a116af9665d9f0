import {
  balloon,
  chequers,
  draw,
  type Face,
  fill,
  group,
  inCar,
  oval,
  person,
  placeCard,
  signpost,
  sparkles,
  states,
  withFace,
  word,
} from '#draw';

const car = (face: Face) => inCar('rabbit', 165, { face, paint: 'white' });
const flag = chequers(22, 5, 4).at(40, 20);
/** A splash of paint. */
const splash = group(
  fill(
    'M-96 20C-130 -30 -70 -40 -60 -70C-40 -120 0 -70 20 -92C60 -120 66 -60 92 -52C134 -40 110 10 94 30C110 80 50 60 26 84C-4 120 -30 70 -56 78C-96 86 -84 50 -96 20Z',
    'purple',
  ),
  oval(34, 30, 'purple').at(-112, 76),
  oval(26, 24, 'purple').at(118, 70),
);

export const pictures = {
  /** The street, with the flat lid in the road that the balloon is tied to. */
  scenario: placeCard(
    'street',
    { ground: 0.36 },
    oval(96, 24, 'silver').at(90, -346),
    oval(24, 8, 'stone').at(90, -346).plain(),
  ),
  ...states({
    flagger: person('dog', 390, { hold: flag }),
    flaggerCheering: person('dog', 390, { pose: 'cheer', face: 'happy', hold: flag }),
  }),
  goal: signpost(110, 250, word('终点', 40)),
  ...states({
    car: car('happy'),
    carWorried: car('dizzy'),
    carPainted: group(
      car('shock'),
      ...[
        [-40, -20],
        [10, -34],
        [44, -10],
        [-8, 20],
      ].map(([x = 0, y = 0]) => oval(34, 26, 'purple').at(x, y).plain()),
    ),
    carProud: group(car('wow'), sparkles(60).at(-60, 70)),
  }),
  ...states({
    /** A balloon full of paint, which swells until it bursts. */
    bullet: withFace(balloon(112, { colour: 'purple', string: false }), 'strain'),
    explosion: splash,
  }),
  /** A light trestle, which bars the road until somebody carries it away. */
  wooden_stake: draw('🚧', 96).ink(),
};
