// Figures are drawn in the units of SVG, where y points down: a head 68 wide, a body below it.
import type { Art } from '../art';
import type { Point } from '../box';
import type { Colour } from '../palette';
import { oval, stroke } from '../shapes';
import { melt } from '../together';

/** Left and right of the picture. */
export const SIDES = [-1, 1] as const;

export const spot = (x: number, y: number, radiusX: number, radiusY: number, colour: Colour): Art =>
  oval(radiusX * 2, radiusY * 2, colour).at(x, -y);

/** A part on the right of the picture and its mirror image on the left. */
export const both = (...parts: readonly Art[]): Art => melt(...parts.map((part) => part.flip()), ...parts);

/** A see-through part inside a figure. */
export const veil = (part: Art, opacity: number): Art => part.plain().fade(opacity);

/** Parts that only some figures have. */
export const when = (shown: boolean, ...parts: readonly Art[]): readonly Art[] => (shown ? parts : []);

/** An arm or a leg: straight between two points, bent at the middle one of three. */
export const limb = (width: number, colour: Colour, from: Point, ...[middle, end]: readonly [Point, Point?]): Art =>
  stroke(`M${from.join(' ')}${end ? `Q${middle.join(' ')} ${end.join(' ')}` : `L${middle.join(' ')}`}`, width, colour);

/** The end of a bone that hangs from a point, swung outwards by so many degrees. */
export function reached([x, y]: Point, length: number, degrees: number, side: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [x + side * Math.sin(angle) * length, y + Math.cos(angle) * length];
}
