import { type Face, person, placeCard, seesaw, states } from '#draw';

const bigBear = (face: Face) => person('bear', 210, { face, pose: 'seated', clothes: 'dungarees', colour: 'blue' });
const smallBear = (face: Face) =>
  person('bear', 210, { face, pose: 'seated', skin: 'tan', clothes: 'dress', colour: 'yellow', extra: ['belly'] });
/** Smaller than the bears, so that they look over his head when he shares a seat with one. */
const man = (face: Face) =>
  person('worker', 165, { face, pose: 'seated' }).at(0, -22).boxed({ left: -50, right: 50, bottom: -105, top: 105 });

export const pictures = {
  land: placeCard('playground', { ground: 0.5 }),
  fulcrum: seesaw(460, { only: 'stand' }),
  board: seesaw(460, { only: 'beam' }),
  ...states({ bear_1: bigBear('smile'), bigBearDizzy: bigBear('dizzy'), bigBearGlad: bigBear('happy') }),
  ...states({ bear_2: smallBear('smile'), smallBearDizzy: smallBear('dizzy'), smallBearGlad: smallBear('happy') }),
  ...states({ man: man('smile'), manDizzy: man('dizzy'), manGlad: man('happy') }),
};
