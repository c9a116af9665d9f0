import { type AnimalOptions, animal, bucket, cloud, group, placeCard, states, tears, withFace } from '#draw';

/** Leaning back, with its beak to the sky. */
const gaping = (options: AnimalOptions) => animal('crow', 215, { open: true, ...options }).turn(22);

export const pictures = {
  dryLand: placeCard('savannah', { ground: 0.4 }),
  ...states({ could: withFace(cloud(290), 'sleep'), cloudTeasing: withFace(cloud(290), 'yum') }),
  ...states({ crow: gaping({ face: 'worry' }), crowParched: gaping({ face: 'dizzy' }) }),
  ...states({
    water: bucket(160, { level: 1, colour: 'silver' }),
    bucketOccupied: group(
      bucket(160, { level: 1, colour: 'silver', only: 'back' }),
      animal('crow', 190, { pose: 'fly', face: 'happy', open: true }).at(6, 75).ink(),
      bucket(160, { level: 1, colour: 'silver', only: 'front' }),
      tears(330).at(0, 40),
    ),
  }),
};
