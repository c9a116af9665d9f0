// The soft shadows on the ground under things that stand.
import { groundShadow } from '#engine/groundShadow';
import { type Box, boxOf, contains, type Point, shifted } from './box';
import type { Content } from './content';
import { short } from './markup';
import { invert, type Matrix, transformBox, transformPoint } from './matrix';
import type { Colour } from './palette';

/** The middle of a shadow, and its width. */
export type Shadow = readonly [x: number, y: number, width: number];

/** The tangent of the angle from which a turned thing no longer stands: 9°. */
const FALLEN = 0.16;

/** The shadows of a thing that is moved. One that is turned or mirrored upside down no longer stands and has none. */
export function movedShadows(matrix: Matrix, shadows: readonly Shadow[]): readonly Shadow[] {
  const [a, b, , d] = matrix;
  if (Math.abs(b) > FALLEN * Math.abs(a) || d <= 0) return [];
  return shadows.map(([x, y, width]) => [...transformPoint(matrix, [x, y]), width * Math.hypot(a, b)]);
}

/**
 * The middle and the width of the shadow of a drawing that stands on its lowest line, from the shapes that touch it.
 */
export function contactOf(content: Content, { bottom, top }: Box): readonly [x: number, width: number] {
  const touched = touching(content, bottom + 0.05 * (top - bottom));
  const spans = touched.length > 0 ? touched : [[content.bounds.left, content.bounds.right] as const];
  const [left, right] = [Math.min(...spans.map(([from]) => from)), Math.max(...spans.map(([, to]) => to))];
  return [(left + right) / 2, 1.2 * (right - left)];
}

/** Where the shapes begin and end, from left to right, that reach down to `height`. */
function touching(content: Content, height: number): readonly Point[] {
  if (content.bounds.bottom > height || isShade(content)) return [];
  switch (content.type) {
    case 'group':
      return content.children.flatMap((child) => touching(child, height));
    case 'transform': {
      // A turned shape keeps the span of its bounds.
      const [a, b, c, d, e, f] = content.matrix;
      if (b !== 0 || c !== 0 || d <= 0) return [[content.bounds.left, content.bounds.right]];
      return touching(content.child, (height - f) / d).map(([from, to]) =>
        a > 0 ? [a * from + e, a * to + e] : [a * to + e, a * from + e],
      );
    }
    case 'outline':
    case 'fade':
    case 'recolour':
      return touching(content.child, height);
    default:
      return [[content.bounds.left, content.bounds.right]];
  }
}

const isShade = (content: Content): boolean =>
  content.type === 'transform' ? isShade(content.child) : content.type === 'shade';

const boxOfShadow = ([x, y, width]: Shadow): Box => shifted(boxOf(width, groundShadow.heightOf(width)), x, y);

/** A shadow as a drawing, for one that falls on another part of the same picture. */
export const drawnShadow = (shadow: Shadow): Content => softOval(boxOfShadow(shadow));

/** An ellipse that fills a box and fades out towards its edge. Default: a shadow. */
export function softOval(
  bounds: Box,
  { colour, opacity }: { colour: Colour; opacity: number } = groundShadow,
): Content {
  const { left, right, bottom, top } = bounds;
  const [x, y, halfWidth, halfHeight] = [left + right, -top - bottom, right - left, top - bottom].map((sum) =>
    short(sum / 2),
  );
  const geometry = `cx="${x}" cy="${y}" rx="${halfWidth}" ry="${halfHeight}"`;
  const { steps } = groundShadow;
  const stops = steps.map((at, i) => [at, (opacity * i) / steps.length] as const).reverse();
  return { type: 'shape', bounds, tag: 'ellipse', geometry, fill: { colour, stops } };
}

/** Whether a shadow falls on a surface of this drawing, such as the ground of a place, and not beside it. */
export const fallsOn = (content: Content, shadow: Shadow): boolean => covers(content, boxOfShadow(shadow));

/** Whether one surface of a drawing holds the whole box. */
function covers(content: Content, box: Box): boolean {
  if (!contains(content.bounds, box)) return false;
  switch (content.type) {
    case 'clip':
      return true;
    case 'shape':
      return content.tag === 'rect' && !!content.fill;
    case 'group':
      return content.children.some((child) => covers(child, box));
    case 'transform':
      return covers(content.child, transformBox(invert(content.matrix), box));
    case 'outline':
    case 'recolour':
      return covers(content.child, box);
    default:
      return false;
  }
}

/** Whether a thing with this shadow stands on something, or in it, that reaches down further. */
export const standsOn = ({ left, right, bottom, top }: Box, shadow: Shadow): boolean => {
  const [x, y, width] = shadow;
  return left < x && x < right && y <= top + width * 0.1 && bottom < y - width * 0.15;
};
