/** One mouse for two fingers. */
import type { Point } from '#engine/geometry';
import type { Touches } from './touches';

const RING = 'ring';
const RESTING = 'resting';

export class SecondFinger {
  /** Where every press also puts a second finger. */
  ring: Point | undefined;
  /** The second finger goes the same way, not the opposite one. */
  alike = false;
  /** What the next press does, for those who have no finger left for a key: it sets the ring, or stays. */
  next: 'ring' | 'rest' | undefined;
  #press: { readonly id: string; point: Point; second: Point | undefined } | undefined;
  #rest: Point | undefined;

  constructor(private readonly touches: Touches) {}

  /** Where a finger stays while the mouse does other things. */
  get resting(): Point | undefined {
    return this.touches.has(RESTING) ? this.#rest : undefined;
  }

  down(id: string, point: Point, calm: number): void {
    if (this.next === 'ring') {
      this.next = undefined;
      this.ring = point;
      return;
    }
    this.touches.down(id, point, calm);
    if (this.ring) this.touches.down(RING, this.ring, calm);
    this.#press = { id, point, second: this.ring };
  }
  move(id: string, point: Point): void {
    this.touches.move(id, point);
    const press = this.#press;
    if (press?.id !== id) return;
    if (press.second) {
      const way = this.alike ? 1 : -1;
      const { x, y } = press.second;
      press.second = { x: x + way * (point.x - press.point.x), y: y + way * (point.y - press.point.y) };
      this.touches.move(RING, press.second);
    }
    press.point = point;
  }
  up(id: string, point: Point): void {
    if (this.next === 'rest') this.rest();
    this.touches.up(id, point);
    if (this.#press?.id !== id) return;
    if (this.#press.second) this.touches.up(RING, this.#press.second);
    this.#press = undefined;
  }
  cancel(id: string): void {
    this.touches.cancel(id);
    if (this.#press?.id !== id) return;
    this.touches.cancel(RING);
    this.#press = undefined;
  }

  /** The finger that is down stays there, or the one that stayed lifts. */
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
