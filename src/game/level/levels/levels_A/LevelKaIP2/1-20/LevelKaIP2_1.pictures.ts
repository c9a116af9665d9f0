import { bubble, card, type Face, group, melt, oval, person, place, states, stroke } from '#draw';

const bigBear = (face: Face, pose: 'shrug' | 'hips' | 'cheer') =>
  person('bear', 340, { face, pose, clothes: 'shorts', colour: 'teal', hat: 'straw' });
const smallBear = (face: Face, pose: 'shrug' | 'fold' | 'cheer') =>
  person('bear', 280, { face, pose, skin: 'tan', clothes: 'dress', colour: 'rose', extra: ['sunglasses'] });
const bather = { hold: '🍉', clothes: 'shorts', colour: 'orange' } as const;

/** What is left of a slice of watermelon. */
const rind = melt(stroke('M-52 0A52 46 0 0 0 52 0', 20, 'leaf'), stroke('M-46 -8A46 38 0 0 0 46 -8', 7, 'white'));

export const pictures = {
  land: card(place('beach', 2556, 820, { ground: 0.5 })),
  /** Pips, which lead off the screen. */
  trail: group(
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) =>
      oval(26, 16, 'coal')
        .turn(40 * i)
        .at(58 * i, i % 2 ? 11 : -11),
    ),
  ),
  leftovers: group(rind.turn(20).at(-48, 0), rind.turn(-25).at(50, 6)),
  ...states({
    bear_1: bigBear('puzzled', 'shrug'),
    bigBearInsulted: bigBear('angry', 'hips'),
    bigBearGlad: bigBear('happy', 'cheer'),
  }),
  ...states({
    bear_2: smallBear('calm', 'shrug'),
    smallBearInsulted: smallBear('pout', 'fold'),
    smallBearGlad: smallBear('happy', 'cheer'),
  }),
  man: person('worker', 330, { ...bather, pose: 'sneak', face: 'chew' }),
  manCaught: person('worker', 330, { ...bather, pose: 'cheer', face: 'shock' }),
  /** "It wasn't me!" */
  notMe: bubble('不是我！'),
};
