/**
 * Touch input. Each press has one owner, the front-most listening node under it, and keeps that owner until it ends.
 * Its events go to capture listeners from the root down to the owner, then bubble from the owner up to the root.
 */
import type { Unsubscribe } from './events';
import type { Point } from './geometry';
import { attempt } from './log';
import { type Finger, type FingerEvent, type Node, type Phase, phases } from './node';

export { type Finger, type FingerEvent, type Phase, phases } from './node';

/** Whether a finger that lifts never moved: its last report before the lift is where it came down. */
export const isTap = ({ start, previous }: FingerEvent): boolean =>
  Math.abs(start.x - previous.x) <= 0.001 && Math.abs(start.y - previous.y) <= 0.001;

/** Makes a node take every touch that reaches it, so that none goes to its ancestors or to nodes behind it. */
export function shield(node: Node): Unsubscribe {
  return node.on(phases, (event) => event.stop());
}

const NO_MOVE: Point = { x: 0, y: 0 };

class Press implements Finger {
  down = true;
  /** Whether the finger has tapped by `Fingers.tap`. */
  hasTapped = false;
  previous: Point;
  step: Point = NO_MOVE;
  owner: Node | undefined;

  constructor(
    readonly id: number,
    public start: Point,
    public point: Point = start,
  ) {
    this.previous = start;
  }

  report(point: Point): void {
    this.previous = this.point;
    this.point = point;
    this.step = { x: point.x - this.previous.x, y: point.y - this.previous.y };
  }

  /** Takes the place where the finger is now for that of a new touch. */
  startAgain(): void {
    this.start = this.point;
    this.report(this.point);
  }
}

/** Tracks the fingers that are down and delivers their events. All points are in world space. */
export class Fingers {
  /** The finger that came down last, also after it has lifted. */
  latest: Finger | undefined;
  #lastId = 0;
  readonly #down = new Set<Press>();

  /** @param root Returns the root of the running scene. */
  constructor(private readonly root: () => Node | undefined) {}

  /** Puts a new finger down: finds its owner and sends `'start'`. */
  press(point: Point): Finger {
    const press = new Press(++this.#lastId, point);
    this.#down.add(press);
    this.latest = press;
    const root = this.root();
    press.owner = root && this.ownerAt(point, root);
    this.#send(press, 'start');
    return press;
  }

  /** Moves a finger and sends `'move'`. A finger that is no longer down is ignored. */
  move(finger: Finger, point: Point): void {
    const press = this.#pressOf(finger);
    if (!press) return;
    press.report(point);
    this.#send(press, 'move');
  }

  /** Lifts a finger, by default where it is. Sends `'end'` if its owner lies under the point, else `'cancel'`. */
  lift(finger: Finger, point = finger.point): void {
    const press = this.#pressOf(finger);
    if (!press) return;
    press.report(point);
    this.#end(press, press.owner?.covers(point) && !press.hasTapped ? 'end' : 'cancel', press.hasTapped);
  }

  /**
   * Lets a finger that is down tap where it is: sends `'end'`, and `'start'` for its next touch. Its lift is then no
   * further tap, but a `'cancel'` with `taken` set.
   */
  tap(finger: Finger): void {
    const press = this.#pressOf(finger);
    if (!press) return;
    press.hasTapped = true;
    this.#send(press, 'end');
    press.startAgain();
    if (press.down) this.#send(press, 'start');
  }

  /** Takes a finger away: sends a `'cancel'` with `taken` set, so that what it held is let go without being judged. */
  cancel(finger: Finger): void {
    const press = this.#pressOf(finger);
    if (press) this.#end(press, 'cancel', true);
  }

  /** Gives a finger to another owner. The old owner receives a `'cancel'` with `taken` set. */
  takeOver(finger: Finger, owner: Node): void {
    const press = this.#pressOf(finger);
    if (!press || press.owner === owner) return;
    this.#send(press, 'cancel', true);
    press.owner = owner;
  }

  /** Ends all presses without any event. Called when the scene changes. */
  forget(): void {
    for (const press of this.#down) press.down = false;
    this.#down.clear();
    this.latest = undefined;
  }

  /** The fingers that are down, in the order of their presses. */
  get down(): readonly Finger[] {
    return [...this.#down];
  }

  /** Returns the node that a finger belongs to; `undefined` if it came down on no listener. */
  ownerOf(finger: Finger): Node | undefined {
    return (finger as Press).owner;
  }

  /** Returns the node that would own a press at this point: the front-most active listener in the branch `node`. */
  ownerAt(point: Point, node: Node): Node | undefined {
    if (!node.active || !node.alive || node.ignoresTouches || (node.clips && !node.covers(point))) return undefined;
    const { drawOrder } = node;
    for (let i = drawOrder.length - 1; i >= 0; i -= 1) {
      const found = this.ownerAt(point, drawOrder[i] as Node);
      if (found) return found;
    }
    return node.hasTouchListeners && node.covers(point) ? node : undefined;
  }

  #pressOf(finger: Finger): Press | undefined {
    const press = finger as Press;
    return this.#down.has(press) ? press : undefined;
  }

  #end(press: Press, phase: 'end' | 'cancel', taken = false): void {
    this.#send(press, phase, taken);
    press.down = false;
    this.#down.delete(press);
  }

  #send(press: Press, phase: Phase, taken = false): void {
    const { owner, start, previous, point, step } = press;
    if (!owner?.alive) return;
    const others = phase === 'move' ? [...this.#down].filter((other) => other !== press).reverse() : [];
    let stopped = false;
    const event: FingerEvent = {
      phase,
      finger: press,
      owner,
      start,
      previous,
      point,
      step,
      fingers: [press, ...others],
      taken,
      moved: (finger) => (finger === press ? step : NO_MOVE),
      stop: () => {
        stopped = true;
      },
    };
    const path: Node[] = [];
    for (let node: Node | undefined = owner; node; node = node.parent) path.push(node);
    // Listed beforehand, so that a listener that is added on the way only receives the next event.
    const listeners = [
      ...path.map((node) => ({ node, handlers: node.handlersOf(phase, true) })).reverse(),
      ...path.map((node) => ({ node, handlers: node.handlersOf(phase) })),
    ];
    for (const { node, handlers } of listeners) {
      if (stopped) return;
      for (const handler of handlers) {
        if (node.alive && handler.alive) attempt(`A touch on "${node.name}"`, () => handler.listener(event));
      }
    }
  }
}
