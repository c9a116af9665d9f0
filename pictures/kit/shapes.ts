/** The basic shapes: rectangles, ovals, polygons, lines and SVG paths. */
import { svgPathBbox } from 'svg-path-bbox';
import svgpath from 'svgpath';
import { Art } from './art';
import { around, type Box, boxOf, grown, type Point } from './box';
import type { Shape } from './content';
import { type Extents, hullOf } from './hull';
import { rectAttributes, short } from './markup';
import type { Colour } from './palette';

/** A rectangle centred on the origin. `radius` rounds its corners. Default: 0. */
export function rect(width: number, height: number, colour: Colour, radius = 0): Art {
  const box = boxOf(width, height);
  return shapeIn(box, { tag: 'rect', geometry: `${rectAttributes(box)} rx="${radius}"`, fill: colour });
}

/** A rectangle centred on the origin, filled with a gradient from the colour `top` down to the colour `bottom`. */
export function shade(width: number, height: number, top: Colour, bottom: Colour): Art {
  const box = boxOf(width, height);
  return shapeIn(box, { tag: 'rect', geometry: rectAttributes(box), fill: [top, bottom] });
}

/** An ellipse centred on the origin. `width` and `height` are its diameters. */
export const oval = (width: number, height: number, colour: Colour): Art =>
  shapeIn(boxOf(width, height), {
    tag: 'ellipse',
    geometry: `rx="${short(width / 2)}" ry="${short(height / 2)}"`,
    fill: colour,
  });

/**
 * A ring or an empty frame, centred on the origin. `width` and `height` are its outer size.
 *
 * @param radius Of the corners. Default: half of the shorter side, which makes a square a circle.
 */
export function ring(
  width: number,
  height: number,
  thickness: number,
  colour: Colour,
  radius = Math.min(width, height) / 2,
): Art {
  const box = boxOf(width, height);
  const geometry = `${rectAttributes(grown(box, -thickness / 2))} rx="${radius}"`;
  return shapeIn(box, { tag: 'rect', geometry, stroke: { colour, width: thickness, join: 'miter' } });
}

/**
 * A filled polygon. Its points have y up.
 *
 * @param rounding Rounds the corners; the polygon grows by half of it on every side. Default: 0.
 * @example poly([[-20, 0], [20, 0], [0, 30]], 'red') // a triangle that points up
 */
export const poly = (points: readonly Point[], colour: Colour, rounding = 0): Art =>
  fill(`${straightPath(points)}Z`, colour, rounding);

export interface LineOptions {
  /** Draws a smooth curve from the first point to the last, which the points between only pull at. Default: false. */
  curve?: boolean;
  /** Lengths of dashes and gaps in turn; `[0.1, 12]` gives dots. Default: a solid line. */
  dash?: readonly number[];
}

/**
 * A line with round ends through points that have y up. `width` is its thickness.
 *
 * @example line([[-20, 0], [0, -15], [20, 0]], 5, 'ink', { curve: true }) // a smile
 */
export const line = (
  points: readonly Point[],
  width: number,
  colour: Colour,
  { curve = false, dash = [] }: LineOptions = {},
): Art => stroke(curve && points.length > 2 ? curvedPath(points) : straightPath(points), width, colour, { dash });

/**
 * A filled SVG path. In `d`, **y points down**, as everywhere in SVG. The box is measured from the path.
 *
 * @param rounding Rounds the corners; the shape grows by half of it on every side. Default: 0.
 * @example fill('M-20 0H20L0 -30Z', 'red') // a triangle that points up
 */
export const fill = (d: string, colour: Colour, rounding = 0): Art =>
  measuredPath(d, { fill: colour, ...(rounding > 0 && { stroke: { colour, width: rounding } }) });

/**
 * A filled SVG path (**y points down**) like `fill`, but its box is not measured: it has this size, centred on the
 * origin.
 */
export function path(d: string, width: number, height: number, colour: Colour): Art {
  const { content, kind, hull } = fill(d, colour);
  return new Art(boxOf(width, height), content, kind, hull);
}

export interface StrokeOptions {
  /** Cuts the ends off square instead of rounding them. Default: false. */
  flat?: boolean;
  /** Lengths of dashes and gaps in turn; `[0.1, 12]` gives dots. Default: a solid line. */
  dash?: readonly number[];
}

/**
 * A line along an SVG path. In `d`, **y points down**, as everywhere in SVG. `width` is the line's thickness.
 *
 * @example stroke('M-20 0Q0 15 20 0', 5, 'ink') // a smile
 */
export const stroke = (
  d: string,
  width: number,
  colour: Colour,
  { flat = false, dash = [] }: StrokeOptions = {},
): Art => measuredPath(d, { stroke: { colour, width, cap: flat ? 'butt' : 'round', dash } });

const shapeIn = (box: Box, shape: Omit<Shape, 'type' | 'bounds'>, hull?: readonly Point[]): Art =>
  new Art(box, { type: 'shape', bounds: box, ...shape }, 'thing', hull);

const straightPath = (points: readonly Point[]) => `M${points.map(([x, y]) => `${short(x)} ${short(-y)}`).join('L')}`;

/** A chain of quadratic curves whose control points are the points between the first and the last. */
function curvedPath(points: readonly Point[]): string {
  const [first, ...others] = points as [Point, ...Point[]];
  const bends = others.slice(0, -1).map((control, i) => {
    const next = others[i + 1]!;
    const end = i === others.length - 2 ? next : [(control[0] + next[0]) / 2, (control[1] + next[1]) / 2];
    return `Q${[control[0], -control[1], end[0]!, -end[1]!].map(short).join(' ')}`;
  });
  return `M${short(first[0])} ${short(-first[1])}${bends.join('')}`;
}

/** A path in a box that fits it, the width of its stroke included. */
function measuredPath(d: string, paint: Pick<Shape, 'fill' | 'stroke'>): Art {
  const width = paint.stroke?.width ?? 0;
  const extents = extentsOfPath(d).map((edge, i) => edge + (i % 2 ? 0.5 : -0.5) * width * (i < 4 ? 1 : Math.SQRT2));
  const hull = hullOf(extents).map(([x, y]) => [x, -y] as const);
  const rounded = d.replace(/-?\d+\.\d{3,}(e-\d+)?/g, (number) => String(short(Number(number))));
  return shapeIn(around(hull), { tag: 'path', geometry: `d="${rounded}"`, ...paint }, hull);
}

const extentsCache = new Map<string, Extents>();

function extentsOfPath(d: string): Extents {
  const cached = extentsCache.get(d);
  if (cached) return cached;
  const [left, top, right, bottom] = svgPathBbox(d);
  // The box of the path turned by 45° gives its extents along the diagonals.
  const turned = svgPathBbox(svgpath(d).rotate(45).toString()).map((edge) => edge * Math.SQRT2);
  const [minDifference = 0, minSum = 0, maxDifference = 0, maxSum = 0] = turned;
  const extents = [left, right, top, bottom, minSum, maxSum, minDifference, maxDifference];
  extentsCache.set(d, extents);
  return extents;
}
