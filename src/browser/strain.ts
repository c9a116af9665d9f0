/** The strain of what a finger pulls at in vain: it comes along a little, leans, and swings back. It is only drawn. */
import { engine, TICK } from '#engine/engine';
import type { Finger } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { Mask } from '#engine/mask';
import { type Node, worldBox } from '#engine/node';
import { Sketch } from '#engine/sketch';
import {
  type Axis,
  type Bond,
  bondOf,
  type Hold,
  type Opacity,
  pivotOf,
  REACH,
  seenAt,
  seenPartOf,
  thingsIn,
  wideAxisOf,
} from './belongings';
import { Snapshot } from './snapshot';

/**
 * How a node is drawn apart from its true place: its pose is mapped so in the space of its parent. The numbers are what
 * becomes of the axes, (1, 0) and (0, 1), and the place of the origin.
 */
export type Strain = readonly [xx: number, xy: number, yx: number, yy: number, x: number, y: number];

/** The lag behind the finger that brings a thing two thirds of `REACH` along, in units. */
const HALFWAY = 60;
/** The units by which the far end of a thing leans further, for each unit that the thing comes along sideways. */
const LEAN = 0.5;
/** The share of the way to the finger that a strain makes up in each tick. */
const PACE = 0.35;
/** How fast a thing swings to and fro once the finger lets go, in radians a second, and how fast that fades. */
const SWING = 28;
const FADING = 7;
/** A strain of fewer units is over. */
const REST = 0.25;
/** A node that goes further in a tick, in units, has moved. */
const MOVED = 0.01;

const NOWHERE: Point = { x: 0, y: 0 };
const sum = (a: Point, b: Point, factor = 1): Point => ({ x: a.x + factor * b.x, y: a.y + factor * b.y });
const difference = (a: Point, b: Point): Point => sum(a, b, -1);
const lengthOf = ({ x, y }: Point): number => Math.hypot(x, y);
const placeOf = (node: Node): Point => node.toWorld(NOWHERE);

/** Works out in each tick what strains, and how far. */
export class Strains {
  #latest: Finger | undefined;
  #pull: Pull | undefined;
  #swings: readonly Swing[] = [];

  constructor(private readonly opacity: Opacity) {}

  /** Advances all strains by one tick of the game. */
  tick(): void {
    const { latest } = engine.fingers;
    const owner = latest && engine.fingers.ownerOf(latest);
    // A finger that came down beside a thin thing takes hold of it only when it pulls.
    if (latest !== this.#latest || (this.#pull && this.#pull.owner !== owner))
      this.#pull = latest && this.#grip(latest);
    this.#latest = latest;
    if (!this.#pull?.finger.down) this.#pull = undefined;
    this.#pull?.tick();
    const held = this.#pull?.swing;
    if (held && !this.#swings.includes(held)) {
      // A thing that is caught while it still swings goes on from there.
      held.offset = this.#swings.find(({ base }) => base === held.base)?.offset ?? NOWHERE;
      this.#swings = [...this.#swings.filter(({ base }) => base !== held.base), held];
    }
    for (const swing of this.#swings) swing.tick(swing === held ? this.#pull?.goal : undefined);
    this.#swings = this.#swings.filter((swing) => swing === held || !swing.rests);
  }

  /** The strain of each node that is drawn apart from its true place now. */
  get all(): ReadonlyMap<Node, Strain> {
    return new Map(this.#swings.flatMap((swing) => swing.strains));
  }

  #grip(finger: Finger): Pull | undefined {
    const { root } = engine;
    const seen = root && seenAt(finger.start, root, this.opacity);
    return seen && new Pull(finger, seen, root, this.opacity);
  }
}

/** A finger's hold on what the player sees under it. */
class Pull {
  /** What strains. Undefined for what rests, and before anything lags behind the finger. */
  swing: Swing | undefined;
  /** How far the swing comes along, in world space. */
  goal = NOWHERE;
  #lag = NOWHERE;
  #last: Point;
  /** Whether something has lagged behind the finger. */
  #begun = false;
  /** The thing that moves by itself, if there is one. */
  #mover: Node | undefined;
  readonly owner: Node | undefined;
  /** The scene that the finger pans, if it is wider than the screen. */
  readonly #scene: Node | undefined;
  /** The nodes whose moves and changes answer the finger. */
  readonly #answering: readonly Node[];
  #places: readonly Point[];
  /** Whether the game moves one of them, in its last step too. */
  #busy = false;
  readonly #starts: readonly Point[];
  /** The masks and sketches, on which the finger may be drawing. */
  readonly #surfaces: readonly Node[];
  readonly #look = new Snapshot();

  constructor(
    readonly finger: Finger,
    private readonly seen: Node,
    private readonly root: Node,
    private readonly opacity: Opacity,
  ) {
    this.#last = finger.start;
    this.owner = engine.fingers.ownerOf(finger);
    this.#scene = this.owner?.children.find(wideAxisOf);
    this.#answering = [seen, this.owner, this.#scene].filter((node) => node !== undefined);
    this.#places = this.#answering.map(placeOf);
    this.#starts = this.#answering.map(({ position }) => position);
    this.#surfaces = surfacesIn(root);
    this.#hasNewLook();
  }

  /** Follows the finger, and whatever follows the finger, by one tick. */
  tick(): void {
    const step = difference(this.finger.point, this.#last);
    this.#last = this.finger.point;
    const before = this.#places;
    this.#places = this.#answering.map(placeOf);
    const moves = this.#places.map((place, i) => difference(place, before[i] as Point));
    const changes = this.#hasNewLook();
    const isMoved = changes || moves.some((move) => lengthOf(move) > MOVED);
    // What the game moves, as in a joke, may still be stuck afterwards. Anything else that moves answers the finger.
    const wasBusy = this.#busy;
    this.#busy = this.#answering.some(({ busy }) => busy);
    const isPlaying = isMoved && (this.#busy || wasBusy);
    const lagAlong = (axis: Axis) => {
      const move = moves.reduce((most, { [axis]: one }) => (Math.abs(one) > Math.abs(most) ? one : most), 0);
      if (isPlaying) return this.#lag[axis] + step[axis] - move;
      return changes || Math.abs(move) > MOVED ? 0 : this.#lag[axis] + step[axis];
    };
    this.#lag = { x: lagAlong('x'), y: lagAlong('y') };
    const lag = isPlaying ? 0 : lengthOf(this.#lag);
    this.goal = lag < 1 ? NOWHERE : sum(NOWHERE, this.#lag, (REACH * (1 - Math.exp(-lag / HALFWAY))) / lag);

    if (!this.#mover) {
      this.#mover = this.#answering.find(
        (node, i) => node !== this.#scene && lengthOf(difference(node.position, this.#starts[i] as Point)) > MOVED,
      );
      // What the thing was a part of stays behind.
      if (this.#mover) [this.swing, this.#begun] = [undefined, false];
    }
    if (lag < 1 || this.#begun) return;
    this.#begun = true;
    const bond = this.#bond();
    if (bond) this.swing = new Swing(bond);
    else if (this.#scene) {
      const hold: Hold = wideAxisOf(this.#scene) === 'x' ? { x: undefined, y: 'fixed' } : { x: 'fixed', y: undefined };
      this.swing = new Swing({ nodes: [this.#scene], hold });
    }
  }

  #bond(): Bond | undefined {
    const { seen, owner, root, opacity } = this;
    const things = thingsIn(root, opacity);
    if (this.#mover) return bondOf(this.#mover, things, true);
    // A finger also takes hold of a thing beside its edge, or between its strokes.
    const bond = bondOf(seen, things) ?? (owner && bondOf(seenPartOf(owner), things));
    if (bond || this.#scene) return bond;
    const near = seenAt(this.finger.start, root, opacity, true);
    return near && bondOf(near, things);
  }
  #hasNewLook(): boolean {
    const looks = this.#answering.flatMap((node) => [node.rotation, node.scaleX, node.scaleY, node.width, node.height]);
    const drawings = this.#surfaces.map((node) => (node instanceof Mask ? node.shapes : (node as Sketch).strokes));
    return this.#look.update([...looks, ...drawings]);
  }
}

const surfacesIn = (node: Node): readonly Node[] =>
  node.children.flatMap(surfacesIn).concat(node instanceof Mask || node instanceof Sketch ? node : []);

/** Things that strain together. */
class Swing {
  /** How far the things are drawn from their true places, in world space. */
  offset = NOWHERE;
  #speed = NOWHERE;
  /** The things stand on it, or are parts of it. */
  readonly base: Node;
  /** The greater of its width and height, in units; 0 for a wide scene. */
  readonly #size: number;

  constructor(private readonly bond: Bond) {
    this.base = bond.nodes[0] as Node;
    const { width, height } = worldBox(this.base);
    this.#size = Math.max(width, height);
  }

  get rests(): boolean {
    return this.offset === NOWHERE;
  }

  /** Advances the strain by one tick: towards `goal`, or freely if no finger pulls. */
  tick(goal: Point | undefined): void {
    if (goal) {
      const way = difference(this.#limited(goal), this.offset);
      // The last bit isn't worth a frame.
      if (lengthOf(way) > REST / 2) this.offset = sum(this.offset, way, PACE);
      this.#speed = NOWHERE;
    } else {
      const push = sum(sum(NOWHERE, this.offset, -(SWING ** 2)), this.#speed, -2 * FADING);
      this.#speed = sum(this.#speed, push, TICK);
      this.offset = sum(this.offset, this.#speed, TICK);
    }
    const pulled = goal && lengthOf(goal) > 0;
    if (!pulled && lengthOf(this.offset) + lengthOf(this.#speed) / SWING < REST) this.offset = this.#speed = NOWHERE;
  }

  get strains(): [Node, Strain][] {
    return this.bond.nodes.flatMap((node): [Node, Strain][] => {
      const { parent } = node;
      if (!parent) return [];
      const drawn = (x: number, y: number) => parent.fromWorld(this.#drawn(parent.toWorld({ x, y })));
      const origin = drawn(0, 0);
      const [right, up] = [difference(drawn(1, 0), origin), difference(drawn(0, 1), origin)];
      return [[node, [right.x, right.y, up.x, up.y, origin.x, origin.y]]];
    });
  }

  /** Where a point of the things is drawn, in world space. */
  #drawn(point: Point): Point {
    const { base, offset } = this;
    const { hold } = this.bond;
    const place = placeOf(base);
    const along = (axis: Axis) => {
      const span = hold[axis];
      if (!span || span === 'fixed') return offset[axis];
      return (offset[axis] * (point[span.axis] - place[span.axis] - span.held)) / (span.free - span.held);
    };
    const lean = hold.x || hold.y || !this.#size ? 0 : (LEAN * offset.x) / this.#size;
    const { x, y } = difference(point, base.toWorld(pivotOf(base)));
    return { x: point.x + along('x') + lean * y, y: point.y + along('y') - lean * x };
  }
  /** How far the things come along when they are pulled so far. */
  #limited({ x, y }: Point): Point {
    const { hold } = this.bond;
    // A thing that can't give way as it is pulled does so along the other axis.
    const across = this.#size ? 1 : 0;
    if (hold.x === 'fixed') return { x: 0, y: y + across * x };
    return hold.y === 'fixed' ? { x: x + across * y, y: 0 } : { x, y };
  }
}
