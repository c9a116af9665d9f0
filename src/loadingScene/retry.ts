import { engine } from '#engine/engine';

/** Seconds before each further try. */
const PAUSES = [1, 2, 4];

/** Tries with growing pauses; answers whether it worked in the end. */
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
