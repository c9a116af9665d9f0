import type { Owner } from './events';
import { attempt } from './log';

/** Takes a timer back. */
export type Cancel = () => void;

export interface RepeatOptions {
  /** Seconds until the first run; otherwise as long as between two runs. */
  readonly first?: number;
  /** How many runs; otherwise no end. */
  readonly times?: number;
}

interface Timer {
  readonly owner: Owner;
  readonly act: () => void;
  /** When it runs first. */
  readonly from: number;
  readonly every: number;
  /** The tick in which it was set. */
  readonly createdTick: number;
  readonly times: number;
  runs: number;
  off: boolean;
}

/** Forgives what adding sixtieths loses. */
const TINY = 1e-6;

/** The timers of components, or those that outlive scenes. Time passes tick by tick. */
export class Clock {
  now = 0;
  #tick = 0;
  #timers: Timer[] = [];

  /** Sets a timer, unless its owner has the same function pending: that one keeps its time. */
  set(
    owner: Owner,
    act: () => void,
    seconds: number,
    { first = seconds, times = Infinity }: RepeatOptions = {},
  ): Cancel {
    const pending = this.#timers.find((timer) => timer.owner === owner && timer.act === act && !timer.off);
    if (pending) return () => this.#end(pending);
    const timer: Timer = {
      owner,
      act,
      from: this.now + Math.max(0, first),
      every: Math.max(0, seconds),
      createdTick: this.#tick,
      times,
      runs: 0,
      off: false,
    };
    this.#timers.push(timer);
    return () => this.#end(timer);
  }

  cancel(owner: Owner, act: () => void): void {
    for (const timer of this.#timers) if (timer.owner === owner && timer.act === act) timer.off = true;
  }

  /** Begins a tick. What is set from here on is first looked at in the next one. */
  begin(seconds: number): void {
    this.now += seconds;
    this.#tick += 1;
  }
  /** Runs what has come due, in the order in which it was set. */
  run(): void {
    for (const timer of [...this.#timers]) {
      if (timer.createdTick < this.#tick) this.#run(timer);
    }
    this.#timers = this.#timers.filter(({ off, owner }) => !off && owner.alive);
  }

  clear(): void {
    for (const timer of this.#timers) timer.off = true;
    this.#timers = [];
  }

  #run(timer: Timer): void {
    while (!timer.off && timer.owner.alive && timer.from + timer.runs * timer.every <= this.now + TINY) {
      timer.runs += 1;
      // Off before its last run, so that the function can set itself again.
      if (timer.runs >= timer.times) timer.off = true;
      attempt(`A timer of ${timer.owner.kind}`, timer.act);
      if (timer.every === 0) return;
    }
  }

  #end(timer: Timer): void {
    timer.off = true;
  }
}
