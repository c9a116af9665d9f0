/**
 * The base class of all behaviour: levels, screens, dialogs and buttons are components. The types below it turn the
 * named parts of a scene into typed properties of its component.
 */
import type { Cancel, RepeatOptions } from './clock';
import { engine } from './engine';
import { attempt } from './log';
import type { Attachable, Node } from './node';
import type { ScenePicture } from './picture';
import type { Place } from './place';

/**
 * Behaviour attached to a node, with `Node.attach`; it lives as long as that node. Its hooks are called in this order:
 * `onLoad`, `onEnable`, `start`, `update` (each tick), `onDisable`, `onDestroy`. An error in a hook is logged and ends
 * only that call.
 */
export abstract class Component implements Attachable {
  /** The node that this component is attached to. Set after the constructor and before `onLoad`, as the parts are. */
  declare readonly node: Node;
  /**
   * The component's name in logs and tables: for a scene or a prefab, the name under which its module exports it. Class
   * names do not survive bundling.
   */
  declare readonly kind: string;
  /** The scene that is built inside the component's node when it is attached. Set by `on`. */
  static readonly scene?: Scene;
  /**
   * The names of the optional and abstract methods. They don't exist at run time until a subclass defines them, yet no
   * part may take their names. A class that declares more of them extends this list.
   */
  static readonly hooks: readonly string[] = ['onLoad', 'onEnable', 'start', 'update', 'onDisable', 'onDestroy'];

  /** Called on the class of a scene just before the scene is built, and before the stage is measured for it. */
  static beforeBuild?(): void;

  /** Called once, when the node first comes into play. The parts exist by then. */
  onLoad?(): void;
  /** Called each time the node comes into play, the first time right after `onLoad`. */
  onEnable?(): void;
  /** Called once, in the first tick after `onLoad` in which the node is in play. */
  start?(): void;
  /** Called each tick while the node is in play and the game is not paused. `seconds` is always 1/60. */
  update?(seconds: number): void;
  /** Called each time the node leaves play, also before `onDestroy`. */
  onDisable?(): void;
  /** Called at the end of the tick in which the node was destroyed, if `onLoad` was called. */
  onDestroy?(): void;

  /**
   * Returns a base class that builds this scene and has each of its parts as a property. A part may not be named like a
   * member of the class, nor like another part.
   *
   * @example
   * const toast = scene({ text: label('') });
   * class Toast extends Component.on(toast) {} // this.text is a Label
   */
  static on<T, P extends SceneParts>(this: Constructor<T>, scene: SceneFor<T, P>): Constructor<T & PartsOf<P>> {
    abstract class WithParts extends (this as unknown as new () => Component) {
      static readonly scene = scene as Scene;
    }
    return WithParts as unknown as Constructor<T & PartsOf<P>>;
  }

  /** False once the component's node has been destroyed. */
  get alive(): boolean {
    return this.node.alive;
  }

  /**
   * Calls `callback` once, `seconds` from now; 0 is the next tick. The timer ends with the component and stands still
   * in a pause. A function that is already pending keeps its time and is not set twice.
   *
   * @returns A function that cancels the timer.
   * @example
   * this.after(0.5, () => this.right(boy));
   */
  after(seconds: number, callback: () => void): Cancel {
    return engine.clock.set(this, callback, seconds, { times: 1 });
  }

  /**
   * Calls `callback` every `seconds`; 0 is once a tick. The timer ends with the component and stands still in a pause.
   * A function that is already pending keeps its time and is not set twice.
   *
   * @returns A function that cancels the timer.
   * @example
   * const stop = this.every(2, () => bird.run(hopBy({}, 0.3, { height: 40 })));
   */
  every(seconds: number, callback: () => void, options?: RepeatOptions): Cancel {
    return engine.clock.set(this, callback, seconds, options);
  }

  /** Cancels the timer that `after` or `every` set with this same function. */
  cancel(callback: () => void): void {
    engine.clock.cancel(this, callback);
  }

  /** Wraps a callback that may come late, such as a loader's, so that it does nothing once the component is gone. */
  guard<A extends readonly unknown[]>(callback: (...args: A) => void): (...args: A) => void {
    return (...args) => {
      if (this.alive) attempt(`A late callback of ${this.kind}`, () => callback(...args));
    };
  }

  /** Returns the address of the picture with this key in the component's scene. Default: the key is the address. */
  addressOf(key: string): string | undefined {
    return key;
  }

  /** Called with the scene's pictures once all parts are built. Default: shows each picture's first look at once. */
  partsMade(pictures: readonly ScenePicture[]): void {
    for (const picture of pictures) picture.showLook();
  }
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
