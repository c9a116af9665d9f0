// Figures are drawn in the units of SVG, where y points down: a head 68 wide, a body below it.
import type { Art } from '../art';
import type { Colour } from '../palette';
import { oval } from '../shapes';
import { melt } from '../together';

export const spot = (x: number, y: number, radiusX: number, radiusY: number, colour: Colour): Art =>
  oval(radiusX * 2, radiusY * 2, colour).at(x, -y);

/** A part on the right of the picture and its mirror image on the left. */
export const both = (...parts: readonly Art[]): Art => melt(...parts.map((part) => part.flip()), ...parts);

/** A see-through part inside a figure. */
export const veil = (part: Art, opacity: number): Art => part.plain().fade(opacity);
