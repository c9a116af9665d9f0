import type { Component } from './component';
import { engine } from './engine';
import type { Owner, Unsubscribe } from './events';
import { type FingerEvent, type HandlerOptions, type Phase, phases } from './fingers';
import { around, type Box, cornersOf, holds, type Point } from './geometry';
import { attempt } from './log';
import { inTurn, type Run, type Step } from './runs';

/** A notice that a node sends; it goes up to the root unless somebody stops it. */
export interface NodeEvent<T = unknown> {
  readonly data: T;
  readonly node: Node;
  stop(): void;
}

class Handler {
  off = false;

  constructor(
    readonly name: string,
    // biome-ignore lint/suspicious/noExplicitAny: a finger's event or a notice, as the name says
    readonly listener: (event: any) => void,
    readonly capture: boolean,
    private readonly owner: Owner | undefined,
  ) {}
  get alive(): boolean {
    return !this.off && (this.owner?.alive ?? true);
  }
}

const LOWEST = -32768;
const HIGHEST = 32767;

/** A place in the tree. Positions are where its anchor lies, measured from the parent's anchor. */
export class Node {
  name = '';
  x = 0;
  y = 0;
  /** Where it belongs: a part of a scene begins with its place there. */
  startPos: Point = { x: 0, y: 0 };
  width = 0;
  height = 0;
  anchorX = 0.5;
  anchorY = 0.5;
  scaleX = 1;
  scaleY = 1;
  /** Degrees, clockwise, never reduced to one turn. */
  rotation = 0;
  /** Colours its own picture or text, not its children. */
  tint = 0xffffff;
  /** Shuts the node and all in it to new touches. */
  ignoresTouches = false;
  /** Cuts off what lies outside its rectangle: drawing and touches. */
  clips = false;

  #parent: Node | undefined;
  #children: Node[] = [];
  #drawOrder: Node[] | undefined;
  #active = true;
  #alive = true;
  #opacity = 255;
  #z = 0;
  #handlers: Handler[] = [];
  readonly #components: { readonly component: Component; loaded: boolean; enabled: boolean }[] = [];

  // --- place and look

  get position(): Point {
    return { x: this.x, y: this.y };
  }
  set position({ x, y }: Point) {
    this.x = x;
    this.y = y;
  }
  get scale(): number {
    return this.scaleX;
  }
  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }
  /** Degrees, counter-clockwise. */
  get angle(): number {
    return -this.rotation;
  }
  set angle(angle: number) {
    this.rotation = -angle;
  }
  get opacity(): number {
    return this.#opacity;
  }
  set opacity(opacity: number) {
    this.#opacity = Math.min(255, Math.max(0, opacity));
  }

  // --- the tree

  get parent(): Node | undefined {
    return this.#parent;
  }
  get children(): readonly Node[] {
    return this.#children;
  }
  /** The children from the back to the front. */
  get drawOrder(): readonly Node[] {
    this.#drawOrder ??= [...this.#children].sort((a, b) => a.#z - b.#z);
    return this.#drawOrder;
  }
  /** What is in front: the higher one; among equals the later one. */
  get z(): number {
    return this.#z;
  }
  set z(z: number) {
    this.#z = Math.min(HIGHEST, Math.max(LOWEST, z));
    if (this.#parent) this.#parent.#drawOrder = undefined;
  }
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
  /** False from `destroy` on. */
  get alive(): boolean {
    return this.#alive;
  }
  get active(): boolean {
    return this.#active;
  }
  set active(active: boolean) {
    if (active === this.#active) return;
    const before = this.inPlay;
    this.#active = active;
    this.#changePlay(before);
  }
  /** It and all that it lies in are active, in the running scene. */
  get inPlay(): boolean {
    let top: Node = this;
    while (top.#parent && top.#active && top.#alive) top = top.#parent;
    return top.#active && top.#alive && top === engine.root;
  }

  /** The child keeps its numbers, also when it comes from another parent. */
  add<T extends Node>(child: T, { z, index }: { readonly z?: number; readonly index?: number } = {}): T {
    const before = child.inPlay;
    child.#leave();
    child.#parent = this;
    this.#children.splice(index ?? this.#children.length, 0, child);
    this.#drawOrder = undefined;
    if (z !== undefined) child.z = z;
    child.#changePlay(before);
    this.tell('childAdded', child);
    return child;
  }
  /** As `add`, but the child stays where it is on the screen. */
  adopt(child: Node): void {
    const place = child.toWorld({ x: 0, y: 0 });
    this.add(child);
    child.position = this.fromWorld(place);
  }
  remove(): void {
    const before = this.inPlay;
    this.#leave();
    this.#changePlay(before);
  }
  /** Ends the whole branch at once; it leaves the tree with the end of the tick. */
  destroy(): void {
    if (!this.#alive) return;
    this.#die();
    engine.queueDestroy(this);
  }
  /** `container/winButtonLayout` */
  child(path: string): Node | undefined {
    let node: Node | undefined = this;
    for (const name of path.split('/')) node = node?.children.find((one) => one.name === name);
    return node;
  }

  #leave(): void {
    const parent = this.#parent;
    if (!parent) return;
    parent.#children.splice(parent.#children.indexOf(this), 1);
    parent.#drawOrder = undefined;
    this.#parent = undefined;
  }
  #die(): void {
    this.#alive = false;
    for (const child of this.#children) child.#die();
  }
  /** The last of a destroyed branch: its hooks, then its place in the tree. Called by the engine. */
  finish(): void {
    for (const one of this.#components) {
      if (one.enabled) attempt(`onDisable of ${one.component.kind}`, () => one.component.onDisable?.());
      if (one.loaded) attempt(`onDestroy of ${one.component.kind}`, () => one.component.onDestroy?.());
      one.enabled = one.loaded = false;
    }
    for (const child of [...this.#children]) child.finish();
    this.#leave();
    this.#handlers = [];
  }

  // --- entering and leaving play

  #changePlay(before: boolean): void {
    const now = this.inPlay;
    if (now && !before) this.enterPlay();
    else if (before && !now) this.#leavePlay();
  }
  /** Called by the engine for a scene's root, else by the tree itself. */
  enterPlay(): void {
    if (!this.#active || !this.#alive) return;
    for (const one of [...this.#components]) this.#wake(one);
    // A hook may have hidden it; what lies in it then waits for its first showing.
    if (!this.inPlay) return;
    this.tell('inPlay', true);
    for (const child of [...this.#children]) if (child.#parent === this) child.enterPlay();
  }
  #wake(one: { readonly component: Component; loaded: boolean; enabled: boolean }): void {
    const { component } = one;
    if (!this.inPlay) return;
    if (!one.loaded) {
      one.loaded = true;
      attempt(`onLoad of ${component.kind}`, () => component.onLoad?.());
      engine.queueStart(component);
    }
    if (!one.enabled && this.inPlay) {
      one.enabled = true;
      attempt(`onEnable of ${component.kind}`, () => component.onEnable?.());
    }
  }
  #leavePlay(): void {
    for (const one of this.#components) {
      if (!one.enabled) continue;
      one.enabled = false;
      attempt(`onDisable of ${one.component.kind}`, () => one.component.onDisable?.());
    }
    this.tell('inPlay', false);
    for (const child of this.#children) if (child.#active) child.#leavePlay();
  }

  // --- components

  /** Its parts and these fields are set before its first hook runs. */
  attach<C extends Component>(Kind: new () => C, fields: Partial<C> = {}): C {
    const component = new Kind();
    Object.assign(component, { node: this, kind: Kind.name }, fields);
    const { scene } = Kind as unknown as typeof Component;
    if (scene) scene.build(component);
    const one = { component, loaded: false, enabled: false };
    this.#components.push(one);
    this.#wake(one);
    return component;
  }
  get<C extends Component>(Kind: abstract new () => C): C | undefined {
    return this.#components.find(({ component }) => component instanceof Kind)?.component as C | undefined;
  }
  /** Of this node or the first of its descendants that has one, hidden ones too. */
  find<C extends Component>(Kind: abstract new () => C): C | undefined {
    const own = this.get(Kind);
    if (own) return own;
    for (const child of this.#children) {
      const found = child.find(Kind);
      if (found) return found;
    }
    return undefined;
  }
  get components(): readonly Component[] {
    return this.#components.map(({ component }) => component);
  }

  // --- fingers and notices

  on(phase: Phase | readonly Phase[], listener: (event: FingerEvent) => void, options?: HandlerOptions): Unsubscribe;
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
      for (const handler of added) handler.off = true;
      this.#handlers = this.#handlers.filter(({ off }) => !off);
    };
  }
  /** All handlers of that phase or notice, whoever added them. */
  removeHandlers(name: string): void {
    for (const handler of this.#handlers) if (handler.name === name) handler.off = true;
    this.#handlers = this.#handlers.filter(({ off }) => !off);
  }
  /** Those that hear this now; the list stays as it is while an event travels. */
  handlersOf(name: string, capture = false): readonly Handler[] {
    return this.#handlers.filter((handler) => handler.name === name && handler.capture === capture && handler.alive);
  }
  get hasTouchListeners(): boolean {
    return this.#handlers.some(({ name, alive }) => phases.includes(name as Phase) && alive);
  }

  /** A notice to this node and all that it lies in. */
  send(name: string, data?: unknown): void {
    let stopped = false;
    const event: NodeEvent = {
      data,
      node: this,
      stop: () => {
        stopped = true;
      },
    };
    for (let node: Node | undefined = this; node && !stopped; node = node.#parent) node.#listener(name, event);
  }
  /** A notice to this node alone. */
  tell(name: string, data?: unknown): void {
    this.#listener(name, { data, node: this, stop() {} });
  }
  #listener(name: string, event: NodeEvent): void {
    if (this.#handlers.length === 0) return;
    for (const handler of this.handlersOf(name)) {
      if (handler.alive) attempt(`"${name}" at "${this.name}"`, () => handler.listener(event));
    }
  }

  // --- motion

  /** Whether anything is running on it, waits and endless runs included. */
  get busy(): boolean {
    return engine.runsOf(this).length > 0;
  }
  run(...steps: readonly Step[]): Run {
    return engine.run(this, inTurn(...steps));
  }
  /** First stops the run of the same tag. */
  runAs(tag: string, ...steps: readonly Step[]): Run {
    this.stopRuns(tag);
    return engine.run(this, inTurn(...steps), tag);
  }
  stopRuns(tag?: string): void {
    for (const run of engine.runsOf(this)) if (tag === undefined || run.tag === tag) run.stop();
  }

  // --- where it lies

  toWorld(p: Point): Point {
    const { x, y } = this.#outwards(p);
    return this.#parent ? this.#parent.toWorld({ x, y }) : { x, y };
  }
  fromWorld(p: Point): Point {
    const q = this.#parent ? this.#parent.fromWorld(p) : p;
    if (this.scaleX === 0 || this.scaleY === 0) return { x: 0, y: 0 };
    const turn = (this.rotation * Math.PI) / 180;
    const [x, y, cos, sin] = [q.x - this.x, q.y - this.y, Math.cos(turn), Math.sin(turn)];
    return { x: (x * cos - y * sin) / this.scaleX, y: (x * sin + y * cos) / this.scaleY };
  }
  /** Where its anchor lies in that space. */
  placeIn(space: Node): Point {
    return space.fromWorld(this.toWorld({ x: 0, y: 0 }));
  }
  /** Whether its own rectangle lies under this point of the world. */
  covers(point: Point): boolean {
    for (let node: Node | undefined = this; node; node = node.#parent)
      if (node.scaleX === 0 || node.scaleY === 0) return false;
    return holds(this.rectangle, this.fromWorld(point));
  }
  /** Its own rectangle, in its own space. */
  get rectangle(): Box {
    const { width, height, anchorX, anchorY } = this;
    return { x: -width * anchorX, y: -height * anchorY, width, height };
  }
  /** Its rectangle in the parent's space; good for comparing siblings. */
  get parentBox(): Box {
    return around(cornersOf(this.rectangle).map((p) => this.#outwards(p)));
  }

  #outwards(p: Point): Point {
    const turn = (this.rotation * Math.PI) / 180;
    const [x, y, cos, sin] = [p.x * this.scaleX, p.y * this.scaleY, Math.cos(turn), Math.sin(turn)];
    return { x: this.x + x * cos + y * sin, y: this.y - x * sin + y * cos };
  }
}

/** Its rectangle in the world: the usual test for a drop. */
export const worldBox = (node: Node): Box => around(cornersOf(node.rectangle).map((p) => node.toWorld(p)));
/** With all that it carries and shows; what has no area adds nothing. */
export function deepBox(node: Node): Box {
  const own = worldBox(node);
  const boxes = [own, ...node.children.filter((child) => child.active).map(deepBox)].filter(
    ({ width, height }) => width * height > 0,
  );
  return boxes.length > 0 ? around(boxes.flatMap(cornersOf)) : own;
}

/** In the running scene, from its root on: `Canvas/LevelTips`. */
export function findNode(path: string): Node | undefined {
  const [first, ...rest] = path.split('/');
  const { root } = engine;
  if (!root || root.name !== first) return undefined;
  return rest.length > 0 ? root.child(rest.join('/')) : root;
}
/** The first component of this kind in the running scene. */
export const findFirst = <C extends Component>(Kind: abstract new () => C): C | undefined => engine.root?.find(Kind);
