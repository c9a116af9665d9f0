import { around, type Box, boxOf, cornersOf, grown, shifted } from './box';
import { outlineOf, type Point, reachOf } from './outline';
import { type Colour, channelsOf, hex } from './palette';

/** The width of the line that goes round every thing of the game, in design units. */
export const LINE = 3.5;

/**
 * `thing`: gets the line round its outline at last. `plain`: writing, gets none.
 * `done`: finished; in a group it keeps to itself.
 */
type Kind = 'thing' | 'plain' | 'done';

/**
 * A drawing: what it shows and the box it fills. Every operation gives a new drawing.
 * The box is known without rendering, so a level can be laid out and tested without pictures.
 */
export class Art {
  constructor(
    readonly box: Box,
    readonly svg: string,
    readonly kind: Kind = 'thing',
    /** Points around the drawing, for the box that it has when it is turned. */
    readonly outline: readonly Point[] = cornersOf(box),
  ) {}

  get width(): number {
    return this.box.right - this.box.left;
  }

  get height(): number {
    return this.box.top - this.box.bottom;
  }

  /** Moves the drawing; for placing a part inside a `group`. */
  at(x: number, y: number): Art {
    return this.#moved(([left, top]) => [left + x, top + y], `translate(${short(x)} ${short(-y)})`);
  }

  /** Puts the middle of the box on the origin. */
  centre(): Art {
    const { left, right, bottom, top } = this.box;
    const [x, y] = [(left + right) / 2, (bottom + top) / 2];
    return x === 0 && y === 0 ? this : this.at(-x, -y);
  }

  /** Mirrors left and right. */
  flip(): Art {
    return this.scale(-1, 1);
  }

  /** Turns clockwise. */
  turn(degrees: number): Art {
    const angle = (-degrees * Math.PI) / 180;
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    const art = this.#moved(([x, y]) => [x * cos - y * sin, x * sin + y * cos], `rotate(${short(degrees)})`);
    return new Art(around(art.outline), art.svg, art.kind, art.outline);
  }

  /** Scales; a second number stretches the height on its own. */
  scale(x: number, y = x): Art {
    return this.#moved(([left, top]) => [left * x, top * y], `scale(${+x.toFixed(4)} ${+y.toFixed(4)})`);
  }

  /** Scales to a width, a height, or both (then it stretches). */
  fit({ width, height }: { width?: number; height?: number }): Art {
    const x = width === undefined ? undefined : width / this.width;
    const y = height === undefined ? undefined : height / this.height;
    return this.scale(x ?? y ?? 1, y ?? x ?? 1);
  }

  /** Keeps the part inside a window of this size around (x, y). */
  crop(width: number, height: number, x = 0, y = 0): Art {
    return this.#clipped(shifted(boxOf(width, height), x, y), 0);
  }

  /** Cuts the corners round. */
  rounded(radius: number): Art {
    return this.#clipped(this.box, radius);
  }

  /** Empty room around, so that a small thing is easy to touch. */
  pad(x: number, y = x): Art {
    return this.boxed(grown(this.box, x, y));
  }

  /** Gives the picture this box, whatever the drawing fills. */
  boxed(box: Box): Art {
    return new Art(box, this.svg, this.kind);
  }

  /** Draws the line round the outline now, so that this part stands out inside a group. */
  ink(colour: Colour = 'ink', width = LINE): Art {
    if (this.kind !== 'thing') return this;
    // A blur whose faintest edge is cut sharp: a line with round corners, as wide round thin parts as round large ones.
    const steps = `<feGaussianBlur in="SourceAlpha" stdDeviation="${short(width * 0.6)}"/><feComponentTransfer result="fat"><feFuncA type="linear" slope="48" intercept="-1.794"/></feComponentTransfer><feFlood flood-color="${hex(colour)}"/><feComposite in2="fat" operator="in" result="line"/><feMerge><feMergeNode in="line"/><feMergeNode in="SourceGraphic"/></feMerge>`;
    const outline = this.outline.flatMap(([x, y]) => cornersOf(shifted(boxOf(2 * width, 2 * width), x, y)));
    return new Art(grown(this.box, width), this.#filtered(steps, width * 3), 'done', outlineOf(reachOf(outline)));
  }

  /** Never gets a line: light, water, shadows, backgrounds. */
  plain(): Art {
    return new Art(this.box, this.svg, 'done', this.outline);
  }

  /** See-through: 1 is solid. */
  fade(opacity: number): Art {
    const art = this.ink();
    return new Art(art.box, `<g opacity="${opacity}">${art.svg}</g>`, 'done', art.outline);
  }

  /** Everything in shades of one colour, light and dark kept. */
  tint(colour: Colour): Art {
    // Brightness runs from a dark shade of the colour through the colour to white.
    const shades = channelsOf(colour)
      .map((value) => value / 255)
      .map((c) => [0.25 * c, 0.62 * c, c, 0.45 + 0.55 * c, 1].map((shade) => +shade.toFixed(3)).join(' '))
      .map((table, i) => `<feFunc${'RGB'[i]} type="table" tableValues="${table}"/>`)
      .join('');
    const grey = '.3 .59 .11 0 0 ';
    return this.#coloured(
      `<feColorMatrix type="matrix" values="${grey.repeat(3)}0 0 0 1 0"/><feComponentTransfer>${shades}</feComponentTransfer>`,
    );
  }

  /** Without colour, for things that are out of use. */
  grey(): Art {
    return this.#coloured('<feColorMatrix type="saturate" values="0"/>');
  }

  /** One flat colour: a shadow, a silhouette, a hidden thing. */
  shape(colour: Colour): Art {
    return this.#coloured(`<feFlood flood-color="${hex(colour)}"/><feComposite in2="SourceAlpha" operator="in"/>`);
  }

  #coloured(steps: string): Art {
    return new Art(this.box, this.#filtered(steps, 2), this.kind, this.outline);
  }

  #moved(move: (point: Point) => Point, transform: string): Art {
    const svg = `<g transform="${transform}">${this.svg}</g>`;
    return new Art(around(cornersOf(this.box).map(move)), svg, this.kind, this.outline.map(move));
  }

  #filtered(steps: string, margin: number): string {
    const region = frameOf(grown(this.box, margin));
    const name = nameOf(region + steps);
    return `<filter id="${name}" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB" ${region}>${steps}</filter><g filter="url(#${name})">${this.svg}</g>`;
  }

  #clipped(box: Box, radius: number): Art {
    const window = `<rect ${frameOf(box)} rx="${radius}"/>`;
    const name = nameOf(window);
    return new Art(
      box,
      `<clipPath id="${name}">${window}</clipPath><g clip-path="url(#${name})">${this.svg}</g>`,
      this.kind,
    );
  }
}

/** The size that the finished picture gives its node: whole design units, the line included. Needs no rendering. */
export function sizeOf(art: Art): { width: number; height: number } {
  const { width, height } = art.ink();
  return { width: Math.ceil(width - 0.01), height: Math.ceil(height - 0.01) };
}

/** Numbers as SVG needs them. */
export const short = (value: number): number => +value.toFixed(2);

/** A box in the attributes of SVG, where y points down. */
export const frameOf = ({ left, right, bottom, top }: Box): string =>
  `x="${short(left)}" y="${short(-top)}" width="${short(right - left)}" height="${short(top - bottom)}"`;

/** A filter or a gradient is named after what it says: the same recipe always gives the same picture. */
export function nameOf(definition: string): string {
  let hash = 7;
  for (let i = 0; i < definition.length; i++) hash = (Math.imul(hash, 31) + definition.charCodeAt(i)) | 0;
  return `n${(hash >>> 0).toString(36)}`;
}
