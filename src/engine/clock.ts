/** Timers that count game time, tick by tick. */
import type { Owner } from './events';
import { attempt } from './log';

/** Cancels a timer; calling it again does nothing. */
export type Cancel = () => void;

/** When a repeating timer starts and ends. */
export interface RepeatOptions {
  /** Seconds until the first call. Default: the interval. */
  readonly first?: number;
  /** How often the callback is called. Default: without end. */
  readonly times?: number;
}

interface Timer {
  readonly owner: Owner;
  readonly callback: () => void;
  /** The clock's time at which the first call is due, in seconds. */
  readonly firstAt: number;
  /** The interval in seconds; 0 is once a tick. */
  readonly every: number;
  /** The tick in which it was set. */
  readonly createdTick: number;
  readonly times: number;
  runs: number;
  cancelled: boolean;
}

/** Allows for the rounding error of adding up sixtieths of a second. */
const EPSILON = 1e-6;

/** A set of timers. The engine has one for components and one for timers that outlive scenes. */
export class Clock {
  /** Seconds that have passed on this clock. */
  now = 0;
  #tick = 0;
  #timers: Timer[] = [];

  /**
   * Calls `callback` every `seconds` while `owner` is alive. If the owner already has a timer with this same function,
   * that timer keeps its time and no second one is set.
   */
  set(
    owner: Owner,
    callback: () => void,
    seconds: number,
    { first = seconds, times = Infinity }: RepeatOptions = {},
  ): Cancel {
    const pending = this.#timers.find(
      (timer) => timer.owner === owner && timer.callback === callback && !timer.cancelled,
    );
    if (pending) return () => this.#end(pending);
    const timer: Timer = {
      owner,
      callback,
      firstAt: this.now + Math.max(0, first),
      every: Math.max(0, seconds),
      createdTick: this.#tick,
      times,
      runs: 0,
      cancelled: false,
    };
    this.#timers.push(timer);
    return () => this.#end(timer);
  }

  /** Cancels the owner's timer with this callback, if there is one. */
  cancel(owner: Owner, callback: () => void): void {
    for (const timer of this.#timers) if (timer.owner === owner && timer.callback === callback) timer.cancelled = true;
  }

  /** Begins a tick of so many seconds. A timer that is set from now on runs in the next tick at the earliest. */
  begin(seconds: number): void {
    this.now += seconds;
    this.#tick += 1;
  }

  /** Calls the timers that are due, in the order in which they were set. */
  run(): void {
    for (const timer of [...this.#timers]) {
      if (timer.createdTick < this.#tick) this.#run(timer);
    }
    this.#timers = this.#timers.filter(({ cancelled, owner }) => !cancelled && owner.alive);
  }

  /** Cancels all timers. */
  clear(): void {
    for (const timer of this.#timers) timer.cancelled = true;
    this.#timers = [];
  }

  #run(timer: Timer): void {
    while (!timer.cancelled && timer.owner.alive && timer.firstAt + timer.runs * timer.every <= this.now + EPSILON) {
      timer.runs += 1;
      // Marked before its last run, so that the callback can set itself again.
      if (timer.runs >= timer.times) timer.cancelled = true;
      attempt(`A timer of ${timer.owner.kind}`, timer.callback);
      if (timer.every === 0) return;
    }
  }

  #end(timer: Timer): void {
    timer.cancelled = true;
  }
}
