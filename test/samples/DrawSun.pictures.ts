/*
 * Art for the sun level: a garden, a happy sun and a flower in three states.
 */
import { draw, placeCard, states, sun, withFace } from '#draw';

export const pictures = {
  garden: placeCard('garden'),
  sun: sun(240, 'happy'),
  ...states({
    limp: draw('🥀', 170),
    fresh: withFace(draw('🌻', 190), 'happy', { width: 60, at: [0, 38] }),
    afraid: draw('🥀', 170).turn(25),
  }),
};
