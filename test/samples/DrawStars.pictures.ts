/*
 * Art for the star level: a night card, two moons and two stars.
 */
import { draw, moon, placeCard, states } from '#draw';

export const pictures = {
  sky: placeCard('night'),
  ...states({ moon: moon(120, 'sleep'), moonWoken: moon(120, 'pout') }),
  ...states({
    star: draw('⭐️', 46).fade(0.6).pad(14),
    starLit: draw('🌟', 60),
  }),
};
