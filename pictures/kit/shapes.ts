import { Art, boxOf } from './art';
import { type Colour, hex } from './palette';

export type Point = readonly [x: number, y: number];
const r = (v: number) => +v.toFixed(2);

export const rect = (width: number, height: number, colour: Colour, round = 0): Art =>
  new Art(
    boxOf(width, height),
    `<rect x="${r(-width / 2)}" y="${r(-height / 2)}" width="${r(width)}" height="${r(height)}" rx="${round}" fill="${hex(colour)}"/>`,
  );

export const oval = (width: number, height: number, colour: Colour): Art =>
  new Art(boxOf(width, height), `<ellipse rx="${r(width / 2)}" ry="${r(height / 2)}" fill="${hex(colour)}"/>`);

/** A ring or an empty frame line. */
export const ring = (
  width: number,
  height: number,
  line: number,
  colour: Colour,
  round = Math.min(width, height) / 2,
): Art =>
  new Art(
    boxOf(width, height),
    `<rect x="${r((line - width) / 2)}" y="${r((line - height) / 2)}" width="${r(width - line)}" height="${r(height - line)}" rx="${round}" fill="none" stroke="${hex(colour)}" stroke-width="${line}"/>`,
  );

const around = (points: readonly Point[], extra = 0) => ({
  left: Math.min(...points.map((p) => p[0])) - extra,
  right: Math.max(...points.map((p) => p[0])) + extra,
  bottom: Math.min(...points.map((p) => p[1])) - extra,
  top: Math.max(...points.map((p) => p[1])) + extra,
});

/** A filled shape through points; `soft` rounds its corners. */
export function poly(points: readonly Point[], colour: Colour, soft = 0): Art {
  const d = `M${points.map(([x, y]) => `${r(x)} ${r(-y)}`).join('L')}Z`;
  return new Art(
    around(points, soft / 2),
    `<path d="${d}" fill="${hex(colour)}" stroke="${hex(colour)}" stroke-width="${soft}" stroke-linejoin="round"/>`,
  );
}

/** A stroke through points: straight, or a soft curve that touches the first and the last point. */
export function line(
  points: readonly Point[],
  width: number,
  colour: Colour,
  { curve = false, dash }: { curve?: boolean; dash?: readonly number[] } = {},
): Art {
  const reached: Point[] = [points[0]!];
  let d = `M${r(points[0]![0])} ${r(-points[0]![1])}`;
  if (!curve || points.length < 3)
    for (const [x, y] of points.slice(1)) {
      d += `L${r(x)} ${r(-y)}`;
      reached.push([x, y]);
    }
  else
    for (let i = 1; i < points.length - 1; i++) {
      const [x0, y0] = reached.at(-1)!,
        [cx, cy] = points[i]!,
        next = points[i + 1]!;
      const [x1, y1] = i === points.length - 2 ? next : [(cx + next[0]) / 2, (cy + next[1]) / 2];
      d += `Q${r(cx)} ${r(-cy)} ${r(x1)} ${r(-y1)}`;
      for (let t = 0.125; t <= 1; t += 0.125)
        reached.push([
          (1 - t) ** 2 * x0 + 2 * t * (1 - t) * cx + t * t * x1,
          (1 - t) ** 2 * y0 + 2 * t * (1 - t) * cy + t * t * y1,
        ]);
    }
  return new Art(
    around(reached, width / 2),
    `<path d="${d}" fill="none" stroke="${hex(colour)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${dash ? ` stroke-dasharray="${dash.join(' ')}"` : ''}/>`,
  );
}

/** Any SVG path, in y-down units around the origin, for shapes that nothing else draws. */
export const path = (d: string, width: number, height: number, colour: Colour): Art =>
  new Art(boxOf(width, height), `<path d="${d}" fill="${hex(colour)}"/>`);
