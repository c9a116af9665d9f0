/** Furniture and fittings, drawn to any size. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect } from '../shapes';
import { steps } from '../steps';
import { frame, group, melt } from '../together';
import { assemble, block, type Part } from './assemble';

/** One hanging curtain with folds, centred on the origin. `colour` defaults to `'rose'`. */
export function curtain(width: number, height: number, colour: Colour = 'rose'): Art {
  const folds = Math.max(3, Math.round(width / 34));
  const fold = width / folds;
  const hem = `q${fold / 2} 14 ${fold} 0`.repeat(folds);
  const [top, bottom] = [-height / 2, height / 2 - 8];
  // Each fold opens towards the hem, with light on one side and shade on the other.
  const wedge = (x: number, breadth: number, tone: Colour) =>
    fill(`M${x} ${top + 16}L${x + breadth / 2} ${bottom - 2}H${x - breadth / 2}Z`, tone, 3);
  const lefts = steps(0, folds).map((i) => i * fold - width / 2);
  return group(
    fill(`M${-width / 2} ${top}V${bottom}${hem}V${top}Z`, colour),
    ...lefts.map((x) => wedge(x + fold * 0.3, fold * 0.22, lighter(colour, 0.22))),
    ...lefts.map((x) => wedge(x + fold * 0.78, fold * 0.34, darker(colour, 0.13))),
    rect(width, 7, lighter(colour, 0.6)).at(0, 26 - height / 2),
    rect(width, 16, darker(colour, 0.22), 4).at(0, height / 2 - 8),
  );
}

/** A level rod with a knob at each end, 26 high, centred on the origin. `colour` defaults to `'wood'`. */
export function rod(length: number, colour: Colour = 'wood'): Art {
  const knob = group(oval(26, 26, darker(colour, 0.15)), oval(8, 6, lighter(colour, 0.45)).at(-4, 5));
  return group(
    rect(length - 20, 12, colour, 6),
    rect(length - 60, 3, lighter(colour, 0.35), 1.5).at(0, 2),
    knob.at(13 - length / 2, 0),
    knob.at(length / 2 - 13, 0),
  );
}

/**
 * A window with four panes, centred on the origin. Its sill adds 12 on the left, on the right and below.
 *
 * @param view What is seen through the panes: a colour, or a drawing, which is cut to fit. Default: `'sky'`.
 */
export const window = (width: number, height: number, view: Colour | Art = 'sky'): Art =>
  melt(
    rect(width, height, 'white', 12),
    typeof view === 'string' ? rect(width - 24, height - 24, view) : frame(width - 24, height - 24, view),
    rect(9, height - 20, 'white'),
    rect(width - 20, 9, 'white'),
    rect(width + 24, 16, 'lilac', 6).at(0, -height / 2 - 4),
  );

export interface DoorOptions {
  /** Shows the door swung open to the left, and the dark behind it. Default: false. */
  open?: boolean;
  /** The colour of the door; its frame is darker. Default: `'wood'`. */
  colour?: Colour;
}

/**
 * A door of this size, centred on the origin. Its frame adds 13 on the left, on the right and above. Open and closed,
 * it has the same box.
 */
export function door(width: number, height: number, { open = false, colour = 'wood' }: DoorOptions = {}): Art {
  const [right, top] = [width / 2, height / 2];
  const posts = rect(width + 26, height + 13, darker(colour, 0.28), 8).at(0, 6.5);
  const inner = width * 0.16;
  const leaf = open
    ? [
        rect(width, height, '#5B4A63'),
        fill(
          `M${-right} ${-top}L${-inner} ${height * 0.07 - top}V${top + height * 0.03}L${-right} ${top}Z`,
          lighter(colour, 0.12),
        ),
        oval(11, 11, 'gold').at(-width * 0.23, -height * 0.03),
      ]
    : [
        rect(width, height, colour),
        ...[0.23, -0.23].flatMap((y) => [
          rect(width * 0.66, height * 0.38, darker(colour, 0.14), 6).at(0, y * height),
          rect(width * 0.66 - 10, height * 0.38 - 10, lighter(colour, 0.12), 4).at(0, y * height),
        ]),
        oval(15, 15, 'gold').at(width * 0.4, 0),
      ];
  return group(posts, ...leaf).boxed({
    left: -right - 13,
    right: right + 13,
    bottom: -top - height * 0.03,
    top: top + 13,
  });
}

/**
 * The leaf of a door of this size, swung open to the left: it lies over a doorway of one's own, which is centred on the
 * origin. For a door that is hinged on the right, mirror it with `flip`. `colour` defaults to `'wood'`.
 */
export function doorLeaf(width: number, height: number, colour: Colour = 'wood'): Art {
  const [hinge, edge, top] = [-width / 2, -width * 0.29, height / 2];
  return group(fill(`M${hinge} ${-top}L${edge} ${-top - 22}V${top - 20}L${hinge} ${top}Z`, colour));
}

/**
 * A table seen from the side, centred on the origin: its top is at y = height / 2 and at the spot `top`. `colour`
 * defaults to `'wood'`.
 */
export function table(width: number, height: number, colour: Colour = 'wood'): Art {
  const leg = (x: number): Part => [
    fill(`M${x - 10} 20H${x + 10}L${x + 6} ${height - 2}H${x - 6}Z`, darker(colour, 0.1), 3),
    block(x - 5, 50, 4, Math.max(0, height - 70), lighter(colour, 0.15), 2),
  ];
  return assemble(
    1,
    [
      leg(30 - width / 2),
      leg(width / 2 - 30),
      block(18 - width / 2, 18, width - 36, 24, darker(colour, 0.2), 5),
      [block(-width / 2, 0, width, 22, colour, 8), block(-width / 2, 0, width, 12, lighter(colour, 0.32), 6)],
    ],
    { top: [0, 0] },
  ).standing();
}

/** A wall shelf on two brackets, 37 high, centred on the origin. `colour` defaults to `'wood'`. */
export function shelf(width: number, colour: Colour = 'wood'): Art {
  const bracket = (x: number) =>
    fill(`M${x - 9} 10H${x + 9}Q${x + 9} 30 ${x} 37Q${x - 9} 30 ${x - 9} 10Z`, darker(colour, 0.25));
  const board = [block(-width / 2, 0, width, 16, colour, 6), block(-width / 2, 0, width, 8, lighter(colour, 0.32), 4)];
  return assemble(1, [bracket(-width * 0.34), bracket(width * 0.34), board], { top: [0, 0] });
}

/**
 * A bed seen from above, centred on the origin, with the pillow at the top: a standing `person` seems to lie on it.
 * `colour` is that of the frame. Default: `'wood'`.
 */
export function bed(width: number, height: number, colour: Colour = 'wood'): Art {
  const left = -width / 2;
  const board = (top: number, depth: number): Part => [
    block(left, top, width, depth, colour, 12),
    block(left + 24, top + 8, width - 48, 6, lighter(colour, 0.32), 3),
  ];
  const cushion = Math.min(width * 0.3, height * 0.22);
  return assemble(1, [
    block(left + 5, 20, width - 10, height - 30, darker(colour, 0.2), 10),
    [
      block(left + 15, 26, width - 30, height - 44, '#CFE4F7', 14),
      block(left + 21, 26, width - 42, height - 52, '#E6F2FC', 12),
    ],
    [
      block(width * -0.3, 44, width * 0.6, cushion, 'smoke', cushion * 0.4),
      block(width * -0.3, 44, width * 0.6, cushion * 0.82, 'white', cushion * 0.4),
    ],
    board(0, 34),
    board(height - 24, 24),
  ]);
}

/** A dotted quilt seen from above, its upper edge turned down, centred on the origin. `colour` defaults to `'blue'`. */
export function quilt(width: number, height: number, colour: Colour = 'blue'): Art {
  const spot = oval(15, 15, lighter(colour, 0.55));
  const spots = steps(34 - height / 2, height / 2 - 56, 46).flatMap((y, row) =>
    steps((row % 2 ? 56 : 30) - width / 2, width / 2 - 16, 52).map((x) => spot.at(x, y)),
  );
  return group(rect(width, height, colour, 20), ...spots, rect(width, 40, 'smoke', 16).at(0, height / 2 - 20));
}

/** An empty green board in a wooden frame, with a piece of chalk, centred on the origin. */
export const blackboard = (width: number, height: number): Art =>
  group(
    rect(width, height, 'wood', 10),
    rect(width - 18, height - 18, 'board', 5),
    rect(width - 18, 6, darker('board', 0.2), 3).at(0, height / 2 - 12),
    oval(width * 0.3, height * 0.12, lighter('board', 0.07))
      .turn(-12)
      .at(-width * 0.22, height * 0.2),
    rect(width, 9, lighter('wood', 0.25), 4).at(0, 4.5 - height / 2),
    rect(30, 7, 'white', 3).at(width * 0.3, 12.5 - height / 2),
    rect(18, 7, 'pink', 3).at(width * 0.3 - 32, 12.5 - height / 2),
  );
