// Small helpers for writing SVG, where y points down.
import type { Box } from './box';

/** Rounds to two decimals, which keeps the markup short. */
export const short = (value: number): number => +value.toFixed(2);

/** A box as the attributes `x`, `y`, `width` and `height`. */
export const rectAttributes = ({ left, right, bottom, top }: Box): string =>
  `x="${short(left)}" y="${short(-top)}" width="${short(right - left)}" height="${short(top - bottom)}"`;

/** An id for a filter, clip path or gradient: a hash of its definition, so a recipe always gives the same markup. */
export function idOf(definition: string): string {
  let hash = 7;
  for (let i = 0; i < definition.length; i++) hash = (Math.imul(hash, 31) + definition.charCodeAt(i)) | 0;
  return `n${(hash >>> 0).toString(36)}`;
}
