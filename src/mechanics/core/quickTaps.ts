/** The pace of quick taps. */
import { type FingerEvent, isTap } from '#engine/fingers';
import { distance } from '#engine/geometry';
import type { Node } from '#engine/node';
import type { Level } from '#level/level';

/** Quick taps end when a finger neither comes down nor lifts for this many seconds. So two unhurried taps a second count. */
export const TAP_PAUSE = 0.75;

/** Further quick taps land no further than this from the one before, in units, or else on the same thing. */
const TAP_SPREAD = 60;

/**
 * Swallows the taps that go on after the last quick tap that was needed, since nobody counts along. They only click, until
 * the player pauses. Drags, and taps elsewhere, are answered.
 * @param last The event of the last tap that was needed.
 */
export function swallowFurtherTaps(level: Level, thing: Node, last: FingerEvent): void {
  let { point } = last;
  let cancel = () => {};
  const waitForPause = () => {
    cancel();
    cancel = level.after(TAP_PAUSE, stop);
  };
  const swallow = (event: FingerEvent) => {
    if (level.gameOver || (event.owner !== thing && distance(event.point, point) > TAP_SPREAD)) return;
    point = event.point;
    waitForPause();
    if (event.phase !== 'end' || !isTap(event)) return;
    // What has heard of the press must hear of the lift too.
    if (event.owner !== thing && event.owner.handlersOf('start').length > 0) return;
    event.stop();
    level.play('click');
  };
  const stop = level.node.on(['start', 'end'], swallow, { capture: true });
  waitForPause();
}
