/**
 * The functions that describe scenes: the nodes of a screen, a dialog or a level, as named parts.
 *
 * @example
 * const toast = scene({ back: picture('back'), text: richLabel('') });
 * export class Toast extends Component.on(toast) {} // has this.back and this.text
 */
import { buildParts } from './buildParts';
import { Button } from './button';
import type { Component, Part, Scene, SceneParts } from './component';
import { HEIGHT, WIDEST } from './engine';
import { shield } from './fingers';
import type { Point, Size } from './geometry';
import { type Align, INK, Label } from './label';
import { between } from './layout';
import { Mask } from './mask';
import { Node } from './node';
import { type Borders, ScenePicture } from './picture';
import type { Place } from './place';
import { Plate } from './plate';
import { RichLabel } from './richLabel';
import { PageView, ScrollView } from './scroll';
import { type Pen, Sketch } from './sketch';
import { TextBox } from './textBox';

export type { Part, PartsOf, Scene, SceneParts } from './component';
export { INK, WHITE } from './label';
export type { Place } from './place';

/** A `Place` with a size, for parts that have no picture to take one from. */
export interface Area extends Place {
  /** The width in design units. */
  readonly width: number;
  /** The height in design units. */
  readonly height: number;
}

/** One picture key, several, or names for them: `{ ready: 'role_1', gone: null }`. A `null` look shows nothing. */
export type Looks = string | readonly string[] | { readonly [name: string]: string | null };
/** The names of the looks that are given so. */
export type LookIn<L extends Looks> = L extends string
  ? L
  : L extends readonly (infer Name)[]
    ? Name & string
    : keyof L & string;

/** The `Place` of a picture, and how it is stretched or cut. */
export interface PictureOptions extends Place {
  /** The width that every look is stretched to, in design units. Default: the look's own. */
  readonly width?: number;
  /** The height that every look is stretched to, in design units. Default: the look's own. */
  readonly height?: number;
  /** The borders that keep their size when the picture is stretched, in design units. Default: none. */
  readonly slices?: Partial<Borders>;
  /** The direction in which the drawn strip grows with `share`: `'up'` for water in a glass. Default: `'right'`. */
  readonly fill?: keyof typeof fills;
  /** The fraction of the picture that is drawn at first, from 0 to 1. Later: `bar.share = 0.4`. Default: 1. */
  readonly share?: number;
}

const fills = {
  right: { axis: 'x', from: 0, share: 1 },
  left: { axis: 'x', from: 1, share: -1 },
  up: { axis: 'y', from: 0, share: 1 },
  down: { axis: 'y', from: 1, share: -1 },
} as const;

/** Describes a scene by its named parts, from back to front, for `Component.on`. Levels use `levelScene`. */
export function scene<const P extends SceneParts>(parts: P): Scene<P> {
  return { parts, build: (component) => buildParts(component, parts) };
}

/**
 * A picture part. Name every look that it will show; it starts with the first. The node has the size of its look.
 *
 * @param looks One picture key, a list of keys, or an object that gives the keys names.
 * @example
 * fire: picture('fire', { x: 180, y: 120 }),
 * flower: picture({ fresh: 'flower_1', wilted: 'flower_2' }), // later: flower.picture = 'wilted'
 * square: picture({ empty: null, taken: 'circle' }), // shows nothing yet, but has the circle's size
 * water: picture('water', { fill: 'up', share: 0.2 }), // later: water.share = 0.8
 */
export function picture<const L extends Looks>(looks: L, place?: PictureOptions): Part<ScenePicture<LookIn<L>>>;
/**
 * A picture part with parts inside it. They are placed from its anchor and move with it, and are properties of the
 * component like any other part.
 *
 * @param looks One picture key, a list of keys, or an object that gives the keys names.
 * @example
 * tree: picture('tree', { y: -50 }, { nest: picture('nest', { y: 160 }) }),
 */
export function picture<const L extends Looks, const I extends SceneParts>(
  looks: L,
  place: PictureOptions,
  inside: I,
): Part<ScenePicture<LookIn<L>>, I>;
export function picture(looks: Looks, options: PictureOptions = {}, inside?: SceneParts): Part<ScenePicture> {
  const { width, height, slices, fill, ...place } = options;
  const keys = typeof looks === 'string' ? [looks] : looks;
  const byName = new Map<string, string | null>(
    Array.isArray(keys) ? keys.map((key) => [key, key]) : Object.entries(keys),
  );
  const size: Partial<Size> = { ...(width !== undefined && { width }), ...(height !== undefined && { height }) };
  const make = (component: Component) => {
    const addressOf = (look: string) =>
      byName.get(look) === null ? null : component.addressOf(byName.get(look) ?? look);
    const node = new ScenePicture([...byName.keys()], addressOf, size);
    node.fill = fill && fills[fill];
    node.slices = slices && { left: 0, right: 0, top: 0, bottom: 0, ...slices };
    return node;
  };
  return part(make, place, inside);
}

/** A picture part that is a `Button`; `onClick(this.close, listener)` says what it does. */
export function button<const L extends Looks>(looks: L, place?: Place): Part<ScenePicture<LookIn<L>>>;
/** A picture part that is a `Button`, with parts inside it such as a caption. */
export function button<const L extends Looks, const I extends SceneParts>(
  looks: L,
  place: Place,
  inside: I,
): Part<ScenePicture<LookIn<L>>, I>;
export function button(looks: Looks, place: Place = {}, inside: SceneParts = {}): Part<ScenePicture> {
  const base = picture(looks, place, inside);
  return {
    ...base,
    make: (component) => {
      const node = base.make(component);
      node.attach(Button);
      return node;
    },
  };
}

/**
 * An invisible rectangle, to touch or to drop things on.
 *
 * @example
 * mouth: area({ x: 20, y: 110, width: 90, height: 80 }),
 */
export function area(place: Area): Part<Node>;
/** An invisible rectangle with parts inside it, which are placed from its anchor and move with it. */
export function area<const I extends SceneParts>(place: Area, inside: I): Part<Node, I>;
export function area(place: Area, inside?: SceneParts): Part<Node> {
  return part(() => new Node(), place, inside);
}

/**
 * A group of parts that move, fade or hide together. The layer has no size of its own unless `place` gives one.
 *
 * @example
 * ending: layer({ cake: picture('cake'), candle: picture('candle', { y: 90 }) }, { active: false }),
 */
export function layer<const I extends SceneParts>(inside: I, place: Place & Partial<Area> = {}): Part<Node, I> {
  return part(() => new Node(), place, inside) as Part<Node, I>;
}

/** The `Place` of a label, and how its text is set. */
export interface LabelOptions extends Place {
  /** The font size in design units. Default: 40. */
  readonly fontSize?: number;
  /** The distance from one line to the next, in design units. Default: 1.2 times the font size. */
  readonly lineHeight?: number;
  /** The width at which lines wrap, in design units. Default: no wrapping. */
  readonly maxWidth?: number;
  /** How the lines are aligned. Default: `'centre'`. */
  readonly align?: Align;
}

/**
 * A text part, by default in `INK`. The node takes the size of its text.
 *
 * @example
 * price: label('￥5', { y: -200, fontSize: 48 }), // later: price.text = '￥4'
 */
export const label = (text: string, place: LabelOptions = {}): Part<Label> =>
  part(() => new Label(text), { tint: INK, ...place });

/** A text part with markup such as `<color=red>`, by default in `INK`. `RichLabel` lists the tags. */
export const richLabel = (text: string, place: LabelOptions = {}): Part<RichLabel> =>
  part(() => new RichLabel(text), { tint: INK, ...place });

/** The rectangle of a text box, and what it accepts. */
export interface TextBoxOptions extends Area {
  /** The faint text shown while the box is empty. Default: none. */
  readonly placeholder?: string;
  /** The most characters that the box accepts. Default: no limit. */
  readonly maxLength?: number;
  /** The font size in design units. Default: 40. */
  readonly fontSize?: number;
}

/** A part to type into. The property is the `TextBox` component; it draws its text, but no frame. */
export const textBox = ({ placeholder = '', maxLength, fontSize = 40, ...place }: TextBoxOptions): Part<TextBox> => ({
  make: () => {
    const node = Object.assign(new Node(), place);
    return node.attach(TextBox, { placeholder, fontSize, ...(maxLength !== undefined && { maxLength }) });
  },
});

/** The `Place` of a mask, and the shape that it starts with: a rectangle, a circle, or none. */
export type MaskOptions = Place & {
  /** Hides the parts inside the shapes and shows them everywhere else. Default: false. */
  readonly inverted?: boolean;
} & (
    | (Size & {
        readonly radius?: never;
        /** The radius of a rectangle's corners, in design units: 26 along the edge of the full card. Default: 0. */
        readonly cornerRadius?: number;
      })
    | {
        /** The radius of a round mask, in design units. */
        readonly radius?: number;
        readonly width?: never;
        readonly height?: never;
        readonly cornerRadius?: never;
      }
  );

/**
 * Draws the parts inside it only within a shape that is centred on its place; they still take touches outside it.
 * `width` and `height` give a rectangle, `radius` a circle. With neither the mask starts empty, and shows nothing until
 * the rule adds shapes.
 *
 * @example
 * hole: mask({ width: 200, height: 160 }, { mole: picture('mole', { y: -160 }) }),
 * porthole: mask({ radius: 90 }, { fish: picture('fish') }),
 * painted: mask({}, { rainbow: picture('rainbow') }), // later: painted.circle(brush.placeIn(painted), 25)
 * dark: mask({ inverted: true }, { night: plate({ width: 510, height: 690, tint: INK }) }), // circles cut holes
 */
export function mask<const I extends SceneParts>(
  { radius, cornerRadius, ...place }: MaskOptions,
  inside: I,
): Part<Mask, I> {
  const { width = 2 * (radius ?? 0), height = width } = place;
  const make = () => {
    const node = new Mask();
    if (radius) node.circle({ x: 0, y: 0 }, radius);
    else if (width) node.rect({ x: -width / 2, y: -height / 2, width, height }, cornerRadius);
    return node;
  };
  return part(make, { ...place, width, height }, inside) as Part<Mask, I>;
}

/** A rectangle filled with its `tint` (default white). `cornerRadius` is in design units; default 0. */
export const plate = ({ cornerRadius = 0, ...place }: Area & { readonly cornerRadius?: number }): Part<Plate> =>
  part(() => Object.assign(new Plate(), { cornerRadius }), place);

/** How a `line` is drawn. */
export interface LineOptions extends Pick<Place, 'tint' | 'opacity' | 'active' | 'z'> {
  /** The thickness in design units. Default: 6. */
  readonly thickness?: number;
}

/**
 * A straight line with round ends between two points, by default in `INK`. `stretch` gives it other ends later.
 *
 * @example
 * rope: line({ x: -100, y: 0 }, { x: 80, y: 120 }, { thickness: 10 }),
 */
export const line = (from: Point, to: Point, { thickness = 6, ...place }: LineOptions = {}): Part<Plate> =>
  plate({ tint: INK, ...place, ...between(from, to), height: thickness, cornerRadius: thickness / 2 });

/**
 * A part that the player or the rule draws on, with `moveTo`, `lineTo` and `stroke`.
 *
 * @example
 * chalk: sketch({ lineWidth: 16, strokeColor: 0xffffff }),
 */
export const sketch = (options: Place & Partial<Pen & Pick<Sketch, 'fillColor'>> = {}): Part<Sketch> =>
  part(() => new Sketch(), options);

/** A plate that darkens the whole screen behind a dialog and takes all touches. Default: `INK` at opacity 120. */
export const curtain = (place: Place = {}): Part<Plate> =>
  part(
    () => {
      const node = Object.assign(new Plate(), { width: 2 * WIDEST, height: 2 * HEIGHT });
      shield(node);
      return node;
    },
    { tint: INK, opacity: 120, ...place },
  );

const viewPart =
  <V extends ScrollView>(Type: new () => V) =>
  (place: Area): Part<V> => ({ make: () => Object.assign(new Node(), place).attach(Type) });

/** A part whose `content` scrolls inside this rectangle. The property is the `ScrollView` component. */
export const scrollView = viewPart(ScrollView);

/** A part that shows one page at a time in this rectangle. The property is the `PageView` component. */
export const pageView = viewPart(PageView);

function part<N extends Node>(make: Part<N>['make'], place?: Place & Partial<Area>, inside?: SceneParts): Part<N> {
  return { make, place, ...(inside && { inside }) };
}
