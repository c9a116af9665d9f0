/** The way back of a target that the player has brought to the thing, in place of the thing to it. */
import { moveTo } from '#engine/actions';
import type { FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import type { JudgedLevel } from './judgedLevel';

const SECONDS = 0.2;

/** How far `thing` is from its `startPos`, in the world. */
export function wayFromHome(thing: Node): Point {
  const inWorld = (place: Point) => thing.parent?.toWorld(place) ?? place;
  const [now, home] = [inWorld(thing.position), inWorld(thing.startPos)];
  return { x: now.x - home.x, y: now.y - home.y };
}

/**
 * Glides `target` home, and `thing` along with it, while no finger can disturb them. Then calls back, unless the level
 * is over, with the event of the drop as if it had happened there.
 */
export function bringHome(
  level: JudgedLevel,
  target: Node,
  thing: Node | undefined,
  event: FingerEvent,
  arrived: (event: FingerEvent) => void,
): void {
  const way = wayFromHome(target);
  const back = ({ x, y }: Point) => ({ x: x - way.x, y: y - way.y });
  if (thing) {
    const place = back(thing.toWorld({ x: 0, y: 0 }));
    thing.run(moveTo(thing.parent?.fromWorld(place) ?? place, SECONDS));
  }
  level.playOut(target, moveTo(target.startPos, SECONDS), () => {
    if (!level.gameOver) arrived({ ...event, point: back(event.point) });
  });
}
