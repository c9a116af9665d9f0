/** Runs the game's lazy imports so that one that failed or hangs can really be asked for again. */
import type { Lazy } from '#engine/loader';

/** The lazy imports whose request has outlasted its time limit and is still open. */
const stalled = new WeakSet<Lazy>();
/**
 * The number of the last retry. It begins with the time, since the answer to an earlier page's may lie in the cache.
 */
let retries = Date.now();

/**
 * Calls `load`, a function of the form `() => import('./file')`. A browser answers a second `import()` of an address
 * with the first one's request, even if that has failed or hangs, so such a module is asked for under a new address.
 *
 * @param timeout seconds after which the promise rejects. Default: no limit.
 */
export function importModule(load: Lazy, timeout?: number): Promise<object> {
  const address = addressIn(load);
  const request = load().catch((error) => {
    if (!address) throw error;
    renew(new URL(address, import.meta.url).href).catch(() => {});
    return importAnew(address);
  });
  if (timeout === undefined) return request;

  // On a line that is merely slow, the old request may still be the first to answer.
  const answer = address && stalled.has(load) ? Promise.any([request, importAnew(address)]) : request;
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      stalled.add(load);
      reject(new Error(`No answer in ${timeout} s`));
    }, timeout * 1000);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
    request.finally(() => stalled.delete(load)).catch(() => {});
  });
}

/** The address that a lazy import names. Not every browser's errors tell it, so its source is read. */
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

/**
 * Asks for a chunk past the HTTP cache, and for those that it imports. One that arrived cut off would stay there, and
 * no later visit could load it.
 * @param done the addresses that need not be asked for: at first that of the running code
 */
async function renew(url: string, done = new Set([import.meta.url])): Promise<void> {
  if (done.has(url)) return;
  done.add(url);
  const code = await (await fetch(url, { cache: 'reload' })).text();
  const imports = Array.from(
    code.matchAll(/\b(?:from|import)"(\.\/[^"]+)"/g),
    ([, path = '']) => new URL(path, url).href,
  );
  await Promise.all(imports.map((one) => renew(one, done)));
}

const isModule = (value: unknown): boolean => Object.prototype.toString.call(value) === '[object Module]';
