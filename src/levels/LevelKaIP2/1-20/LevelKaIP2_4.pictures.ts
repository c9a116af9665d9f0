import { box, type Face, hole, person, placeCard, states } from '#draw';

const man = (face: Face, pose: 'stand' | 'cheer' = 'stand') =>
  person('worker', 240, { face, pose, hat: 'santa', clothes: 'jumper', colour: 'red' });

export const pictures = {
  land: placeCard('snow', { ground: 0.62 }),
  hole_2: hole(170, { earth: 'ice' }),
  hole_1: hole(170, { earth: 'ice', only: 'front' }),
  ...states({ man_1: man('sly'), manLaughing: man('happy'), man_2: man('shock', 'cheer') }),
  box: box(190, { colour: 'rose' }),
};
