/** What a single finger can do where two are asked for: move a heavy thing slowly, or do one side after the other. */
import type { Finger, FingerEvent } from '#engine/fingers';
import { distance } from '#engine/geometry';
import { type Node, worldBox } from '#engine/node';
import type { Level } from '#level/level';
import { noteFollower } from './pulls';

/** The part of a finger's way by which a heavy thing follows it, when no second finger helps. */
const HEAVY = 0.6;
/** The units that a finger has to pull for the pull to count. */
const PULL = 40;
/** The units round the middle of a thing in which a finger is on neither of its sides. */
const MIDDLE = 25;

/**
 * The part of a finger's step by which a heavy thing follows it: 0.6 for a finger alone, and 1 for more. `drag` and
 * `clickTarget` have the option `heavy` for it. Use this where the level moves the thing itself.
 * @example
 * this.touch(mountain, 'move', ({ event, step }) => {
 *   mountain.x += step.x * heavyShare(event);
 * });
 */
export const heavyShare = ({ fingers }: Pick<FingerEvent, 'fingers'>): number => (fingers.length > 1 ? 1 : HEAVY);

/** The options of `eachSide`. */
interface EachSideOptions {
  /** The thing whose sides count, where the fingers come down on a larger area. Default: that area. */
  readonly of?: Node;
  /** Only these sides count: left and right, or top and bottom. Default: either pair. */
  readonly axis?: 'x' | 'y';
  /** Called when the first side is done, and each time that the same side is done again: the place to show progress. */
  readonly half?: (event: FingerEvent) => void;
}

/**
 * Lets one finger do what two do at once, beside `pinch`, `splitTarget` and the like: pull one side of a thing outwards and
 * then the other (`'apart'`), or push in both (`'together'`). Each side takes a touch of its own, so that shaking the thing
 * does nothing. Left and right go together, and so do top and bottom.
 * @param area The node on which the fingers come down.
 * @param done Called once, when the second side is done. Neither callback follows after the end of the level.
 * @example
 * eachSide(this, ticket, 'apart', { half: () => this.react(ticket, 'creased') }, tear);
 */
export function eachSide(
  level: Level,
  area: Node,
  way: 'apart' | 'together',
  { of = area, axis: only, half }: EachSideOptions,
  done: (event: FingerEvent) => void,
): void {
  const sides = new Set<string>();
  const judged = new WeakSet<Finger>();
  let over = false;
  noteFollower(area);
  area.on('move', (event) => {
    const { finger, fingers, start, point } = event;
    // Fingers that have moved together are another gesture.
    if (fingers.length > 1) for (const one of fingers) judged.add(one);
    if (over || level.gameOver || judged.has(finger) || distance(start, point) < PULL) return;
    judged.add(finger);
    const axis = Math.abs(point.x - start.x) > Math.abs(point.y - start.y) ? 'x' : 'y';
    if (only && axis !== only) return;
    const direction = Math.sign(point[axis] - start[axis]);
    const { x, y, width, height } = worldBox(of);
    const middle = { x: x + width / 2, y: y + height / 2 }[axis];
    /** How far on the side to which the finger goes it came down. */
    const ahead = (start[axis] - middle) * direction;
    if (way === 'apart' ? ahead < -MIDDLE : ahead > -MIDDLE) return;
    sides.add(axis + direction);
    over = sides.has(axis + -direction);
    if (over) done(event);
    else half?.(event);
  });
}
