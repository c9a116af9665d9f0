// Helpers for drawing figures. Coordinates here have y down, like the SVG paths beside them; a head is 68 units wide.
import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker } from '../palette';
import { fill, oval } from '../shapes';
import { melt } from '../together';
import type { Part } from './options';

/** The sign of x on the left and on the right of the picture. */
export const SIDES = [-1, 1] as const;

/** A drawing without any size, to carry spots through the moves of a figure. */
export const NOTHING = oval(0, 0, 'skin');

/** An ellipse centred on (x, y). */
export const ellipse = (x: number, y: number, radiusX: number, radiusY: number, colour: Colour): Art =>
  oval(radiusX * 2, radiusY * 2, colour).at(x, -y);

/** Parts together with their mirror images across x = 0. */
export const mirrored = (...parts: readonly Art[]): Art => melt(...parts.map((part) => part.flip()), ...parts);

/** A see-through part without an outline of its own. */
export const translucent = (part: Art, opacity: number): Art => part.plain().fade(opacity);

/** The parts if `shown` is true, else none; for spreading into a list. */
export const partsIf = (shown: boolean, ...parts: readonly Art[]): readonly Art[] => (shown ? parts : []);

/** Points as the corners of an SVG path. */
export const pathThrough = (...points: readonly Point[]): string =>
  `M${points.map((point) => point.join(' ')).join('L')}`;

/** The point that lies a `share` of the way from one point to another. */
export const between = ([x, y]: Point, [toX, toY]: Point, share: number): Point => [
  x + (toX - x) * share,
  y + (toY - y) * share,
];

/** A straight piece with flat ends, such as a sleeve. `endWidth` defaults to `width`. */
export function tube(from: Point, to: Point, colour: Colour, width: number, endWidth = width): Art {
  const angle = Math.atan2(to[1] - from[1], to[0] - from[0]);
  const rounding = 3;
  const corner = ([x, y]: Point, across: number, side: number): Point => [
    x + (side * Math.sin(angle) * (across - rounding)) / 2,
    y - (side * Math.cos(angle) * (across - rounding)) / 2,
  ];
  const corners = [corner(from, width, 1), corner(to, endWidth, 1), corner(to, endWidth, -1), corner(from, width, -1)];
  return fill(`${pathThrough(...corners)}Z`, colour, rounding);
}

/** The darker line that sets a limb off from a body of the same colour. */
export const edgeOf = (colour: Colour): Colour => (colour === 'skin' ? '#DE9C82' : darker(colour, 0.3));

/** One shape of a figure, and the parts of the figure that it belongs to. */
export interface Piece {
  readonly art: Art;
  readonly parts: readonly Part[];
}

/** Declares shapes or pieces to belong to a part of the figure, besides those that they belong to already. */
export const partOf = (part: Part, ...shapes: readonly (Art | Piece)[]): readonly Piece[] =>
  shapes.map((shape) =>
    'art' in shape ? { art: shape.art, parts: [part, ...shape.parts] } : { art: shape, parts: [part] },
  );

/** Moves, turns or scales every piece. */
export const moved = (pieces: readonly Piece[], move: (art: Art) => Art): readonly Piece[] =>
  pieces.map(({ art, parts }) => ({ art: move(art), parts }));
