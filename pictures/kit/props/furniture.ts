/** Furniture and fittings, drawn to any size. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect } from '../shapes';
import { steps } from '../steps';
import { frame, group, melt } from '../together';

/** One hanging curtain with folds, centred on the origin. `colour` defaults to `'rose'`. */
export function curtain(width: number, height: number, colour: Colour = 'rose'): Art {
  const folds = Math.max(3, Math.round(width / 34));
  const fold = width / folds;
  const hem = `q${fold / 2} 14 ${fold} 0`.repeat(folds);
  const shadow = rect(fold * 0.36, height - 18, darker(colour, 0.13), 6);
  return group(
    fill(`M${-width / 2} ${-height / 2}V${height / 2 - 8}${hem}V${-height / 2}Z`, colour),
    ...Array.from({ length: folds }, (_, i) => shadow.at(fold * (i + 0.82) - width / 2, 4)),
    rect(width, 16, darker(colour, 0.22), 4).at(0, height / 2 - 8),
  );
}

/** A level rod with a knob at each end, 26 high, centred on the origin. `colour` defaults to `'wood'`. */
export function rod(length: number, colour: Colour = 'wood'): Art {
  const knob = oval(26, 26, darker(colour, 0.15));
  return group(rect(length - 20, 12, colour, 6), knob.at(13 - length / 2, 0), knob.at(length / 2 - 13, 0));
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

/** A table seen from the side, centred on the origin: its top is at y = height / 2. `colour` defaults to `'wood'`. */
export function table(width: number, height: number, colour: Colour = 'wood'): Art {
  const leg = rect(18, height - 18, darker(colour, 0.2), 5);
  return group(
    leg.at(28 - width / 2, -8),
    leg.at(width / 2 - 28, -8),
    rect(width - 40, 24, darker(colour, 0.12)).at(0, height / 2 - 30),
    rect(width, 22, lighter(colour, 0.12), 8).at(0, height / 2 - 11),
  );
}

/** A wall shelf on two brackets, 37 high, centred on the origin. `colour` defaults to `'wood'`. */
export function shelf(width: number, colour: Colour = 'wood'): Art {
  const bracket = rect(12, 26, darker(colour, 0.25), 4);
  return group(bracket.at(-width * 0.34, -16), bracket.at(width * 0.34, -16), rect(width, 16, colour, 6)).centre();
}

/**
 * A bed seen from above, centred on the origin, with the pillow at the top: a standing `person` seems to lie on it.
 * `colour` is that of the frame. Default: `'wood'`.
 */
export const bed = (width: number, height: number, colour: Colour = 'wood'): Art =>
  group(
    rect(width, height, colour, 18),
    rect(width, 34, darker(colour, 0.2), 14).at(0, height / 2 - 17),
    rect(width - 30, height - 54, 'white', 16).at(0, -8),
    rect(width * 0.56, height * 0.16, 'lilac', 20).at(0, height * 0.4 - 34),
  );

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
    rect(40, 7, 'white', 3).at(width * 0.3, 11 - height / 2),
  );
