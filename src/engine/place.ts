/** Where things stand in their parent, how they are turned and scaled, and how they look there. */
import {
  around,
  type Box,
  cornersOf,
  type EmptyCorners,
  type Outline,
  type Point,
  type Silhouette,
  type Size,
} from './geometry';
import type { Life } from './life';

/**
 * Where a part stands in its parent, and how it starts. Each value is assigned to the node's property of that name. In
 * a level, (0, 0) is the middle of the screen.
 *
 * @example
 * picture('hat', { x: -120, y: 200, rotation: 15, active: false })
 */
export interface Place {
  /** Design units to the right of the parent's anchor. Default: 0. */
  readonly x?: number;
  /** Design units above the parent's anchor. Default: 0. */
  readonly y?: number;
  /** The scale factor of both axes. Default: 1. */
  readonly scale?: number;
  /** The horizontal scale factor; -1 mirrors left and right. Default: 1. */
  readonly scaleX?: number;
  /** The vertical scale factor; -1 mirrors top and bottom. Default: 1. */
  readonly scaleY?: number;
  /** The rotation about the anchor in degrees, clockwise. Default: 0. */
  readonly rotation?: number;
  /** The opacity, from 0 (invisible, but still taking touches) to 255 (opaque). Default: 255. */
  readonly opacity?: number;
  /** With false the part starts hidden and takes no touches. Default: true. */
  readonly active?: boolean;
  /**
   * The point that the part is placed by, and turns and scales about: 0 is its left edge, 1 its right. Default: 0.5.
   */
  readonly anchorX?: number;
  /** The point that the part is placed by, and turns and scales about: 0 is its bottom, 1 its top. Default: 0.5. */
  readonly anchorY?: number;
  /** A colour, 0xRRGGBB, multiplied into the part's own picture or text. Default: white; for labels `INK`. */
  readonly tint?: number;
  /** The order among siblings: a higher `z` is in front, and among equals the later part. Default: 0. */
  readonly z?: number;
  /**
   * The corners of the part's shape, measured from its anchor, for `outlinesMeet`, `inOutline` and `exact`. Default:
   * the rectangle, turned with the part.
   */
  readonly outline?: Outline;
  /**
   * With true, touches hit the part's `outline` alone. Default: false, they hit a level's picture where it is drawn,
   * and up to 35 units beside that, and other parts in their whole rectangle.
   */
  readonly exact?: boolean;
  /**
   * Corners of the part's box in which no touch hits it, each as `[width, height]` in units: for something else that is
   * seen close beside its drawing. Default: none.
   * @example
   * picture('mountain', { emptyCorners: { upper: [100, 240] } })
   */
  readonly emptyCorners?: EmptyCorners;
  /**
   * An idle motion: `'breathe'`, `'sway'`, `'float'`, `'flicker'`, `'shiver'` or `'hop'`. It is only drawn, so rules
   * and plays know nothing of it. A rule may change it: `man.life = 'breathe'`. Default: none.
   */
  readonly life?: Life | undefined;
  /**
   * With false, the part and those in it neither dip under a touch nor bounce into a new look: for a thing that must
   * stay joined to another, with which it strains when a finger pulls at either. Large pictures (480 × 380 and more)
   * never do. Default: true in a level.
   */
  readonly springy?: boolean;
}

/** The size of a rectangle that touches hit, and what a drawing takes up of it. */
export interface TouchShape extends Size {
  readonly silhouette: Silhouette | undefined;
}

/** What a `Node` is apart from the tree: a rectangle with a place in its parent, and a look. */
export class Placed {
  /** How far the node's anchor lies to the right of its parent's anchor, in design units. */
  x = 0;
  /** How far the node's anchor lies above its parent's anchor, in design units. */
  y = 0;
  /** The node's home position in its parent. For a part of a scene it starts as the place given there. */
  startPos: Point = { x: 0, y: 0 };
  /** The width before scaling, in design units. Touches hit the rectangle of `width` and `height`. */
  width = 0;
  /** The height before scaling, in design units. Touches hit the rectangle of `width` and `height`. */
  height = 0;

  /**
   * The point that the node is placed by, and turns and scales about: 0 is its left edge, 1 its right. Default: 0.5.
   */
  anchorX = 0.5;
  /** The point that the node is placed by, and turns and scales about: 0 is its bottom, 1 its top. Default: 0.5. */
  anchorY = 0.5;
  /** The horizontal scale factor; a negative one mirrors. Default: 1. */
  scaleX = 1;
  /** The vertical scale factor; a negative one mirrors. Default: 1. */
  scaleY = 1;
  /** The rotation about the anchor in degrees, clockwise. Never reduced to one turn: 720 stays 720. */
  rotation = 0;
  /** A colour, 0xRRGGBB, multiplied into the node's own picture or text but not its children's. Default: white. */
  tint = 0xffffff;
  /** The corners of the node's shape in its own space. Default: its rectangle. */
  outline: Outline | undefined;
  /** Whether touches hit the node's `outline` alone. Default: false, they hit its whole rectangle. */
  exact = false;
  /**
   * What touches and rules go by while the node looks different for a moment: a joke with outstretched arms neither
   * takes touches from what lies beside it, nor meets more things. Default: the node as it looks.
   */
  touchShape: TouchShape | undefined;
  /** The corners of the node's rectangle in which touches miss it. Default: none. */
  emptyCorners: EmptyCorners | undefined;
  /** An idle motion that is drawn but changes nothing else. Default: none. */
  life: Life | undefined;
  /**
   * Whether the node is drawn with a dip when it takes a touch, and with a bounce when its picture changes. Large ones
   * never are. Default: as its parent; true for the parts of a level.
   */
  springy: boolean | undefined;

  #opacity = 255;

  /** `x` and `y` as one point. The point is a copy, so assign a whole new one to move the node. */
  get position(): Point {
    return { x: this.x, y: this.y };
  }
  set position({ x, y }: Point) {
    this.x = x;
    this.y = y;
  }

  /** The scale factor: setting it sets `scaleX` and `scaleY`, reading it gives `scaleX`. Default: 1. */
  get scale(): number {
    return this.scaleX;
  }
  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }

  /** The rotation in degrees, counter-clockwise: always `-rotation`. */
  get angle(): number {
    return -this.rotation;
  }
  set angle(angle: number) {
    this.rotation = -angle;
  }

  /** The opacity, kept within 0 (invisible) and 255 (opaque, the default). An invisible node still takes touches. */
  get opacity(): number {
    return this.#opacity;
  }
  set opacity(opacity: number) {
    this.#opacity = Math.min(255, Math.max(0, opacity));
  }

  /** The node's rectangle in its own space: before its scale and rotation, and without its children. */
  get rectangle(): Box {
    return this.#boxOf(this);
  }
  /** What the node's drawing takes up of its rectangle. Touches beside it miss the node. Default: all. */
  get silhouette(): Silhouette | undefined {
    return undefined;
  }
  /** The rectangle that touches and rules go by, in the node's own space. */
  get touchBox(): Box {
    return this.#boxOf(this.touchShape ?? this);
  }
  #boxOf({ width, height }: Size): Box {
    return { x: -width * this.anchorX, y: -height * this.anchorY, width, height };
  }

  /** The bounding box of the node's rectangle in its parent's space, for comparing siblings. */
  get parentBox(): Box {
    return around(cornersOf(this.rectangle).map((p) => this.toParent(p)));
  }

  /** Converts a point from the node's own space to its parent's. */
  toParent(p: Point): Point {
    const radians = (this.rotation * Math.PI) / 180;
    const [x, y, cos, sin] = [p.x * this.scaleX, p.y * this.scaleY, Math.cos(radians), Math.sin(radians)];
    return { x: this.x + x * cos + y * sin, y: this.y - x * sin + y * cos };
  }

  /** Converts a point from the parent's space to the node's own. A node with a scale of 0 gives (0, 0). */
  fromParent(p: Point): Point {
    return this.vectorFromParent({ x: p.x - this.x, y: p.y - this.y });
  }

  /** Converts a vector, such as a finger's step, from the parent's space to the node's own. */
  vectorFromParent({ x, y }: Point): Point {
    if (this.scaleX === 0 || this.scaleY === 0) return { x: 0, y: 0 };
    const radians = (this.rotation * Math.PI) / 180;
    const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
    return { x: (x * cos - y * sin) / this.scaleX, y: (x * sin + y * cos) / this.scaleY };
  }
}
