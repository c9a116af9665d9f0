/** Who hears a finger: one owner for each press, and from it up through the tree. */
import type { Owner, Unsubscribe } from './events';
import type { Point } from './geometry';
import { attempt } from './log';
import type { Node } from './node';

export type Phase = 'start' | 'move' | 'end' | 'cancel';
export const phases: readonly Phase[] = ['start', 'move', 'end', 'cancel'];

/** One press, live until it is lifted. */
export interface Finger {
  readonly id: number;
  readonly down: boolean;
  readonly start: Point;
  readonly previous: Point;
  readonly point: Point;
  /** The latest reported movement. */
  readonly step: Point;
}

/** A fresh record for each event; it may be kept. */
export interface FingerEvent {
  readonly phase: Phase;
  readonly finger: Finger;
  readonly owner: Node;
  readonly start: Point;
  readonly previous: Point;
  readonly point: Point;
  readonly step: Point;
  /** In a move its own finger first, then all others that are down; else its own alone. */
  readonly fingers: readonly Finger[];
  /** The browser or a scroll view took the finger away: nobody let go of anything. */
  readonly taken: boolean;
  /** How far this finger moved in this event. */
  moved(finger: Finger): Point;
  /** The rest of this node's handlers still hear it; nobody further on does. */
  stop(): void;
}

export interface HandlerOptions {
  /** Hears before the owner does, from the root down. */
  readonly capture?: boolean;
  /** The handler ends with this. */
  readonly owner?: Owner;
}

/** The finger was last reported where it came down. */
export const isTap = ({ start, previous }: FingerEvent): boolean =>
  Math.abs(start.x - previous.x) <= 0.001 && Math.abs(start.y - previous.y) <= 0.001;

/** Takes every touch that reaches the node and lets none go on. */
export function shield(node: Node): Unsubscribe {
  return node.on(phases, (event) => event.stop());
}

const nowhere: Point = { x: 0, y: 0 };

class Press implements Finger {
  down = true;
  previous: Point;
  step: Point = nowhere;
  owner: Node | undefined;

  constructor(
    readonly id: number,
    readonly start: Point,
    public point: Point = start,
  ) {
    this.previous = start;
  }

  report(point: Point): void {
    this.previous = this.point;
    this.point = point;
    this.step = { x: point.x - this.previous.x, y: point.y - this.previous.y };
  }
}

export class Fingers {
  #last = 0;
  readonly #down = new Set<Press>();

  /** @param root the running scene */
  constructor(private readonly root: () => Node | undefined) {}

  press(point: Point): Finger {
    const press = new Press(++this.#last, point);
    this.#down.add(press);
    const root = this.root();
    press.owner = root && this.ownerAt(point, root);
    this.#send(press, 'start');
    return press;
  }

  move(finger: Finger, point: Point): void {
    const press = this.#live(finger);
    if (!press) return;
    press.report(point);
    this.#send(press, 'move');
  }

  lift(finger: Finger, point = finger.point): void {
    const press = this.#live(finger);
    if (!press) return;
    press.report(point);
    this.#end(press, press.owner?.covers(point) ? 'end' : 'cancel');
  }

  /** Takes the finger away: whatever it held is let go without being judged. */
  cancel(finger: Finger): void {
    const press = this.#live(finger);
    if (press) this.#end(press, 'cancel', true);
  }
  cancelAll(): void {
    for (const press of [...this.#down]) this.cancel(press);
  }
  /** The old owner's touch is cancelled and the finger goes on with this node. */
  takeOver(finger: Finger, owner: Node): void {
    const press = this.#live(finger);
    if (!press || press.owner === owner) return;
    this.#send(press, 'cancel', true);
    press.owner = owner;
  }
  /** The scene is gone and its fingers with it. */
  forget(): void {
    for (const press of this.#down) press.down = false;
    this.#down.clear();
  }

  get down(): readonly Finger[] {
    return [...this.#down];
  }
  ownerOf(finger: Finger): Node | undefined {
    return (finger as Press).owner;
  }

  /** The front-most node in play that listens to fingers and lies under the point. */
  ownerAt(point: Point, node: Node): Node | undefined {
    if (!node.active || !node.alive || node.ignoresTouches || (node.clips && !node.covers(point))) return undefined;
    const { drawOrder } = node;
    for (let i = drawOrder.length - 1; i >= 0; i -= 1) {
      const found = this.ownerAt(point, drawOrder[i] as Node);
      if (found) return found;
    }
    return node.hasTouchListeners && node.covers(point) ? node : undefined;
  }

  #live(finger: Finger): Press | undefined {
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
    const others = phase === 'move' ? [...this.#down].filter((other) => other !== press) : [];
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
      moved: (finger) => (finger === press ? step : nowhere),
      stop: () => {
        stopped = true;
      },
    };
    const path: Node[] = [];
    for (let node: Node | undefined = owner; node; node = node.parent) path.push(node);
    // Listed beforehand: a handler that is added on the way hears the next event.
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
