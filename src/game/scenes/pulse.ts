import { forever, inTurn, scaleTo } from '#engine/actions';
import type { Node } from '#engine/node';

/** Scales a node to `scale` (default: 0.96) and back to 1 for ever, taking `seconds` (default: 1) each way. */
export function pulse(node: Node, scale = 0.96, seconds = 1): void {
  node.run(forever(inTurn(scaleTo(scale, seconds), scaleTo(1, seconds))));
}
