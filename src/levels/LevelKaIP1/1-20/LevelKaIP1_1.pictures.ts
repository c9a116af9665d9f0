import { bubble, card, draw, group, oval, person, place } from '#draw';
import { seekingBears } from './bearDrawings';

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
  ...seekingBears(
    { height: 340, face: 'puzzled', pose: 'shrug', clothes: 'dungarees', colour: 'blue' },
    { height: 280, face: 'sad', pose: 'shrug', skin: 'tan', clothes: 'dress', colour: 'yellow' },
  ),
  man: person('worker', 330, { ...worker, pose: 'sneak', face: 'yum' }),
  manCaught: person('worker', 330, { ...worker, pose: 'cheer', face: 'shock' }),
  /** "It wasn't me!" */
  notMe: bubble('不是我！'),
};
