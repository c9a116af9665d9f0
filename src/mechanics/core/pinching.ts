/** The arithmetic of two fingers that spread or pinch. */
import type { FingerEvent } from '#engine/fingers';
import { distance } from '#engine/geometry';
import type { Node } from '#engine/node';

/**
 * The factor by which the distance between two fingers has grown in a move event: above 1 for a spread, below 1 for a
 * pinch. It is 1 with one finger, and with two that were at one point.
 */
export function spread({ previous, point, fingers: [, other] }: FingerEvent): number {
  const before = other ? distance(previous, other.point) : 0;
  return other && before > 0 ? distance(point, other.point) / before : 1;
}

/**
 * Scales a thing by the square of `factor`, a `spread`, and returns the new scale, kept from `min` to `max`: fingers
 * that come to half their distance make it a quarter of its width. Two fingertips have no room for more on a phone. A
 * mirrored thing stays mirrored, and its scale counts without the sign.
 * @param axis The only axis that is scaled. Default: both.
 */
export function scaleWithin(thing: Node, factor: number, min: number, max: number, axis?: 'x' | 'y'): number {
  const scale = Math.min(max, Math.max(min, Math.abs(axis === 'y' ? thing.scaleY : thing.scaleX) * factor ** 2));
  if (axis !== 'y') thing.scaleX = thing.scaleX < 0 ? -scale : scale;
  if (axis !== 'x') thing.scaleY = thing.scaleY < 0 ? -scale : scale;
  return scale;
}
