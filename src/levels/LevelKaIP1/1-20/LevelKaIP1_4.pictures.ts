import { box, type Face, hole, person, placeCard, states } from '#draw';

const man = (face: Face, pose: 'stand' | 'cheer' = 'stand') => person('worker', 240, { face, pose });

export const pictures = {
  land: placeCard('meadow', { ground: 0.62 }),
  hole_2: hole(170),
  hole_1: hole(170, { only: 'front' }),
  ...states({ man: man('sly'), manLaughing: man('happy'), manCaught: man('shock', 'cheer') }),
  box: box(190),
};
