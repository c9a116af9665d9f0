import type { Node } from '#engine/node';
import { ScenePicture } from '#engine/picture';

/**
 * Notes how things look now, and returns a function that puts them back at once: position, rotation, scale, opacity,
 * `active` and the look of a picture. Actions that are still running are not stopped.
 * @example
 * const putBack = snapshot(boy, ball);
 * ball.run(hopBy({ x: 200 }, 1, { height: 200 }), () => this.wrong(ball), putBack);
 */
export function snapshot(...things: readonly Node[]): () => void {
  const noted = things.map((thing) => {
    const { position, rotation, scaleX, scaleY, opacity, active } = thing;
    const look = thing instanceof ScenePicture && { picture: thing.picture };
    return { thing, values: { position, rotation, scaleX, scaleY, opacity, active, ...look } };
  });
  return () => {
    for (const { thing, values } of noted) Object.assign(thing, values);
  };
}
