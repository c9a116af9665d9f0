import { engine } from '#engine/engine';
import type { Finger } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { distance } from '#engine/geometry';
import type { Node } from '#engine/node';
import { wobble } from '#engine/smallMotions';
import { glide } from './carrying';

/**
 * Lets things wobble at each touch, which does nothing else. For scenery that invites a touch but decides nothing.
 * @example
 * wobbleAtTouch(bush, lamp);
 */
export function wobbleAtTouch(...things: readonly Node[]): void {
  for (const thing of things) thing.on('start', () => thing.runIfIdle(wobble(2)));
}

/**
 * Lets a thing that does not follow the finger give way a little when it is pulled, and spring back at the lift. Use it
 * beside `swipe` or `rub`, not on a thing that is dragged. It stops once the level moves the thing itself.
 * @param reach The most units by which the thing gives way. Default: 30.
 * @example
 * stir(hair);
 * this.swipe(hair, 'up', 8, (touch) => this.right(touch));
 */
export function stir(thing: Node, reach = 30): void {
  let rest = thing.position;
  let stirredTo: Point | undefined;
  let puller: Finger | undefined;
  const untouched = () => stirredTo !== undefined && distance(thing.position, stirredTo) === 0;

  thing.on('start', ({ finger }) => {
    puller = finger;
    if (!thing.busy && !untouched()) rest = thing.position;
    // A thing that the level has sent on its way is left to arrive.
    if (distance(thing.position, rest) === 0) stirredTo = rest;
  });
  thing.on('move', ({ start, point }) => {
    if (!untouched()) return;
    // Half of the finger's way at first, then less and less.
    const share = reach / (2 * reach + distance(start, point));
    stirredTo = { x: rest.x + (point.x - start.x) * share, y: rest.y + (point.y - start.y) * share };
    glide(thing, stirredTo, 0);
  });
  // The root hears the lift first: even during a `playOut`, and before a move that the level begins at this lift.
  engine.root?.on(
    ['end', 'cancel'],
    ({ finger }) => {
      if (finger !== puller) return;
      if (untouched() && distance(thing.position, rest) > 0) glide(thing, rest, 0.1);
      stirredTo = undefined;
    },
    { capture: true },
  );
}
