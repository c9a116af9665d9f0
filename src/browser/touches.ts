/** From places under real fingers to the game's: one move a tick, and no trembling. */
import { engine } from '#engine/engine';
import type { Finger } from '#engine/fingers';
import type { Point } from '#engine/geometry';

const apart = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

interface Touch {
  readonly finger: Finger;
  readonly start: Point;
  /** So far from its press it may tremble unnoticed. */
  readonly calm: number;
  /** Where it was, tick by tick, while it hasn't left that circle; nothing once it has. */
  held: Point[] | undefined;
  /** Where it has got to since the last tick. */
  point: Point | undefined;
}

export class Touches {
  readonly #touches = new Map<string, Touch>();

  down(id: string, start: Point, calm: number): void {
    this.cancel(id);
    this.#touches.set(id, { finger: engine.fingers.press(start), start, calm, held: [], point: undefined });
  }
  move(id: string, point: Point): void {
    const touch = this.#touches.get(id);
    if (touch) touch.point = point;
  }
  up(id: string, point: Point): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    this.#touches.delete(id);
    // One that jumps off without a move gets it now.
    if (touch.held && apart(touch.start, point) > touch.calm) touch.point = point;
    this.#report(touch);
    engine.fingers.lift(touch.finger, touch.held ? touch.start : point);
  }
  cancel(id: string): void {
    const touch = this.#touches.get(id);
    this.#touches.delete(id);
    if (touch) engine.fingers.cancel(touch.finger);
  }
  cancelAll(): void {
    for (const id of [...this.#touches.keys()]) this.cancel(id);
  }
  has(id: string): boolean {
    return this.#touches.get(id)?.finger.down ?? false;
  }
  /** The finger goes on under another name. */
  rename(id: string, name: string): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    this.#touches.delete(id);
    this.#touches.set(name, touch);
  }

  /** Tells the game of all moves since the last tick. */
  report(): void {
    for (const touch of this.#touches.values()) this.#report(touch);
  }
  #report(touch: Touch): void {
    const { finger, point, held, start, calm } = touch;
    if (!point) return;
    touch.point = undefined;
    if (held && apart(start, point) <= calm) {
      held.push(point);
      return;
    }
    // What was held back comes step by step: levels judge the length of single moves.
    touch.held = undefined;
    for (const place of [...(held ?? []), point]) engine.fingers.move(finger, place);
  }
}
