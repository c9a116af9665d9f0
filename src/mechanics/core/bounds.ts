/** Bounds and the edges of the screen: how far a step goes, and whether a finger can still reach a thing. */
import { engine } from '#engine/engine';
import type { Box, Point } from '#engine/geometry';
import { deepBox, type Node, worldBox } from '#engine/node';

/** How close to a bound a step ends, in units or degrees. */
const PRECISION = 0.001;
/** The height of the top bar, in units. A thing that lies under it is out of reach. */
const TOP_BAR = 100;
/** The units of a thing that must show for a finger to get hold of it. */
const GRIP = 30;
/** The units of a thing that show once it has come back into reach. */
const EASY_GRIP = 90;

/** Returns `to` if `allows` accepts it, or else the last value on the way there that it accepts; at worst `from`. */
export function furthest(from: number, to: number, allows: (value: number) => boolean): number {
  if (allows(to)) return to;
  let [inside, outside] = [from, to];
  while (Math.abs(outside - inside) > PRECISION) {
    const middle = (inside + outside) / 2;
    if (allows(middle)) inside = middle;
    else outside = middle;
  }
  // A bound that is itself allowed, as in `y >= -60`, is reached exactly.
  const round = Math.round(inside * 100) / 100;
  if (Math.abs(round - inside) <= PRECISION && allows(round)) return round;
  return Math.abs(inside - from) > PRECISION ? inside : from;
}

/** Like `furthest`, for a place. Each axis goes as far as it can, so a slanting step slides along the bound. */
export function furthestPlace(from: Point, to: Point, allows: (place: Point) => boolean): Point {
  if (allows(to)) return to;
  const x = furthest(from.x, to.x, (x) => allows({ x, y: from.y }));
  return { x, y: furthest(from.y, to.y, (y) => allows({ x, y })) };
}

/**
 * Sets a thing's x so that it lies just beyond an edge of the screen, however wide that is, for a pan to find it. Its
 * parent is taken to lie in the middle of the screen, and its own scale is ignored.
 * @param gap Further units between the thing and the edge; below 0 it peeps in. Default: 0.
 * @example
 * beyondEdge(key, 'right');
 */
export function beyondEdge(thing: Node, side: 'left' | 'right', gap = 0): void {
  thing.x = (side === 'left' ? -1 : 1) * ((engine.stage.width + thing.width) / 2 + gap);
}

/** How much of a thing lies where a finger reaches it: the shorter side of that part in units, below 0 for none. */
export function gripOf(thing: Node): number {
  const { x, y, width, height } = touchBox(thing);
  const { stage } = engine;
  return Math.min(
    Math.min(x + width, stage.width) - Math.max(x, 0),
    Math.min(y + height, stage.height - TOP_BAR) - Math.max(y, 0),
  );
}

/**
 * Returns the nearest position at which a finger easily reaches `thing`, or `undefined` if it is in reach already.
 * @param gripBefore The thing's `gripOf` when it was picked up. That much of it was enough for the player.
 */
export function placeInReach(thing: Node, gripBefore: number): Point | undefined {
  if (!thing.parent || gripOf(thing) + PRECISION >= Math.min(GRIP, gripBefore)) return undefined;
  const box = touchBox(thing);
  const { x, y } = thing.toWorld({ x: 0, y: 0 });
  return thing.parent.fromWorld({
    x: x + shiftInto(engine.stage.width, box.x, box.width),
    y: y + shiftInto(engine.stage.height - TOP_BAR, box.y, box.height),
  });
}

const touchBox = (thing: Node): Box => (thing.width * thing.height > 0 ? worldBox(thing) : deepBox(thing));

/** The shortest shift after which enough of the stretch from `start` lies between 0 and `room`. */
function shiftInto(room: number, start: number, length: number): number {
  const grip = Math.min(EASY_GRIP, length);
  return Math.max(0, grip - (start + length)) + Math.min(0, room - grip - start);
}
