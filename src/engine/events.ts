import { attempt } from './log';

/** Ends what it was given for; calling it again does nothing. */
export type Unsubscribe = () => void;

/** Whoever listens, waits or runs something that must end with them. */
export interface Owner {
  readonly alive: boolean;
  /** What the log calls it. */
  readonly kind?: string;
}

interface Subscription {
  readonly name: string;
  readonly listener: (data: unknown) => void;
  readonly owner: Owner | undefined;
  off: boolean;
}

/** Named notices, delivered at once and in order of subscription. */
export class Events {
  #subscriptions: Subscription[] = [];

  on<T = unknown>(name: string, listener: (data: T) => void, owner?: Owner): Unsubscribe {
    const subscription: Subscription = { name, listener: listener as (data: unknown) => void, owner, off: false };
    this.#subscriptions.push(subscription);
    return () => {
      subscription.off = true;
      this.#sweep();
    };
  }

  send(name: string, data?: unknown): void {
    for (const subscription of [...this.#subscriptions]) {
      if (subscription.owner && !subscription.owner.alive) subscription.off = true;
      if (!subscription.off && subscription.name === name)
        attempt(`A subscription of "${name}"`, () => subscription.listener(data));
    }
    this.#sweep();
  }

  clear(): void {
    this.#subscriptions = [];
  }

  #sweep(): void {
    this.#subscriptions = this.#subscriptions.filter(({ off }) => !off);
  }
}

/** The game's own notices; the engine adds 'hide' and 'show' when the page goes and comes back. */
export const gameEvents = new Events();
/** 'motion' alone, with a reading of the sensor. */
export const deviceEvents = new Events();
