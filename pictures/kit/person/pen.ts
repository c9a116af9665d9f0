// Helpers for drawing figures. Coordinates here have y down, like the SVG paths beside them; a head is 68 units wide.
import type { Art } from '../art';
import type { Point } from '../box';
import type { Colour } from '../palette';
import { oval, stroke } from '../shapes';
import { melt } from '../together';

/** The sign of x on the left and on the right of the picture. */
export const SIDES = [-1, 1] as const;

/** An ellipse centred on (x, y). */
export const ellipse = (x: number, y: number, radiusX: number, radiusY: number, colour: Colour): Art =>
  oval(radiusX * 2, radiusY * 2, colour).at(x, -y);

/** Parts together with their mirror images across x = 0. */
export const mirrored = (...parts: readonly Art[]): Art => melt(...parts.map((part) => part.flip()), ...parts);

/** A see-through part without an outline of its own. */
export const translucent = (part: Art, opacity: number): Art => part.plain().fade(opacity);

/** The parts if `shown` is true, else none; for spreading into a list. */
export const partsIf = (shown: boolean, ...parts: readonly Art[]): readonly Art[] => (shown ? parts : []);

/** An arm or a leg: a straight line between two points, or a curve pulled towards the middle one of three. */
export const limb = (width: number, colour: Colour, from: Point, ...[middle, end]: readonly [Point, Point?]): Art =>
  stroke(`M${from.join(' ')}${end ? `Q${middle.join(' ')} ${end.join(' ')}` : `L${middle.join(' ')}`}`, width, colour);

/** The end of a bone that hangs from a joint, swung outwards by `degrees` on one of the `SIDES`. */
export function boneEnd([x, y]: Point, length: number, degrees: number, side: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [x + side * Math.sin(angle) * length, y + Math.cos(angle) * length];
}
