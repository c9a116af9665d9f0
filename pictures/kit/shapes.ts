import { svgPathBbox } from 'svg-path-bbox';
import svgpath from 'svgpath';
import { Art, frameOf, short } from './art';
import { around, boxOf, grown } from './box';
import { outlineOf, type Point, type Reach } from './outline';
import { type Colour, hex } from './palette';

export const rect = (width: number, height: number, colour: Colour, round = 0): Art => {
  const box = boxOf(width, height);
  return new Art(box, `<rect ${frameOf(box)} rx="${round}" fill="${hex(colour)}"/>`);
};

export const oval = (width: number, height: number, colour: Colour): Art =>
  new Art(boxOf(width, height), `<ellipse rx="${short(width / 2)}" ry="${short(height / 2)}" fill="${hex(colour)}"/>`);

/** A ring or an empty frame line. */
export function ring(
  width: number,
  height: number,
  line: number,
  colour: Colour,
  round = Math.min(width, height) / 2,
): Art {
  const box = boxOf(width, height);
  const middle = frameOf(grown(box, -line / 2));
  return new Art(box, `<rect ${middle} rx="${round}" fill="none" stroke="${hex(colour)}" stroke-width="${line}"/>`);
}

/** A filled shape through points; `soft` rounds its corners. */
export const poly = (points: readonly Point[], colour: Colour, soft = 0): Art =>
  fill(`${straight(points)}Z`, colour, soft);

/** A stroke through points: straight, or a soft curve that touches the first and the last point. */
export const line = (
  points: readonly Point[],
  width: number,
  colour: Colour,
  { curve = false, dash = [] }: { curve?: boolean; dash?: readonly number[] } = {},
): Art => stroke(curve && points.length > 2 ? curved(points) : straight(points), width, colour, { dash });

/** Any SVG path, in y-down units around the origin, for shapes that nothing else draws. Its box is the one you name. */
export function path(d: string, width: number, height: number, colour: Colour): Art {
  const { svg, kind, outline } = fill(d, colour);
  return new Art(boxOf(width, height), svg, kind, outline);
}

/** The same with a box that is measured; `soft` rounds the corners. */
export function fill(d: string, colour: Colour, soft = 0): Art {
  const edge = soft ? ` stroke="${hex(colour)}" stroke-width="${soft}" stroke-linejoin="round"` : '';
  return traced(d, soft, `<path d="${tidy(d)}" fill="${hex(colour)}"${edge}/>`);
}

/** A line along an SVG path. Its ends are round, or cut off `flat`. */
export function stroke(
  d: string,
  width: number,
  colour: Colour,
  { flat = false, dash = [] }: { flat?: boolean; dash?: readonly number[] } = {},
): Art {
  const ends = `stroke-linecap="${flat ? 'butt' : 'round'}" stroke-linejoin="round"`;
  const dashes = dash.length > 0 ? ` stroke-dasharray="${dash.join(' ')}"` : '';
  const paint = `fill="none" stroke="${hex(colour)}" stroke-width="${short(width)}" ${ends}${dashes}`;
  return traced(d, width, `<path d="${tidy(d)}" ${paint}/>`);
}

const straight = (points: readonly Point[]) => `M${points.map(([x, y]) => `${short(x)} ${short(-y)}`).join('L')}`;

/** The points between the first and the last only pull the line towards them. */
function curved(points: readonly Point[]): string {
  const [first, ...others] = points as [Point, ...Point[]];
  const bends = others.slice(0, -1).map((pull, i) => {
    const next = others[i + 1]!;
    const end = i === others.length - 2 ? next : [(pull[0] + next[0]) / 2, (pull[1] + next[1]) / 2];
    return `Q${[pull[0], -pull[1], end[0]!, -end[1]!].map(short).join(' ')}`;
  });
  return `M${short(first[0])} ${short(-first[1])}${bends.join('')}`;
}

const tidy = (d: string) => d.replace(/-?\d+\.\d{3,}(e-\d+)?/g, (number) => String(short(Number(number))));

/** A drawn path with its outline, a line of this width included. */
function traced(d: string, line: number, svg: string): Art {
  const reach = reachOfPath(d).map((edge, i) => edge + (i % 2 ? 0.5 : -0.5) * line * (i < 4 ? 1 : Math.SQRT2));
  const outline = outlineOf(reach).map(([x, y]) => [x, -y] as const);
  return new Art(around(outline), svg, 'thing', outline);
}

const reaches = new Map<string, Reach>();

function reachOfPath(d: string): Reach {
  const known = reaches.get(d);
  if (known) return known;
  const [left, top, right, bottom] = svgPathBbox(d);
  // Turned by an eighth, the path shows how far it reaches along the diagonals.
  const eighth = svgPathBbox(svgpath(d).rotate(45).toString()).map((edge) => edge * Math.SQRT2);
  const [gapLow = 0, sumLow = 0, gapHigh = 0, sumHigh = 0] = eighth;
  const reach = [left, right, top, bottom, sumLow, sumHigh, gapLow, gapHigh];
  reaches.set(d, reach);
  return reach;
}
