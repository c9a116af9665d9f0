import {
  type AnimalOptions,
  animal,
  bubble,
  bucket,
  cloud,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rain,
  states,
  withFace,
} from '#draw';

/** Leaning back, with its beak to the sky. */
const gaping = (options: AnimalOptions) => animal('crow', 255, { open: true, ...options }).turn(22);
const bigCloud = (face: Face) => withFace(cloud(300), face);

export const pictures = {
  dryLand: placeCard('savannah', { ground: 0.4 }),
  ...states({
    could: bigCloud('sleep'),
    cloudTeasing: bigCloud('yum'),
    cloudRaining: group(rain(250, 420).at(0, -255), bigCloud('happy')),
  }),
  ...states({ crow: gaping({ face: 'worry' }), crowParched: gaping({ face: 'dizzy' }) }),
  ...states({
    water: bucket(195, { level: 1, colour: 'silver' }),
    /** Head down in the water. */
    bucketDrinking: group(
      bucket(195, { level: 1, colour: 'silver', only: 'back' }),
      animal('crow', 240, { face: 'happy' }).turn(-110).pin('head', [10, -24]).ink(),
      bucket(195, { level: 1, colour: 'silver', only: 'front' }),
    ),
    /** As round as a ball, under the empty bucket, which keeps the rain off. */
    bucketHat: group(
      ...[-46, 46].map((x) =>
        oval(64, 26, 'amber')
          .at(x + 10, -138)
          .ink(),
      ),
      melt(
        oval(266, 196, '#4E4A66'),
        oval(180, 112, '#8C87AC').plain().at(-8, -32),
        fill('M-30 -30Q-14 -42 0 -30T30 -30', 'sky').plain().at(-8, -32),
        animal('crow', 260, { face: 'bored' }).pin('head', [-50, 112]).crop(190, 150, -66, 112),
      )
        .at(10, -46)
        .ink(),
      fill('M-20 -46Q48 -40 40 26Q0 30 -26 -10Z', '#37344A', 8).at(112, -40).ink(),
      bucket(170, { colour: 'silver', only: 'front' }).turn(172).at(-40, 138).ink(),
    ),
  }),
  // "The forecast says tomorrow!"
  forecast: bubble('预报说明天才下！', 'middle'),
  // "Looking at it is no drink!"
  onlyLooking: bubble('光看可喝不着！', 'middle'),
  // "Now you rain?"
  complaint: bubble('现在才下？', 'right'),
};
