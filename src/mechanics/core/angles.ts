/** Angles, and fingers that go round. Angles are degrees clockwise. */
import type { Finger } from '#engine/fingers';
import { lengthOf, type Point } from '#engine/geometry';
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

/** A finger that changes its direction by more than this in one step, in degrees, goes back rather than round. */
const TURN_BACK = 135;

/**
 * Adds up how far a finger circles, for a thing that is dragged or stands still while the finger turns it. The middle
 * of the circles may lie anywhere, and rubbing to and fro adds nothing. Returns a function that tells the angle for the
 * finger that came down on `thing` last: degrees clockwise, which may be negative or more than a turn. Call it before
 * `drag`, so that `moved` knows of its step.
 * @example
 * const circled = circling(shark);
 * this.touch(shark, 'lift', (touch) => Math.abs(circled()) > 90 && this.right(touch));
 */
export function circling(thing: Node): () => number {
  let circled = 0;
  let circler: Finger | undefined;
  let heading: Point | undefined;
  thing.on('start', ({ finger }) => {
    circled = 0;
    circler = finger;
    heading = undefined;
  });
  thing.on('move', ({ finger, step }) => {
    if (finger !== circler || lengthOf(step) === 0) return;
    const by = heading ? turned({ x: 0, y: 0 }, { previous: heading, point: step }) : 0;
    if (Math.abs(by) <= TURN_BACK) circled += by;
    heading = step;
  });
  return () => circled;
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
