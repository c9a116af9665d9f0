/** The types behind a scene: how named parts become typed properties of a component. */
import type { Component } from './component';
import type { Outline } from './geometry';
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
   * The corners of the part's shape, measured from its anchor, for `outlinesMeet` and `inOutline`. Touches still hit
   * the whole rectangle. Default: the rectangle, turned with the part.
   */
  readonly outline?: Outline;
  /**
   * An idle motion: `'breathe'`, `'sway'`, `'float'`, `'flicker'`, `'shiver'` or `'hop'`. It is only drawn, so rules and
   * plays know nothing of it. A rule may change it: `man.life = 'breathe'`. Default: none.
   */
  readonly life?: Life;
  /**
   * With false, the part and those in it neither dip under a touch nor bounce into a new look: for a thing that must
   * stay joined to another. Backdrops (480 × 380 and more) never do. Default: true in a level.
   */
  readonly springy?: boolean;
}

/** The description of one element of a scene, as `picture`, `area` or `label` return it. `N` is what gets built. */
export interface Part<N = unknown, Inside = unknown> {
  /** Creates the part's node, or a component that has a node of its own. */
  readonly make: (component: Component) => N;
  /** The values assigned to the node once it is made. */
  readonly place?: Place | undefined;
  /** The parts that become the node's children. */
  readonly inside?: Inside;
}

/** Parts by name, from back to front. A list of parts becomes a list of nodes under the one name. */
export type SceneParts = { readonly [name: string]: Part | readonly Part[] };

/** The description of a component's nodes, as `scene` returns it and `Component.on` takes it. */
export interface Scene<P extends SceneParts = SceneParts> {
  /** The parts by name; their types become the component's properties. */
  readonly parts: P;
  /** Builds all parts inside the component's node and assigns them to the component. */
  build(component: Component): void;
}

/** Turns a union into an intersection. */
type Merge<U> = (U extends unknown ? (u: U) => void : never) extends (i: infer I) => void ? I : never;

/** The type that a part, or a list of parts, is built into. */
type NodeOf<P> =
  P extends Part<infer N> ? N : P extends readonly unknown[] ? { -readonly [I in keyof P]: NodeOf<P[I]> } : never;
type Nothing = Record<never, never>;

/** The properties that come from inside a part. Lists give none. */
type Inner<P> = P extends { readonly inside?: infer I } ? (I extends SceneParts ? PartsOf<I> : Nothing) : Nothing;

/** The properties that a scene gives its component: every part under its name, those inside others included. */
export type PartsOf<P extends SceneParts> = { readonly [K in keyof P]: NodeOf<P[K]> } & Merge<
  { [K in keyof P]: Inner<P[K]> }[keyof P]
>;

/** A class, abstract or not, whose instances are `T`. */
// biome-ignore lint/suspicious/noExplicitAny: the form that TypeScript asks of a class to be extended
export type Constructor<T> = abstract new (...args: any[]) => T;

/**
 * Those of the names that are members of `T`. Unlike `keyof T` this also finds protected and private members: every
 * other name falls through to the index signature and is `unknown`.
 */
type MembersAmong<T, Name> = Name extends string
  ? unknown extends (T & Record<string, unknown>)[Name]
    ? never
    : Name
  : never;

/** A scene that fits the class `T`. If a part is named like a member of `T`, this is the compiler's message instead. */
export type SceneFor<T, P extends SceneParts> = [MembersAmong<T, keyof PartsOf<P>>] extends [never]
  ? Scene<P>
  : `The part '${MembersAmong<T, keyof PartsOf<P>>}' is named like a member of this class: rename the part`;
