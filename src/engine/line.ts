/** Decides which file is asked for next: what a player waits for at once, all else when the line is free. */

/** What can be loaded ahead of time, by how soon players come to need it. */
const ORDER = ['overlays', 'level', 'music', 'result', 'panel', 'picker'] as const;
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
  /** The requests whose turn has not come. */
  #waiting: { readonly kind: Ahead; readonly request: Request }[] = [];
  /** The open requests, by what they load ahead of time, if anything. */
  readonly #open = new Map<Request, Ahead | undefined>();
  /** The scene that a player is opening. */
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
    const { kind } = this;
    if (!kind) {
      this.#start(request);
      return;
    }
    this.#waiting.push({ kind, request });
    this.#waiting.sort((a, b) => ORDER.indexOf(a.kind) - ORDER.indexOf(b.kind));
    this.#sendNext();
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
  /** Frees the line of a scene that has opened, or has failed. */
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
    this.#open.clear();
    this.#sendNext();
  }

  #sendNext(): void {
    for (let next = this.#waiting[0]; next && this.#isTurnOf(next.kind); next = this.#waiting[0]) {
      const { kind, request } = next;
      this.#waiting.shift();
      this.ahead(kind, () => this.#start(request));
    }
  }
  /**
   * What has been asked for may lead to more of its kind, as a level's code does to its pictures. So kinds don't mix.
   */
  #isTurnOf(kind: Ahead): boolean {
    const isFirst = [...this.#open.values()].every((one) => one && ORDER.indexOf(one) >= ORDER.indexOf(kind));
    return isFirst && !this.#opening && this.#open.size < AT_ONCE;
  }
  #start(request: Request): void {
    if (this.#open.size === 0) this.#silence = 0;
    this.#open.set(request, this.kind);
    request((ok) => {
      this.#open.delete(request);
      if (ok) this.#silence = 0;
      this.#sendNext();
    });
  }
}
