/** `right` and `wrong`, with which every level judges the player, whichever class it extends. */
import type { FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { Node } from '#engine/node';
import { Level, type Sound } from '#level/level';

/** Where a tick or a cross appears: on a node, at the finger of an event, or at a `Touch` or point of the level. */
export type MarkPlace = Node | FingerEvent | Point;

/** The common base of `TrickLevel` and `WriteLevel`: a level that shows a mark with each win and each loss. */
export abstract class JudgedLevel extends Level {
  /**
   * Shows the tick and wins the level. A second call only shows another tick.
   * @param at Where the tick appears: a touch, an event, a node or a point. Default: the middle of the screen.
   * @param delay Seconds until the result dialog, so that an ending can be watched. Default, and for 0: 1.15.
   * @example
   * this.touch(boy, (touch) => this.right(touch));
   * this.right(boy, 2); // the tick on the boy, the result after 2 s
   */
  right(at?: MarkPlace, delay?: number): void {
    this.showRightSprite(this.#pointOf(at));
    this.win(delay);
  }
  /**
   * Shows the cross with its sound and counts a loss. Play goes on unless `hasMoreOpportunitiesPlay` is false.
   * After the win the cross still appears, but no loss is counted.
   * @param at Where the cross appears: a touch, an event, a node or a point. Default: the middle of the screen.
   * @param sound A sound to play as well as that of the cross. Default: none.
   * @example
   * this.touch(door, (touch) => (key.active ? this.wrong(touch) : this.right(touch)));
   */
  wrong(at?: MarkPlace, sound?: Sound): void {
    if (sound) this.play(sound);
    this.showErrorSprite(this.#pointOf(at));
    this.lose();
  }

  #pointOf(at: MarkPlace = { x: 0, y: 0 }): Point {
    if (at instanceof Node) return at.placeIn(this.node);
    return 'phase' in at ? this.node.fromWorld(at.point) : at;
  }
}
