import {
  animal,
  bubble,
  bucket,
  bust,
  cloud,
  draw,
  fill,
  group,
  lightSwitch,
  melt,
  person,
  placeCard,
  rect,
  states,
  steps,
  sweat,
  withFace,
} from '#draw';

export const pictures = {
  farm: placeCard('farm', { ground: 0.56 }),
  ...states({
    elephant_2: animal('elephant', 265, { face: 'sleep' }),
    elephantSneezing: animal('elephant', 265, { face: 'sneeze' }),
    elephant_3: animal('elephant', 265, { face: 'happy' }),
  }),
  /** A fat rain cloud, which has one drop left. */
  ...states({
    cloud: withFace(cloud(230, 'stone'), 'sleep'),
    cloudSqueezing: withFace(cloud(230, 'stone'), 'strain'),
  }),
  drop: sweat(48),
  /** A garden shower without a drop of water. */
  sprinkler: melt(
    rect(22, 250, 'silver', 8).at(-20, -20),
    rect(80, 22, 'silver', 8).at(9, 100),
    fill('M16 -90H56L72 -52H0Z', 'stone'),
  ).centre(),
  switch_1: lightSwitch(84),
  switch_2: lightSwitch(84, { on: true }),
  ...states({
    girl: person('farmer', 260, { face: 'worry' }),
    girlDreaming: person('farmer', 260, { face: 'love' }),
    /** Showered by the elephant. */
    girlSoaked: group(
      person('farmer', 260, { face: 'strain', pose: 'wide' }).ink(),
      ...[-40, 0, 40].map((x) => sweat(36).at(x, 150 - Math.abs(x) / 2)),
    ),
  }),
  /** What she dreams of: sailing the sea in the bucket. */
  soul: draw('💭', 300),
  girl_2: group(bust('farmer', 70, { face: 'happy' }).at(0, 50), bucket(110, { only: 'front' })),
  /** She sails in the full bucket, which spills over. */
  voyage: group(
    bucket(170, { level: 1 }),
    bust('farmer', 100, { face: 'happy' }).at(0, 75),
    bucket(170, { only: 'front' }),
    draw('💦', 70).at(95, 45),
    draw('💦', 70).flip().at(-95, 45),
  ),
  water: group(...steps(0, 5).map((i) => sweat(34).at(i % 2 ? 12 : -12, -28 * i))),
  bucket: bucket(120),
  bucketFull: bucket(120, { level: 1 }),
  /** "Cough... not a drop." */
  dry: bubble('咳咳……没水了'),
  /** The elephant: "And where's your bucket?" */
  bring: bubble('你的水桶呢？', 'right'),
};
