import { versioned } from './versions';

/** The files of pictures, each fetched once and kept as it came for the whole run. */
export class Files {
  readonly #files = new Map<string, Promise<Blob>>();
  /** How many are on their way. */
  waiting = 0;

  fetch(url: string): Promise<Blob> {
    const known = this.#files.get(url);
    if (known) return known;
    this.waiting += 1;
    const file = get(url).finally(() => {
      this.waiting -= 1;
    });
    this.#files.set(url, file);
    // Whoever asks again after a failure gets a new request.
    file.catch(() => this.#files.delete(url));
    return file;
  }
}

const SLOWEST = 20_000;

async function get(url: string): Promise<Blob> {
  const response = await fetch(await versioned(url), { signal: AbortSignal.timeout(SLOWEST) });
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response.blob();
}
