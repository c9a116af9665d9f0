import { checkPicture } from './checkPicture';
import { isForeign } from './foreignPictures';
import { versioned } from './versions';

/** The files of pictures, each fetched once and kept as it came for the whole run. */
export class Files {
  readonly #files = new Map<string, Promise<Blob>>();
  /** The pictures whose request has failed: the browser's cache may hold the bad answer. */
  readonly #failed = new Set<string>();
  /** How many files are being fetched. */
  waiting = 0;

  /** The file of a picture. Rejects if the request fails, takes over 20 s or is answered with no whole picture. */
  fetch(url: string): Promise<Blob> {
    const known = this.#files.get(url);
    if (known) return known;
    this.waiting += 1;
    const file = get(url, this.#failed.has(url) ? 'reload' : 'default').finally(() => {
      this.waiting -= 1;
    });
    this.#files.set(url, file);
    // After a failure the next call makes a new request.
    file.catch(() => {
      this.#files.delete(url);
      this.#failed.add(url);
    });
    return file;
  }

  /** Makes every file be fetched anew: for `npm run look`, after a recipe has changed. */
  clear(): void {
    this.#files.clear();
  }
}

const TIMEOUT_MS = 20_000;

async function get(url: string, cache: RequestCache): Promise<Blob> {
  // A new release removes the old table of versions. The picture is then asked for without one, past the cache.
  const address = isForeign(url) ? url : await versioned(url, cache).catch(() => undefined);
  const signal = AbortSignal.timeout(TIMEOUT_MS);
  const response = await fetch(address ?? url, { cache: address ? cache : 'reload', signal });
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  const file = await response.blob();
  // Others may write what they like after the end of a picture.
  if (!isForeign(url)) await checkPicture(file);
  return file;
}
