/** Finds room for a mark beside the faces that are on the screen. */
import { facesIn } from '#catalogue/resUtils';
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { sizeOfPicture } from '#engine/loader';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';

interface Circle extends Point {
  readonly radius: number;
}

/** The farthest that a mark goes from where the player acted, in units. */
const FARTHEST = 200;
/** The distance between the places that are tried, in units. */
const STEP = 15;
/** The directions that are tried at each distance. */
const DIRECTIONS = 16;
/** What a unit of the way costs, compared with a unit of a face that stays covered. */
const WAY_COST = 0.25;
/** The radius of the smallest face that counts, in units. */
const SMALLEST = 10;

/**
 * The place nearest to `from` at which a mark of this radius lies on the screen and off all faces in `scene`. If there
 * is none near `home`, one where it covers little of them. All points are in world space.
 */
export function besideFaces(scene: Node, from: Point, radius: number, home: Point): Point {
  const faces = [...facesOf(scene)].filter((face) => face.radius >= SMALLEST);
  const { width, height } = engine.stage;
  const coveredAt = (place: Point) => Math.max(0, ...faces.map((face) => face.radius + radius - distance(face, place)));
  const within = (room: number, value: number) => Math.min(Math.max(value, radius), room - radius);
  const start = { x: within(width, from.x), y: within(height, from.y) };
  let best = { place: start, cost: coveredAt(start) };
  for (let way = STEP; WAY_COST * way < best.cost && way <= 2 * FARTHEST; way += STEP)
    for (let i = 0; i < DIRECTIONS; i += 1) {
      const angle = (2 * Math.PI * i) / DIRECTIONS;
      const place = { x: start.x + way * Math.cos(angle), y: start.y + way * Math.sin(angle) };
      const isOnScreen = [place.x, width - place.x, place.y, height - place.y].every((room) => room >= radius);
      if (!isOnScreen || distance(place, home) > FARTHEST) continue;
      const cost = coveredAt(place) + WAY_COST * way;
      if (cost < best.cost) best = { place, cost };
    }
  return best.place;
}

const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

/** The faces that `node` and its descendants show, in world space. */
function* facesOf(node: Node): Iterable<Circle> {
  if (!node.active || node.opacity === 0) return;
  if (node instanceof Picture && node.url) {
    const size = sizeOfPicture(node.url);
    const { x, y, width, height } = node.rectangle;
    for (const face of facesIn(node.url)) {
      const scale = width / (size?.width ?? width);
      const at = (dx: number) =>
        node.toWorld({ x: x + width / 2 + scale * (face.x + dx), y: y + height / 2 + scale * face.y });
      yield { ...at(0), radius: distance(at(0), at(face.radius)) };
    }
  }
  for (const child of node.children) yield* facesOf(child);
}
