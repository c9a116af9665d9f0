import {
  type AnimalOptions,
  animal,
  bubble,
  bucket,
  cloud,
  type Face,
  group,
  placeCard,
  rain,
  states,
  tears,
  umbrella,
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
    cloudRaining: group(rain(250, 190).at(0, -140), bigCloud('happy')),
  }),
  ...states({ crow: gaping({ face: 'worry' }), crowParched: gaping({ face: 'dizzy' }) }),
  ...states({
    water: bucket(195, { level: 1, colour: 'silver' }),
    bucketOccupied: group(
      umbrella(330, 290, { colour: 'red', second: 'yellow' }).at(30, 190),
      bucket(195, { level: 1, colour: 'silver', only: 'back' }),
      animal('crow', 225, { pose: 'fly', face: 'bored', open: true }).at(6, 88).ink(),
      bucket(195, { level: 1, colour: 'silver', only: 'front' }),
      tears(360).at(0, 20),
    ),
  }),
  // "Now you rain?"
  complaint: bubble('现在才下？', 'right'),
};
