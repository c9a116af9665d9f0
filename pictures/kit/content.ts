// The tree of shapes and effects inside an `Art`. It is plain data, cheap to build; svg.ts turns it into markup.
import type { Box } from './box';
import type { Matrix } from './matrix';
import type { Colour } from './palette';

export type Content = Shape | SetDrawing | SetSketch | Group | Transform | Outline | Clip | Fade | Recolour | Shade;

interface Bounded {
  /** A box that holds everything this node paints. Unlike `Art.box`, a recipe cannot change it. */
  readonly bounds: Box;
}

/** One SVG element. */
export interface Shape extends Bounded {
  readonly type: 'shape';
  readonly tag: 'rect' | 'ellipse' | 'path' | 'text';
  /** The element's attributes other than fill and stroke, in SVG's coordinates (y down). */
  readonly geometry: string;
  /** The characters of a `text` element, escaped for XML. */
  readonly text?: string;
  /** A colour, a gradient from top to bottom, or a colour that fades out. Default: no fill. */
  readonly fill?: Colour | readonly [top: Colour, bottom: Colour] | Fading;
  readonly stroke?: Stroke;
}

/** A colour that changes its opacity on the way from the middle of its shape to the edge. */
export interface Fading {
  readonly colour: Colour;
  /** Some places on the way, as fractions, with the opacity there. */
  readonly stops: readonly (readonly [at: number, opacity: number])[];
}

export interface Stroke {
  readonly colour: Colour;
  readonly width: number;
  /** Default: round. */
  readonly cap?: 'round' | 'butt';
  /** Default: round. */
  readonly join?: 'round' | 'miter';
  /** Lengths of dashes and gaps in turn. Default: a solid line. */
  readonly dash?: readonly number[];
}

/** A drawing of the coloured set, in the units of that set's grid. Its shapes are looked up when it is rendered. */
export interface SetDrawing extends Bounded {
  readonly type: 'drawing';
  readonly name: string;
  readonly without: readonly number[];
  readonly swap: Readonly<Record<string, Colour>>;
}

/** A drawing of the one-colour set, in the units of that set's grid. Its shapes are looked up when it is rendered. */
export interface SetSketch extends Bounded {
  readonly type: 'sketch';
  readonly name: string;
  readonly colour: Colour;
}

interface Group extends Bounded {
  readonly type: 'group';
  /** The last child is in front. */
  readonly children: readonly Content[];
}

interface Wrapper extends Bounded {
  readonly child: Content;
}

interface Transform extends Wrapper {
  readonly type: 'transform';
  readonly matrix: Matrix;
}

/** The child in front of its own silhouette, which is `width` larger on every side. */
interface Outline extends Wrapper {
  readonly type: 'outline';
  readonly colour: Colour;
  readonly width: number;
}

/** The child cut off at `bounds`, with corners of this `radius`. */
export interface Clip extends Wrapper {
  readonly type: 'clip';
  readonly radius: number;
}

interface Fade extends Wrapper {
  readonly type: 'fade';
  readonly opacity: number;
}

interface Recolour extends Wrapper {
  readonly type: 'recolour';
  /** SVG filter primitives that change colours and leave the alpha channel alone. */
  readonly filter: string;
}

/** The side of the child that is turned away from the light, in one see-through colour. It has no outline. */
export interface Shade extends Wrapper {
  readonly type: 'shade';
  readonly colour: Colour;
  readonly opacity: number;
  /** How broad it is at a right and at a lower edge. */
  readonly depth: readonly [right: number, low: number];
}
