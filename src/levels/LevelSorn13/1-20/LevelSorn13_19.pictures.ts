import {
  animal,
  balloon,
  basket,
  bubble,
  bucket,
  draw,
  group,
  type PersonOptions,
  panel,
  person,
  place,
  states,
  wateringCan,
  withFace,
} from '#draw';

/** Grandma, the champion of every water fight. */
const grandma = (options: PersonOptions) => person('grandma', 330, { hat: 'cap', second: 'cyan', ...options });
const waterBalloon = withFace(balloon(78, { colour: 'rose', string: false }), 'smile').ink();

export const pictures = {
  playground: place('playground', 2704, 820, { ground: 0.46 }),
  ...states({
    boy: grandma({ face: 'sly', pose: 'hips' }),
    grandmaSplashed: grandma({ face: 'shock', pose: 'coverEars' }),
    grandmaCheering: grandma({ face: 'happy', pose: 'cheer' }),
  }),
  /** A bathing duck. */
  ...states({
    gun: animal('duck', 130, { colour: 'yellow' }),
    duckSquirting: group(
      animal('duck', 130, { colour: 'yellow', face: 'happy', open: true }).ink(),
      draw('💦', 80).flip().at(-100, 40),
    ),
  }),
  /** "Many more are missing!" */
  manyMore: bubble('还差好多水球呢！', 'middle'),
  /** The duck: "I give in!" */
  duckGivesIn: bubble('我投降！', 'right'),
  box: group(basket(210), panel(150, 62).at(0, -44)),
  bomb: bucket(120, { level: 1 }),
  bucketEmpty: bucket(120),
  oil: wateringCan(140),
  /** A water balloon, with a margin for the finger. */
  bullet: waterBalloon.pad(10, 4),
  /** What shows of them in the full basket. */
  heap: group(
    ...[
      [-55, 0],
      [55, 0],
      [-28, 26],
      [30, 28],
      [0, 4],
    ].map(([x = 0, y = 0]) => waterBalloon.at(x, y)),
  ),
};
