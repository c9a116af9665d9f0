/** Decides which file is asked for next: what a player waits for at once, all else when the line is free. */

/** What can be loaded ahead of time, by how soon players come to need it. */
const ORDER = ['overlays', 'level', 'panel', 'music', 'result', 'picker'] as const;
export type Ahead = (typeof ORDER)[number];

/** The most requests that are open ahead of time. Browsers open six connections to a server, so one stays free. */
const AT_ONCE = 5;
/** Seconds without an arrival after which whatever is still open seems to hang, and holds nothing up. */
const SILENCE = 4;

/** Sends a request, and calls `ended` when it is over, with whether it brought something. */
export type Request = (ended: (ok: boolean) => void) => void;

/** All requests of one game: `engine.line`. */
export class Line {
  /** What the code that is running loads ahead of time. Undefined if a player waits for what it asks for. */
  kind: Ahead | undefined;
  readonly #needed = new Set<Request>();
  readonly #ahead = new Set<Request>();
  readonly #waiting = new Map<Ahead, Request[]>(ORDER.map((kind) => [kind, []]));
  #opening: object | undefined;
  /** The seconds since the last arrival. */
  #silence = 0;

  /**
   * Calls `load`. The files that it asks for, and those that follow from their arrival, wait until the line is free.
   * Who needs one of them sooner just asks for it, outside `ahead`.
   * @param kind undefined asks for them at once
   */
  ahead<T>(kind: Ahead | undefined, load: () => T): T {
    const outer = this.kind;
    this.kind = kind;
    try {
      return load();
    } finally {
      this.kind = outer;
    }
  }

  /** Sends a request: now, or in its turn if it is made ahead of time. */
  send(request: Request): void {
    if (this.kind) {
      this.#waiting.get(this.kind)?.push(request);
      this.#sendNext();
    } else this.#start(request, this.#needed);
  }

  /** Sends a request that returns a promise, and passes its answer on. */
  fetch<T>(request: () => Promise<T>): Promise<T> {
    return new Promise((resolve) =>
      this.send((ended) => {
        const answer = request();
        resolve(answer);
        answer.then(
          () => ended(true),
          () => ended(false),
        );
      }),
    );
  }

  /** Keeps the line for a scene that a player opens, until `opened` is called with the same object. */
  open(scene: object): void {
    this.#opening = scene;
    this.#silence = 0;
  }
  /** Frees the line of a scene that is ready, or has failed, unless another is being opened. */
  opened(scene: object): void {
    if (this.#opening !== scene) return;
    this.#opening = undefined;
    this.#sendNext();
  }

  /** Lets so many seconds pass. */
  pass(seconds: number): void {
    this.#silence += seconds;
    if (this.#silence < SILENCE) return;
    this.#silence = 0;
    this.#opening = undefined;
    this.#needed.clear();
    this.#ahead.clear();
    this.#sendNext();
  }

  #sendNext(): void {
    for (const [kind, requests] of this.#waiting) {
      while (!this.#opening && this.#needed.size === 0 && this.#ahead.size < AT_ONCE) {
        const request = requests.shift();
        if (!request) break;
        this.ahead(kind, () => this.#start(request, this.#ahead));
      }
    }
  }
  #start(request: Request, open: Set<Request>): void {
    if (this.#needed.size + this.#ahead.size === 0) this.#silence = 0;
    open.add(request);
    request((ok) => {
      open.delete(request);
      if (ok) this.#silence = 0;
      this.#sendNext();
    });
  }
}
