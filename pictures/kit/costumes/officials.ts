/** What scholars and officials of old China wear, to put on with `wearing`. */
import type { Art } from '../art';
import { type Drawing, draw } from '../draw';
import { type Colour, darker, lighter } from '../palette';
import { ellipse, mirrored, partsIf } from '../person/pen';
import { fill, rect, stroke } from '../shapes';
import { melt } from '../together';
import { onBody, onHead } from './onFigure';
import type { Worn } from './wearing';

/** A steward's round cap with a brim and a knob. */
export const stewardCap = (colour: Colour = 'navy', brim = darker(colour, 0.3), knob: Colour = 'red'): Worn =>
  onHead(
    ellipse(0, -55, 6, 5.5, knob),
    fill('M-36 -18C-36 -46 -20 -54 0 -54C20 -54 36 -46 36 -18Q0 -30 -36 -18Z', colour),
    mirrored(stroke('M5 -53Q16 -44 18 -26', 2, darker(colour, 0.3))),
    fill('M-38 -13L-37 -25Q0 -38 37 -25L38 -13Q0 -27 -38 -13Z', brim, 2),
  );

/** A scholar's square cap of cloth. `ribbons` float from it on both sides. */
export const scholarCap = (colour: Colour = 'coal', { ribbons = false, trim = lighter(colour) as Colour } = {}): Worn =>
  onHead(
    ...partsIf(
      ribbons,
      mirrored(
        stroke('M38 -22C56 -24 46 2 58 19', 5.5, darker(colour)),
        stroke('M38 -20C49 -16 42 8 50 26', 5.5, trim),
      ),
    ),
    fill('M-36 -15L-37 -52Q-20 -53 0 -59Q20 -53 37 -52L36 -15Q0 -28 -36 -15Z', colour, 4),
    stroke('M0 -58V-30M-26 -52L-25 -26M26 -52L25 -26', 1.8, darker(colour, 0.3)),
    stroke('M-37 -19Q0 -32 37 -19', 6, trim, { flat: true }),
  );

/** The wings of a `gauzeHat`: the longer, the higher the official. */
export type Wings = 'short' | 'coins' | 'drooping' | 'raised' | 'straight' | 'long';

const wings: Record<Wings, (colour: Colour, trim: Colour) => readonly Art[]> = {
  short: (colour, trim) => [
    fill('M28 -38C40 -47 60 -47 67 -37C60 -27 40 -27 28 -33Z', colour),
    stroke('M36 -36.5H59', 2, trim),
  ],
  coins: (colour) => [
    stroke('M28 -36Q38 -44 46 -36', 4, colour),
    ellipse(56, -34, 12.5, 12.5, 'amber'),
    ellipse(56, -34, 9.5, 9.5, 'gold'),
    rect(7, 7, colour).at(56, 34),
  ],
  drooping: (colour, trim) => [
    fill('M28 -42C48 -44 62 -28 62 -4L51 -2C49 -18 42 -29 28 -31Z', colour, 2),
    stroke('M38 -36Q54 -28 56 -8', 2, trim),
  ],
  raised: (colour, trim) => [
    fill('M26 -40L64 -66Q71 -60 68 -52L28 -30Z', colour, 2),
    stroke('M36 -39.5L62 -57', 2.2, trim),
  ],
  straight: (colour, trim) => [fill('M28 -39L70 -43V-29L28 -31Z', colour, 3), stroke('M36 -35.3L65 -36', 2.2, trim)],
  long: (colour, trim) => [fill('M28 -38L87 -46L89 -35L28 -30Z', colour, 2), stroke('M36 -35L82 -40.5', 2.2, trim)],
};

export interface GauzeHatOptions {
  /** Default: `'short'`. */
  wings?: Wings;
  /** Default: `'coal'`. */
  colour?: Colour;
  /** The colour of its rim and of the lines on its wings. Default: a lighter shade of the hat. */
  trim?: Colour;
  /** The colour of a jewel on the brow. Default: none. */
  gem?: Colour;
  /** A flower, about 25 wide, to put on either side. Default: none. */
  flower?: Art;
}

/** An official's hat of stiff gauze, with a wing on either side. */
export function gauzeHat(options: GauzeHatOptions = {}): Worn {
  const { colour = 'coal', trim = lighter(colour, 0.3), gem, flower } = options;
  return onHead(
    mirrored(...wings[options.wings ?? 'short'](colour, trim)),
    fill('M-27 -36C-30 -60 -20 -66 0 -66C20 -66 30 -60 27 -36Z', colour),
    stroke('M-26 -45C-24 -51 -16 -53 0 -53C16 -53 24 -51 26 -45', 2.4, lighter(colour, 0.3)),
    fill('M-37 -14C-40 -41 -26 -49 0 -49C26 -49 40 -41 37 -14Q0 -28 -37 -14Z', colour),
    stroke('M-36.5 -17Q0 -31 36.5 -17', 4.4, trim, { flat: true }),
    ...(gem ? [ellipse(0, -36, 7, 7.5, 'gold'), ellipse(0, -36, 4.4, 4.8, gem)] : []),
    ...(flower ? [mirrored(flower.at(31, 38))] : []),
  );
}

/** The square on an official's chest: a white bird or beast on a coloured ground. */
export const rankBadge = (colour: Colour, creature: Drawing): Worn =>
  onBody(
    rect(22, 20, 'gold', 2).at(0, -21),
    rect(18, 16, colour, 1.5).at(0, -21),
    draw(creature, 13.5).shape('white').at(0, -20.6),
  );

/** An official's stiff belt with plaques of gold or jade, over the belt of a robe. */
export const plaqueBelt = (colour: Colour = 'crimson', plaques: Colour = 'gold'): Worn =>
  onBody(
    rect(44, 9, colour, 3.5).at(0, -36),
    ...[-16, -8, 8, 16].map((x) => rect(5, 5.6, plaques, 1).at(x, -36)),
    rect(8, 9, plaques, 1.5).at(0, -36),
  );

/** A large flower of silk on the chest, hung from both shoulders, for a winner or a bridegroom. */
export const silkFlower = (colour: Colour = 'red', ribbon: Colour = 'gold'): Worn =>
  onBody(
    mirrored(fill('M21 3L12 -0.5L-4 19L4 23Z', ribbon, 1)),
    melt(
      mirrored(fill('M1 4L14 34L5 31L1 36Z', darker(colour, 0.12), 1)),
      ellipse(0, 0, 16.5, 16.5, darker(colour, 0.4)),
      ...[0, 60, 120, 180, 240, 300].map((angle) => ellipse(0, -8.5, 6.4, 6.4, colour).turn(angle)),
      ellipse(0, 0, 6, 6, darker(colour, 0.4)),
      ellipse(0, 0, 4.6, 4.6, 'gold'),
    ).at(0, -24),
  );
