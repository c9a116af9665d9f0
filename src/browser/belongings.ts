/** Finds out from what is drawn which thing a finger has hold of, and what belongs to it: a hand to its man, say. */
import { engine, HEIGHT } from '#engine/engine';
import { around, type Box, cornersOf, holds, meets, type Point } from '#engine/geometry';
import { Label } from '#engine/label';
import { Mask, type Shape } from '#engine/mask';
import { type Node, worldBox } from '#engine/node';
import { encloses } from '#engine/outline';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';

/** How opaque a picture is at a place of it, from 0 to 1. `x` and `y` are fractions from its lower left corner. */
export type Opacity = (url: string, x: number, y: number) => number;

/** How far a thing comes along with a finger at most, in units. What ends nearer to the card's edge would cross it. */
export const REACH = 16;
/**
 * The size, in units, from which on a node is a backdrop or nearly fills one, and neither dips nor bounces: almost the
 * width of a card, which is 514, and almost half its height. A ruler or a row of people can be as wide, but is flat.
 */
const LARGE = { width: 480, height: 380 };
/** Where a picture is less opaque than this, the player sees only what lies behind it: at the rim of a glow, say. */
const SOLID = 0.1;
/**
 * The same for a large one. Rain, fog and gloom are denser than a glow, and players still reach for what is in them.
 */
const THICK = 0.8;
/** The rows and columns in which a thing is looked at: 16 places tell a share, and each takes time in a first pull. */
const GRID = 4;
/**
 * The same for a large one, of which the edges count: a table that is drawn on the card's whole size ends somewhere.
 */
const FINE_GRID = 12;
/**
 * The share of a thing that lies on another to which it belongs. Parts lie there wholly; neighbours overlap by less.
 */
const MOST = 0.75;
/** The same for a thing that isn't `springy`, since it must stay joined: more than the touch of a corner. */
const SOME = 0.1;

const FREE: Hold = { x: undefined, y: undefined };

const isLarge = ({ width, height }: Node): boolean => width >= LARGE.width && height >= LARGE.height;

/** Whether a node gives way to touches: it belongs to a level, isn't large, and isn't joined to anything. */
export const springs = (node: Node): boolean => !isLarge(node) && springy(node) === true;

/** A node's `springy`, or that of the nearest node round it that has one. Undefined outside a level's scene. */
function springy(node: Node | undefined): boolean | undefined {
  return node && (node.springy ?? springy(node.parent));
}

/**
 * The middle of a node's lower edge, or its anchor where that has been moved: a hinge, or the nail that it hangs on.
 */
export function pivotOf({ anchorX, anchorY, height }: Node): Point {
  return { x: 0, y: anchorX === 0.5 && anchorY === 0.5 ? -height / 2 : 0 };
}

/** The node that a player takes a touched one for: an unseen area stands for the picture that it lies in. */
export const seenPartOf = (node: Node): Node =>
  !(node instanceof Picture) && node.children.length === 0 && node.parent instanceof Picture ? node.parent : node;

/** The axis along which the backdrops of a layer reach beyond the screen, so that the player can pan it. */
export function wideAxisOf(layer: Node): Axis | undefined {
  const backdrops = layer instanceof Picture ? [] : layer.children.filter(isLarge);
  if (backdrops.length === 0) return undefined;
  const { width, height } = around(backdrops.map(worldBox).flatMap(cornersOf));
  if (width > engine.stage.designWidth) return 'x';
  return height > HEIGHT ? 'y' : undefined;
}

/**
 * The front-most thing in the branch `node` that the player sees at a point of the stage.
 * @param near Whether it may also be a thing that the point only lies near, or a thin one as large as the card.
 * Default: false.
 */
export function seenAt(point: Point, node: Node, opacity: Opacity, near = false): Node | undefined {
  const { active, ignoresTouches, drawOrder } = node;
  if (!active || ignoresTouches || isFaint(node) || cutsOff(node, point)) return undefined;
  for (let i = drawOrder.length - 1; i >= 0; i -= 1) {
    const found = seenAt(point, drawOrder[i] as Node, opacity, near);
    if (found) return found;
  }
  if (!isDrawn(node) || !node.covers(point)) return undefined;
  const isOfLevel = springy(node) !== undefined;
  const isVeil = isOfLevel && isLarge(node);
  if (near && !isVeil) return isOfLevel ? node : undefined;
  const solid = isVeil && !near ? (THICK * 255) / node.opacity : SOLID;
  return isSolidAt(node, node.fromWorld(point), opacity, solid) ? node : undefined;
}

/** Things that strain together. */
export interface Bond {
  /** The first node carries the others, and none lies in another. */
  readonly nodes: readonly Node[];
  readonly hold: Hold;
}

/**
 * How a thing gives way that can't slide: not at all at one end, and most at the other. The ends are measured along an
 * axis of the world, from the place of its node.
 */
export interface Span {
  readonly axis: Axis;
  readonly held: number;
  readonly free: number;
}
export type Axis = 'x' | 'y';

/** The span that a pull along each axis stretches or slants; `'fixed'` if it can't move the thing at all. */
export type Hold = { readonly [A in Axis]: Span | 'fixed' | undefined };

/**
 * What strains together with `pulled`: the thing that it is a part of, and all that lies on that or is hidden by it.
 * Undefined if that rests.
 * @param things all that is drawn in the level, from `thingsIn`
 * @param alone Whether the thing moves by itself, and so is no part of what lies behind it. Default: false.
 */
export function bondOf(pulled: Node, things: readonly Thing[], alone = false): Bond | undefined {
  let index = things.findIndex(({ node }) => node === pulled);
  let base = things[index];
  for (let i = index - 1; i >= 0 && base && !alone; i -= 1) {
    const other = things[i] as Thing;
    if (!other.shown || other.rests || !(isIn(base.node, other.node) || base.isPartOf(other))) continue;
    [base, index] = [other, i];
  }
  // An unseen area that moves by itself carries what lies in it.
  if (!base && alone) return { nodes: [pulled], hold: FREE };
  if (!base || base.rests) return undefined;

  const all = [base];
  const isApart = (thing: Thing) =>
    !thing.rests && !all.some((other) => other === thing || isIn(thing.node, other.node));
  const add = (found: readonly Thing[], belongs: (thing: Thing) => boolean) => {
    for (const thing of found) if (isApart(thing) && belongs(thing)) all.push(thing);
  };
  const [behind, before] = [things.slice(0, index), things.slice(index + 1)];
  add(before, (thing) => thing.liesOn(all) || thing.standsOn(all));
  if (!alone) {
    // Whatever the thing hides must stay hidden, and so must the feet of who stands behind it.
    add(behind, (thing) => thing.liesOn(all, 1) || thing.standsOn(all));
    // The question may be written in pictures, above the card.
    const card = things.find(({ node }) => isLarge(node))?.box;
    const isWord = ({ node, box }: Thing) => node instanceof Label || (card && box.y >= card.y + card.height);
    const words = isWord(base) ? things.filter((one) => isWord(one) && one.node.parent === base.node.parent) : [];
    for (const row of [words, [...words].reverse()]) add(row, ({ box }) => all.some((other) => meets(box, other.box)));
  }
  const isStuck = before.some((thing) => thing.shown && isApart(thing) && thing.isAt(base.support));
  return { nodes: all.map(({ node }) => node), hold: base.holdWith(isStuck) };
}

/** Something of a level that is drawn, with what is asked of it several times. */
class Thing {
  /** The box in world space of what is drawn of it. */
  readonly box: Box;
  /** The backdrop that it lies on, which may be the thing itself. Undefined beside the card. */
  readonly card: Thing | undefined;
  #points: readonly Point[] | undefined;
  /** The origin of the world and its points (1, 0) and (0, 1), in the space of the node. */
  #axes: readonly [Point, Point, Point] | undefined;

  /** @param behind all that lies behind it, from back to front */
  constructor(
    readonly node: Node,
    /** Whether the player sees it now. */
    readonly shown: boolean,
    behind: readonly Thing[],
    private readonly opacity: Opacity,
  ) {
    this.box = drawnBox(node, opacity);
    const { x, y, width, height } = this.box;
    const middle = { x: x + width / 2, y: y + height / 2 };
    this.card =
      behind.find((other) => isLarge(other.node) && holds(other.box, middle)) ?? (isLarge(node) ? this : undefined);
  }

  /** Whether it fills its backdrop. */
  get rests(): boolean {
    return isLarge(this.node) && this.#edges.every(Boolean);
  }
  /** The point that it stands on or hangs from, in world space. */
  get support(): Point {
    return this.node.toWorld(pivotOf(this.node));
  }

  /** Whether it lies on a thing behind it that isn't as wide as the card. A living thing is no part. */
  isPartOf(other: Thing): boolean {
    if (this.node.life || !this.liesOn([other])) return false;
    const [left, right] = other.#edges;
    return !(left && right);
  }
  /** Whether at least this share of the thing lies on the others. */
  liesOn(others: readonly Thing[], share = springy(this.node) ? MOST : SOME): boolean {
    const near = others.filter(({ box }) => meets(box, this.box));
    if (near.length === 0) return false;
    this.#points ??= solidPlaces(this.node, this.opacity, GRID).map((place) => this.node.toWorld(place));
    const on = this.#points.filter((point) => near.some((other) => other.isAt(point)));
    return on.length > 0 && on.length >= share * this.#points.length;
  }
  /** Whether the thing stands on one of the others or hangs on it, and isn't much larger than the first. */
  standsOn(others: readonly Thing[]): boolean {
    return areaOf(this.box) <= 2 * areaOf((others[0] as Thing).box) && others.some((other) => other.isAt(this.support));
  }
  /** Whether something of the thing is drawn at a point in world space. */
  isAt(point: Point): boolean {
    if (!holds(this.box, point)) return false;
    const { node } = this;
    // This is asked a thousand times in one pull, and the way through all parents is long.
    this.#axes ??= [node.fromWorld({ x: 0, y: 0 }), node.fromWorld({ x: 1, y: 0 }), node.fromWorld({ x: 0, y: 1 })];
    const [origin, right, up] = this.#axes;
    const place = {
      x: origin.x + point.x * (right.x - origin.x) + point.y * (up.x - origin.x),
      y: origin.y + point.x * (right.y - origin.y) + point.y * (up.y - origin.y),
    };
    return holds(node.rectangle, place) && isSolidAt(node, place, this.opacity);
  }

  /**
   * How the thing is held: by its hinge or nail, or by the edges of its backdrop.
   * @param isStuck whether its foot is held too
   */
  holdWith(isStuck: boolean): Hold {
    const { node, box } = this;
    const place = node.toWorld({ x: 0, y: 0 });
    const [left, right, bottom, top] = this.#edges;
    const along = (axis: Axis, low: number, size: number, atLow = false, atHigh = false): Hold[Axis] => {
      const [from, to] = [low - place[axis], low + size - place[axis]];
      if (node[axis === 'x' ? 'anchorX' : 'anchorY'] !== 0.5) return { axis, held: 0, free: -from > to ? from : to };
      if (atLow && atHigh) return 'fixed';
      return atLow ? { axis, held: from, free: to } : atHigh ? { axis, held: to, free: from } : undefined;
    };
    const x = along('x', box.x, box.width, left, right);
    const y = along('y', box.y, box.height, bottom || isStuck, top);
    // A thing slants about its hinge or its foot. Along an edge of its backdrop it slides.
    const slants = { x: y !== 'fixed' && (isStuck || node.anchorY !== 0.5), y: x !== 'fixed' && node.anchorX !== 0.5 };
    return { x: x ?? (slants.x ? y : undefined), y: y ?? (slants.y ? x : undefined) };
  }

  /** Whether it ends at its backdrop's left, right, lower and upper edge. */
  get #edges(): readonly boolean[] {
    const sidesOf = ({ x, y, width, height }: Box) => [x, x + width, y, y + height];
    const edges = this.card ? sidesOf(this.card.box) : [];
    return edges.map((edge, i) => Math.abs(edge - (sidesOf(this.box)[i] as number)) < REACH);
  }
}

/** The box in world space of what is drawn of a node. Only large pictures, such as a table over the card, have gaps. */
function drawnBox(node: Node, opacity: Opacity): Box {
  const places = isLarge(node) ? solidPlaces(node, opacity, FINE_GRID) : [];
  if (places.length === 0) return worldBox(node);
  const { x, y, width, height } = around(places);
  const [w, h] = [node.width / FINE_GRID, node.height / FINE_GRID];
  const corners = cornersOf({ x: x - w / 2, y: y - h / 2, width: width + w, height: height + h });
  return around(corners.map((corner) => node.toWorld(corner)));
}

/** All that is drawn in a branch and belongs to the level, now or later, from back to front. */
export function thingsIn(root: Node, opacity: Opacity): readonly Thing[] {
  const things: Thing[] = [];
  const visit = (node: Node, seen: boolean) => {
    const shown = seen && node.active && !isFaint(node);
    if (isDrawn(node) && springy(node) !== undefined) things.push(new Thing(node, shown, things, opacity));
    for (const child of node.drawOrder) visit(child, shown);
  };
  visit(root, true);
  return things;
}

/** Whether the player sees what lies behind a whole node. */
const isFaint = ({ opacity }: Node): boolean => opacity < 255 * SOLID;

const isDrawn = (node: Node): boolean => node instanceof Picture || node instanceof Label || node instanceof Plate;

const areaOf = ({ width, height }: Box): number => width * height;

function isIn(node: Node, other: Node): boolean {
  for (let { parent } = node; parent; { parent } = parent) if (parent === other) return true;
  return false;
}

/** Whether something of a node is drawn at a place in its own space, which lies in its rectangle. */
function isSolidAt(node: Node, place: Point, opacity: Opacity, solid = SOLID): boolean {
  if (!(node instanceof Picture)) return true;
  const { x, y, width, height } = node.rectangle;
  return !!node.url && opacity(node.url, (place.x - x) / width, (place.y - y) / height) > solid;
}

/** The points of a grid of so many rows over a node at which something of it is drawn, in its own space. */
function solidPlaces(node: Node, opacity: Opacity, rows: number): Point[] {
  const { x, y, width, height } = node.rectangle;
  const steps = Array.from({ length: rows }, (_, i) => (i + 0.5) / rows);
  const places = steps.flatMap((row) => steps.map((column) => ({ x: x + column * width, y: y + row * height })));
  return places.filter((place) => isSolidAt(node, place, opacity));
}

/** Whether a node hides its children at a point in world space. */
function cutsOff(node: Node, point: Point): boolean {
  if (node.clips) return !node.covers(point);
  if (!(node instanceof Mask) || node.picture) return false;
  const place = node.fromWorld(point);
  return node.shapes.some((shape) => isInside(shape, place)) === node.inverted;
}

function isInside(shape: Shape, point: Point): boolean {
  if ('rect' in shape) return holds(shape.rect, point);
  if ('polygon' in shape) return encloses(shape.polygon, point);
  return Math.hypot(point.x - shape.circle.x, point.y - shape.circle.y) <= shape.radius;
}
