/**
 * The words in which screens, dialogs and levels are written:
 *
 *     const toast = scene({ back: picture('back'), text: richLabel('') });
 *     export class Toast extends Component.on(toast) { ... this.text ... }
 */
import { buildParts } from './buildParts';
import { Button } from './button';
import type { Component } from './component';
import { HEIGHT, WIDEST } from './engine';
import { shield } from './fingers';
import { type Align, INK, Label } from './label';
import { Mask } from './mask';
import { Node } from './node';
import type { Part, Place, Scene, SceneParts } from './parts';
import { ScenePicture } from './picture';
import { Plate } from './plate';
import { RichLabel } from './richLabel';
import { PageView, ScrollView } from './scroll';
import { TextBox } from './textBox';

export { INK } from './label';
export type { Part, PartsOf, Place, Scene, SceneParts } from './parts';

export interface Area extends Place {
  readonly width: number;
  readonly height: number;
}

/** One picture key, several, or names for them: `{ ready: 'role_1', throwing: 'role_3' }`. */
type Looks<L extends string> = L | readonly L[] | { readonly [Name in L]: string };

export function scene<const P extends SceneParts>(parts: P): Scene<P> {
  return { parts, build: (component) => buildParts(component, parts) };
}

/** One of the pictures named for this scene. Name all its looks, the first one first: `picture(['boy1', 'boy2'])`. */
export function picture<const L extends string>(looks: Looks<L>, place?: Place): Part<ScenePicture<L>>;
export function picture<const L extends string, const I extends SceneParts>(
  looks: Looks<L>,
  place: Place,
  inside: I,
): Part<ScenePicture<L>, I>;
export function picture(looks: Looks<string>, place?: Place, inside?: SceneParts): Part<ScenePicture> {
  const keys = typeof looks === 'string' ? [looks] : looks;
  const byName = new Map<string, string>(Array.isArray(keys) ? keys.map((key) => [key, key]) : Object.entries(keys));
  const make = (component: Component) =>
    new ScenePicture([...byName.keys()], (look) => component.addressOf(byName.get(look) ?? look));
  return part(make, place, inside);
}

/** A picture that is a button; `onClick(this.close, ...)` says what it does. */
export function button<const L extends string>(looks: L | readonly L[], place?: Place): Part<ScenePicture<L>>;
export function button<const L extends string, const I extends SceneParts>(
  looks: L | readonly L[],
  place: Place,
  inside: I,
): Part<ScenePicture<L>, I>;
export function button(
  looks: string | readonly string[],
  place: Place = {},
  inside: SceneParts = {},
): Part<ScenePicture> {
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

/** An unseen place for touches and drops. */
export function area(place: Area): Part<Node>;
export function area<const I extends SceneParts>(place: Area, inside: I): Part<Node, I>;
export function area(place: Area, inside?: SceneParts): Part<Node> {
  return part(() => new Node(), place, inside);
}

/** Things that move or show together. */
export function layer<const I extends SceneParts>(inside: I, place: Place & Partial<Area> = {}): Part<Node, I> {
  return part(() => new Node(), place, inside) as Part<Node, I>;
}

export interface LabelOptions extends Place {
  readonly fontSize?: number;
  readonly lineHeight?: number;
  readonly maxWidth?: number;
  readonly align?: Align;
}

export const label = (text: string, place: LabelOptions = {}): Part<Label> =>
  part(() => new Label(text), { tint: INK, ...place });
/** With markup, see `RichLabel`. */
export const richLabel = (text: string, place: LabelOptions = {}): Part<RichLabel> =>
  part(() => new RichLabel(text), { tint: INK, ...place });

export interface TextBoxOptions extends Area {
  readonly placeholder?: string;
  readonly maxLength?: number;
  readonly fontSize?: number;
}
export const textBox = ({ placeholder = '', maxLength, fontSize = 40, ...place }: TextBoxOptions): Part<TextBox> => ({
  make: () => {
    const node = Object.assign(new Node(), place);
    return node.attach(TextBox, { placeholder, fontSize, ...(maxLength !== undefined && { maxLength }) });
  },
});

/** Shows what lies in it only inside this rectangle. */
export function mask<const I extends SceneParts>({ width, height, ...place }: Area, inside: I): Part<Mask, I> {
  const make = () => {
    const node = new Mask();
    node.rect({ x: -width / 2, y: -height / 2, width, height });
    return node;
  };
  return part(make, { width, height, ...place }, inside) as Part<Mask, I>;
}

/** A plain coloured rectangle. */
export const plate = ({ cornerRadius = 0, ...place }: Area & { readonly cornerRadius?: number }): Part<Plate> =>
  part(() => Object.assign(new Plate(), { cornerRadius }), place);
/** Darkens the whole screen behind a panel and keeps all touches from what lies beneath. */
export const curtain = (place: Place = {}): Part<Plate> =>
  part(
    () => {
      const node = Object.assign(new Plate(), { width: 2 * WIDEST, height: 2 * HEIGHT });
      shield(node);
      return node;
    },
    { tint: INK, opacity: 120, ...place },
  );

const view =
  <V extends ScrollView>(Kind: new () => V) =>
  (place: Area): Part<V> => ({ make: () => Object.assign(new Node(), place).attach(Kind) });
export const scrollView = view(ScrollView);
export const pageView = view(PageView);

function part<N extends Node>(make: Part<N>['make'], place?: Place & Partial<Area>, inside?: SceneParts): Part<N> {
  return { make, place, ...(inside && { inside }) };
}
