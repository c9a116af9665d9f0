import { fileOfPicture, forgetPicture } from '#engine/loader';
import { checkPicture } from './checkPicture';
import { isForeign } from './foreignPictures';
import { timeoutSignal } from './timeoutSignal';

/** The bytes of all files that are kept: those of some 150 levels. */
const KEPT_BYTES = 16_000_000;

/** The files of pictures. Each is fetched once and kept as it came, until so many came later that there is no room. */
export class Files {
  readonly #files = new Map<string, Promise<Blob>>();
  /** The sizes of the files that have arrived. The one that was used last comes last. */
  readonly #sizes = new Map<string, number>();
  #bytes = 0;
  /** The pictures whose request has failed: the browser's cache may hold the bad answer. */
  readonly #failed = new Set<string>();
  /** How many files are being fetched. */
  waiting = 0;

  /** @param room how many bytes are kept. Default: 16 MB. */
  constructor(private readonly room = KEPT_BYTES) {}

  /**
   * The file of a picture. Rejects if the request fails, takes over 20 s or is answered with no whole picture.
   * @param anew Whether to send a request of its own while another is open. Default: false.
   */
  fetch(url: string, anew = false): Promise<Blob> {
    const known = this.#files.get(url);
    if (known && (!anew || this.#sizes.has(url))) {
      this.#touch(url);
      return known;
    }
    this.waiting += 1;
    const request = get(url, anew || this.#failed.has(url) ? 'reload' : 'default').finally(() => {
      this.waiting -= 1;
    });
    // The earlier request may be merely slow, and bring the picture first.
    const file = known ? Promise.race([request, known.catch(() => request)]) : request;
    this.#files.set(url, file);
    file.then(
      ({ size }) => this.#files.get(url) === file && this.#keep(url, size),
      // After a failure the next call makes a new request.
      () => {
        if (this.#files.get(url) === file) this.#files.delete(url);
        this.#failed.add(url);
      },
    );
    return file;
  }

  /** Makes every file be fetched anew: for `npm run look`, after a recipe has changed. */
  clear(): void {
    this.#files.clear();
    this.#sizes.clear();
    this.#bytes = 0;
  }

  #touch(url: string): void {
    const size = this.#sizes.get(url);
    if (size === undefined) return;
    this.#sizes.delete(url);
    this.#sizes.set(url, size);
  }
  /** Adds a file that has arrived. If there is no room, drops those that the scene doesn't need, the oldest first. */
  #keep(url: string, size: number): void {
    this.#sizes.set(url, size);
    this.#bytes += size;
    for (const [oldest, bytes] of this.#sizes) {
      if (this.#bytes <= this.room) return;
      if (!forgetPicture(oldest)) continue;
      this.#sizes.delete(oldest);
      this.#files.delete(oldest);
      this.#bytes -= bytes;
    }
  }
}

const TIMEOUT_MS = 20_000;
/** How long no picture may arrive until a request that is still open is followed by a second one. */
const SILENCE_MS = 4000;
/** How many requests have been answered. */
let answers = 0;

async function get(url: string, cache: RequestCache): Promise<Blob> {
  const response = await firstAnswer(fileOfPicture(url), cache);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  const file = await response.blob();
  // Others may write what they like after the end of a picture.
  if (!isForeign(url)) await checkPicture(file);
  return file;
}

/** Sends a request, and again if it seems to hang. On a line that is merely slow, other pictures arrive meanwhile. */
function firstAnswer(url: string, cache: RequestCache): Promise<Response> {
  const signal = timeoutSignal(TIMEOUT_MS);
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const watch = (seen: number) => {
      timer = setTimeout(() => {
        if (answers > seen) watch(answers);
        else fetch(url, { cache: 'reload', signal }).then(resolve, () => {});
      }, SILENCE_MS);
    };
    watch(answers);
    fetch(url, { cache, signal })
      .then(resolve, reject)
      .finally(() => {
        answers += 1;
        clearTimeout(timer);
      });
  });
}
