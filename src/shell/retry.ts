import { engine } from '#engine/engine';

/** Seconds before each retry. */
const PAUSES = [1, 2, 4];

/** Calls `load`, and again after 1, 2 and 4 s while it fails. `done` receives the last result. */
export function retryWithBackoff(load: (done: (ok: boolean) => void) => void, done: (ok: boolean) => void): void {
  const pauses = [...PAUSES];
  const attempt = () =>
    load((ok) => {
      const pause = pauses.shift();
      if (ok || pause === undefined) done(ok);
      else engine.later(pause, attempt);
    });
  attempt();
}
