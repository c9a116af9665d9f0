/** Things with doors in front of shelves. Each picture has room for the open doors, on both sides alike. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { group } from '../together';
import { block, dot, ellipse, type HolderOptions, holder, mirrored, type Part, when } from './assemble';

export interface CupboardOptions extends HolderOptions {
  /** Swings the doors open. The doors are the front layer. Default: false. */
  open?: boolean;
  /** The colour of the body and the doors. */
  colour?: Colour;
}

/** A door on a hinge at `x`, swung out towards the viewer and away from the middle. */
function openDoor(open: boolean, x: number, top: number, bottom: number, colour: Colour): Art {
  const edge = x + Math.sign(x) * 40;
  const [near, far] = [x + Math.sign(x) * 10, edge - Math.sign(x) * 9];
  return when(
    open,
    fill(`M${x} ${top}L${edge} ${top - 12}V${bottom + 12}L${x} ${bottom}Z`, lighter(colour, 0.25), 4),
    fill(`M${near} ${top + 14}L${far} ${top + 8}V${bottom - 8}L${near} ${bottom - 14}Z`, darker(colour, 0.06), 3),
  );
}

/** Two panelled doors that meet in the middle of a body 200 wide. */
function doubleDoors(open: boolean, top: number, bottom: number, colour: Colour): Art[] {
  const height = bottom - top;
  const shut = when(
    !open,
    block(1.5, top, 87, height, lighter(colour, 0.15), 4),
    block(26, top + 14, 50, height - 28, darker(colour, 0.1), 8),
    block(30, top + 19, 46, height - 33, colour, 7),
    dot(14, top + height / 2 + 2, 14, darker(colour, 0.35)),
    dot(14, top + height / 2, 13, 'lemon'),
  );
  return [...mirrored(shut), ...mirrored(openDoor(open, 90, top, bottom, colour))];
}

/** A wooden body 200 wide on two feet, with a dark inside from y = 12 to `height` - 12. */
const carcass = (height: number, colour: Colour): Part[] => [
  mirrored(block(62, height - 4, 22, 20, darker(colour, 0.3), 5)),
  [
    block(-100, 0, 200, height, colour, 6),
    block(-88, 12, 176, height - 24, darker(colour, 0.55), 4),
    block(-78, 24, 156, height - 36, darker(colour, 0.42), 3),
  ],
  block(-108, -12, 216, 16, lighter(colour, 0.2), 7),
];

/** A low cabinet with two doors and a shelf. `colour` defaults to `'tan'`. Spots: `inside`, `shelf`, `top`. */
export function cabinet(width: number, { open = false, colour = 'tan', ...held }: CupboardOptions = {}): Art {
  const back = [...carcass(170, colour), block(-88, 76, 176, 9, colour).plain()];
  const front = doubleDoors(open, 12, 158, colour);
  return holder(
    width / 200,
    { back, front, spots: { inside: [0, 158], shelf: [0, 76], top: [0, -12] }, stands: 1 },
    held,
  );
}

/**
 * A wardrobe with a rail, 1.6 times as high as `width`. `colour` defaults to `'wood'`. Spots: `inside`, `rail`, `top`.
 */
export function wardrobe(width: number, { open = false, colour = 'wood', ...held }: CupboardOptions = {}): Art {
  const hanger = (x: number) => stroke(`M${x} 42V56L${x - 28} 74H${x + 28}L${x} 56`, 4, 'tan');
  const back = [...carcass(292, colour), group(hanger(-40), hanger(36), block(-88, 38, 176, 7, 'silver')).plain()];
  const front = doubleDoors(open, 12, 280, colour);
  return holder(
    width / 200,
    { back, front, spots: { inside: [0, 280], rail: [0, 42], top: [0, -12] }, stands: 1 },
    held,
  );
}

/** A fridge, 1.7 times as high as `width`. `colour` defaults to `'sea'`. Spots: `inside`, `shelf`, `freezer`, `top`. */
export function fridge(width: number, { open = false, colour = 'sea', ...held }: CupboardOptions = {}): Art {
  const back = [
    mirrored(block(54, 322, 28, 18, 'stone', 5)),
    [
      block(-100, 0, 200, 328, darker(colour, 0.1), 24),
      block(-86, 14, 172, 298, 'wallBlue', 12),
      block(-76, 24, 152, 288, 'snow', 8),
      block(-86, 100, 172, 14, darker(colour, 0.1)),
      block(-86, 196, 172, 8, 'sea'),
      ellipse(0, 122, 36, 12, 'yellow'),
    ],
  ];
  const leaf = (top: number, height: number, grip: number) =>
    when(
      !open,
      block(-100, top, 200, height, darker(colour, 0.1), 20),
      block(-100, top, 184, height - 6, colour, 20),
      block(-78, grip + 3, 15, 46, darker(colour, 0.3), 7),
      block(-80, grip, 14, 46, 'white', 7),
    );
  const front = [
    leaf(0, 106, 42),
    leaf(108, 220, 130),
    when(
      !open,
      block(6, 146, 46, 54, 'paper', 3),
      dot(29, 148, 15, 'red'),
      stroke('M16 170H42M16 184H34', 3, 'tan'),
    ).plain(),
    openDoor(open, 96, 14, 314, colour),
    openDoor(false, -96, 14, 314, colour),
  ];
  const spots = { inside: [0, 312], shelf: [0, 196], freezer: [0, 100], top: [0, 0] } as const;
  return holder(width / 200, { back, front, spots, stands: 1 }, held);
}

/** A square steel safe with a dial. `colour` defaults to `'stone'`. Spots: `inside`, `dial`. */
export function safe(width: number, { open = false, colour = 'stone', ...held }: CupboardOptions = {}): Art {
  const back = [
    mirrored(block(52, 192, 32, 22, 'coal', 6)),
    [
      block(-100, 0, 200, 200, colour, 20),
      block(-80, 20, 160, 160, 'coal', 10),
      block(-80, 166, 160, 14, darker(colour, 0.35), 5),
    ],
  ];
  const ticks = steps(0, 360, 45).map((angle) => rect(3, 8, 'stone').at(0, 27).turn(angle).at(12, -100));
  const front = [
    when(
      !open,
      block(-80, 20, 160, 160, lighter(colour, 0.35), 10),
      stroke('M-64 52V36H-40', 6, lighter(colour, 0.75)),
    ),
    when(!open, dot(12, 100, 70, 'white'), ...ticks, dot(12, 100, 34, 'gold'), block(9, 85, 6, 16, 'red', 3)),
    when(
      !open,
      block(-62, 76, 11, 48, 'gold', 5),
      block(74, 44, 12, 26, 'silver', 4),
      block(74, 130, 12, 26, 'silver', 4),
    ),
    openDoor(open, 82, 22, 178, lighter(colour, 0.2)),
    openDoor(false, -82, 22, 178, colour),
  ];
  return holder(width / 200, { back, front, spots: { inside: [0, 174], dial: [12, 100] }, stands: 1 }, held);
}
