import { bubble, card, draw, type Face, group, oval, person, place, states } from '#draw';

const bigBear = (face: Face, pose: 'shrug' | 'hips' | 'cheer') =>
  person('bear', 340, { face, pose, clothes: 'dungarees', colour: 'blue' });
const smallBear = (face: Face, pose: 'shrug' | 'fold' | 'cheer') =>
  person('bear', 280, { face, pose, skin: 'tan', clothes: 'dress', colour: 'yellow' });
const worker = { hold: '🍯' } as const;

export const pictures = {
  land: card(place('forest', 2556, 820)),
  /** Drops of honey, which lead off the screen. */
  trail: group(
    ...[0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
      oval(44 - 6 * (i % 3), 20 - 3 * (i % 2), 'amber').at(74 * i, i % 2 ? 9 : -9),
    ),
  ),
  leftovers: draw('🍯', 130).turn(78),
  ...states({
    bear_1: bigBear('puzzled', 'shrug'),
    bigBearInsulted: bigBear('angry', 'hips'),
    bigBearGlad: bigBear('happy', 'cheer'),
  }),
  ...states({
    bear_2: smallBear('sad', 'shrug'),
    smallBearInsulted: smallBear('pout', 'fold'),
    smallBearGlad: smallBear('happy', 'cheer'),
  }),
  man: person('worker', 330, { ...worker, pose: 'sneak', face: 'yum' }),
  manCaught: person('worker', 330, { ...worker, pose: 'cheer', face: 'shock' }),
  /** "It wasn't me!" */
  notMe: bubble('不是我！'),
};
