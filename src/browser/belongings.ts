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

/** A node that is at least this large, in units, is a backdrop: it neither dips, bounces nor strains. */
const BACKDROP = { width: 480, height: 380 };
/** Where a picture is less opaque than this, the player sees what lies behind it. */
const SOLID = 0.1;
/** The same for a backdrop in front of others, such as rain, fog or gloom. */
const THICK = 0.8;
/** The same for a whole node, of 255. */
const FAINT = 40;
/** A thing is looked at in so many rows and columns. */
const GRID = 5;
/** The share of a thing that lies on another to which it belongs. */
const MOST = 0.75;
/** The same for a thing that isn't `springy`, since it must stay joined. */
const SOME = 0.1;

const isBackdrop = ({ width, height }: Node): boolean => width >= BACKDROP.width && height >= BACKDROP.height;

/** Whether a node gives way to touches: it belongs to a level, is no backdrop, and isn't joined to anything. */
export const springs = (node: Node): boolean => !isBackdrop(node) && springy(node) === true;

/** A node's `springy`, or that of the nearest node round it that has one. Undefined outside a level's scene. */
function springy(node: Node | undefined): boolean | undefined {
  return node && (node.springy ?? springy(node.parent));
}

/** Whether a node can strain: it belongs to a level, and is neither a backdrop nor a strip of ground joined to one. */
function strains(node: Node): boolean {
  const isGround = springy(node) === false && node.width >= BACKDROP.width;
  return springy(node) !== undefined && !isBackdrop(node) && !isGround;
}

/** The middle of a node's lower edge, or its anchor where that has been moved: a hinge, or the nail that it hangs on. */
export function pivotOf({ anchorX, anchorY, height }: Node): Point {
  return { x: 0, y: anchorX === 0.5 && anchorY === 0.5 ? -height / 2 : 0 };
}

/** The node that a player takes a touched one for: an unseen area stands for the picture that it lies in. */
export const seenPartOf = (node: Node): Node =>
  !(node instanceof Picture) && node.children.length === 0 && node.parent instanceof Picture ? node.parent : node;

/** The axis along which the backdrops of a layer reach beyond the screen, so that the player can pan it. */
export function wideAxisOf(layer: Node): 'x' | 'y' | undefined {
  const backdrops = layer instanceof Picture ? [] : layer.children.filter(isBackdrop);
  if (backdrops.length === 0) return undefined;
  const { width, height } = around(backdrops.map(worldBox).flatMap(cornersOf));
  if (width > engine.stage.designWidth) return 'x';
  return height > HEIGHT ? 'y' : undefined;
}

/** The front-most thing in the branch `node` that the player sees at a point of the stage. */
export function seenAt(point: Point, node: Node, opacity: Opacity): Node | undefined {
  const { active, ignoresTouches, drawOrder } = node;
  if (!active || ignoresTouches || node.opacity < FAINT || cutsOff(node, point)) return undefined;
  for (let i = drawOrder.length - 1; i >= 0; i -= 1) {
    const found = seenAt(point, drawOrder[i] as Node, opacity);
    if (found) return found;
  }
  const isVeil = isBackdrop(node) && springy(node) !== undefined;
  const solid = isVeil ? (THICK * 255) / node.opacity : SOLID;
  return isDrawn(node) && isSolidAt(node, point, opacity, solid) ? node : undefined;
}

/**
 * What strains together with `pulled`, which lies in the branch `root`: the thing that it is a part of, and all that lies
 * on that or is hidden by it. The first node carries the others, and none lies in another. Empty if the thing is joined
 * to something that rests.
 * @param alone Whether the thing moves by itself, and so is no part of what lies behind it. Default: false.
 */
export function belongingsOf(pulled: Node, root: Node, opacity: Opacity, alone = false): readonly Node[] {
  const things = thingsIn(root, opacity);
  let index = things.findIndex(({ node }) => node === pulled);
  let base = things[index];
  for (let i = index - 1; i >= 0 && base && !alone && !base.node.life; i -= 1) {
    const other = things[i] as Thing;
    if (!strains(other.node) || !other.shown || !(isIn(base.node, other.node) || base.liesOn([other]))) continue;
    [base, index] = [other, i];
  }
  // An unseen area that moves by itself carries what lies in it.
  if (!base && alone) return [pulled];
  if (!base || !strains(base.node)) return [];

  const all = [base];
  const isApart = ({ node }: Thing) => strains(node) && !all.some((other) => isIn(node, other.node));
  for (const thing of things.slice(index + 1))
    if (isApart(thing) && (thing.liesOn(all) || thing.standsOn(all))) all.push(thing);
  // Whatever the thing hides must stay hidden.
  if (!alone) all.push(...things.slice(0, index).filter((thing) => isApart(thing) && thing.liesOn(all, 1)));
  if (base.node instanceof Label && !alone) {
    const words = things.filter(({ node }) => node instanceof Label && node.parent === base.node.parent);
    for (const word of [...words, ...words.reverse()])
      if (!all.includes(word) && all.some(({ box }) => meets(box, word.box))) all.push(word);
  }
  const nodes = all.map(({ node }) => node);
  return nodes.filter((node) => !nodes.some((other) => other !== node && isIn(node, other)));
}

/** Something that is drawn, with what is asked of it several times. */
class Thing {
  /** Its box in world space. */
  readonly box: Box;
  #points: readonly Point[] | undefined;

  constructor(
    readonly node: Node,
    /** Whether the player sees it now. */
    readonly shown: boolean,
    private readonly opacity: Opacity,
  ) {
    this.box = worldBox(node);
  }

  /** Whether at least this share of the thing lies on the others. */
  liesOn(others: readonly Thing[], share = springy(this.node) ? MOST : SOME): boolean {
    const near = others.filter(({ box }) => meets(box, this.box));
    if (near.length === 0) return false;
    this.#points ??= solidPoints(this.node, this.opacity);
    const on = this.#points.filter((point) => near.some((other) => other.isAt(point)));
    return on.length > 0 && on.length >= share * this.#points.length;
  }
  /** Whether the thing stands on one of the others or hangs on it, and isn't larger than the first. */
  standsOn(others: readonly Thing[]): boolean {
    const support = this.node.toWorld(pivotOf(this.node));
    return others.some((other) => other.isAt(support)) && areaOf(this.box) <= areaOf((others[0] as Thing).box);
  }
  isAt(point: Point): boolean {
    return holds(this.box, point) && isSolidAt(this.node, point, this.opacity);
  }
}

/** All that is drawn in a branch, now or later, from back to front. */
function thingsIn(root: Node, opacity: Opacity): Thing[] {
  const things: Thing[] = [];
  const visit = (node: Node, seen: boolean) => {
    const shown = seen && node.active && node.opacity >= FAINT;
    if (isDrawn(node)) things.push(new Thing(node, shown, opacity));
    for (const child of node.drawOrder) visit(child, shown);
  };
  visit(root, true);
  return things;
}

const isDrawn = (node: Node): boolean => node instanceof Picture || node instanceof Label || node instanceof Plate;
const areaOf = ({ width, height }: Box): number => width * height;

function isIn(node: Node, other: Node): boolean {
  for (let { parent } = node; parent; { parent } = parent) if (parent === other) return true;
  return false;
}

/** Whether something of a node is drawn at a point in world space. */
function isSolidAt(node: Node, point: Point, opacity: Opacity, solid = SOLID): boolean {
  if (!node.covers(point)) return false;
  if (!(node instanceof Picture)) return true;
  const { x, y, width, height } = node.rectangle;
  const place = node.fromWorld(point);
  return !!node.url && opacity(node.url, (place.x - x) / width, (place.y - y) / height) > solid;
}

/** The points of a grid over a node at which something of it is drawn, in world space. */
function solidPoints(node: Node, opacity: Opacity): Point[] {
  const { x, y, width, height } = node.rectangle;
  const steps = Array.from({ length: GRID }, (_, i) => (i + 0.5) / GRID);
  const points = steps.flatMap((row) => steps.map((column) => ({ x: x + column * width, y: y + row * height })));
  return points.map((point) => node.toWorld(point)).filter((point) => isSolidAt(node, point, opacity));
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
