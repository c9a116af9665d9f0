/** The walk of `moveToTarget`: a node goes from point to point, and the level decides at each whether it goes on. */
import { moveTo } from '#engine/actions';
import type { Point } from '#engine/geometry';
import { distance } from '#engine/geometry';
import type { Node } from '#engine/node';

/** The options of `moveToTarget`. Each callback receives the point that was just reached, in world space. */
export interface MoveToTargetOptions {
  /** The node that walks. */
  readonly elementNode: Node;
  /** The points to walk through, in the space of the node's parent. Default: none, and nothing happens. */
  readonly pointArr?: readonly Point[];
  /** Units a second. Default: 300. */
  readonly speed?: number;
  /** Called at each point from which the node goes on. */
  readonly moveCallback?: (reached: Point) => void;
  /** Asked at each point. When it returns true, the walk ends there with `winCallback`. */
  readonly winCondition?: () => boolean;
  /** Called when `winCondition` has returned true. */
  readonly winCallback?: (reached: Point) => void;
  /** Asked at the last point, before `endCallback`. Default: always true. */
  readonly endCondition?: () => boolean;
  /** Called at the last point, if `endCondition` returns true. */
  readonly endCallback?: (reached: Point) => void;
}

/** The seconds that a way takes: the distance between two points, or the difference of two numbers, at a speed. */
export function secondsFor(from: Point | number, to: Point | number, speed: number): number {
  const way =
    typeof from === 'object' && typeof to === 'object' ? distance(from, to) : Math.abs(Number(to) - Number(from));
  return way / speed;
}

/** Sends a node on its way. An earlier walk of the node ends. */
export function walk(options: MoveToTargetOptions): void {
  const { elementNode: node, pointArr: points = [], speed = 300, endCondition = () => true } = options;
  if (!(speed > 0)) return;

  const goOn = (from: Point, [next, ...rest]: readonly Point[]) => {
    if (!next) return;
    node.runAs('walk', moveTo(next, Math.floor(distance(from, next)) / speed), () => {
      const reached = node.parent?.toWorld(next) ?? next;
      if (options.winCondition?.()) options.winCallback?.(reached);
      else if (rest.length > 0) {
        options.moveCallback?.(reached);
        goOn(next, rest);
      } else if (endCondition()) options.endCallback?.(reached);
    });
  };
  goOn(node.position, points);
}
