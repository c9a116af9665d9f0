import { animal, draw, type Face, hoop, melt, person, placeCard, rect, states } from '#draw';

const boy = (pose: 'carry' | 'lift' | 'cheer', face: Face) => person('boy', 330, { pose, face });

export const pictures = {
  yard: placeCard('brickYard', { ground: 0.26 }),
  ...states({
    role_1: boy('carry', 'worry'),
    /** The catalogue lists this pose, but the scene doesn't show it. */
    role_2: boy('lift', 'smile'),
    role_3: boy('lift', 'strain'),
    boySure: boy('carry', 'smug'),
    boyCheering: boy('cheer', 'happy'),
  }),
  ball: draw('🏀', 86),
  /** The sleeve by which the hoop rides on its pole. */
  ball_box_1: rect(52, 56, 'blue', 8),
  ball_box_2: hoop(220, { only: 'back' }),
  ball_box_3: hoop(220, { only: 'front' }),
  /** The pole: thin where the hoop slides, and thick below. */
  ball_box_4: melt(
    rect(24, 420, 'silver', 10).at(0, 130),
    rect(42, 226, 'navy', 8).at(0, -172),
    rect(130, 30, 'navy', 12).at(0, -285),
  ),
  ...states({
    catAsleep: animal('cat', 130, { pose: 'lie', face: 'sleep' }),
    catStartled: animal('cat', 130, { face: 'shock' }),
    catInNet: animal('cat', 165, { pose: 'sit', face: 'sleep' }),
  }),
};
