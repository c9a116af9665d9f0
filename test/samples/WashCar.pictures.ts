/*
 * Art for the washing level: a street, a car in two moods, mud and sponge.
 */
import { dirt, draw, inCar, placeCard, states } from '#draw';

export const pictures = {
  street: placeCard('street'),
  ...states({ car: inCar('pig', 430, { face: 'pout' }), carHappy: inCar('pig', 430, { face: 'happy' }) }),
  mud: dirt(90, 60),
  sponge: draw('🧽', 120),
};
