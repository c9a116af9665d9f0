/** The types behind a scene: parts by name, each with its place, become properties of a component. */
import type { Component } from './component';

/** Where a part stands in its parent and how it starts; the words are those of `Node`. */
export interface Place {
  readonly x?: number;
  readonly y?: number;
  readonly scale?: number;
  readonly scaleX?: number;
  readonly scaleY?: number;
  readonly rotation?: number;
  readonly opacity?: number;
  readonly active?: boolean;
  readonly anchorX?: number;
  readonly anchorY?: number;
  readonly tint?: number;
  readonly z?: number;
}

/** One part: how its node is made, and what lies in it. */
export interface Part<N = unknown, Inside = unknown> {
  readonly make: (component: Component) => N;
  readonly place?: Place | undefined;
  readonly inside?: Inside;
}
export type SceneParts = { readonly [name: string]: Part | readonly Part[] };

export interface Scene<P extends SceneParts = SceneParts> {
  readonly parts: P;
  /** Makes all parts in the component's node. */
  build(component: Component): void;
}

type Merge<U> = (U extends unknown ? (u: U) => void : never) extends (i: infer I) => void ? I : never;
type NodeOf<P> =
  P extends Part<infer N> ? N : P extends readonly unknown[] ? { -readonly [I in keyof P]: NodeOf<P[I]> } : never;
type Nothing = Record<never, never>;
type Inner<P> = P extends { readonly inside?: infer I } ? (I extends SceneParts ? PartsOf<I> : Nothing) : Nothing;
/** Every part under its name, also those inside others. */
export type PartsOf<P extends SceneParts> = { readonly [K in keyof P]: NodeOf<P[K]> } & Merge<
  { [K in keyof P]: Inner<P[K]> }[keyof P]
>;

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
