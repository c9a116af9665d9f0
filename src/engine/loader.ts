/** Scenes and dialogs by name, from lazily loaded bundles. */
import type { Component } from './component';
import { engine } from './engine';
import { attempt, log } from './log';
import { Node } from './node';

export { hasPicture, loadPicture, registerPictureSizes, sizeOfPicture } from './files';

/** A module that exports a component under the last word of its path: `common/Toast/Toast` exports `Toast`. */
export type Lazy = () => Promise<object>;

export interface Bundle {
  /** By scene name; the scene's component is exported under that name. */
  readonly scenes?: Readonly<Record<string, Lazy>>;
  /** By path. */
  readonly prefabs?: Readonly<Record<string, Lazy>>;
  /** What the game takes over once the bundle is there. */
  readonly opened?: () => void;
}
type Kind = new () => Component;

/** Seconds after which the code of a scene or a prefab counts as failed. Bundles are far larger and have no limit. */
const MODULE_TIMEOUT = 10;

/** What the game can load, and what is here. One for each start of the game. */
export class Library {
  readonly #bundles = new Map<string, () => Promise<Bundle>>();
  readonly #open = new Map<string, Bundle>();
  readonly #kinds = new Map<string, Kind>();
  readonly #answered = new Set<string>();
  /** The scene on the screen, whether another is on its way, and who is to be told then. */
  scene = '';
  swapping = false;
  leaveCallbacks: (() => void)[] = [];
  /** How many things are on their way. */
  loading = 0;

  /** Makes a bundle known; it is loaded when it is asked for. */
  offer(bundles: Readonly<Record<string, () => Promise<Bundle>>>): void {
    for (const [name, load] of Object.entries(bundles)) this.#bundles.set(name, load);
  }
  async openBundle(name: string): Promise<void> {
    if (this.#open.has(name)) return;
    const load = this.#bundles.get(name);
    if (!load) throw new Error(`There is no bundle "${name}"`);
    const bundle: Bundle = await importModule(load);
    if (this.#open.has(name)) return;
    this.#open.set(name, bundle);
    bundle.opened?.();
  }
  /** Loads the module behind a scene or a prefab. */
  async fetch(what: 'scenes' | 'prefabs', path: string): Promise<void> {
    if (this.#kinds.has(path)) return;
    for (const bundle of this.#open.values()) {
      const load = bundle[what]?.[path];
      if (!load) continue;
      const name = path.split('/').at(-1) as string;
      const kind = ((await importModule(load, MODULE_TIMEOUT)) as Record<string, unknown>)[name];
      if (typeof kind !== 'function') throw new Error(`The module of "${path}" exports no "${name}"`);
      this.#kinds.set(path, kind as Kind);
      return;
    }
    throw new Error(`No loaded bundle holds "${path}"`);
  }
  kindOf(path: string): Kind | undefined {
    return this.#kinds.get(path);
  }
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

  /** What is asked for first answers in a later tick; from then on it answers at once. */
  ask(key: string, here: boolean, load: () => Promise<void>, done: (ok: boolean) => void): void {
    const answer = (ok: boolean) => {
      if (ok) this.#answered.add(key);
      attempt(`The answer for ${key}`, () => done(ok));
    };
    if (this.#answered.has(key)) answer(true);
    else if (here) engine.later(0, () => answer(true));
    else {
      const asked = engine;
      this.loading += 1;
      const tell = (ok: boolean) => {
        this.loading -= 1;
        if (asked === engine) engine.later(0, () => answer(ok));
      };
      load().then(
        () => tell(true),
        (error) => {
          log.error(`Loading ${key} failed:`, error);
          tell(false);
        },
      );
    }
  }
  isOpen(name: string): boolean {
    return this.#open.has(name);
  }
}

const importModule = (load: Lazy, timeout?: number): Promise<object> =>
  engine.platform.importModule?.(load, timeout) ?? load();

export let library: Library;
export function startLibrary(): Library {
  library = new Library();
  return library;
}

export function loadBundle(bundle: string, done: (ok: boolean) => void = () => {}): void {
  library.ask(`bundle "${bundle}"`, library.isOpen(bundle), () => library.openBundle(bundle), done);
}

/** A fresh tree for each call, not yet in the scene; nothing when it can't be had. */
export function loadPrefab(path: string, done: (root?: Node) => void): void {
  const load = () => library.fetch('prefabs', path);
  library.ask(`prefab "${path}"`, library.kindOf(path) !== undefined, load, (ok) =>
    done(ok ? attempt(`Building prefab "${path}"`, () => make(path)) : undefined),
  );
}

export function preloadScene(scene: string, done: (ok: boolean) => void = () => {}): void {
  library.ask(`scene "${scene}"`, library.kindOf(scene) !== undefined, () => library.fetch('scenes', scene), done);
}

/** Changes scene at the end of a tick. While one change is under way, others are ignored. */
export function openScene(scene: string, done: (ok: boolean) => void = () => {}): void {
  if (library.swapping) return;
  library.swapping = true;
  preloadScene(scene, (ok) => {
    if (!ok) {
      library.swapping = false;
      done(false);
      return;
    }
    engine.atTickEnd(() => {
      const leaving = library.leaveCallbacks;
      library.leaveCallbacks = [];
      for (const act of leaving) attempt('Leaving a scene', act);
      library.swapping = false;
      library.scene = scene;
      const root = attempt(`Building scene "${scene}"`, () =>
        engine.swap(() => {
          const { width, height } = engine.stage;
          return make(scene, { name: 'Canvas', width, height, x: width / 2, y: height / 2 });
        }),
      );
      done(root !== undefined);
    });
  });
}
/** Called once, when the scene is left, on a replay too. */
export function beforeNextScene(act: () => void): void {
  library.leaveCallbacks.push(act);
}
export const sceneName = (): string => library.scene;

function make(path: string, fields: Partial<Node> = {}): Node {
  const Kind = library.kindOf(path) as Kind;
  const kind = path.split('/').at(-1) as string;
  const root = Object.assign(new Node(), { name: kind }, fields);
  root.attach(Kind, { kind });
  return root;
}
