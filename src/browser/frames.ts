/** Turns the display's frames into the game's ticks, which last 1/60 s on every display. */

/** The length of a tick in milliseconds. */
export const TICK_MS = 1000 / 60;
/** The most ticks in one frame. The time of a longer halt is dropped, not caught up with. */
const MAX_TICKS = 6;

/** Counts how many ticks are due with each frame. */
export class TickCounter {
  #remainder = 0;

  /** The number of ticks to run now, `elapsed` milliseconds after the last frame. */
  ticks(elapsed: number): number {
    // The frames of a 60 Hz display jitter. Counted exactly, some would get no tick and others two.
    if (Math.abs(elapsed - TICK_MS) <= 1) return 1;
    this.#remainder += elapsed;
    const due = Math.floor(this.#remainder / TICK_MS);
    this.#remainder = due > MAX_TICKS ? 0 : this.#remainder - due * TICK_MS;
    return Math.min(due, MAX_TICKS);
  }
}

/** Calls `frame` with each animation frame in which ticks are due. No time passes while the page is hidden. */
export function runFrames(frame: (ticks: number) => void): void {
  const counter = new TickCounter();
  let last: number | undefined;
  // A hidden page gets no frames, and its time is not caught up with.
  document.addEventListener('visibilitychange', () => {
    last = undefined;
  });
  const next = (now: number) => {
    requestAnimationFrame(next);
    const ticks = document.hidden ? 0 : last === undefined ? 1 : counter.ticks(now - last);
    last = now;
    if (ticks > 0) frame(ticks);
  };
  requestAnimationFrame(next);
}
