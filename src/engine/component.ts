import type { Cancel, RepeatOptions } from './clock';
import { engine } from './engine';
import { attempt } from './log';
import type { Node } from './node';
import type { Constructor, PartsOf, Scene, SceneFor, SceneParts } from './parts';
import type { ScenePicture } from './picture';

/** What a node does. The hooks are called in this order; a component lives as long as its node. */
export abstract class Component {
  /** Its parts and the fields given with `attach` are there before `onLoad`. */
  declare readonly node: Node;
  /** The name under which its module exports it; class names do not survive bundling. */
  declare readonly kind: string;
  /** What lies in its node when it is made. */
  static readonly scene?: Scene;
  /**
   * The names of the optional and abstract methods. They don't exist at run time until a subclass defines them, yet no
   * part may take their names. A class that declares more of them extends this list.
   */
  static readonly hooks: readonly string[] = ['onLoad', 'onEnable', 'start', 'update', 'onDisable', 'onDestroy'];

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(seconds: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  /** This class for one scene: the scene's parts become properties, under their own names. */
  static on<T, P extends SceneParts>(this: Constructor<T>, scene: SceneFor<T, P>): Constructor<T & PartsOf<P>> {
    abstract class WithParts extends (this as unknown as new () => Component) {
      static readonly scene = scene as Scene;
    }
    return WithParts as unknown as Constructor<T & PartsOf<P>>;
  }

  get alive(): boolean {
    return this.node.alive;
  }

  /** Once, so many seconds from now; 0 is the next tick. */
  after(seconds: number, act: () => void): Cancel {
    return engine.clock.set(this, act, seconds, { times: 1 });
  }
  every(seconds: number, act: () => void, options?: RepeatOptions): Cancel {
    return engine.clock.set(this, act, seconds, options);
  }
  cancel(act: () => void): void {
    engine.clock.cancel(this, act);
  }

  /** For answers that may come late: does nothing once this is gone. */
  guard<A extends readonly unknown[]>(act: (...answers: A) => void): (...answers: A) => void {
    return (...answers) => {
      if (this.alive) attempt(`A late answer to ${this.kind}`, () => act(...answers));
    };
  }

  /** Where a picture of this component's scene is found. */
  addressOf(look: string): string | undefined {
    return look;
  }
  /** Its scene has been built; whoever waits for all pictures shows them later. */
  partsMade(pictures: readonly ScenePicture[]): void {
    for (const picture of pictures) picture.showLook();
  }
}
