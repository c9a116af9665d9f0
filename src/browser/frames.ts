/** The game's time: ticks of a sixtieth of a second on every display. */
const TICK = 1000 / 60;
/** After a longer halt the game goes on where it stood. */
const MOST = 6;

/** How many ticks have come due with each frame. */
export class Beat {
  #left = 0;

  /** @param passed milliseconds since the last frame */
  ticks(passed: number): number {
    // A display of sixty frames a second is never quite even; the game must not stumble with it.
    if (Math.abs(passed - TICK) <= 1) return 1;
    this.#left += passed;
    const due = Math.floor(this.#left / TICK);
    this.#left = due > MOST ? 0 : this.#left - due * TICK;
    return Math.min(due, MOST);
  }
}

/** Calls `frame` with the ticks that are due, while the page can be seen. */
export function runFrames(frame: (ticks: number) => void): void {
  const beat = new Beat();
  let last: number | undefined;
  // A hidden page gets no frames, and its time is not caught up with.
  document.addEventListener('visibilitychange', () => {
    last = undefined;
  });
  const next = (now: number) => {
    requestAnimationFrame(next);
    const ticks = document.hidden ? 0 : last === undefined ? 1 : beat.ticks(now - last);
    last = now;
    if (ticks > 0) frame(ticks);
  };
  requestAnimationFrame(next);
}
