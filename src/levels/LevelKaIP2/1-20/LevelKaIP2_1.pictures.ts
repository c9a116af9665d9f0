import { bubble, card, group, melt, oval, person, place, stroke } from '#draw';
import { seekingBears } from '../../LevelKaIP1/1-20/bearDrawings';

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
  ...seekingBears(
    { height: 340, face: 'puzzled', pose: 'shrug', clothes: 'shorts', colour: 'teal', hat: 'straw' },
    { height: 280, face: 'calm', pose: 'shrug', skin: 'tan', clothes: 'dress', colour: 'rose', extra: ['sunglasses'] },
  ),
  man: person('worker', 330, { ...bather, pose: 'sneak', face: 'chew' }),
  manCaught: person('worker', 330, { ...bather, pose: 'cheer', face: 'shock' }),
  /** "It wasn't me!" */
  notMe: bubble('不是我！'),
};
