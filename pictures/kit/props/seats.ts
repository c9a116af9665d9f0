/** Furniture to sit on or at, seen from the front. Pin a seated figure to the spot `seat`. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, stroke } from '../shapes';
import { group } from '../together';
import { assemble, block, dot, mirrored } from './assemble';

export interface FurnitureOptions {
  /** The main colour. */
  colour?: Colour;
}

/** A wooden chair with a red cushion, 0.8 times as wide as high. `colour` defaults to `'tan'`. Spot: `seat`. */
export function chair(height: number, { colour = 'tan' }: FurnitureOptions = {}): Art {
  const dark = darker(colour, 0.25);
  const parts = [
    [
      ...mirrored(block(52, 10, 13, 182, dark, 5)),
      ...[-34, -6, 22].map((x) => block(x, 20, 12, 120, darker(colour, 0.12))),
    ],
    [block(-74, 0, 148, 36, colour, 16), stroke('M-58 12H-30', 5, lighter(colour, 0.5))],
    mirrored(block(60, 150, 15, 50, colour, 5)),
    block(-80, 145, 160, 15, colour, 6),
    [block(-73, 131, 146, 15, 'red', 7), stroke('M-60 136H-30', 3, lighter('red', 0.5))],
  ];
  return assemble(height / 200, parts, { seat: [0, 142] }).standing();
}

/**
 * A stool with a round cushion, 1.5 times as wide as high. `colour`, the cushion's, defaults to `'red'`. Spot: `seat`.
 */
export function stool(height: number, { colour = 'red' }: FurnitureOptions = {}): Art {
  const parts = [
    stroke('M0 24V86', 10, 'wood'),
    [stroke('M-54 68H54', 7, darker('tan')), ...mirrored(stroke('M46 24L60 93', 14, 'tan'))],
    [
      block(-76, 0, 152, 27, darker(colour), 13),
      block(-76, 0, 152, 19, colour, 10),
      stroke('M-60 7H-32', 4, lighter(colour, 0.5)),
    ],
  ];
  return assemble(height / 100, parts, { seat: [0, 6] }).standing();
}

/** A desk with a closed front and drawers, to sit behind. `colour` defaults to `'tan'`. Spot: `top`. */
export function desk(width: number, height: number, { colour = 'tan' }: FurnitureOptions = {}): Art {
  const [left, drawers] = [12 - width / 2, width * 0.3];
  const right = -left - drawers;
  const pitch = (height - 30) / 2;
  const parts = [
    [
      block(left, 10, width - 24, height * 0.72, darker(colour, 0.2)),
      block(left, 10, width - 24, 18, darker(colour, 0.32)),
    ],
    block(left, 10, 16, height - 10, colour, 4),
    [
      block(right, 10, drawers, height - 10, darker(colour, 0.14), 5),
      ...[25, 25 + pitch].flatMap((y) => [
        block(right + 7, y, drawers - 14, pitch - 6, lighter(colour, 0.15), 5),
        block(right + drawers * 0.35, y + pitch / 2 - 7, drawers * 0.3, 7, 'bark', 3.5),
      ]),
    ],
    [block(-width / 2, 0, width, 18, colour, 7), block(-width / 2, 0, width, 10, lighter(colour, 0.35), 5)],
  ];
  return assemble(1, parts, { top: [0, 0] }).standing();
}

/**
 * A sofa for two, half as high as wide. `colour` defaults to `'green'`. Spots: `seat` (the middle), `left`, `right`.
 */
export function sofa(width: number, { colour = 'green' }: FurnitureOptions = {}): Art {
  const backrest = group(
    block(0, 0, 122, 104, darker(colour, 0.1), 28),
    block(0, 0, 122, 76, colour, 28),
    ...[40, 82].map((x) => dot(x, 42, 8, darker(colour, 0.3))),
  );
  const cushion = group(block(0, 88, 112, 30, lighter(colour, 0.3), 13), stroke('M20 97H52', 4, lighter(colour, 0.65)));
  const arm = group(block(110, 70, 34, 72, colour, 12), block(106, 56, 44, 38, lighter(colour, 0.15), 19));
  const parts = [
    mirrored(fill('M104 138H126L122 156H110Z', 'wood', 3)),
    ...mirrored(backrest),
    block(-124, 108, 248, 34, darker(colour, 0.2), 8),
    ...mirrored(cushion),
    ...mirrored(arm),
  ];
  return assemble(width / 300, parts, { seat: [0, 98], left: [-56, 98], right: [56, 98] }).standing();
}

/** A plump pillow, 0.6 times as high as wide. `colour` defaults to `'white'`. */
export function pillow(width: number, { colour = 'white' }: FurnitureOptions = {}): Art {
  const shadow = mix(colour, 'purple', 0.2);
  const parts = [
    fill(
      'M-96 -54Q-70 -46 -50 -52Q0 -62 50 -52Q70 -46 96 -54Q86 -30 92 0Q86 30 96 54Q70 46 50 52Q0 62 -50 52Q-70 46 -96 54Q-86 30 -92 0Q-86 -30 -96 -54Z',
      colour,
      8,
    ),
    fill('M-92 52Q0 34 70 26Q84 0 92 -40Q88 -20 94 0Q88 30 98 56Q70 49 50 55Q0 65 -50 55Q-70 49 -92 52Z', shadow),
    stroke('M-78 -38L-62 -28M76 -38L62 -28M-78 34L-64 26', 4, darker(shadow, 0.12)),
  ];
  return assemble(width / 200, [parts]);
}
