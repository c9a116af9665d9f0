/** Runs the game's lazy imports so that one that failed or hangs can really be asked for again. */
import type { Lazy } from '#engine/loader';

/** The lazy imports whose request has outlasted its time limit and is still open. */
const stalled = new WeakSet<Lazy>();
let retries = 0;

/**
 * Calls `load`, a function of the form `() => import('./file')`. A browser answers a second `import()` of an address
 * with the first one's request, even if that has failed or hangs, so such a module is asked for under a new address.
 *
 * @param timeout seconds after which the promise rejects. Default: no limit.
 */
export function importModule(load: Lazy, timeout?: number): Promise<object> {
  const request = load().catch((error) => {
    // Only the error of a failed request names an address.
    const [address] = /https?:\S+/.exec(String(error)) ?? [];
    if (!address) throw error;
    return importAnew(address);
  });
  if (timeout === undefined) return request;

  const address = stalled.has(load) ? addressIn(load) : undefined;
  // On a line that is merely slow, the old request may still be the first to answer.
  const answer = address ? Promise.any([request, importAnew(address)]) : request;
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      stalled.add(load);
      reject(new Error(`No answer in ${timeout} s`));
    }, timeout * 1000);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
    request.finally(() => stalled.delete(load)).catch(() => {});
  });
}

/** The address that a lazy import names. A request that hangs gives no error to read it from, so its source is read. */
function addressIn(load: Lazy): string | undefined {
  return /\bimport\(\s*["'`]([^"'`]+)/.exec(String(load))?.[1];
}

async function importAnew(address: string): Promise<object> {
  // The build puts all code into one folder, so a relative address means the same here as where it was written.
  const url = new URL(address, import.meta.url);
  retries += 1;
  url.searchParams.set('again', String(retries));
  const chunk: object = await import(/* @vite-ignore */ url.href);
  // If other code imports the module statically too, the build shortens the names that its chunk exports, and adds one
  // export that holds the module's own.
  return Object.assign({}, chunk, ...Object.values(chunk).filter(isModule));
}

const isModule = (value: unknown): boolean => Object.prototype.toString.call(value) === '[object Module]';
