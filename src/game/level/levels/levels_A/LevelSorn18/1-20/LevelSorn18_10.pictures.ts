import { draw, type Face, hoop, person, placeCard, states, withFace } from '#draw';

const mascot = (face: Face, pose: 'hips' | 'lift') =>
  person('man', 320, { face, pose, clothes: 'shorts', colour: 'orange', second: 'navy' });

export const pictures = {
  gym: placeCard('gym', { ground: 0.3 }),
  basket: hoop(240, { only: 'back' }),
  basketFront: hoop(240, { only: 'front' }),
  ...states({ body: mascot('hot', 'hips'), bodyCheering: mascot('happy', 'lift') }),
  ...states({
    circle: withFace(draw('🏀', 160), 'smile'),
    circleShocked: withFace(draw('🏀', 160), 'shock'),
    circleGlad: withFace(draw('🏀', 160), 'happy'),
  }),
};
