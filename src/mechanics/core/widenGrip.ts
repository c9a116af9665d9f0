import { Node } from '#engine/node';

/**
 * Lets a finger touch a thing beside its edge too: one character of a question is narrower than a thumb. A pull carries
 * a thin thing from up to 20 units beside it anyway; this is for taps, and for a wider grip. The grip belongs to the
 * thing's box, so a drop also reaches its target earlier; `meetAlone` leaves the grip out.
 * @param width In units, and `height` likewise. Default: 90.
 * @example
 * widenGrip(word);
 * this.drag(word, { to: sky, hit: (touch) => this.right(touch) });
 */
export function widenGrip(thing: Node, width = 90, height = 90): void {
  const grip = thing.add(Object.assign(new Node(), { width, height }));
  // Only a node that listens gets the touch, which then bubbles to the thing.
  grip.on('start', () => {});
}
