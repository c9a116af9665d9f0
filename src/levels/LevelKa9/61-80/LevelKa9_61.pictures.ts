import { bubble, draw, fill, melt, type PersonOptions, person, placeCard, states, stroke, withFace } from '#draw';

const man = (options: PersonOptions) => person('neighbour', 630, options);

/** A pocket in the shape of a heart. */
const pocket = melt(
  fill('M0 42C-70 -4 -44 -44 -16 -34Q-4 -30 0 -20Q4 -30 16 -34C44 -44 70 -4 0 42Z', 'red', 4),
  stroke('M0 30C-48 -4 -34 -30 -16 -24M0 30C48 -4 34 -30 16 -24', 3, 'white', { dash: [6, 5] }),
).ink();

export const pictures = {
  clinic: placeCard('clinic'),
  plant: draw('🪴', 130),
  pocket,
  ...states({
    /** He has laid his hand where his heart isn't. */
    role_1: man({ face: 'sly', reach: { left: [-40, -62] } }),
    manTickled: man({ face: 'happy', pose: 'carry' }),
    manPhoning: man({ face: 'shy', holdLeft: draw('📱', 110), reach: { left: [-150, 40] } }),
    manAmused: man({ face: 'happy', look: 'down', pose: 'hips' }),
  }),
  stomach: withFace(
    fill(
      'M-34 -84C-26 -52 -16 -38 10 -44C62 -56 90 -12 72 34C54 76 -8 80 -42 54L-78 60L-76 32C-50 28 -60 0 -58 -26L-70 -80Z',
      'pink',
      6,
    ),
    'yum',
    { width: 96, at: [12, -12] },
  ).ink(),
  /** "When is dinner?" */
  dinner: bubble('几点开饭？', 'topLeft'),
  /** The heart, with room below and above it for a finger that knows the side but not the spot. */
  verb: withFace(draw('❤️', 116), 'angry').ink().pad(0, 15),
  ...states({
    quiz: bubble('考考你！'),
    giggle: bubble('哈哈，痒！'),
    buzz: bubble('是手机在震'),
    busy: bubble('别闹，\n上班呢！'),
  }),
};
