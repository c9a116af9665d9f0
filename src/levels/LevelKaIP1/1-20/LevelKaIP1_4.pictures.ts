import { animal, box, type Face, frame, hole, placeCard, states } from '#draw';

const mole = (face: Face) => frame(200, 240, animal('mole', 180, { face }).at(0, -42)).endsAt('bottom');

export const pictures = {
  land: placeCard('garden', { ground: 0.62 }),
  hole_2: hole(170),
  hole_1: hole(170, { only: 'front' }),
  ...states({ man: mole('sly'), manLaughing: mole('happy'), manCaught: mole('shock') }),
  box: box(190),
};
