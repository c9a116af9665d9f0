import type { Art } from '../art';
import { type Colour, channelsOf, darker, lighter } from '../palette';
import { fill, oval, stroke } from '../shapes';
import { melt } from '../together';

export interface BirdOptions {
  /** The colour of the feathers. */
  colour: Colour;
  /** The colour of the belly. Default: a lighter `colour`. */
  belly?: Colour;
  /** The colour of the beak and the feet. Default: `'amber'`. */
  beak?: Colour;
  /** Factors for the beak's width and height: a duck's is broad and flat. Default: `[1, 1]`. */
  beakSize?: readonly [width: number, height: number];
  /** Opens the beak. Default: false. */
  calls?: boolean;
  /** The expression of the eyes; `'none'` leaves them out. Default: `'open'`. */
  eyes?: 'open' | 'laughing' | 'sad' | 'none';
  /** Whether the wings hang or are raised. Default: `'down'`. */
  wings?: 'down' | 'up';
  /**
   * A drawing to stand on the head, with its base on the origin. It is scaled as for a bird 204 high. Default: none.
   */
  crest?: Art;
}

/**
 * A plump bird seen from the front, roughly centred on the origin. `height` leaves out the crest.
 *
 * @example bird(160, { colour: 'yellow', beak: 'orange', beakSize: [1.4, 0.8] }) // a duckling
 */
export function bird(height: number, options: BirdOptions): Art {
  const { colour, belly = lighter(colour, 0.45), beak = 'amber', wings = 'down', crest } = options;
  const foot = fill('M-4 -14H4L18 8L7 5L0 10L-7 5L-18 8Z', beak, 5).at(-26, -98);
  const wing = fill('M-4 -8C-34 -4 -44 34 -34 62C-14 58 4 34 8 8Z', darker(colour, 0.2), 6);
  const placed = wings === 'up' ? wing.turn(112).at(-58, 4) : wing.at(-54, 16);
  return melt(
    foot,
    foot.flip(),
    ...(crest ? [crest.at(0, 88)] : []),
    fill(
      'M0 -96C44 -96 62 -66 58 -32C76 -4 80 70 42 84Q0 96 -42 84C-80 70 -76 -4 -58 -32C-62 -66 -44 -96 0 -96Z',
      colour,
    ),
    oval(92, 88, belly).at(0, -38),
    placed,
    placed.flip(),
    ...[-42, 42].map((x) => oval(20, 13, 'blush').at(x, 30)),
    ...eyesOf(options),
    beakOf(options, beak),
  ).scale(height / 204);
}

function eyesOf({ eyes = 'open', colour }: BirdOptions): readonly Art[] {
  if (eyes === 'none') return [];
  const dark = channelsOf(colour).reduce((sum, value) => sum + value) < 360;
  if (eyes === 'laughing') return [-22, 22].map((x) => stroke('M-9 4Q0 -9 9 4', 5, dark ? 'white' : 'ink').at(x, 50));
  const brow = stroke('M-9 3Q0 -3 9 -6', 4, 'ink').at(-25, 68);
  return [
    ...[-22, 22].flatMap((x) => [
      ...(dark ? [oval(30, 34, 'white').at(x, 49)] : []),
      oval(14, 18, 'ink').at(x, 48),
      oval(5, 5, 'white').at(x - 2, 52),
    ]),
    ...(eyes === 'sad' ? [brow, brow.flip()] : []),
  ];
}

function beakOf({ calls = false, beakSize = [1, 1] }: BirdOptions, colour: Colour): Art {
  const upper = fill('M-24 4Q-14 -14 0 -14Q14 -14 24 4Q0 10 -24 4Z', colour, 4);
  const lower = calls
    ? [fill('M-19 2Q-16 34 0 34Q16 34 19 2Z', darker(colour), 4), fill('M-13 2Q-10 25 0 25Q10 25 13 2Z', 'crimson')]
    : [fill('M-17 4Q0 22 17 4Z', darker(colour), 4)];
  return (
    melt(...lower, upper)
      .scale(...beakSize)
      // A tall beak hangs lower, clear of the eyes.
      .at(0, 40 - 14 * beakSize[1])
  );
}
