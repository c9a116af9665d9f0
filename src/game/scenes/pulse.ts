import { forever, inTurn, scaleTo } from '#engine/actions';
import type { Node } from '#engine/node';

/** A calm breath that never ends. */
export function pulse(node: Node, scale = 0.96, seconds = 1): void {
  node.run(forever(inTurn(scaleTo(scale, seconds), scaleTo(1, seconds))));
}
