import type { FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { Node } from '#engine/node';
import { Level, type Sound } from '#level/level';

/** Where a mark comes: on a thing, at the finger, or at a place in the level. */
export type Spot = Node | FingerEvent | Point;

/** All levels say with the same words what is right and what is wrong. */
export abstract class JudgedLevel extends Level {
  /** The tick, and the level is won. Without a place the tick comes in the middle of the screen. */
  right(at?: Spot, delay?: number): void {
    this.showRightSprite(this.#place(at));
    this.win(delay);
  }
  /** The cross with its sound, and a loss; with another sound first, if given. */
  wrong(at?: Spot, sound?: Sound): void {
    if (sound) this.play(sound);
    this.showErrorSprite(this.#place(at));
    this.lose();
  }

  #place(at: Spot = { x: 0, y: 0 }): Point {
    if (at instanceof Node) return at.placeIn(this.node);
    return 'phase' in at ? this.node.fromWorld(at.point) : at;
  }
}
