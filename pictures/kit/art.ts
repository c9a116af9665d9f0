import { type Colour, hex } from './palette';

/** Edges around the origin, in design units; y points up, as in a scene. */
export interface Box {
  readonly left: number;
  readonly right: number;
  readonly bottom: number;
  readonly top: number;
}

export const boxOf = (width: number, height: number): Box => ({
  left: -width / 2,
  right: width / 2,
  bottom: -height / 2,
  top: height / 2,
});
export const union = (boxes: readonly Box[]): Box => ({
  left: Math.min(...boxes.map((b) => b.left)),
  right: Math.max(...boxes.map((b) => b.right)),
  bottom: Math.min(...boxes.map((b) => b.bottom)),
  top: Math.max(...boxes.map((b) => b.top)),
});

const n = (v: number) => +v.toFixed(2);
let lastId = 0;
/** A name for a clip or a filter that no other part of the picture has. */
export const unique = () => `u${++lastId}`;

/** The width of the line that goes round every thing of the game, in design units. */
export const LINE = 3.5;

/** `thing`: gets the line round its outline at last. `plain`: writing and light, gets none. `done`: finished; in a group it keeps to itself. */
export type Kind = 'thing' | 'plain' | 'done';

/**
 * A drawing: what it shows and the box it fills. Every operation gives a new drawing.
 * The box is known without rendering, so a level can be laid out and tested without pictures.
 */
export class Art {
  constructor(
    readonly box: Box,
    readonly svg: string,
    readonly kind: Kind = 'thing',
  ) {}

  /** Draws the line round the outline now, so that this part stands out inside a group. */
  ink(colour: Colour = 'ink', width = LINE): Art {
    if (this.kind !== 'thing') return this;
    const { left, right, bottom, top } = this.box,
      id = `i${++lastId}`,
      m = width * 3;
    // A blur whose faintest edge is cut sharp: a line with round corners, as wide round thin parts as round large ones.
    return new Art(
      { left: left - width, right: right + width, bottom: bottom - width, top: top + width },
      `<filter id="${id}" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB" x="${n(left - m)}" y="${n(-top - m)}" width="${n(this.width + 2 * m)}" height="${n(this.height + 2 * m)}"><feGaussianBlur in="SourceAlpha" stdDeviation="${n(width * 0.6)}"/><feComponentTransfer result="fat"><feFuncA type="linear" slope="48" intercept="-1.794"/></feComponentTransfer><feFlood flood-color="${hex(colour)}"/><feComposite in2="fat" operator="in" result="line"/><feMerge><feMergeNode in="line"/><feMergeNode in="SourceGraphic"/></feMerge></filter><g filter="url(#${id})">${this.svg}</g>`,
      'done',
    );
  }
  /** Never gets a line: light, water, shadows, backgrounds. */
  plain(): Art {
    return new Art(this.box, this.svg, 'done');
  }

  get width() {
    return this.box.right - this.box.left;
  }
  get height() {
    return this.box.top - this.box.bottom;
  }

  /** Moves the drawing; for placing a part inside a `group`. */
  at(x: number, y: number): Art {
    const { left, right, bottom, top } = this.box;
    return new Art(
      { left: left + x, right: right + x, bottom: bottom + y, top: top + y },
      `<g transform="translate(${n(x)} ${n(-y)})">${this.svg}</g>`,
      this.kind,
    );
  }
  /** Mirrors left and right. */
  flip(): Art {
    return new Art(
      { ...this.box, left: -this.box.right, right: -this.box.left },
      `<g transform="scale(-1 1)">${this.svg}</g>`,
      this.kind,
    );
  }
  /** Turns clockwise. */
  turn(degrees: number): Art {
    const a = (-degrees * Math.PI) / 180;
    const { left, right, bottom, top } = this.box;
    const corners = [
      [left, top],
      [right, top],
      [left, bottom],
      [right, bottom],
    ].map(([x, y]) => [x! * Math.cos(a) - y! * Math.sin(a), x! * Math.sin(a) + y! * Math.cos(a)] as const);
    const xs = corners.map((c) => c[0]);
    const ys = corners.map((c) => c[1]);
    return new Art(
      { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) },
      `<g transform="rotate(${n(degrees)})">${this.svg}</g>`,
      this.kind,
    );
  }
  /** Scales; a second number stretches the height on its own. */
  scale(x: number, y = x): Art {
    const { left, right, bottom, top } = this.box;
    return new Art(
      { left: left * x, right: right * x, bottom: bottom * y, top: top * y },
      `<g transform="scale(${+x.toFixed(4)} ${+y.toFixed(4)})">${this.svg}</g>`,
      this.kind,
    );
  }
  /** Scales to a width, a height, or both (then it stretches). */
  fit(size: { width?: number; height?: number }): Art {
    const x = size.width === undefined ? undefined : size.width / this.width;
    const y = size.height === undefined ? undefined : size.height / this.height;
    return this.scale(x ?? y ?? 1, y ?? x ?? 1);
  }
  /** Puts the middle of the box on the origin. */
  centre(): Art {
    const { left, right, bottom, top } = this.box;
    const x = (left + right) / 2,
      y = (bottom + top) / 2;
    return x === 0 && y === 0 ? this : this.at(-x, -y);
  }
  /** See-through: 1 is solid. */
  fade(opacity: number): Art {
    const art = this.ink();
    return new Art(art.box, `<g opacity="${opacity}">${art.svg}</g>`, 'done');
  }
  /** Everything in shades of one colour, light and dark kept. */
  tint(colour: Colour): Art {
    const [r, g, b] = [1, 3, 5].map((i) => Number.parseInt(hex(colour).slice(i, i + 2), 16) / 255) as [
      number,
      number,
      number,
    ];
    // Brightness runs from a dark shade of the colour through the colour to white.
    const table = (c: number) => [0.25 * c, 0.62 * c, c, 0.45 + 0.55 * c, 1].map((v) => +v.toFixed(3)).join(' ');
    return this.#filtered(
      `<feColorMatrix type="matrix" values=".3 .59 .11 0 0 .3 .59 .11 0 0 .3 .59 .11 0 0 0 0 0 1 0"/><feComponentTransfer><feFuncR type="table" tableValues="${table(r)}"/><feFuncG type="table" tableValues="${table(g)}"/><feFuncB type="table" tableValues="${table(b)}"/></feComponentTransfer>`,
    );
  }
  /** Without colour, for things that are out of use. */
  grey(): Art {
    return this.#filtered('<feColorMatrix type="saturate" values="0"/>');
  }
  /** One flat colour: a shadow, a silhouette, a hidden thing. */
  shape(colour: Colour): Art {
    return this.#filtered(`<feFlood flood-color="${hex(colour)}"/><feComposite in2="SourceAlpha" operator="in"/>`);
  }
  #filtered(steps: string): Art {
    const id = `f${++lastId}`;
    const { left, top } = this.box;
    return new Art(
      this.box,
      `<filter id="${id}" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB" x="${n(left - 2)}" y="${n(-top - 2)}" width="${n(this.width + 4)}" height="${n(this.height + 4)}">${steps}</filter><g filter="url(#${id})">${this.svg}</g>`,
      this.kind,
    );
  }
  /** Keeps the part inside a window of this size around (x, y). */
  crop(width: number, height: number, x = 0, y = 0): Art {
    const id = `c${++lastId}`;
    const box = { left: x - width / 2, right: x + width / 2, bottom: y - height / 2, top: y + height / 2 };
    return new Art(
      box,
      `<clipPath id="${id}"><rect x="${n(box.left)}" y="${n(-box.top)}" width="${n(width)}" height="${n(height)}"/></clipPath><g clip-path="url(#${id})">${this.svg}</g>`,
      this.kind,
    );
  }
  /** Empty room around, so that a small thing is easy to touch. */
  pad(x: number, y = x): Art {
    const { left, right, bottom, top } = this.box;
    return new Art({ left: left - x, right: right + x, bottom: bottom - y, top: top + y }, this.svg, this.kind);
  }
  /** Gives the picture this box, whatever the drawing fills. */
  boxed(box: Box): Art {
    return new Art(box, this.svg, this.kind);
  }
}

/**
 * Parts laid over each other, the last in front. The picture is as large as all parts together.
 * Things melt into one thing with one line round it. As soon as one part is `done` (a place, an inked part), each part gets its own line.
 */
export function group(...parts: readonly Art[]): Art {
  const apart = parts.some((p) => p.kind === 'done');
  const all = apart ? parts.map((p) => p.ink()) : parts;
  return new Art(
    union(all.map((p) => p.box)),
    all.map((p) => p.svg).join(''),
    apart ? 'done' : parts.some((p) => p.kind === 'thing') ? 'thing' : 'plain',
  );
}

/** One thing made of any parts, writing and finished parts included: one line round all. */
export const melt = (...parts: readonly Art[]): Art =>
  new Art(union(parts.map((p) => p.box)), parts.map((p) => p.svg).join(''));

/** A picture of exactly this size, without a line round it; what reaches over its edge is cut off. */
export const frame = (width: number, height: number, ...parts: readonly Art[]): Art =>
  group(...parts)
    .crop(width, height)
    .plain();

/**
 * States of one thing. The first picture keeps its tight box; the others get room on the short side,
 * so that the middle of the box stays on the same point and the thing does not jump when its picture changes.
 */
export function states<K extends string>(pictures: Record<K, Art>): Record<K, Art> {
  const entries = (Object.entries(pictures) as [K, Art][]).map(([key, art]) => [key, art.ink()] as const);
  const first = entries[0]![1].box,
    x = (first.left + first.right) / 2,
    y = (first.bottom + first.top) / 2;
  return Object.fromEntries(
    entries.map(([key, art]) => {
      const w = Math.max(x - art.box.left, art.box.right - x),
        h = Math.max(y - art.box.bottom, art.box.top - y);
      return [key, art.boxed({ left: x - w, right: x + w, bottom: y - h, top: y + h })];
    }),
  ) as Record<K, Art>;
}

/** Drawings side by side, their middles on one line. */
export function row(parts: readonly Art[], gap = 0): Art {
  const width = parts.reduce((sum, p) => sum + p.width, 0) + gap * (parts.length - 1);
  let x = -width / 2;
  return group(
    ...parts.map((p) => {
      const placed = p.centre().at(x + p.width / 2, 0);
      x += p.width + gap;
      return placed;
    }),
  );
}
/** Drawings one under the other, the first on top. */
export function column(parts: readonly Art[], gap = 0): Art {
  const height = parts.reduce((sum, p) => sum + p.height, 0) + gap * (parts.length - 1);
  let y = height / 2;
  return group(
    ...parts.map((p) => {
      const placed = p.centre().at(0, y - p.height / 2);
      y -= p.height + gap;
      return placed;
    }),
  );
}

/** Cuts a picture into equal pieces, row by row from the top left, for jigsaws. */
export function pieces(art: Art, columns: number, rows: number): Art[] {
  const whole = art.ink().centre(),
    w = whole.width / columns,
    h = whole.height / rows;
  return Array.from({ length: columns * rows }, (_, i) => {
    const x = ((i % columns) + 0.5) * w - whole.width / 2,
      y = whole.height / 2 - (Math.floor(i / columns) + 0.5) * h;
    return whole.crop(w, h, x, y).plain().centre();
  });
}

/** Names a list: `numbered('icon', [a, b])` gives `icon1`, `icon2`. */
export const numbered = (name: string, list: readonly Art[], from = 1): Record<string, Art> =>
  Object.fromEntries(list.map((art, i) => [`${name}${i + from}`, art]));

/** The size that the finished picture gives its node: whole design units, the line included. Needs no rendering. */
export function sizeOf(art: Art): { width: number; height: number } {
  const { width, height } = art.ink();
  return { width: Math.ceil(width - 0.01), height: Math.ceil(height - 0.01) };
}
