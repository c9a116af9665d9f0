/** Turns real pointers into the engine's fingers. */
import { engine } from '#engine/engine';
import type { Finger } from '#engine/fingers';
import type { Point } from '#engine/geometry';

const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

interface Touch {
  readonly finger: Finger;
  readonly start: Point;
  /** How far from `start` the pointer may tremble without counting as moved, in design units. */
  readonly slop: number;
  /** The moves within the slop, one a tick, that the engine has not been told of. Undefined once it is left. */
  heldBack: Point[] | undefined;
  /** Where the pointer has moved to since the last tick, if it has moved. */
  point: Point | undefined;
}

/** The pointers that are down, by id. The engine gets their moves once a tick, and none for mere trembling. */
export class Touches {
  readonly #touches = new Map<string, Touch>();

  /** Presses a finger at `start`. Its moves are held back until it is more than `slop` design units away. */
  down(id: string, start: Point, slop: number): void {
    this.cancel(id);
    this.#touches.set(id, { finger: engine.fingers.press(start), start, slop, heldBack: [], point: undefined });
  }
  /** Notes a finger's new position for the next `report`. */
  move(id: string, point: Point): void {
    const touch = this.#touches.get(id);
    if (touch) touch.point = point;
  }
  /** Lifts a finger. One that never left its slop lifts where it was pressed. */
  up(id: string, point: Point): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    this.#touches.delete(id);
    // A pointer that lifts far from its press without a move event gets that move now.
    if (touch.heldBack && distance(touch.start, point) > touch.slop) touch.point = point;
    this.#report(touch);
    engine.fingers.lift(touch.finger, touch.heldBack ? touch.start : point);
  }
  /** Takes a finger away without a lift. */
  cancel(id: string): void {
    const touch = this.#touches.get(id);
    this.#touches.delete(id);
    if (touch) engine.fingers.cancel(touch.finger);
  }
  /** Takes all fingers away without a lift. */
  cancelAll(): void {
    for (const id of [...this.#touches.keys()]) this.cancel(id);
  }
  /** Whether the finger with this id is down. */
  has(id: string): boolean {
    return this.#touches.get(id)?.finger.down ?? false;
  }
  /** Gives a finger that is down another id, so that its pointer no longer moves or lifts it. */
  rename(id: string, newId: string): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    this.#touches.delete(id);
    this.#touches.set(newId, touch);
  }

  /** Tells the engine of all moves since the last tick. */
  report(): void {
    for (const touch of this.#touches.values()) this.#report(touch);
  }
  #report(touch: Touch): void {
    const { finger, point, heldBack, start, slop } = touch;
    if (!point) return;
    touch.point = undefined;
    if (heldBack && distance(start, point) <= slop) {
      heldBack.push(point);
      return;
    }
    // The moves that were held back are sent one by one: levels judge the length of single moves.
    touch.heldBack = undefined;
    for (const place of [...(heldBack ?? []), point]) engine.fingers.move(finger, place);
  }
}
