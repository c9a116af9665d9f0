/** `Art`, the drawing that every recipe makes, and the ways to move, cut, outline and repaint it. */
import { around, type Box, boxOf, cornersOf, grown, type Point, shifted } from './box';
import type { Content } from './content';
import { extentsOf, hullOf } from './hull';
import { type Matrix, transformBox, transformPoint } from './matrix';
import { type Colour, channelsOf, hex } from './palette';
import { contactOf, movedShadows, type Shadow } from './shadow';

/** The width of the dark outline round every thing of the game, in design units. */
export const LINE = 3.5;

/**
 * Whether a drawing gets an outline.
 * - `thing`: not outlined yet. It gets its outline from `ink()`, or else when the picture is rendered.
 * - `writing`: needs no outline, and changes nothing for the other parts of a `group`.
 * - `done`: outlined already, or declared `plain()`. In a `group` it makes every other part get its own outline.
 */
type Kind = 'thing' | 'writing' | 'done';

/** An edge of a finished picture. */
export type Edge = 'left' | 'right' | 'bottom' | 'top';

/** Named points of a drawing, such as a figure's `mouth` or a chair's `seat`. */
export type Spots = Readonly<Record<string, Point>>;

export interface StandingOptions {
  /** The width of the shadow as a factor, for a thing that is narrower where it stands. Default: 1. */
  readonly share?: number;
  /** The part that touches the ground. Default: the whole drawing. */
  readonly on?: Art;
  /** The height of the ground, for a thing in the air. Default: the lowest line of `on`. */
  readonly ground?: number;
}

/**
 * A drawing and the box it fills. Lengths are design units; x points right and y up, as in a scene. An `Art` never
 * changes: every method returns a new one. Its box is known without rendering, so a level can be laid out and tested
 * without pictures. The finished picture is exactly the box: its middle is the node's position.
 *
 * @example draw('🔑', 80).turn(40).at(0, 120)
 */
export class Art {
  constructor(
    /** The area that becomes the picture, without an outline that is still to come. */
    readonly box: Box,
    /** The shapes and effects to render. */
    readonly content: Content,
    /** Whether the drawing still gets an outline. */
    readonly kind: Kind = 'thing',
    /** Points round the drawing, from which `turn` works out a tight box. Default: the corners of `box`. */
    readonly hull: readonly Point[] = cornersOf(box),
    /** Named points that move with the drawing. Read one with `spot`. Default: none. */
    readonly spots: Spots = {},
    /**
     * The shadows on the ground that the drawing casts. They lie behind it, and its box takes no notice. Default: none.
     */
    readonly shadows: readonly Shadow[] = [],
    /** The edges of the box at which the drawing is meant to end: see `endsAt`. Default: none. */
    readonly ends: readonly Edge[] = [],
  ) {}

  /** The width of the box, in design units. */
  get width(): number {
    return this.box.right - this.box.left;
  }

  /** The height of the box, in design units. */
  get height(): number {
    return this.box.top - this.box.bottom;
  }

  /**
   * Where a named point of the drawing lies now, after every move, turn and scaling. Throws if there is no such spot.
   *
   * @example group(boy, draw('🍭', 60).at(...boy.spot('mouth')))
   */
  spot(name: string): Point {
    const point = this.spots[name];
    if (!point) throw new Error(`No spot "${name}". The drawing has: ${Object.keys(this.spots).join(', ') || 'none'}`);
    return point;
  }

  /**
   * Adds named points to the drawing, replacing those of the same names. `pictures/show` prints them.
   *
   * @example rect(200, 120, 'wood').withSpots({ keyhole: [60, 0] })
   */
  withSpots(spots: Spots): Art {
    return this.#with({ spots: { ...this.spots, ...spots } });
  }

  /**
   * Puts a name before those of all spots, to tell the figures of one `group` apart.
   *
   * @example group(mum.named('mum'), dad.named('dad')).spot('mum.mouth')
   */
  named(name: string): Art {
    const spots = Object.entries(this.spots).map(([spot, point]) => [`${name}.${spot}`, point]);
    return this.#with({ spots: Object.fromEntries(spots) });
  }

  /**
   * Moves the drawing so that one of its spots lies on a point. Default: the origin.
   *
   * @example person('man', 300, { pose: 'seated' }).pin('seat', sofa.spot('seat'))
   */
  pin(name: string, [x, y]: Point = [0, 0]): Art {
    const [fromX, fromY] = this.spot(name);
    return this.at(x - fromX, y - fromY);
  }

  /** Moves the drawing `x` to the right and `y` up, to place it in a `group`. Calls add up. */
  at(x: number, y: number): Art {
    return this.#transformed([1, 0, 0, 1, x, y]);
  }

  /** Moves the drawing so that the middle of its box lies on the origin. */
  centre(): Art {
    const { left, right, bottom, top } = this.box;
    const [x, y] = [(left + right) / 2, (bottom + top) / 2];
    return x === 0 && y === 0 ? this : this.at(-x, -y);
  }

  /** Mirrors the drawing left to right, about the origin: a part at x = 40 ends up at x = -40. */
  flip(): Art {
    return this.scale(-1, 1);
  }

  /**
   * Turns the drawing clockwise about the origin. Call it before `at` to turn a part on the spot.
   *
   * @example petal.at(0, 33).turn(45) // swings round the origin
   */
  turn(degrees: number): Art {
    const angle = (-degrees * Math.PI) / 180;
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    const turned = this.#transformed([cos, sin, -sin, cos, 0, 0]);
    return turned.#with({ box: around(turned.hull) });
  }

  /**
   * Scales the drawing about the origin: its width by the factor `x`, its height by `y` (default: `x`). An outline that
   * `ink` has drawn already is scaled too, so scale first.
   */
  scale(x: number, y = x): Art {
    return this.#transformed([x, 0, 0, y, 0, 0]);
  }

  /**
   * Scales the drawing to a width or a height, keeping its proportions. Given both, it stretches.
   *
   * @example draw('🚗', 100).fit({ height: 60 })
   */
  fit({ width, height }: { width?: number; height?: number }): Art {
    const x = width === undefined ? undefined : width / this.width;
    const y = height === undefined ? undefined : height / this.height;
    return this.scale(x ?? y ?? 1, y ?? x ?? 1);
  }

  /**
   * Cuts the drawing to a rectangle centred on (`x`, `y`), by default the origin. The rectangle becomes the box. The
   * outline runs along the cut too, unless `ink` comes first.
   *
   * @example person('fox', 190).ink().crop(170, 140, 0, 78) // the upper half, open below
   */
  crop(width: number, height: number, x = 0, y = 0): Art {
    return this.#clipped(shifted(boxOf(width, height), x, y), 0);
  }

  /** Cuts the drawing to its box, with corners of this radius. */
  rounded(radius: number): Art {
    return this.#clipped(this.box, radius);
  }

  /**
   * Adds empty space, so that a small thing is easy to touch: `x` left and right, `y` (default: `x`) above and below.
   */
  pad(x: number, y = x): Art {
    return this.boxed(grown(this.box, x, y));
  }

  /** Replaces the box and leaves the drawing as it is. Whatever lies outside the finished picture's box is not seen. */
  boxed(box: Box): Art {
    return this.#with({ box, hull: cornersOf(box) });
  }

  /**
   * Declares that the drawing is meant to end at these edges of its picture, like a person behind a table or a bough
   * that reaches in from the side. Anywhere else a build fails where an edge cuts a drawing off.
   *
   * @param edges Default: all four.
   * @example person('cook', 300).ink().crop(200, 150, 0, 75).endsAt('bottom')
   */
  endsAt(...edges: readonly Edge[]): Art {
    return this.#with({ ends: edges.length > 0 ? [...this.ends, ...edges] : ['left', 'right', 'bottom', 'top'] });
  }

  /**
   * Draws the outline now, so that this part stands out inside a `group`, or to choose another outline. The box grows
   * by `width` on every side. Writing, and a drawing that is inked or `plain` already, stay as they are.
   *
   * @param colour Default: `'ink'`, the game's dark brown.
   * @param width In design units. Default: 3.5.
   */
  ink(colour: Colour = 'ink', width = LINE): Art {
    if (this.kind !== 'thing') return this;
    const child = this.content;
    const content: Content = { type: 'outline', bounds: grown(child.bounds, width), child, colour, width };
    const points = this.hull.flatMap(([x, y]) => cornersOf(shifted(boxOf(2 * width, 2 * width), x, y)));
    return this.#with({ box: grown(this.box, width), content, kind: 'done', hull: hullOf(extentsOf(points)) });
  }

  /** Declares that the drawing gets no outline: for light, water, shadows and backgrounds. */
  plain(): Art {
    return this.#with({ kind: 'done' });
  }

  /**
   * Gives the drawing a soft shadow on the ground, under the shapes that come down to its lowest line. People, animals
   * and furniture have one already. It is not part of the box, and is gone once the drawing is turned over.
   *
   * @example draw('🚲', 200).standing()
   */
  standing({ share = 1, on = this, ground = on.box.bottom }: StandingOptions = {}): Art {
    const [x, width] = contactOf(on.content, on.box);
    return this.#with({ shadows: [[x, ground, width * share]] });
  }

  /** Takes the shadow on the ground away, from a thing that hangs, flies or stands on something narrow. */
  hovering(): Art {
    return this.#with({ shadows: [] });
  }

  /**
   * Makes the drawing see-through, from 0 (invisible) to 1 (solid). Inks it first: use `plain().fade()` for no outline.
   */
  fade(opacity: number): Art {
    const inked = this.ink();
    const child = inked.content;
    return inked.#with({ content: { type: 'fade', bounds: child.bounds, child, opacity }, kind: 'done', shadows: [] });
  }

  /** Repaints the drawing in shades of one colour. Light parts stay light and dark parts dark. */
  tint(colour: Colour): Art {
    // Brightness runs from a dark shade of the colour through the colour to white.
    const shades = channelsOf(colour)
      .map((value) => value / 255)
      .map((c) => [0.25 * c, 0.62 * c, c, 0.45 + 0.55 * c, 1].map((shade) => +shade.toFixed(3)).join(' '))
      .map((table, i) => `<feFunc${'RGB'[i]} type="table" tableValues="${table}"/>`)
      .join('');
    const grey = '.3 .59 .11 0 0 ';
    return this.#recoloured(
      `<feColorMatrix type="matrix" values="${grey.repeat(3)}0 0 0 1 0"/><feComponentTransfer>${shades}</feComponentTransfer>`,
    );
  }

  /** Repaints the drawing in greys, for things that are disabled or used up. */
  grey(): Art {
    return this.#recoloured('<feColorMatrix type="saturate" values="0"/>');
  }

  /** Repaints the drawing in one flat colour: a silhouette or a shadow. */
  shape(colour: Colour): Art {
    return this.hovering().#recoloured(
      `<feFlood flood-color="${hex(colour)}"/><feComposite in2="SourceAlpha" operator="in"/>`,
    );
  }

  #recoloured(filter: string): Art {
    const child = this.content;
    const content: Content = { type: 'recolour', bounds: child.bounds, child, filter };
    return this.#with({ content });
  }

  #transformed(matrix: Matrix): Art {
    const child = this.content;
    const content: Content = { type: 'transform', bounds: transformBox(matrix, child.bounds), child, matrix };
    const hull = this.hull.map((point) => transformPoint(matrix, point));
    const spots = Object.entries(this.spots).map(([name, point]) => [name, transformPoint(matrix, point)]);
    return this.#with({
      box: transformBox(matrix, this.box),
      content,
      hull,
      spots: Object.fromEntries(spots),
      shadows: movedShadows(matrix, this.shadows),
      ends: this.ends.map((edge) => mirrored(edge, matrix)),
    });
  }

  #clipped(box: Box, radius: number): Art {
    const content: Content = { type: 'clip', bounds: box, child: this.content, radius };
    const shadows = this.shadows.filter(([x, y]) => box.left < x && x < box.right && box.bottom < y + LINE);
    return this.#with({ box, content, hull: cornersOf(box), shadows });
  }

  #with(changed: Partial<Pick<Art, 'box' | 'content' | 'kind' | 'hull' | 'spots' | 'shadows' | 'ends'>>): Art {
    const { box, content, kind, hull, spots, shadows, ends } = { ...this, ...changed };
    return new Art(box, content, kind, hull, spots, shadows, ends);
  }
}

const opposite: Readonly<Record<Edge, Edge>> = { left: 'right', right: 'left', bottom: 'top', top: 'bottom' };

/** Where an edge of a drawing lies after a matrix that may mirror it. */
function mirrored(edge: Edge, [a, , , d]: Matrix): Edge {
  const across = edge === 'left' || edge === 'right' ? a : d;
  return across < 0 ? opposite[edge] : edge;
}

/** The size of the finished picture, and so of its node: whole design units, outline included. Renders nothing. */
export function sizeOf(art: Art): { width: number; height: number } {
  const { width, height } = art.ink();
  return { width: Math.ceil(width - 0.01), height: Math.ceil(height - 0.01) };
}

/** The spots that lie inside the finished picture, in whole design units from its middle: positions within its node. */
export function spotsOf(art: Art): Spots {
  const { spots, width, height } = art.ink().centre();
  const inside = Object.entries(spots).filter(([, [x, y]]) => Math.abs(x) <= width / 2 && Math.abs(y) <= height / 2);
  return Object.fromEntries(inside.map(([name, [x, y]]) => [name, [Math.round(x), Math.round(y)]]));
}

/** The shadows of the finished picture, from its middle. They are not part of its file. */
export const shadowsOf = (art: Art): readonly Shadow[] => art.ink().centre().shadows;
