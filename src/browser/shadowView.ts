import { Graphics } from 'pixi.js';
import { engine } from '#engine/engine';
import { sizeOfPicture } from '#engine/files';
import { around, type Box, cornersOf, type Point } from '#engine/geometry';
import { groundShadow, groundShadows } from '#engine/groundShadow';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Snapshot } from './snapshot';

/** The slope at which a tilted thing begins to lose its shadow, and the one at which it has none. */
const TILTED = [0.1, 0.25] as const;
/** The height at which a thing that a finger lifts has lost its shadow, in design units. */
const HIGH = 260;
/** A picture at least so wide is a backdrop. Shadows end at its edge. */
const BACKDROP = 400;
/** The width of the line round a backdrop. */
const EDGE = 4;
/** The corners of the polygon that stands for an ellipse. */
const CORNERS = 40;

/**
 * Draws the shadows on the ground that belong to a picture. A thing that is tilted or lies on its side has none, and that
 * of a thing that a finger lifts stays on the ground and fades.
 */
export class ShadowView {
  readonly content = new Graphics();
  readonly #source = new Snapshot();
  /** The node's y where it last stood. */
  #ground = 0;
  #lastY = 0;
  #isLifted = false;

  constructor(private readonly picture: Picture) {}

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
    const scale = { x: width / size.width, y: height / size.height };
    const middle = { x: x + width / 2, y: y + height / 2 - lift / Math.abs(picture.scaleY) };
    const backdrop = backdropOf(picture);
    const edges = backdrop ? Object.values(backdrop) : [];
    if (!this.#source.update([shadows, alpha, middle.x, middle.y, scale.x, scale.y, ...edges])) return false;
    content.clear();
    content.alpha = alpha;
    for (const [x, y, width] of shadows ?? []) {
      const oval = { x: middle.x + x * scale.x, y: middle.y + y * scale.y };
      const halves = { x: (width / 2) * scale.x, y: (groundShadow.heightOf(width) / 2) * scale.y };
      draw(content, oval, halves, backdrop);
    }
    return true;
  }

  /** How far a finger has lifted the picture from where it stood, in its parent's units. */
  #lift(): number {
    const { picture } = this;
    const { latest } = engine.fingers;
    const isHeld = !!latest?.down && engine.fingers.ownerOf(latest) === picture;
    // Let go, it may still be on its way home.
    this.#isLifted = isHeld || (this.#isLifted && picture.y !== this.#lastY);
    this.#lastY = picture.y;
    if (!this.#isLifted) this.#ground = picture.y;
    return Math.max(0, picture.y - this.#ground);
  }
}

/** Draws an oval, cut off at the edges of the backdrop. All in the picture's own space, where y points up. */
function draw(graphics: Graphics, middle: Point, halves: Point, backdrop: Box | undefined): void {
  const within = (value: number, from: number, length: number) => Math.min(from + length, Math.max(from, value));
  const { colour: color, opacity: alpha, shares } = groundShadow;
  for (const share of shares) {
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

/** The area of the backdrop on which a picture lies, in the picture's own space. */
function backdropOf(picture: Picture): Box | undefined {
  const place = picture.toWorld({ x: 0, y: 0 });
  for (let node: Node = picture; node.parent; node = node.parent) {
    const behind = node.parent.drawOrder.slice(0, node.parent.drawOrder.indexOf(node)).reverse();
    const backdrop = behind.find(
      (other) => other instanceof Picture && other.active && other.width >= BACKDROP && other.covers(place),
    );
    if (!backdrop) continue;
    const { x, y, width, height } = backdrop.rectangle;
    const inside = { x: x + EDGE, y: y + EDGE, width: width - 2 * EDGE, height: height - 2 * EDGE };
    return around(cornersOf(inside).map((corner) => picture.fromWorld(backdrop.toWorld(corner))));
  }
  return undefined;
}

/** How upright a picture is on the screen: 1 if it stands, 0 if it doesn't. */
function uprightness(picture: Picture): number {
  const middle = picture.toWorld({ x: 0, y: 0 });
  const right = picture.toWorld({ x: 1, y: 0 });
  if (picture.toWorld({ x: 0, y: 1 }).y <= middle.y) return 0;
  const slope = Math.abs((right.y - middle.y) / (right.x - middle.x));
  return Math.min(1, Math.max(0, (TILTED[1] - slope) / (TILTED[1] - TILTED[0])));
}
