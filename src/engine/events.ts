import { attempt } from './log';

/** Ends what it was given for; calling it again does nothing. */
export type Off = () => void;

/** Whoever listens, waits or runs something that must end with them. */
export interface Owner {
  readonly alive: boolean;
  /** What the log calls it. */
  readonly kind?: string;
}

interface Listener {
  readonly name: string;
  readonly hear: (data: unknown) => void;
  readonly owner: Owner | undefined;
  off: boolean;
}

/** Named notices, delivered at once and in order of subscription. */
export class Events {
  #listeners: Listener[] = [];

  on<T = unknown>(name: string, hear: (data: T) => void, owner?: Owner): Off {
    const listener: Listener = { name, hear: hear as (data: unknown) => void, owner, off: false };
    this.#listeners.push(listener);
    return () => {
      listener.off = true;
      this.#sweep();
    };
  }

  send(name: string, data?: unknown): void {
    for (const listener of [...this.#listeners]) {
      if (listener.owner && !listener.owner.alive) listener.off = true;
      if (!listener.off && listener.name === name) attempt(`A listener of "${name}"`, () => listener.hear(data));
    }
    this.#sweep();
  }

  dropOwner(owner: Owner): void {
    for (const listener of this.#listeners) if (listener.owner === owner) listener.off = true;
    this.#sweep();
  }

  dropAll(): void {
    this.#listeners = [];
  }

  #sweep(): void {
    this.#listeners = this.#listeners.filter(({ off }) => !off);
  }
}

/** The game's own notices; the engine adds 'hide' and 'show' when the page goes and comes back. */
export const gameEvents = new Events();
/** 'motion' alone, with a reading of the sensor. */
export const deviceEvents = new Events();
