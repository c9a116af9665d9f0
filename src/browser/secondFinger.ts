/** Lets one mouse act as two fingers. */
import type { Point } from '#engine/geometry';
import type { PointerListener } from './pointers';
import type { Touches } from './touches';

// The ids of the two extra fingers.
const RING = 'ring';
const RESTING = 'resting';

/**
 * Passes pointers on to `Touches` and can add a second finger in two ways: one that goes down at the `ring` with each
 * press and mirrors its moves, and one that is left `resting` while the mouse does something else.
 */
export class SecondFinger implements PointerListener {
  /** Where each press also puts down a second finger, in design units. Default: nowhere. */
  ring: Point | undefined;
  /** Moves the second finger in the same direction as the mouse. Default: false, in the opposite direction. */
  parallel = false;
  /** Set by the on-screen buttons: the next press places the `'ring'`, or is left to `'rest'` when the mouse lifts. */
  next: 'ring' | 'rest' | undefined;
  #press: { readonly id: string; point: Point; second: Point | undefined } | undefined;
  #rest: Point | undefined;

  constructor(private readonly touches: Touches) {}

  /** Where the resting finger lies, if there is one. */
  get resting(): Point | undefined {
    return this.touches.has(RESTING) ? this.#rest : undefined;
  }

  down(id: string, point: Point, slop: number, time?: number): void {
    if (this.next === 'ring') {
      this.next = undefined;
      this.ring = point;
      return;
    }
    this.touches.down(id, point, slop, time);
    if (this.ring) this.touches.down(RING, this.ring, slop, time);
    this.#press = { id, point, second: this.ring };
  }
  move(id: string, point: Point, time?: number): void {
    this.touches.move(id, point, time);
    const press = this.#press;
    if (press?.id !== id) return;
    if (press.second) {
      const sign = this.parallel ? 1 : -1;
      const { x, y } = press.second;
      press.second = { x: x + sign * (point.x - press.point.x), y: y + sign * (point.y - press.point.y) };
      this.touches.move(RING, press.second, time);
    }
    press.point = point;
  }
  up(id: string, point: Point, time?: number): void {
    if (this.next === 'rest') this.rest();
    this.touches.up(id, point, time);
    if (this.#press?.id !== id) return;
    if (this.#press.second) this.touches.up(RING, this.#press.second, time);
    this.#press = undefined;
  }
  cancel(id: string): void {
    this.touches.cancel(id);
    if (this.#press?.id !== id) return;
    this.touches.cancel(RING);
    this.#press = undefined;
  }

  /** Lifts the resting finger if there is one; otherwise leaves the pressed finger resting where it is. */
  rest(): void {
    this.next = undefined;
    if (this.resting) this.touches.up(RESTING, this.resting);
    else if (this.#press) {
      const { id, point, second } = this.#press;
      this.touches.rename(id, RESTING);
      if (second) this.touches.up(RING, second);
      this.#rest = point;
      this.#press = undefined;
    }
  }
}
