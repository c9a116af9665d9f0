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
 * Scales a thing by a move event of two fingers, and returns the new scale, kept from `min` to `max`. Each finger that
 * moves counts on its own: when both come to half their distance, the thing becomes a quarter as wide, since two
 * fingertips have no room for more on a phone; when one comes to the other, which lies still, half as wide. A mirrored
 * thing stays mirrored, and its scale counts without the sign.
 * @param axis The only axis that is scaled. Default: both.
 */
export function scaleWithin(thing: Node, event: FingerEvent, min: number, max: number, axis?: 'x' | 'y'): number {
  const other = event.fingers[1];
  const moving = other && distance(other.start, other.point) > 0 ? 2 : 1;
  const from = Math.abs(axis === 'y' ? thing.scaleY : thing.scaleX);
  const scale = Math.min(max, Math.max(min, from * spread(event) ** moving));
  if (axis !== 'y') thing.scaleX = thing.scaleX < 0 ? -scale : scale;
  if (axis !== 'x') thing.scaleY = thing.scaleY < 0 ? -scale : scale;
  return scale;
}
