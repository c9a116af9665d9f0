import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter } from '../palette';
import { fill } from '../shapes';
import type { Figure } from './figure';
import { boneEnd, ellipse, limb, partsIf, SIDES } from './pen';
import { poses } from './poses';

/** Both legs in any pose but `sit`, and the y (down) of the lower sole. */
export function legsOf(figure: Figure): { parts: readonly Art[]; lowest: number } {
  const legs = SIDES.map((side, i) => legOf(figure, side, ...poses[figure.pose].legs[i]!));
  return { parts: legs.flatMap(({ parts }) => parts), lowest: Math.max(...legs.map(({ lowest }) => lowest)) };
}

function legOf(figure: Figure, side: number, upper: number, lower: number) {
  const { trunk, hip, leg, thick, pose, skin, second } = figure;
  const from: Point = [side * hip * 0.52, trunk - 3];
  const knee = boneEnd(from, leg, upper, side);
  const ankle = boneEnd(knee, leg, lower, side);
  const hem: Point = [(from[0] + knee[0] * 2) / 3, (from[1] + knee[1] * 2) / 3];
  const [x, y] = ankle;
  const [heel, toe] = [x - side * 7, x + side * 13];
  const shoe = `M${heel} ${y + 8.5}V${y + 2}Q${heel} ${y - 4} ${x} ${y - 4}Q${toe} ${y - 2} ${toe + side * 0.5} ${y + 8.5}Z`;
  const parts = [
    // A long skirt hides the legs of whoever stands still.
    ...partsIf(
      !isLong(figure) || pose === 'run' || pose === 'jump',
      limb(thick + 1, bareLegs(figure) ? skin : second, from, knee, ankle),
    ),
    ...partsIf(isShort(figure), limb(thick + 4, second, from, hem)),
    fill(shoe, shoeOf(figure)),
  ];
  return { parts, lowest: y + 8.5 };
}

/** Short legs towards the viewer, the soles in front. */
export const sittingLegsOf = (figure: Figure): readonly Art[] =>
  SIDES.flatMap((side) => {
    const { trunk, hip, thick, clothes, colour, second, skin } = figure;
    const [x, y] = [side * (hip * 0.5 + 8), trunk + 9];
    const skirt = clothes === 'dress' || isLong(figure);
    const cloth = skirt ? colour : bareLegs(figure) && !isShort(figure) ? skin : second;
    const shoe = shoeOf(figure);
    return [
      limb(thick + 5, cloth, [side * hip * 0.5, trunk - 3], [x, y - 3]),
      ...partsIf(isShort(figure), limb(thick + 1, skin, [x - side * 2, y - 6], [x, y - 2])),
      ellipse(x, y, 10, 11, shoe),
      ellipse(x, y, 6.5, 7.5, lighter(shoe, 0.22)),
    ];
  });

/** Whether the clothes reach down to the feet. */
export const isLong = ({ clothes }: Figure): boolean => clothes === 'robe' || clothes === 'gown';
const isShort = ({ clothes }: Figure) => clothes === 'shorts' || clothes === 'trunks';
const bareLegs = (figure: Figure) =>
  isShort(figure) ||
  figure.clothes === 'none' ||
  figure.clothes === 'dress' ||
  (figure.clothes === 'vest' && figure.child);

function shoeOf({ clothes, colour, skin, skinShade, ears }: Figure): Colour {
  switch (clothes) {
    case 'none':
      return ears === 'wool' ? 'coal' : skinShade;
    case 'trunks':
    case 'pyjamas':
      return skin;
    case 'suit':
      return 'night';
    case 'dress':
    case 'gown':
      return darker(colour, 0.35);
    default:
      return 'coal';
  }
}
