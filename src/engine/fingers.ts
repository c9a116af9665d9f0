/**
 * Touch input. Each press has one owner, the front-most listening node under it, and keeps that owner until it ends.
 * Its events go to capture listeners from the root down to the owner, then bubble from the owner up to the root.
 */
import type { Unsubscribe } from './events';
import { holds, inEmptyCorner, inSilhouette, type Point } from './geometry';
import { attempt } from './log';
import { type Finger, type FingerEvent, type Node, type Phase, phases } from './node';
import { outlineHolds } from './outline';

export { type Finger, type FingerEvent, type Phase, phases } from './node';

/** Whether a finger that lifts never moved: its last report before the lift is where it came down. */
export const isTap = ({ start, previous }: FingerEvent): boolean =>
  Math.abs(start.x - previous.x) <= 0.001 && Math.abs(start.y - previous.y) <= 0.001;

/** Makes a node take every touch that reaches it, so that none goes to its ancestors or to nodes behind it. */
export function shield(node: Node): Unsubscribe {
  return node.on(phases, (event) => event.stop());
}

const NO_MOVE: Point = { x: 0, y: 0 };

/** A thing is thin if it is narrower or lower than this on the screen, in units: a thumb misses it. */
const THIN = 75;
/** How far beside the long edge of a thin thing a finger can take hold of it, in units. */
const BESIDE = 20;

class Press implements Finger {
  down = true;
  rests = false;
  /** Whether the finger has left the place where it came down. */
  moved = false;
  /** Whether the finger has tapped by `Fingers.tap`. */
  hasTapped = false;
  previous: Point;
  step: Point = NO_MOVE;
  owner: Node | undefined;
  /** The thin thing beside which the finger came down, and which it takes hold of as soon as it moves. */
  beside: Node | undefined;
  /** Whether the finger has taken hold of its owner beside the edge. */
  holdsBeside = false;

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
    this.moved = false;
    this.report(this.point);
  }
}

/** Tracks the fingers that are down and delivers their events. All points are in world space. */
export class Fingers {
  /** The finger that came down last, also after it has lifted. */
  latest: Finger | undefined;
  /** Called with each finger that comes down, before any node hears of it. The scene's end resets it. */
  onPress: (finger: Finger) => void = () => {};
  #lastId = 0;
  readonly #down = new Set<Press>();
  /** For each thing that can be carried, whether it would follow the finger of an event now. */
  readonly #carried = new WeakMap<Node, (event: FingerEvent) => boolean>();

  /** @param root Returns the root of the running scene. */
  constructor(private readonly root: () => Node | undefined) {}

  /** Puts a new finger down: finds its owner and sends `'start'`. */
  press(point: Point): Finger {
    const press = new Press(++this.#lastId, point);
    this.#down.add(press);
    this.latest = press;
    attempt('A watched press', () => this.onPress(press));
    const root = this.root();
    press.owner = root && this.ownerAt(point, root);
    press.beside = root && this.#thinThingBeside(press, root)?.thing;
    this.#send(press, 'start');
    return press;
  }

  /** Moves a finger and sends `'move'`. A finger that is no longer down is ignored. */
  move(finger: Finger, point: Point): void {
    const press = this.#pressOf(finger);
    if (!press) return;
    if (!press.moved && (point.x !== press.start.x || point.y !== press.start.y)) this.#beginToMove(press);
    press.report(point);
    this.#send(press, 'move');
  }

  /** Lifts a finger, by default where it is. Sends `'end'` if its owner lies under the point, else `'cancel'`. */
  lift(finger: Finger, point = finger.point): void {
    const press = this.#pressOf(finger);
    if (!press) return;
    press.report(point);
    const { owner, holdsBeside } = press;
    const isOver = (owner && isHit(owner, point)) || (owner && holdsBeside && distanceBeside(owner, point) <= BESIDE);
    this.#end(press, isOver && !press.hasTapped ? 'end' : 'cancel', press.hasTapped);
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

  /** Taps the middle of `node` where it is now, unless it is hidden or something lies over it. */
  tapOn(node: Node): void {
    const root = this.root();
    const at = node.toWorld({ x: 0, y: 0 });
    if (root && node.inPlay && this.ownerAt(at, root) === node) this.lift(this.press(at));
  }

  /**
   * Lets a finger take hold of `thing` up to 20 units beside it, where it is thin: less than 75 units across.
   *
   * Only a pull does that, and only where the press has hit nothing that listens, or a parent of the thing that doesn't
   * listen to moves. So a tap beside a thing stays what it is, a press on another thing belongs to that thing, and a
   * scene that pans goes on doing so. The thing's box stays as it is.
   * @param follows Whether the thing would follow the finger of this event.
   */
  carry(thing: Node, follows: (event: FingerEvent) => boolean): void {
    this.#carried.set(thing, follows);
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
    press.beside = undefined;
  }

  /** Ends all presses without any event. Called when the scene changes. */
  forget(): void {
    for (const press of this.#down) press.down = false;
    this.#down.clear();
    this.latest = undefined;
    this.onPress = () => {};
  }

  /** The fingers that are down, in the order of their presses. */
  get down(): readonly Finger[] {
    return [...this.#down];
  }

  /**
   * Returns the node that a finger belongs to, or the thin thing that it would take hold of by a pull; `undefined` if
   * it came down near no listener.
   */
  ownerOf(finger: Finger): Node | undefined {
    const { beside, owner } = finger as Press;
    return beside ?? owner;
  }

  /** Returns the node that would own a press at this point: the front-most active listener in the branch `node`. */
  ownerAt(point: Point, node: Node): Node | undefined {
    if (!node.active || !node.alive || node.ignoresTouches || (node.clips && !node.covers(point))) return undefined;
    const { drawOrder } = node;
    for (let i = drawOrder.length - 1; i >= 0; i -= 1) {
      const found = this.ownerAt(point, drawOrder[i] as Node);
      if (found) return found;
    }
    return node.hasTouchListeners && isHit(node, point) ? node : undefined;
  }

  /** Returns the nearest thin thing in the branch `node` that a press can take hold of beside its edge. */
  #thinThingBeside(press: Press, node: Node): { readonly thing: Node; readonly distance: number } | undefined {
    const { start } = press;
    if (!node.active || !node.alive || node.ignoresTouches || (node.clips && !node.covers(start))) return undefined;
    const found = node.children.map((child) => this.#thinThingBeside(press, child));
    const isNear = this.#carried.has(node) && !isBesideDrawing(node, start);
    const distance = isNear ? distanceBeside(node, start) : Number.POSITIVE_INFINITY;
    if (distance <= BESIDE && this.#canHold(press, node)) found.push({ thing: node, distance });
    return found.reduce((best, one) => (!best || (one && one.distance <= best.distance) ? one : best), undefined);
  }
  #canHold(press: Press, thing: Node): boolean {
    const { owner } = press;
    if (owner && (owner.handlersOf('move').length > 0 || !isWithin(thing, owner))) return false;
    return thing.hasTouchListeners && (this.#carried.get(thing)?.(this.#eventOf(press, 'start', thing)) ?? false);
  }
  /** Gives a finger that begins to move to the thin thing beside it. */
  #holdBeside(press: Press, thing: Node): void {
    const { owner } = press;
    press.beside = undefined;
    if (!thing.inPlay || !this.#canHold(press, thing)) return;
    press.owner = thing;
    press.holdsBeside = true;
    this.#send(press, 'start', false, owner);
  }

  #beginToMove(press: Press): void {
    press.moved = true;
    press.rests = false;
    for (const other of this.#down) other.rests ||= !other.moved;
    if (press.beside) this.#holdBeside(press, press.beside);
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

  #eventOf(press: Press, phase: Phase, owner: Node, taken = false, stop = () => {}): FingerEvent {
    const { start, previous, point, step } = press;
    const others = phase === 'move' ? [...this.#down].filter((other) => other !== press).reverse() : [];
    const moved = (finger: Finger) => (finger === press ? step : NO_MOVE);
    return {
      phase,
      finger: press,
      owner,
      start,
      previous,
      point,
      step,
      fingers: [press, ...others],
      taken,
      moved,
      stop,
    };
  }

  /** @param heard The node from which on the event doesn't bubble, since it has had the event already. */
  #send(press: Press, phase: Phase, taken = false, heard?: Node): void {
    const { owner } = press;
    if (!owner?.alive) return;
    let stopped = false;
    const event = this.#eventOf(press, phase, owner, taken, () => {
      stopped = true;
    });
    const path = lineage(owner);
    // Listed beforehand, so that a listener that is added on the way only receives the next event.
    const listeners = [
      ...path.map((node) => ({ node, handlers: node.handlersOf(phase, true) })).reverse(),
      ...path.slice(0, heard && path.indexOf(heard)).map((node) => ({ node, handlers: node.handlersOf(phase) })),
    ];
    for (const { node, handlers } of listeners) {
      if (stopped) return;
      for (const handler of handlers) {
        if (node.alive && handler.alive) attempt(`A touch on "${node.name}"`, () => handler.listener(event));
      }
    }
  }
}

/**
 * Whether a touch at this point hits the node: in its outline if it is exact, or else in its rectangle, on its drawing.
 */
const isHit = (node: Node, point: Point): boolean =>
  node.covers(point) && (node.exact ? outlineHolds(node, point) : !isBesideDrawing(node, point));

/** Whether a point of the node's rectangle lies beside its drawing. */
function isBesideDrawing(node: Node, point: Point): boolean {
  const { touchBox, emptyCorners } = node;
  const { silhouette } = node.touchShape ?? node;
  const at = node.fromWorld(point);
  if (emptyCorners && inEmptyCorner(touchBox, emptyCorners, at)) return true;
  return !!silhouette && holds(touchBox, at) && !inSilhouette(touchBox, silhouette, at);
}

/** A node and its ancestors, from the inside out. */
const lineage = (node: Node): Node[] => [node, ...(node.parent ? lineage(node.parent) : [])];
const isWithin = (node: Node, ancestor: Node): boolean => lineage(node).includes(ancestor);

/**
 * How far a point lies beside a long edge of a thin thing, on the screen; infinite if it lies elsewhere, such as beyond
 * the end of a long stick.
 */
function distanceBeside(thing: Node, point: Point): number {
  const { x, y, width, height } = thing.rectangle;
  const { x: px, y: py } = thing.fromWorld(point);
  const corner = thing.toWorld({ x, y });
  const lengthTo = (other: Point): number => {
    const end = thing.toWorld(other);
    return Math.hypot(end.x - corner.x, end.y - corner.y);
  };
  const beside = (at: number, from: number, size: number, shown: number): number => {
    const out = Math.max(from - at, 0, at - from - size);
    return out === 0 ? 0 : shown > 0 && shown < THIN ? (out * shown) / size : Number.POSITIVE_INFINITY;
  };
  const across = beside(px, x, width, lengthTo({ x: x + width, y }));
  const along = beside(py, y, height, lengthTo({ x, y: y + height }));
  return Math.hypot(across, along);
}
