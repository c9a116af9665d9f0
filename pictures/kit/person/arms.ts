import type { Art } from '../art';
import { shadeOn } from '../light';
import { type Colour, darker } from '../palette';
import { stroke } from '../shapes';
import { outfitOf } from './clothes';
import type { Figure } from './figure';
import { handOf } from './hands';
import { between, edgeOf, ellipse, type Piece, partOf, pathThrough, tube } from './pen';
import { along, type Limb } from './skeleton';

/** The width of the line round an arm, on both sides together. */
const EDGE = 2.4;

/** An arm with its sleeve and hand. */
export function armOf(figure: Figure, limb: Limb, pointing: boolean): readonly Piece[] {
  const { skin, thick } = figure;
  const { sleeves } = outfitOf(figure);
  const covered = sleeves === 'long' || sleeves === 'wide';
  return partOf(
    'body',
    ...(covered ? [] : edged(limb, 2, thick - 1.5, skin)),
    ...partOf('clothes', ...partOf('top', ...sleeveOf(figure, limb))),
    handOf(figure, limb, pointing),
  );
}

function sleeveOf(figure: Figure, limb: Limb): readonly Art[] {
  const { thick, child } = figure;
  const { sleeves, cloth, cuffs } = outfitOf(figure);
  const { root, joint, end } = limb;
  const forearm = Math.hypot(end[0] - joint[0], end[1] - joint[1]);
  const beforeHand = (distance: number) => between(end, joint, distance / forearm);
  switch (sleeves) {
    case 'none':
      return [];
    case 'short': {
      const hem = along(limb, child ? 0.55 : 0.6);
      return [
        tube(root, hem, edgeOf(cloth), thick + 1.5, thick + 2 + EDGE),
        ellipse(...root, thick / 2 + 1, thick / 2 + 1, cloth),
        tube(root, hem, cloth, thick + 2),
      ];
    }
    case 'long':
      return [
        ...edged(limb, 2 - 12 / forearm, thick, cloth),
        tube(beforeHand(8), beforeHand(6), cuffs ?? darker(cloth, 0.14), thick + 1.5),
      ];
    case 'wide':
      return [
        tube(joint, beforeHand(5), edgeOf(cloth), thick + 1 + EDGE, thick + 11 + EDGE),
        ...edged(limb, 1, thick + 1, cloth),
        tube(joint, beforeHand(5), cloth, thick + 1, thick + 11),
        tube(beforeHand(6), beforeHand(4.5), cuffs ?? cloth, thick + 10, thick + 11),
      ];
  }
}

/** An arm up to `length` bones, with a darker edge that fades out towards the shoulder. */
function edged(limb: Limb, length: number, width: number, colour: Colour): readonly Art[] {
  const { root, joint } = limb;
  const end = along(limb, length);
  const whole = stroke(pathThrough(root, joint, end), width, colour);
  return [
    tube(root, joint, edgeOf(colour), width - 0.5, width + EDGE),
    stroke(pathThrough(joint, end), width + EDGE, edgeOf(colour)),
    whole,
    ...shadeOn([whole], colour, 3),
  ];
}
