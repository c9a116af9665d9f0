/** The running game: its scene, its time and its fingers. The platform drives it by calling `tick`. */
import { Clock } from './clock';
import { deviceEvents, gameEvents } from './events';
import { Fingers } from './fingers';
import type { Size } from './geometry';
import { Line } from './line';
import { attempt, logTo } from './log';
import { type Attachable, type Node, type NodeEngine, setNodeEngine } from './node';
import type { Platform } from './platform';
import { type Action, Run } from './runs';

/** The length of one tick of game time, in seconds. */
export const TICK = 1 / 60;

/** The height of the stage in design units, the same in every window. */
export const HEIGHT = 1136;

/** The width of the stage in the narrowest window, in design units. Whatever a player needs must fit in it. */
export const NARROWEST = 524;

/** The width of the stage in the widest window, in design units. */
export const WIDEST = 852;

/** The size of the stage, the visible area of the game, in design units. */
export interface StageSize extends Size {
  /** The width that scenes are drawn for, however much of it the window shows: `WIDEST`. */
  readonly designWidth: number;
}

/** Something that the engine advances with each tick until it is over, such as a flip-book. */
interface Advancing {
  readonly over: boolean;
  advance(seconds: number): void;
}

/** Owns the timers that outlive scenes. */
const gameOwner = { alive: true, kind: 'the game' };

/** Holds the running scene and advances it tick by tick. The one instance is `engine`. */
export class Engine implements NodeEngine {
  /** The root node of the running scene; `undefined` before the first scene and while one is being built. */
  root: Node | undefined;
  /** Stops components' timers, `update`, runs and flip-books. Touches and `later` go on. A new scene resets it. */
  paused = false;
  /** The stage as it was when the running scene was built, in design units. Resizing the window doesn't change it. */
  stage: StageSize = { width: NARROWEST, height: HEIGHT, designWidth: WIDEST };

  /** How many ticks this game has run. */
  ticks = 0;
  /** The timers of components; `Component.after` and `Component.every` set them. */
  readonly clock = new Clock();
  /** The fingers that are down. The platform reports presses, moves and lifts to it. */
  readonly fingers = new Fingers(() => this.root);
  /** Set by the platform, and called at the start of each tick to deliver the finger moves since the last one. */
  input: () => void = () => {};

  /** The requests for files, and their order. */
  readonly line = new Line();
  /** The addresses of the pictures whose files have arrived. */
  readonly files = new Set<string>();
  /** The addresses of the pictures that the running scene has asked for. Their files stay until the next scene. */
  readonly neededFiles = new Set<string>();
  /** The values that the platform's storage refused, by key. They last until the page closes. */
  readonly unsaved = new Map<string, string>();
  /** Whether the platform's storage has thrown in this run; only the first failure is logged. */
  storageFailed = false;

  readonly #later = new Clock();
  #runs: Run[] = [];
  #flips: Advancing[] = [];
  #starting: Attachable[] = [];
  #updated: Attachable[] = [];
  #destroyed: Node[] = [];
  #atTickEnd: (() => void) | undefined;

  constructor(readonly platform: Platform) {}

  /** Returns a random number from 0 up to, not including, 1. Use it instead of `Math.random`: tests can seed it. */
  random(): number {
    return this.platform.random();
  }

  /** Returns the current date and time. Use it instead of `new Date()`: tests can set it. */
  date(): Date {
    return this.platform.date();
  }

  /**
   * Calls `callback` once, `seconds` from now, even in a pause or another scene. Returns a function that cancels it.
   */
  later(seconds: number, callback: () => void): () => void {
    return this.#later.set(gameOwner, callback, seconds, { times: 1 });
  }

  /**
   * Advances the game by `TICK`. In order: finger moves, `start` hooks, timers, `update` hooks, runs, flip-books, the
   * removal of destroyed nodes, and the `atTickEnd` callback.
   */
  tick(): void {
    this.ticks += 1;
    this.#later.begin(TICK);
    if (!this.paused) this.clock.begin(TICK);
    attempt('The moves of fingers', this.input);
    this.#startComponents();
    this.line.pass(TICK);
    this.#later.run();
    if (!this.paused) {
      this.clock.run();
      for (const component of this.#updated) {
        if (component.node.inPlay) attempt(`update of ${component.kind}`, () => component.update?.(TICK));
      }
      this.#advanceRunsAndFlips();
    }
    this.#finishDestroyed();
    const callback = this.#atTickEnd;
    this.#atTickEnd = undefined;
    if (callback) attempt('The callback at the end of a tick', callback);
  }

  /** Has the component's `start` called in the next tick in which it is in play. Called by `Node`. */
  queueStart(component: Attachable): void {
    this.#starting.push(component);
  }

  /** Has a destroyed node taken out of the tree at the end of the tick. Called by `Node.destroy`. */
  queueDestroy(node: Node): void {
    this.#destroyed.push(node);
  }

  /** Starts a run, which first advances in the next tick. Game code calls `Node.run`. */
  run(node: Node, action: Action, tag?: string): Run {
    const run = new Run(node, tag, this.ticks, action);
    this.#runs.push(run);
    return run;
  }

  /** Returns the node's runs that are not over. */
  runsOf(node: Node): readonly Run[] {
    return this.#runs.filter((run) => run.node === node && !run.over);
  }

  /** Advances a flip-book with each tick until it is over. Game code calls `Picture.flip`. */
  addFlip(flip: Advancing): void {
    this.#flips.push(flip);
  }

  /** Calls `callback` at the end of this tick. Only one can wait: a later one in the same tick takes its place. */
  atTickEnd(callback: () => void): void {
    this.#atTickEnd = callback;
  }

  /**
   * Replaces the running scene by the root that `make` returns. The old scene is destroyed with its timers, runs and
   * fingers, and `stage` is measured anew before `make` is called. Game code calls `openScene`.
   */
  swap(make: () => Node): Node {
    this.root?.destroy();
    this.#finishDestroyed();
    this.fingers.forget();
    this.clock.clear();
    this.#runs = [];
    this.#flips = [];
    this.#starting = [];
    this.#updated = [];
    this.paused = false;
    this.neededFiles.clear();
    this.root = undefined;
    this.stage = { ...this.stage, width: Math.round(this.platform.stageWidth()) };
    const root = make();
    this.root = root;
    root.enterPlay();
    return root;
  }

  #startComponents(): void {
    const waiting = this.#starting;
    this.#starting = [];
    for (const component of waiting) {
      if (!component.alive) continue;
      if (!component.node.inPlay) {
        this.#starting.push(component);
        continue;
      }
      if (component.update) this.#updated.push(component);
      attempt(`start of ${component.kind}`, () => component.start?.());
    }
  }
  #advanceRunsAndFlips(): void {
    for (const run of [...this.#runs]) {
      if (run.over || run.createdTick >= this.ticks) continue;
      const succeeded = attempt(`A run of "${run.node.name}"`, () => {
        run.advance(TICK);
        return true;
      });
      // The error would come again with every tick.
      if (!succeeded) run.stop();
    }
    this.#runs = this.#runs.filter(({ over }) => !over);
    for (const flip of [...this.#flips]) attempt('A flip-book', () => flip.advance(TICK));
    this.#flips = this.#flips.filter(({ over }) => !over);
  }
  #finishDestroyed(): void {
    while (this.#destroyed.length > 0) {
      const destroyed = this.#destroyed;
      this.#destroyed = [];
      for (const node of destroyed) node.finishDestroy();
    }
    this.#updated = this.#updated.filter(({ alive }) => alive);
  }
}

/** The running engine. `startEngine` creates it; there is one at a time. */
export let engine: Engine;

/** Creates a fresh `engine` on this platform, and removes all listeners of `gameEvents` and `deviceEvents`. */
export function startEngine(platform: Platform): Engine {
  logTo(platform.log);
  gameEvents.clear();
  deviceEvents.clear();
  engine = new Engine(platform);
  setNodeEngine(engine);
  return engine;
}
