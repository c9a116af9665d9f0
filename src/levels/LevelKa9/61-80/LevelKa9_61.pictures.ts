import { bubble, draw, type PersonOptions, person, placeCard, states } from '#draw';

const man = (options: PersonOptions) => person('neighbour', 630, options);

export const pictures = {
  clinic: placeCard('clinic'),
  plant: draw('🪴', 130),
  ...states({
    /** He feels for his heart where it isn't. */
    role_1: man({ face: 'puzzled', reach: { left: [-46, 0] } }),
    manTickled: man({ face: 'happy', pose: 'carry', tilt: -10 }),
    manGlad: man({ face: 'love', pose: 'hips' }),
  }),
  /** The heart, with room round it for a finger that knows the side but not the spot. */
  verb: draw('❤️', 76).ink().pad(10, 35),
  ...states({ doubt: bubble('在这儿吧？'), giggle: bubble('哈哈，痒！'), thump: bubble('扑通扑通！') }),
};
