/** The running game: its scene, its time, its fingers. */
import { Clock } from './clock';
import type { Component } from './component';
import { deviceEvents, gameEvents } from './events';
import { Fingers } from './fingers';
import type { Size } from './geometry';
import { attempt, logTo } from './log';
import type { Node } from './node';
import type { Flip } from './picture';
import type { Platform } from './platform';
import { type Action, Run } from './runs';

export const TICK = 1 / 60;

/** The stage in design units: always as high, and as wide as the window allows between these two. */
export const HEIGHT = 1136;
export const NARROWEST = 524;
export const WIDEST = 852;

export interface StageSize extends Size {
  /** The width of the whole scene, whatever the window shows of it. */
  readonly designWidth: number;
}

const forever = { alive: true, kind: 'the game' };

export class Engine {
  root: Node | undefined;
  paused = false;
  /** The stage as the running scene was built for it: levels place things by its width. */
  stage: StageSize = { width: NARROWEST, height: HEIGHT, designWidth: WIDEST };

  readonly clock = new Clock();
  readonly fingers = new Fingers(() => this.root);
  /** Delivers the moves of fingers that have come since the last tick. */
  input: () => void = () => {};

  /** The addresses of the pictures whose files have arrived. */
  readonly files = new Set<string>();
  /** The stored values that the platform did not take; they live as long as the page. */
  readonly unsaved = new Map<string, string>();
  storageFailed = false;

  readonly #later = new Clock();
  #ticks = 0;
  #runs: Run[] = [];
  #flips: Flip[] = [];
  #starting: Component[] = [];
  #updated: Component[] = [];
  #destroyed: Node[] = [];
  #next: (() => void) | undefined;

  constructor(readonly platform: Platform) {}

  random(): number {
    return this.platform.random();
  }
  date(): Date {
    return this.platform.date();
  }

  /** Outlives scenes and runs on in a pause. */
  later(seconds: number, act: () => void): () => void {
    return this.#later.set(forever, act, seconds, { times: 1 });
  }

  /** A sixtieth of a second of the game. */
  tick(): void {
    this.#ticks += 1;
    this.#later.begin(TICK);
    if (!this.paused) this.clock.begin(TICK);
    attempt('The moves of fingers', this.input);
    this.#start();
    this.#later.run();
    if (!this.paused) {
      this.clock.run();
      for (const component of this.#updated) {
        if (component.node.inPlay) attempt(`update of ${component.kind}`, () => component.update?.(TICK));
      }
      this.#step();
    }
    this.#finishDestroyed();
    const next = this.#next;
    this.#next = undefined;
    if (next) attempt('What waited for the end of a tick', next);
  }

  // --- what the tree tells

  /** Its `start` comes with the next tick at which it is in play. */
  queueStart(component: Component): void {
    this.#starting.push(component);
  }
  queueDestroy(node: Node): void {
    this.#destroyed.push(node);
  }
  run(node: Node, action: Action, tag?: string): Run {
    const run = new Run(node, tag, this.#ticks, action);
    this.#runs.push(run);
    return run;
  }
  runsOf(node: Node): readonly Run[] {
    return this.#runs.filter((run) => run.node === node && !run.over);
  }
  flip(flip: Flip): void {
    this.#flips.push(flip);
  }

  // --- scenes

  /** Done at the end of this tick; the first to ask wins. */
  atTickEnd(act: () => void): void {
    this.#next ??= act;
  }
  /** The old scene goes with all that it had running; the new one is built for the window as it is now. */
  swap(make: () => Node): Node {
    const old = this.root;
    old?.destroy();
    this.#finishDestroyed();
    this.fingers.forget();
    this.clock.clear();
    this.#runs = [];
    this.#flips = [];
    this.#starting = [];
    this.#updated = [];
    this.paused = false;
    this.root = undefined;
    this.stage = { ...this.stage, width: Math.round(this.platform.stageWidth()) };
    const root = make();
    this.root = root;
    root.enterPlay();
    return root;
  }

  #start(): void {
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
  #step(): void {
    for (const run of [...this.#runs]) {
      if (run.over || run.createdTick >= this.#ticks) continue;
      const fine = attempt(`A run of "${run.node.name}"`, () => {
        run.pass(TICK);
        return true;
      });
      // The error would come again with every tick.
      if (!fine) run.stop();
    }
    this.#runs = this.#runs.filter(({ over }) => !over);
    for (const flip of [...this.#flips]) attempt('A flip-book', () => flip.pass(TICK));
    this.#flips = this.#flips.filter(({ over }) => !over);
  }
  #finishDestroyed(): void {
    while (this.#destroyed.length > 0) {
      const destroyed = this.#destroyed;
      this.#destroyed = [];
      for (const node of destroyed) node.finish();
    }
    this.#updated = this.#updated.filter(({ alive }) => alive);
  }
}

/** Made by `startEngine`; there is one at a time. */
export let engine: Engine;

export function startEngine(platform: Platform): Engine {
  logTo(platform.log);
  gameEvents.clear();
  deviceEvents.clear();
  engine = new Engine(platform);
  return engine;
}
