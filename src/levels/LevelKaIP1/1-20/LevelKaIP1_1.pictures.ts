import {
  bubble,
  bucket,
  bust,
  card,
  type Face,
  group,
  oval,
  type PersonOptions,
  panel,
  person,
  place,
  ring,
  row,
  splash,
  word,
} from '#draw';
import { seekers } from './suspects';

const colours = ['blue', 'rose', 'lime', 'amber', 'purple'] as const;
/** The print of a shoe, which points to the right: sole and heel. */
const print = (i: number) => {
  const colour = colours[i % colours.length]!;
  return group(oval(32, 21, colour).at(8, 0), oval(15, 17, colour).at(-19, 0)).plain();
};
const painter = (face: Face, options: PersonOptions) =>
  person('rabbit', 330, { face, clothes: 'dungarees', colour: 'lilac', second: 'blue', ...options });

/** What the rabbit has painted: its two friends. */
const portrait = group(
  panel(190, 136, 'sky', 8),
  row([bust('cat', 64, { face: 'happy' }), bust('sheep', 64, { face: 'happy' })], 6).at(0, -4),
);

const leftovers = group(
  splash(150, 'blue').at(40, -16),
  splash(64, 'rose').at(72, -6),
  splash(52, 'lime').at(40, -36),
  splash(44, 'amber').at(90, -34),
  bucket(110, { colour: 'silver' }).turn(80),
);

export const pictures = {
  land: card(place('village', 2556, 820)),
  /** Footprints in all colours, which lead off the screen. */
  trail: group(...[0, 1, 2, 3, 4, 5, 6, 7].map((i) => print(i).at(70 * i, i % 2 ? 16 : -16))),
  leftovers,
  ...seekers(
    { who: 'cat', height: 330, face: 'puzzled', pose: 'shrug', clothes: 'shirt', colour: 'teal', second: 'bark' },
    { who: 'sheep', height: 270, face: 'sad', pose: 'shrug', clothes: 'dress', colour: 'rose' },
  ),
  man: painter('whistle', { pose: 'sneak', hold: '🖌️' }),
  /** The rabbit shows its picture. */
  manCaught: painter('shy', { pose: 'carry', hold: portrait }),
  /** "Don't wipe it! It's a work of art!" */
  excuse: bubble('别擦，这是名画！', 'right'),
  /** The mess in a golden frame, with its price. */
  leftoversAfter: group(
    leftovers,
    ring(300, 150, 16, 'gold', 6).ink().at(0, -10),
    panel(126, 44, 'white', 8).at(190, -40),
    word('￥100万', 28, { colour: 'red' }).at(190, -40),
  ),
  /** "It wasn't me!" */
  notMe: bubble('不是我！', 'left'),
};
