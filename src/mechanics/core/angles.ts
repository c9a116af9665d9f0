/** Angles, and fingers that go round. Angles are degrees clockwise. */
import type { Finger } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';

/**
 * The angle by which a finger went round the point `about` in its last step: degrees clockwise, -180 to 180.
 * @param space The node in whose space `about` lies and the angle is measured. Default: the world.
 */
export function turned(about: Point, { point, previous }: Pick<Finger, 'point' | 'previous'>, space?: Node): number {
  const bearing = (place: Point) => {
    const { x, y } = space?.fromWorld(place) ?? place;
    return (-Math.atan2(y - about.y, x - about.x) * 180) / Math.PI;
  };
  const by = bearing(point) - bearing(previous);
  return by > 180 ? by - 360 : by < -180 ? by + 360 : by;
}

/** Reduces an angle in degrees to one turn: from 0 up to, but not including, 360. */
export const withinTurn = (angle: number): number => ((angle % 360) + 360) % 360;

/**
 * Whether the `rotation` of `thing` is at most `tolerance` degrees from `angle`, whole turns aside: 355 is 10 from 5.
 * @param angle Degrees clockwise; -20 and 340 are the same.
 * @example
 * this.touch(arrow, 'lift', (touch) => pointsAt(arrow, 90, 15) && this.right(touch));
 */
export const pointsAt = (thing: Node, angle: number, tolerance: number): boolean =>
  Math.abs(withinTurn(thing.rotation - angle + 180) - 180) <= tolerance;
