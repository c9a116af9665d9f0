import { bubble, draw, type PersonOptions, person, placeCard, states, withFace } from '#draw';

const man = (options: PersonOptions) => person('neighbour', 630, options);

export const pictures = {
  clinic: placeCard('clinic'),
  plant: draw('🪴', 130),
  ...states({
    /** He feels for his heart where it isn't. */
    role_1: man({ face: 'puzzled', reach: { left: [-46, 0] } }),
    manTickled: man({ face: 'happy', pose: 'carry', tilt: -10 }),
    manPhoning: man({ face: 'shy', holdLeft: draw('📱', 110), reach: { left: [-46, 0] } }),
    manStartled: man({ face: 'shock', look: 'down', pose: 'hips' }),
  }),
  /** The heart, with room below and above it for a finger that knows the side but not the spot. */
  verb: withFace(draw('❤️', 116), 'angry').ink().pad(0, 15),
  ...states({
    doubt: bubble('在这儿吧？'),
    giggle: bubble('哈哈，痒！'),
    buzz: bubble('是手机在震'),
    busy: bubble('别戳，上班呢！'),
  }),
};
