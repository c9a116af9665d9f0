import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { group, melt } from '../together';
import { bigFace } from './bust';
import type { Who } from './cast';
import { figureOf } from './figure';
import type { PersonOptions } from './options';
import { edgeOf, ellipse, partsIf } from './pen';

export interface InBedOptions extends Pick<PersonOptions, 'face' | 'hair' | 'hairColour' | 'hat' | 'extra' | 'skin'> {
  /** Lets the feet stick out from a quilt that is too short. Default: false. */
  feetOut?: boolean;
  /** The colour of the quilt. Default: `'cyan'`. */
  quilt?: Colour;
}

const WIDTH = 300;
const DOTS = [
  [-22, 4],
  [2, -12],
  [8, 22],
  [34, 2],
  [58, -10],
  [60, 22],
] as const;

/**
 * A figure in a bed seen from the side, its head on the left, already inked. The bed is `width` wide and stands on y =
 * -width / 4. The face is `'sleep'` by default. Spots: those of the head, `quilt` and `feet`.
 *
 * @example inBed('grandpa', 420, { feetOut: true, face: 'freeze' })
 */
export function inBed(who: Who, width: number, { feetOut = false, quilt = 'cyan', ...look }: InBedOptions = {}): Art {
  const { skin } = figureOf(who, look);
  const end = feetOut ? 88 : 132;
  const post = (x: number, top: number) => [
    rect(14, 75 - top, 'wood', 4).at(x, -(75 + top) / 2),
    ellipse(x, top - 4, 9, 9, 'tan'),
  ];
  const head = bigFace(who, 70, { face: 'sleep', ...look })
    .turn(-30)
    .at(-90, 44);
  const parts = [
    melt(rect(280, 26, 'white', 10).at(0, -24), rect(280, 20, darker('wood', 0.12)).at(0, -46)),
    melt(ellipse(0, 0, 42, 25, 'white'), stroke('M-28 7Q0 20 28 7', 3, 'smoke'))
      .turn(22)
      .at(-98, 10),
    head,
    ...partsIf(feetOut, foot(darker(skin, 0.06)).turn(-4).at(101, -4), foot(skin).turn(12).at(114, -8)),
    melt(
      fill(
        `M-58 -22C-30 -44 10 -36 40 -28S${end - 14} -36 ${end - 4} -22Q${end + 3} -4 ${end} 44H-72Q-80 4 -58 -24Z`,
        quilt,
        4,
      ),
      fill(`M-72 34Q30 42 ${end} 34V44H-72Z`, darker(quilt, 0.14), 4),
      ...DOTS.map(([x, y]) => ellipse(feetOut ? x : x * 1.4 + 12, y, 5, 5, lighter(quilt, 0.55))),
      stroke('M-52 -24Q-72 4 -66 40', 17, 'white'),
    ).withSpots({ quilt: [20, 0], feet: [110, 10] }),
    melt(...post(-143, -52)),
    melt(...post(143, 4)),
  ];
  return group(...parts.map((part) => part.scale(width / WIDTH).ink()));
}

/** A bare foot with its toes up and its ankle on the left, its heel on the origin. */
const foot = (skin: Colour) =>
  melt(
    stroke('M-26 0H0', 15, skin),
    fill('M-8 0L-7 -26H10Q11 -14 8 -8Q12 8 -2 7Z', skin),
    ellipse(-4, -29, 5, 6, skin),
    ellipse(3, -28, 3.4, 4.4, skin),
    ellipse(8, -25, 3, 4, skin),
    stroke('M0.5 -31v6M6 -29v5', 1.2, edgeOf(skin)),
  );
