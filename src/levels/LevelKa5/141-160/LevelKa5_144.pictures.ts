import {
  type Art,
  balloon,
  bubble,
  chequers,
  draw,
  type Face,
  group,
  inCar,
  oval,
  person,
  placeCard,
  rect,
  signpost,
  sparkles,
  splash,
  states,
  withFace,
  word,
} from '#draw';

const car = (face: Face) => inCar('rabbit', 165, { face, paint: 'white' });
const flag = group(rect(9, 160, 'wood', 4).ink(), chequers(18, 5, 4).at(49, 42).ink()).withSpots({ grip: [0, -50] });

/** Somebody whom the balloon's paint has hit, on the head and on the belly. */
const splashed = (figure: Art) =>
  group(
    figure.ink(),
    ...(
      [
        ['head', -36, 44, 70],
        ['head', 52, -14, 44],
        ['belly', 6, 0, 60],
        ['belly', -34, 40, 26],
      ] as const
    ).map(([spot, x, y, size]) => {
      const [middleX, middleY] = figure.spot(spot);
      return splash(size, 'purple')
        .plain()
        .at(middleX + x, middleY + y);
    }),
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
    flaggerSplashed: splashed(person('dog', 390, { face: 'shock', hold: flag })),
    flaggerCheering: splashed(person('dog', 390, { pose: 'cheer', face: 'happy', hold: flag })),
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
    explosion: splash(259),
  }),
  /** "Why am I the only dirty one?" */
  onlyMe: bubble('怎么就我脏了？', 'left'),
  /** A light trestle, which bars the road until somebody carries it away. */
  wooden_stake: draw('🚧', 96).ink(),
};
