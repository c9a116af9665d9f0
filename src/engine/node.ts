/**
 * The tree that everything on the screen is made of, and the events that its nodes listen to.
 *
 * Lengths are design units: the stage is 1136 high and 524 to 852 wide. x runs to the right and y upwards. A node's own
 * space has its origin at the node's anchor; world space has it at the stage's lower left corner.
 */
import type { Owner, Unsubscribe } from './events';
import { around, type Box, cornersOf, holds, type Point } from './geometry';
import { attempt } from './log';
import { Placed } from './place';
import { type Action, asAction, inTurn, type LookOf, type Run, type Step } from './runs';

/**
 * The moments of a touch. A finger that lifts over its owner gives `'end'`; one that lifts elsewhere, or is taken away,
 * gives `'cancel'`.
 */
export type Phase = 'start' | 'move' | 'end' | 'cancel';

/** All phases, to listen to a whole touch: `node.on(phases, listener)`. */
export const phases: readonly Phase[] = ['start', 'move', 'end', 'cancel'];

/** One press of a finger or the mouse. Its values keep changing until it lifts. Points are in world space. */
export interface Finger {
  /** A number that no other press has. */
  readonly id: number;
  /** False once the press has ended. */
  readonly down: boolean;
  /** Whether the finger has lain still since another one began to move, as a thumb does that holds the phone. */
  readonly rests: boolean;
  /** Where the finger came down, in world space. */
  readonly start: Point;
  /** Where the finger was before its latest report, in world space. */
  readonly previous: Point;
  /** Where the finger is now, in world space. */
  readonly point: Point;
  /** The latest reported movement, from `previous` to `point`, in design units. */
  readonly step: Point;
}

/** One moment of a touch. Each event is a new object whose points never change, so it may be kept. */
export interface FingerEvent {
  /** Which moment of the touch this is. */
  readonly phase: Phase;
  /** The finger that caused the event; the same object from its press to its lift. */
  readonly finger: Finger;
  /** The node that the press belongs to: the listening node itself or one inside it. */
  readonly owner: Node;
  /** Where the finger came down, in world space. */
  readonly start: Point;
  /** Where the finger was before this event, in world space. */
  readonly previous: Point;
  /** Where the finger is, in world space. `node.fromWorld(point)` converts it. */
  readonly point: Point;
  /** The movement from `previous` to `point`, in design units. */
  readonly step: Point;
  /**
   * In a `'move'`: this finger first, then all others that are down, the latest of them first, so that a thumb that
   * rests on the screen doesn't take part in a pinch. In other phases: this finger alone.
   */
  readonly fingers: readonly Finger[];
  /** True in a `'cancel'` that the player didn't cause: the browser or a scroll view took the finger away. */
  readonly taken: boolean;
  /** Returns how far a finger moved in this event: `step` for the event's own finger, zero for any other. */
  moved(finger: Finger): Point;
  /** Keeps the event from all further nodes. The remaining listeners of this node still receive it. */
  stop(): void;
}

/** The options of `Node.on`. */
export interface HandlerOptions {
  /** Receives touches on their way down from the root, before the owner does. Default: false. */
  readonly capture?: boolean;
  /** Removes the listener when this is no longer alive. Default: the listener lasts as long as the node. */
  readonly owner?: Owner;
}

/** A named event of a node, from `Node.send` or `Node.tell`. */
export interface NodeEvent<T = unknown> {
  /** The value that was sent with the event. */
  readonly data: T;
  /** The node that sent the event. */
  readonly node: Node;
  /** Keeps the event from bubbling further up. */
  stop(): void;
}

class Handler {
  removed = false;

  constructor(
    readonly name: string,
    // biome-ignore lint/suspicious/noExplicitAny: a FingerEvent or a NodeEvent, depending on the name
    readonly listener: (event: any) => void,
    readonly capture: boolean,
    private readonly owner: Owner | undefined,
  ) {}
  get alive(): boolean {
    return !this.removed && (this.owner?.alive ?? true);
  }
}

/** What nodes and the engine ask of a component. The class `Component` says when each hook is called. */
export interface Attachable {
  readonly node: Node;
  readonly kind: string;
  readonly alive: boolean;
  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(seconds: number): void;
  onDisable?(): void;
  onDestroy?(): void;
}

/** A component of a node, and which of its hooks have been called. */
interface Attached {
  readonly component: Attachable;
  loaded: boolean;
  enabled: boolean;
}

/** What nodes ask of the engine. The class `Engine` describes each member. */
export interface NodeEngine {
  readonly root: Node | undefined;
  queueStart(component: Attachable): void;
  queueDestroy(node: Node): void;
  run(node: Node, action: Action, tag?: string): Run;
  runsOf(node: Node): readonly Run[];
}

let engine: NodeEngine;

/** Sets the engine that all nodes turn to. `startEngine` calls it. */
export function setNodeEngine(running: NodeEngine): void {
  engine = running;
}

const MIN_Z = -32768;
const MAX_Z = 32767;

/** The longest time, in seconds, for which a node that `appearsWhole` stays out of sight. */
export const LONGEST_WAIT = 1;

/**
 * An element of the scene's tree: a rectangle with a position, children, listeners and components. A plain node draws
 * nothing; `Picture`, `Label`, `Plate` and `Sketch` do. Children move, turn, scale and fade with their parent.
 */
export class Node extends Placed {
  /** The name by which `child` and the log know the node. A part has its name in the scene. */
  name = '';
  /** Cuts off the drawing and the touches of children outside the node's rectangle. Default: false. */
  clips = false;
  /**
   * Keeps the node out of sight, each time that it is to appear, until all pictures in it can be drawn; for a second at
   * most. Only drawing knows of it. Default: false.
   */
  appearsWhole = false;
  /** How high a hop has carried the node above its way, in its parent's units. Its shadow stays below. Default: 0. */
  lift = 0;

  #parent: Node | undefined;
  #children: Node[] = [];
  #drawOrder: Node[] | undefined;
  #active = true;
  #alive = true;
  #z = 0;
  #handlers: Handler[] = [];
  #ignoresTouches = false;
  #untouched: Run | undefined;
  readonly #components: Attached[] = [];

  /** The node that this one lies in; `undefined` for a root or a detached node. */
  get parent(): Node | undefined {
    return this.#parent;
  }

  /** The nodes that lie directly in this one, in the order of their `index`. */
  get children(): readonly Node[] {
    return this.#children;
  }

  /** The children from back to front: by `z`, then by `index`. */
  get drawOrder(): readonly Node[] {
    this.#drawOrder ??= [...this.#children].sort((a, b) => a.#z - b.#z);
    return this.#drawOrder;
  }

  /**
   * The order among siblings: a higher `z` is in front, and among equals the later child. Kept within -32768 and 32767.
   * Default: 0.
   */
  get z(): number {
    return this.#z;
  }
  set z(z: number) {
    this.#z = Math.min(MAX_Z, Math.max(MIN_Z, z));
    if (this.#parent) this.#parent.#drawOrder = undefined;
  }

  /** The node's position in its parent's `children`, from 0. */
  get index(): number {
    return this.#parent ? this.#parent.#children.indexOf(this) : 0;
  }
  set index(index: number) {
    const parent = this.#parent;
    if (!parent) return;
    parent.#children.splice(this.index, 1);
    parent.#children.splice(index, 0, this);
    parent.#drawOrder = undefined;
  }

  /** False from the moment the node or one of its ancestors is destroyed. */
  get alive(): boolean {
    return this.#alive;
  }

  /**
   * Whether the node is shown. An inactive node and its children are not drawn, take no new touches and get no
   * `update`; their runs and timers go on. Default: true.
   */
  get active(): boolean {
    return this.#active;
  }
  set active(active: boolean) {
    if (active === this.#active) return;
    const wasInPlay = this.inPlay;
    this.#active = active;
    this.#updatePlay(wasInPlay);
  }

  /** Keeps new touches from the node and everything in it; they reach what lies behind. Default: false. */
  get ignoresTouches(): boolean {
    return this.#ignoresTouches || this.#untouched?.over === false;
  }
  set ignoresTouches(ignoresTouches: boolean) {
    this.#ignoresTouches = ignoresTouches;
  }

  /** Whether the node lies in the running scene, and it and all its ancestors are active. */
  get inPlay(): boolean {
    let top: Node = this;
    while (top.#parent && top.#active && top.#alive) top = top.#parent;
    return top.#active && top.#alive && top === engine.root;
  }

  /**
   * Adds a child, by default as the last one, and returns it. A child from another parent keeps its `x` and `y`, so it
   * may jump on the screen; `adopt` avoids that. Tells this node `'childAdded'`.
   */
  add<T extends Node>(child: T, { z, index }: { readonly z?: number; readonly index?: number } = {}): T {
    const wasInPlay = child.inPlay;
    child.#detach();
    child.#parent = this;
    this.#children.splice(index ?? this.#children.length, 0, child);
    this.#drawOrder = undefined;
    if (z !== undefined) child.z = z;
    child.#updatePlay(wasInPlay);
    this.tell('childAdded', child);
    return child;
  }

  /**
   * Moves a node into this one and keeps its anchor where it is on the screen. Its scale and rotation are not adjusted.
   *
   * @example
   * basket.adopt(apple); // from now on the apple moves with the basket
   */
  adopt(child: Node): void {
    const place = child.toWorld({ x: 0, y: 0 });
    this.add(child);
    child.position = this.fromWorld(place);
  }

  /** Takes the node out of its parent without destroying it, so that it can be added again. */
  remove(): void {
    const wasInPlay = this.inPlay;
    this.#detach();
    this.#updatePlay(wasInPlay);
  }

  /**
   * Destroys the node and everything in it. Their runs, timers and touches end at once; `onDisable` and `onDestroy` are
   * called, and the node leaves the tree, at the end of the tick.
   */
  destroy(): void {
    if (!this.#alive) return;
    this.#markDestroyed();
    engine.queueDestroy(this);
  }

  /**
   * Returns a new node that looks like this one, with copies of its children. The copy has no parent yet, and none of
   * the listeners, components and runs.
   *
   * @example
   * const ring = face.add(template.copy());
   */
  copy(): Node {
    return this.copyInto(new Node());
  }

  /**
   * Gives a new node this node's public fields and copies of its children. A field that holds a child is given that
   * child's copy. For overrides of `copy`.
   */
  protected copyInto<N extends Node>(copy: N): N {
    Object.assign(copy, this, { active: this.#active, opacity: this.opacity, z: this.#z });
    const copies = new Map<unknown, Node>(this.#children.map((child) => [child, copy.add(child.copy())]));
    for (const [field, value] of Object.entries(this))
      if (copies.has(value)) Object.assign(copy, { [field]: copies.get(value) });
    return copy;
  }

  /** Returns the first child of this name, or the descendant at a path such as `'container/close'`. */
  child(path: string): Node | undefined {
    let node: Node | undefined = this;
    for (const name of path.split('/')) node = node?.children.find((child) => child.name === name);
    return node;
  }

  #detach(): void {
    const parent = this.#parent;
    if (!parent) return;
    parent.#children.splice(parent.#children.indexOf(this), 1);
    parent.#drawOrder = undefined;
    this.#parent = undefined;
  }
  #markDestroyed(): void {
    this.#alive = false;
    for (const child of this.#children) child.#markDestroyed();
  }

  /** Calls the last hooks of a destroyed branch and takes it out of the tree. Called by the engine. */
  finishDestroy(): void {
    for (const attached of this.#components) {
      if (attached.enabled) attempt(`onDisable of ${attached.component.kind}`, () => attached.component.onDisable?.());
      if (attached.loaded) attempt(`onDestroy of ${attached.component.kind}`, () => attached.component.onDestroy?.());
      attached.enabled = attached.loaded = false;
    }
    for (const child of [...this.#children]) child.finishDestroy();
    this.#detach();
    this.#handlers = [];
  }

  #updatePlay(wasInPlay: boolean): void {
    const now = this.inPlay;
    if (now && !wasInPlay) this.enterPlay();
    else if (wasInPlay && !now) this.#leavePlay();
  }

  /** Calls `onLoad` and `onEnable` in this branch, parents first. Called by the engine and by the tree itself. */
  enterPlay(): void {
    if (!this.#active || !this.#alive) return;
    for (const attached of [...this.#components]) this.#enable(attached);
    // A hook may have hidden the node; its children then wait until it is shown.
    if (!this.inPlay) return;
    this.tell('inPlay', true);
    for (const child of [...this.#children]) if (child.#parent === this) child.enterPlay();
  }
  #enable(attached: Attached): void {
    const { component } = attached;
    if (!this.inPlay) return;
    if (!attached.loaded) {
      attached.loaded = true;
      attempt(`onLoad of ${component.kind}`, () => component.onLoad?.());
      engine.queueStart(component);
    }
    if (!attached.enabled && this.inPlay) {
      attached.enabled = true;
      attempt(`onEnable of ${component.kind}`, () => component.onEnable?.());
    }
  }
  #leavePlay(): void {
    for (const attached of this.#components) {
      if (!attached.enabled) continue;
      attached.enabled = false;
      attempt(`onDisable of ${attached.component.kind}`, () => attached.component.onDisable?.());
    }
    this.tell('inPlay', false);
    for (const child of this.#children) if (child.#active) child.#leavePlay();
  }

  /**
   * Creates a component on this node and returns it. `fields` are assigned, and its scene is built, before its first
   * hook is called.
   */
  attach<C extends Attachable>(Type: new () => C, fields: Partial<C> = {}): C {
    const component = new Type();
    Object.assign(component, { node: this, kind: Type.name }, fields);
    const { scene } = Type as { readonly scene?: { build(component: Attachable): void } };
    scene?.build(component);
    const attached = { component, loaded: false, enabled: false };
    this.#components.push(attached);
    this.#enable(attached);
    return component;
  }

  /** Returns this node's first component of a class, or of one of its subclasses. */
  get<C extends Attachable>(Type: abstract new () => C): C | undefined {
    return this.#components.find(({ component }) => component instanceof Type)?.component as C | undefined;
  }

  /** Returns the first component of a class on this node or its descendants, depth first, inactive ones included. */
  find<C extends Attachable>(Type: abstract new () => C): C | undefined {
    const own = this.get(Type);
    if (own) return own;
    for (const child of this.#children) {
      const found = child.find(Type);
      if (found) return found;
    }
    return undefined;
  }

  /** The node's components, in the order in which they were attached. */
  get components(): readonly Attachable[] {
    return this.#components.map(({ component }) => component);
  }

  /**
   * Listens to touches on this node, and to those that bubble up from its children. A node takes touches in its
   * rectangle only while it has such a listener.
   *
   * @example
   * car.on('move', ({ step }) => { car.x += step.x; });
   */
  on(phase: Phase | readonly Phase[], listener: (event: FingerEvent) => void, options?: HandlerOptions): Unsubscribe;
  /** Listens to a named event: one told to this node, or sent by it or one of its descendants. */
  on<T = unknown>(name: string, listener: (event: NodeEvent<T>) => void, options?: HandlerOptions): Unsubscribe;
  on(
    names: string | readonly string[],
    listener: Handler['listener'],
    { capture = false, owner }: HandlerOptions = {},
  ): Unsubscribe {
    const added = (typeof names === 'string' ? [names] : names).map((name) => {
      const handler = new Handler(name, listener, capture, owner);
      this.#handlers.push(handler);
      return handler;
    });
    return () => {
      for (const handler of added) handler.removed = true;
      this.#handlers = this.#handlers.filter(({ removed }) => !removed);
    };
  }

  /** Removes all of this node's listeners of a phase or an event, whoever added them. */
  removeHandlers(name: string): void {
    for (const handler of this.#handlers) if (handler.name === name) handler.removed = true;
    this.#handlers = this.#handlers.filter(({ removed }) => !removed);
  }

  /** Returns a snapshot of the live listeners of a phase or an event: the bubbling ones, or the `capture` ones. */
  handlersOf(name: string, capture = false): readonly Handler[] {
    return this.#handlers.filter((handler) => handler.name === name && handler.capture === capture && handler.alive);
  }

  /** Whether the node listens to any phase of a touch, and so can own a finger. */
  get hasTouchListeners(): boolean {
    return this.#handlers.some(({ name, alive }) => phases.includes(name as Phase) && alive);
  }

  /** Sends a named event to this node's listeners, then bubbles it up through its ancestors. */
  send(name: string, data?: unknown): void {
    let stopped = false;
    const event: NodeEvent = {
      data,
      node: this,
      stop: () => {
        stopped = true;
      },
    };
    for (let node: Node | undefined = this; node && !stopped; node = node.#parent) node.#deliver(name, event);
  }

  /** Sends a named event to this node's listeners only; it doesn't bubble. */
  tell(name: string, data?: unknown): void {
    this.#deliver(name, { data, node: this, stop() {} });
  }
  #deliver(name: string, event: NodeEvent): void {
    if (this.#handlers.length === 0) return;
    for (const handler of this.handlersOf(name)) {
      if (handler.alive) attempt(`"${name}" at "${this.name}"`, () => handler.listener(event));
    }
  }

  /** Whether the node has a run that is not over, waits and endless runs included. */
  get busy(): boolean {
    return engine.runsOf(this).length > 0;
  }

  /**
   * Performs steps one after the other. A step is an action, a callback or the name of a look, which is shown from then
   * on. Looks, `set`, `show`, `hide` and `place` happen at once if they come first; all else begins with the next tick.
   * Earlier runs of the node go on beside this one; `runAs` replaces one.
   *
   * @example
   * boy.run('jumping', hopTo(puddle, 0.4, { height: 70 }), 'soaked', wait(1), () => this.right(boy));
   */
  run(...steps: readonly (Step | LookOf<this>)[]): Run {
    return this.#perform(steps);
  }

  /**
   * Performs steps as `run` does, but first stops the node's run with the same tag.
   *
   * @example
   * door.runAs('swing', turnTo(0, 0.2));
   */
  runAs(tag: string, ...steps: readonly (Step | LookOf<this>)[]): Run {
    this.stopRuns(tag);
    return this.#perform(steps, tag);
  }

  /**
   * Performs steps as `run` does, unless the node is `busy`. So a motion that each touch asks for never piles up.
   *
   * @example
   * this.decoy(bell, () => bell.runIfIdle(wobble()));
   */
  runIfIdle(...steps: readonly (Step | LookOf<this>)[]): void {
    if (!this.busy) this.#perform(steps);
  }

  /**
   * Performs steps as `run` does. Until they are over, new touches reach what lies behind the node: for a thing that
   * plays its joke in front of another.
   *
   * @example
   * hammer.runUntouched(moveTo(egg, 0.2), wobble(), moveTo(hammer.startPos, 0.4));
   */
  runUntouched(...steps: readonly (Step | LookOf<this>)[]): void {
    this.#untouched = this.#perform(steps);
  }

  #perform(steps: readonly (Step | string)[], tag?: string): Run {
    const actions = steps.map(asAction);
    while (actions[0]?.values) Object.assign(this, actions.shift()?.values);
    return engine.run(this, inTurn(...actions), tag);
  }

  /** Stops the node's run with this tag, or all its runs without one. The node stays as it is now. */
  stopRuns(tag?: string): void {
    for (const run of engine.runsOf(this)) if (tag === undefined || run.tag === tag) run.stop();
  }

  /** Converts a point from this node's own space to world space. */
  toWorld(p: Point): Point {
    const point = this.toParent(p);
    return this.#parent ? this.#parent.toWorld(point) : point;
  }

  /** Converts a point from world space to this node's own space. A node with a scale of 0 gives (0, 0). */
  fromWorld(p: Point): Point {
    return this.fromParent(this.#parent ? this.#parent.fromWorld(p) : p);
  }

  /** Converts a vector, such as a finger's step, from world space to this node's own space. */
  vectorFromWorld(vector: Point): Point {
    return this.vectorFromParent(this.#parent ? this.#parent.vectorFromWorld(vector) : vector);
  }

  /** Returns where this node's anchor lies in another node's own space: a position for a child of `space`. */
  placeIn(space: Node): Point {
    return space.fromWorld(this.toWorld({ x: 0, y: 0 }));
  }

  /**
   * Whether a point in world space lies in the node's own rectangle, turned and scaled as it is drawn.
   * @param box Another box in the node's own space. Default: its rectangle.
   */
  covers(point: Point, box = this.touchBox): boolean {
    for (let node: Node | undefined = this; node; node = node.#parent)
      if (node.scaleX === 0 || node.scaleY === 0) return false;
    return holds(box, this.fromWorld(point));
  }
}

/** Returns the bounding box of a node's rectangle in world space, without its children. */
export const worldBox = (node: Node): Box => around(cornersOf(node.touchBox).map((p) => node.toWorld(p)));

/** Returns the bounding box in world space of a node and its active descendants. Nodes without area add nothing. */
export function deepBox(node: Node): Box {
  const own = worldBox(node);
  const boxes = [own, ...node.children.filter((child) => child.active).map(deepBox)].filter(
    ({ width, height }) => width * height > 0,
  );
  return boxes.length > 0 ? around(boxes.flatMap(cornersOf)) : own;
}

/** Returns the node at a path in the running scene, starting with the root's name: `'Canvas/LevelTips'`. */
export function findNode(path: string): Node | undefined {
  const [first, ...rest] = path.split('/');
  const { root } = engine;
  if (!root || root.name !== first) return undefined;
  return rest.length > 0 ? root.child(rest.join('/')) : root;
}

/** Returns the first component of a class in the running scene, inactive nodes included. */
export const findFirst = <C extends Attachable>(Type: abstract new () => C): C | undefined => engine.root?.find(Type);
