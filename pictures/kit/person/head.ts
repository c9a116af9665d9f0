import type { Art } from '../art';
import { type Colour, darker, mix } from '../palette';
import { fill } from '../shapes';
import type { Ears } from './cast';
import { faceOf } from './face';
import type { Figure } from './figure';
import { ellipse, mirrored } from './pen';

const OUTLINE =
  'M-33.5 -5C-33.5 -28 -19 -34 0 -34C19 -34 33.5 -28 33.5 -5C33.5 20 19 31 0 31C-19 31 -33.5 20 -33.5 -5Z';
const WOOL = [
  [-30, -16, 11],
  [-18, -29, 13],
  [0, -33, 14],
  [18, -29, 13],
  [30, -16, 11],
  [-8, -22, 10],
  [8, -22, 10],
] as const;

/** The head without its hair, its middle on the origin. */
export function headOf(figure: Figure): readonly Art[] {
  const { ears, muzzle, skinShade } = figure;
  const skin = complexion(figure);
  const outline = fill(OUTLINE, skin);
  if (!ears)
    return [mirrored(ellipse(33, 5, 7, 7.5, skin), ellipse(33.5, 5.5, 3.6, 4, skinShade)), outline, ...faceOf(figure)];
  return [
    ...earsBehind(ears, { ...figure, skin }),
    outline,
    ...snout(ears, muzzle, skin),
    ...faceOf(figure),
    ...noseOf(ears),
  ];
}

const complexion = ({ face, skin }: Figure): Colour => (face === 'sick' ? mix(skin, '#A8E07A', 0.45) : skin);

function earsBehind(ears: Ears, { skin, skinShade, muzzle }: Figure): readonly Art[] {
  switch (ears) {
    case 'point':
      return [mirrored(fill('M9 -30L31 -50Q36 -50 36 -44L33 -12Z', skin), fill('M17 -31L30 -43L29 -20Z', muzzle))];
    case 'round':
      return [mirrored(ellipse(28, -24, 12, 12, skin), ellipse(28, -24, 7, 7, muzzle))];
    case 'side':
      return [mirrored(ellipse(36, 1, 11, 12, skin), ellipse(36, 1, 6, 7, muzzle))];
    case 'long':
      return [mirrored(ellipse(14, -50, 9, 25, skin), ellipse(14, -48, 4.5, 18, 'blush'))];
    case 'pig':
      return [mirrored(fill('M12 -30L34 -42L33 -16Z', muzzle, 5))];
    case 'wool':
      return [mirrored(ellipse(38, -2, 12, 7, skinShade))];
    case 'flop':
      return [];
  }
}

/** An animal's muzzle, and the wool or floppy ears that lie in front of its head. */
function snout(ears: Ears, muzzle: Colour, fur: Colour): readonly Art[] {
  switch (ears) {
    case 'wool':
      return WOOL.map(([x, y, radius]) => ellipse(x, y, radius, radius, 'white'));
    case 'side':
      return [fill('M0 -8C8 -20 28 -16 27 2C30 20 18 28 0 28C-18 28 -30 20 -27 2C-28 -16 -8 -20 0 -8Z', muzzle)];
    case 'pig':
      return [ellipse(0, 16, 11, 8, muzzle), mirrored(ellipse(4, 14, 2, 3, 'crimson'))];
    case 'flop':
      return [
        ellipse(0, 16, 17, 13, muzzle),
        mirrored(fill('M16 -32C40 -36 50 -4 40 14C32 16 30 -8 16 -32Z', darker(fur, 0.32))),
      ];
    default:
      return [ellipse(0, 16, 17, 13, muzzle)];
  }
}

const noseOf = (ears: Ears): readonly Art[] =>
  ears === 'pig'
    ? []
    : [fill('M-5 8Q0 5.5 5 8Q4 13.5 0 13.5Q-4 13.5 -5 8Z', ears === 'long' || ears === 'wool' ? 'rose' : 'ink')];
