/** Compares a drawn stroke with the templates of characters. */
import type { Point } from '#engine/geometry';
import { distance } from '#engine/geometry';

/** How templates are laid over the drawing area, and how closely a stroke has to follow them. */
export interface TemplateFit {
  /** The factor of the width. */
  readonly xProport: number;
  /** The factor of the height. */
  readonly yProport: number;
  /** Units to the right. */
  readonly xDis: number;
  /** Units upwards. */
  readonly yDis: number;
  /** The coordinate, along both axes, of the point in a template that keeps its place when it is scaled. */
  readonly r: number;
  /** How far a stroke may be from the template, in units. */
  readonly errorValue: number;
}

/** The fit of templates that are drawn on a square of 750 units, with y downwards. */
export const usualFit: TemplateFit = { xProport: 0.8, yProport: 0.8, yDis: -80, xDis: 0, r: 375, errorValue: 60 };

/** Carries a template, in which y points down, into the drawing area. */
export const fitted = (template: readonly Point[], { r, xProport, yProport, xDis, yDis }: TemplateFit): Point[] =>
  template.map(({ x, y }) => ({ x: r + (x - r) * xProport + xDis, y: -(r + (y - r) * yProport) + yDis }));

/**
 * Whether a stroke begins and ends at most `tolerance` from the ends of a template, and comes closer than that to each
 * point between them. Where else it goes doesn't matter.
 */
export function matches(stroke: readonly Point[], template: readonly Point[], tolerance: number): boolean {
  const [first, last] = [template[0], template.at(-1)];
  const [begin, end] = [stroke[0], stroke.at(-1)];
  return (
    !!(first && last && begin && end) &&
    distance(first, begin) <= tolerance &&
    distance(last, end) <= tolerance &&
    template.slice(0, -1).every((point) => stroke.some((one) => distance(point, one) < tolerance))
  );
}
