import { Graphics, RenderLayer } from 'pixi.js';
import { engine } from '#engine/engine';
import { sizeOfPicture } from '#engine/files';
import { around, type Box, cornersOf, type Point } from '#engine/geometry';
import { groundShadow, groundShadows, grounds } from '#engine/groundShadow';
import { Mask } from '#engine/mask';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Snapshot } from './snapshot';

/** The slope at which a tilted thing begins to lose its shadow, and the one at which it has none. */
const TILTED = [0.1, 0.25] as const;
/** The height at which a thing in the air has lost its shadow, in design units. */
const HIGH = 260;
/** A picture at least so wide is a backdrop. Shadows end at its edge. */
const BACKDROP = 400;
/** The width of the line round a backdrop. */
const EDGE = 4;
/** How far above the ground of its place a thing still seems to stand on it, in design units. */
const MARGIN = 12;
/** The corners of the polygon that stands for an ellipse. */
const CORNERS = 32;

/** Where the shadow of a picture may fall, in the picture's own space. */
interface Ground {
  readonly backdrop: Picture;
  /** The area of the backdrop, without its line. */
  readonly area: Box;
  /** Nothing above this height stands on the ground. */
  readonly top: number;
}

const views = new WeakMap<Picture, ShadowView>();

/**
 * Draws the shadows on the ground that belong to a picture. They lie right on the backdrop, behind all that stands
 * there. A thing that is tilted or lies on its side has none, nor has one on a wall, on water or in the sky. That of a
 * thing that a finger lifts, or that hops, stays on the ground and fades.
 */
export class ShadowView {
  readonly content = new Graphics();
  readonly #source = new Snapshot();
  /** The shadows that fall on this picture. */
  #fallen: RenderLayer | undefined;
  /** The node's y where it last stood. */
  #ground = 0;
  #lastY = 0;
  #isHeld = false;

  constructor(private readonly picture: Picture) {
    views.set(picture, this);
  }

  /** Shows the shadows of the picture at `url`, if there is one. Returns whether anything has changed. */
  update(url: string | undefined): boolean {
    const { picture, content } = this;
    const { slices, fill, cropped, rectangle } = picture;
    const shadows = url && !slices && !fill && !cropped ? groundShadows.get(url) : undefined;
    const size = shadows && sizeOfPicture(url!);
    const lift = shadows ? this.#lift() : 0;
    const alpha = size ? uprightness(picture) * Math.max(0, 1 - lift / HIGH) : 0;
    if (!size || !alpha) {
      if (!this.#source.update([])) return false;
      content.clear();
      return true;
    }
    const { x, y, width, height } = rectangle;
    // What is painted on a card stands on that card.
    const isCard = width >= BACKDROP && height >= BACKDROP;
    const scale = { x: width / size.width, y: height / size.height };
    const middle = { x: x + width / 2, y: y + height / 2 - lift / Math.abs(picture.scaleY) };
    const ground = groundOf(picture);
    const layer = ground && views.get(ground.backdrop)?.fallen;
    const bounds = ground ? [ground.top, ...Object.values(ground.area)] : [];
    if (!this.#source.update([shadows, alpha, middle.x, middle.y, scale.x, scale.y, layer, ...bounds])) return false;
    if (layer) layer.attach(content);
    else content.parentRenderLayer?.detach(content);
    content.clear();
    content.alpha = alpha;
    for (const [x, y, width] of shadows ?? []) {
      const oval = { x: middle.x + x * scale.x, y: middle.y + y * scale.y };
      if (ground && oval.y > ground.top) continue;
      const halves = { x: (width / 2) * scale.x, y: (groundShadow.heightOf(width) / 2) * scale.y };
      draw(content, oval, halves, isCard ? insideOf(rectangle) : ground?.area);
    }
    return true;
  }

  /** The shadows that fall on this picture, in front of it and behind all others. */
  get fallen(): RenderLayer {
    this.#fallen ??= this.content.parent!.addChild(new RenderLayer());
    return this.#fallen;
  }

  /** How high a finger or a hop has lifted the picture from where it stood, in its parent's units. */
  #lift(): number {
    const { picture } = this;
    const { latest } = engine.fingers;
    const isHeld = !!latest?.down && engine.fingers.ownerOf(latest) === picture;
    // Let go, it may still be on its way home.
    this.#isHeld = isHeld || (this.#isHeld && picture.y !== this.#lastY);
    this.#lastY = picture.y;
    if (this.#isHeld) return Math.max(0, picture.y - this.#ground);
    this.#ground = picture.y;
    // A hop that was stopped halfway leaves its height behind.
    return picture.busy ? picture.lift : 0;
  }
}

/** Draws an oval, cut off at the edges of the backdrop. All in the picture's own space, where y points up. */
function draw(graphics: Graphics, middle: Point, halves: Point, backdrop: Box | undefined): void {
  const within = (value: number, from: number, length: number) => Math.min(from + length, Math.max(from, value));
  const { colour: color, opacity, steps } = groundShadow;
  const alpha = opacity / steps.length;
  for (const share of steps) {
    const points = Array.from({ length: CORNERS }, (_, i) => {
      const angle = (2 * Math.PI * i) / CORNERS;
      const x = middle.x + halves.x * share * Math.cos(angle);
      const y = middle.y + halves.y * share * Math.sin(angle);
      return backdrop
        ? { x: within(x, backdrop.x, backdrop.width), y: -within(y, backdrop.y, backdrop.height) }
        : { x, y: -y };
    });
    graphics.poly(points).fill({ color, alpha });
  }
}

/** The ground under a picture: the nearest backdrop behind it. What a mask shows has none. */
function groundOf(picture: Picture): Ground | undefined {
  const place = picture.toWorld({ x: 0, y: 0 });
  for (let node: Node = picture; node.parent; node = node.parent) {
    if (node.parent.clips || node.parent instanceof Mask) return undefined;
    const behind = node.parent.drawOrder.slice(0, node.parent.drawOrder.indexOf(node)).reverse();
    const backdrop = behind.find(
      (other): other is Picture =>
        other instanceof Picture && other.active && other.width >= BACKDROP && other.covers(place),
    );
    if (!backdrop) continue;
    const { y, height } = backdrop.rectangle;
    const here = (point: Point) => picture.fromWorld(backdrop.toWorld(point));
    const horizon = grounds.get(backdrop.url ?? '');
    const top = horizon === undefined ? Infinity : here({ x: 0, y: y + height / 2 + horizon + MARGIN }).y;
    return { backdrop, area: around(cornersOf(insideOf(backdrop.rectangle)).map(here)), top };
  }
  return undefined;
}

/** The area of a backdrop without the line round it. */
function insideOf({ x, y, width, height }: Box): Box {
  return { x: x + EDGE, y: y + EDGE, width: width - 2 * EDGE, height: height - 2 * EDGE };
}

/** How upright a picture is on the screen: 1 if it stands, 0 if it doesn't. */
function uprightness(picture: Picture): number {
  const middle = picture.toWorld({ x: 0, y: 0 });
  const right = picture.toWorld({ x: 1, y: 0 });
  if (picture.toWorld({ x: 0, y: 1 }).y <= middle.y) return 0;
  const slope = Math.abs((right.y - middle.y) / (right.x - middle.x));
  return Math.min(1, Math.max(0, (TILTED[1] - slope) / (TILTED[1] - TILTED[0])));
}
