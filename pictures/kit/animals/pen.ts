// Helpers for drawing animals. Coordinates here have y down, like the SVG paths beside them.
import type { Art } from '../art';
import type { Point } from '../box';
import { shadeOn } from '../light';
import { type Colour, darker } from '../palette';
import { fill } from '../shapes';
import { melt } from '../together';
import type { Look } from './species';

export { mirrored, partsIf } from '../person/pen';

/** The pink inside of ears. */
export const PINK = '#FFB3BC';
/** The cream of bellies and muzzles. */
export const CREAM = '#FFF1D8';

/** An ellipse centred on (x, y). It is a path, because a path's box stays tight when it is turned. */
export function ellipse(x: number, y: number, radiusX: number, radiusY: number, colour: Colour): Art {
  const arc = `A${radiusX} ${radiusY} 0 0 0`;
  return fill(`M${-radiusX} 0${arc} ${radiusX} 0${arc} ${-radiusX} 0Z`, colour).at(x, -y);
}

/** A circle centred on (x, y). */
export const dot = (x: number, y: number, radius: number, colour: Colour): Art => ellipse(x, y, radius, radius, colour);

/** Parts as one thing, moved to (x, y). */
export const put = (x: number, y: number, ...parts: readonly Art[]): Art => melt(...parts).at(x, -y);

/** Parts as one thing with its shade, unless they are small. `colour` is that of most of it. */
export function lit(colour: Colour, ...parts: readonly Art[]): Art {
  const whole = melt(...parts);
  const size = Math.min(whole.width, whole.height);
  return size < 24 ? whole : melt(whole, ...shadeOn([whole], colour, size * 0.1));
}

/** Parts as one thing with a thin rim in a shade of `colour`, to stand out before a body of that colour. */
export const edged = (colour: Colour, ...parts: readonly Art[]): Art =>
  lit(colour, ...parts).ink(darker(colour, 0.24), 1.1);

/** Parts as one thing with these spots. */
export const spotted = (spots: Readonly<Record<string, Point>>, ...parts: readonly Art[]): Art =>
  melt(...parts).withSpots(Object.fromEntries(Object.entries(spots).map(([name, [x, y]]) => [name, [x, -y]])));

/** An ellipse on the origin whose edge is `count` balls of this `radius`: wool, a mane, plumes. */
export function fluff(radiusX: number, radiusY: number, count: number, radius: number, colour: Colour): Art {
  const angles = Array.from({ length: count }, (_, i) => (2 * Math.PI * i) / count);
  return melt(
    ellipse(0, 0, radiusX, radiusY, colour),
    ...angles.map((angle) => dot(Math.sin(angle) * radiusX, -Math.cos(angle) * radiusY, radius, colour)),
  );
}

/** An ellipse on the origin with its shade. */
export const plump = (radiusX: number, radiusY: number, colour: Colour): Art =>
  lit(colour, ellipse(0, 0, radiusX, radiusY, colour));

/** How far the legs swing: fully in `walk`, a little the other way in `walk2`, else not at all. */
export const strideOf = ({ pose }: Look): number => (pose === 'walk' ? 1 : pose === 'walk2' ? -0.35 : 0);

/** A part moved up or down until it rests on the ground. */
export const grounded = (part: Art): Art => part.at(0, -part.box.bottom);
