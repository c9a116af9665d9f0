/** Loads scenes and prefabs (dialogs and the like) by name from lazily imported bundles, and changes the scene. */
import type { Component } from './component';
import { engine } from './engine';
import { gameEvents } from './events';
import { attempt, log } from './log';
import { Node } from './node';

export {
  fileOfPicture,
  forgetPicture,
  hasPicture,
  isDecoded,
  loadPicture,
  registerPictureSizes,
  sizeOfPicture,
} from './files';

/**
 * Imports a module: `() => import('./file')`. The module exports a component under the last word of its path, so that
 * of `common/Toast/Toast` exports `Toast`.
 */
export type Lazy = () => Promise<object>;

/** A set of scenes and prefabs that become known together. The code of each is still loaded on its own. */
export interface Bundle {
  /** The scenes by name. Each module exports the scene's component under that name. */
  readonly scenes?: Readonly<Record<string, Lazy>>;
  /** The prefabs by path, such as `levels/LevelTips`. */
  readonly prefabs?: Readonly<Record<string, Lazy>>;
  /** Called once, when the bundle has loaded. */
  readonly opened?: () => void;
}

/**
 * The component of each prefab, by path: `LevelTips` for `levels/LevelTips`. Each list of prefabs adds its own, so that
 * they are known here without an import.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the lists fill it
export interface Prefabs {}
/** The path of a prefab that the game has. */
export type PrefabPath = keyof Prefabs;
/** What a list of prefabs adds to `Prefabs`. */
export type ComponentsOf<List extends Readonly<Record<string, Lazy>>> = {
  readonly [Path in keyof List]: Awaited<ReturnType<List[Path]>> extends Record<LastWord<Path>, new () => infer C>
    ? C
    : never;
};
type LastWord<Path> = Path extends `${string}/${infer Rest}` ? LastWord<Rest> : Path & string;

/** The node of a prefab. Its first component is the prefab's own. */
export interface PrefabNode<Path extends PrefabPath> extends Node {
  readonly components: readonly [Prefabs[Path], ...Component[]];
}

type ComponentClass = (new () => Component) & Pick<typeof Component, 'beforeBuild'>;

/** Seconds after which the code of a scene or a prefab counts as failed. */
const MODULE_TIMEOUT = 10;
/** The same for a bundle, which is far larger. */
const BUNDLE_TIMEOUT = 15;

/** The bundles that the game can load, and the code that it has loaded. There is one for each start of the game. */
export class Library {
  readonly #bundles = new Map<string, () => Promise<Bundle>>();
  readonly #open = new Map<string, Bundle>();
  readonly #classes = new Map<string, ComponentClass>();
  readonly #answered = new Set<string>();
  /** The name of the running scene. */
  scene = '';
  /** The change of scene that is under way. A later one takes its place; without one, the scene stays. */
  change: { readonly scene: string } | undefined;
  /** The callbacks of `beforeNextScene` that have not run yet. */
  leaveCallbacks: (() => void)[] = [];
  /** How many bundles, scenes and prefabs are being loaded. */
  loading = 0;

  /** Makes bundles known by name, without loading them. */
  offer(bundles: Readonly<Record<string, () => Promise<Bundle>>>): void {
    for (const [name, load] of Object.entries(bundles)) this.#bundles.set(name, load);
  }
  /**
   * Loads a bundle unless it is loaded. Rejects if it is unknown or fails to load, or takes longer than `timeout`
   * seconds. Default: no limit.
   */
  async openBundle(name: string, timeout?: number): Promise<void> {
    if (this.#open.has(name)) return;
    const load = this.#bundles.get(name);
    if (!load) throw new Error(`There is no bundle "${name}"`);
    const bundle: Bundle = await importModule(load, timeout);
    if (this.#open.has(name)) return;
    this.#open.set(name, bundle);
    bundle.opened?.();
  }
  /** Loads the module of a scene or a prefab. Rejects if no loaded bundle has it, or if it fails or times out. */
  async fetch(group: 'scenes' | 'prefabs', path: string): Promise<void> {
    if (this.#classes.has(path)) return;
    for (const bundle of this.#open.values()) {
      const load = bundle[group]?.[path];
      if (!load) continue;
      const name = lastWord(path);
      const module = await importModule(load, MODULE_TIMEOUT);
      const exported = (module as Record<string, unknown>)[name];
      if (typeof exported !== 'function') throw new Error(`The module of "${path}" exports no "${name}"`);
      this.#classes.set(path, exported as ComponentClass);
      return;
    }
    throw new Error(`No loaded bundle holds "${path}"`);
  }
  /** The component class of a scene or a prefab, once `fetch` has loaded it. */
  classOf(path: string): ComponentClass | undefined {
    return this.#classes.get(path);
  }
  /** Forgets the code of a prefab, so that it is loaded again when it is next asked for. */
  release(path: string): void {
    this.#classes.delete(path);
    this.#answered.delete(prefabKey(path));
  }
  /** The names of all bundles, loaded or not. */
  get bundles(): readonly string[] {
    return [...this.#bundles.keys()];
  }
  /** Whether a loaded bundle has this scene. */
  hasScene(scene: string): boolean {
    return [...this.#open.values()].some(({ scenes = {} }) => Object.hasOwn(scenes, scene));
  }
  /** The paths of all prefabs in the loaded bundles. */
  get prefabs(): readonly string[] {
    return [...this.#open.values()].flatMap(({ prefabs = {} }) => Object.keys(prefabs));
  }

  /**
   * Runs `load`, unless the thing is `loaded`, and calls `done` with whether it worked. Until `key` has succeeded once,
   * `done` is called in a later tick; from then on it is called at once.
   */
  request(key: string, loaded: boolean, load: () => Promise<void>, done: (ok: boolean) => void): void {
    const { line } = engine;
    const { kind } = line;
    const answer = (ok: boolean) => {
      if (ok) this.#answered.add(key);
      attempt(`The answer for ${key}`, () => line.ahead(kind, () => done(ok)));
    };
    if (this.#answered.has(key)) answer(true);
    else if (loaded) engine.later(0, () => answer(true));
    else {
      const askingEngine = engine;
      line.send((ended) => {
        this.loading += 1;
        const settle = (ok: boolean) => {
          this.loading -= 1;
          // A test may have started a new game meanwhile.
          if (askingEngine !== engine) return;
          engine.later(0, () => {
            answer(ok);
            ended(ok);
          });
        };
        load().then(
          () => settle(true),
          (error) => {
            log.error(`Loading ${key} failed:`, error);
            settle(false);
          },
        );
      });
    }
  }
  /** Whether a bundle is loaded. */
  isOpen(name: string): boolean {
    return this.#open.has(name);
  }
}

/**
 * Imports code that is neither a scene nor a prefab: `importModule(() => import('./file'))`. Rejects if that fails, or
 * takes longer than `timeout` seconds. Default: no limit.
 */
export const importModule = <Module extends object>(load: () => Promise<Module>, timeout?: number): Promise<Module> =>
  (engine.platform.importModule?.(load, timeout) as Promise<Module> | undefined) ?? load();

/** The library of the running game, made by `startLibrary`. */
export let library: Library;
/** Replaces `library` by an empty one, and returns it. */
export function startLibrary(): Library {
  library = new Library();
  return library;
}

/** Loads a bundle that `library.offer` has made known. `done` receives whether it worked within 15 s. */
export function loadBundle(bundle: string, done: (ok: boolean) => void = () => {}): void {
  library.request(`bundle "${bundle}"`, library.isOpen(bundle), () => library.openBundle(bundle, BUNDLE_TIMEOUT), done);
}

const lastWord = (path: string): string => path.split('/').at(-1) as string;
const prefabKey = (path: string): string => `prefab "${path}"`;

/**
 * Loads a prefab and gives `done` a new node tree of it, not yet in the scene, or undefined if that fails. Code that
 * doesn't load is also announced on `gameEvents`, as `'missing'`.
 */
export function loadPrefab<Path extends PrefabPath>(path: Path, done: (root?: PrefabNode<Path>) => void): void {
  const load = () => library.fetch('prefabs', path);
  library.request(prefabKey(path), library.classOf(path) !== undefined, load, (ok) => {
    if (!ok) gameEvents.send('missing', path);
    done(ok ? attempt(`Building prefab "${path}"`, () => make(path) as PrefabNode<Path>) : undefined);
  });
}

/** Returns the component of a prefab that lies directly in `parent`. Default: in the running scene's root. */
export const findPrefab = <Path extends PrefabPath>(path: Path, parent = engine.root): Prefabs[Path] | undefined =>
  parent?.child(lastWord(path))?.components[0] as Prefabs[Path] | undefined;

/** Loads a scene's code without opening the scene. `done` receives whether it worked. */
export function preloadScene(scene: string, done: (ok: boolean) => void = () => {}): void {
  library.request(`scene "${scene}"`, library.classOf(scene) !== undefined, () => library.fetch('scenes', scene), done);
}

/**
 * Loads a scene and changes to it at the end of a tick. `done` receives whether it worked. A call for another scene
 * takes the place of a change that is still under way, whose `done` is then never called. One for the same scene is
 * ignored. Code that doesn't load is also announced on `gameEvents`, as `'missing'`.
 */
export function openScene(scene: string, done: (ok: boolean) => void = () => {}): void {
  if (library.change?.scene === scene) return;
  const change = { scene };
  library.change = change;
  const { line } = engine;
  line.open(change);
  preloadScene(scene, (ok) => {
    if (library.change !== change) return;
    if (!ok) {
      library.change = undefined;
      line.opened(change);
      gameEvents.send('missing', scene);
      done(false);
      return;
    }
    engine.atTickEnd(() => {
      if (library.change !== change) return;
      const leaving = library.leaveCallbacks;
      library.leaveCallbacks = [];
      for (const callback of leaving) attempt('Leaving a scene', callback);
      library.change = undefined;
      library.scene = scene;
      attempt(`Preparing scene "${scene}"`, () => library.classOf(scene)?.beforeBuild?.());
      const root = attempt(`Building scene "${scene}"`, () =>
        engine.swap(() => {
          const { width, height } = engine.stage;
          return make(scene, { name: 'Canvas', width, height, x: width / 2, y: height / 2 });
        }),
      );
      // By now the scene has asked for its pictures.
      line.opened(change);
      done(root !== undefined);
    });
  });
}
/** Calls `callback` once, just before the running scene is left or replayed. */
export function beforeNextScene(callback: () => void): void {
  library.leaveCallbacks.push(callback);
}
/** The name of the running scene, such as `StartScene` or `LevelKa9_3`. */
export const sceneName = (): string => library.scene;

function make(path: string, fields: Partial<Node> = {}): Node {
  const Class = library.classOf(path) as ComponentClass;
  const kind = lastWord(path);
  const root = Object.assign(new Node(), { name: kind }, fields);
  root.attach(Class, { kind });
  return root;
}
