/*
 * Draws the race track, the house with its sign, and the looks of both runners. The mirrored
 * animals are the base of every runner look.
 */
import { type AnimalOptions, animal, bubble, chequers, group, house, placeCard, rect, sign, states } from '#draw';

const rabbit = (options: AnimalOptions) => animal('rabbit', 190, options).flip();
/**
 * Only the animal is mirrored here; the sign and bubble of `tortoise_3` are added afterwards, so
 * their writing stays readable.
 */
const tortoise = (options: AnimalOptions) => animal('tortoise', 95, options).flip();

/**
 * During a race the level alternates looks 1 and 2 of each runner; the 16 units of lift in
 * `rabbit_2` make the rabbit hop.
 */
export const pictures = {
  bg: placeCard(
    'park',
    { ground: 0.6 },
    rect(510, 270, 'sand').at(0, -135).plain(),
    rect(510, 6, 'white').at(0, -135).plain(),
    rect(8, 270, 'white').at(-50, -135).plain(),
    chequers(18, 2, 15).at(200, -135),
  ),
  house: house(190),
  homeSign: sign('家'),
  ...states({
    rabbit_1: rabbit({ face: 'sly' }),
    rabbit_2: rabbit({ face: 'sly', pose: 'walk' }).at(0, 16),
    rabbitGloating: rabbit({ face: 'happy', pose: 'sit' }),
    rabbitStunned: rabbit({ face: 'shock', pose: 'sit' }),
  }),
  ...states({
    tortoise_1: tortoise({}),
    tortoise_2: tortoise({ face: 'strain', pose: 'walk' }),
    tortoise_3: group(
      tortoise({ face: 'happy', pose: 'hide' }).ink(),
      sign('家').at(0, 52),
      bubble('外卖放门口！').at(176, 58),
    ),
  }),
  gloat: bubble('这回我可不睡觉！'),
  mine: bubble('那是我家！'),
};
