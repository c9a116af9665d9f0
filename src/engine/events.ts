/** Events that belong to the whole game. For events that travel through the tree, see `Node.on`. */
import { attempt } from './log';

/** Removes the listener that it was returned for; calling it again does nothing. */
export type Unsubscribe = () => void;

/** Something whose listeners and timers end with it, usually a component. */
export interface Owner {
  /** Once this is false, the owner's listeners and timers are no longer called. */
  readonly alive: boolean;
  /** The owner's name in the log. */
  readonly kind?: string;
}

interface Subscription {
  readonly name: string;
  readonly listener: (data: unknown) => void;
  readonly owner: Owner | undefined;
  removed: boolean;
}

/** An event bus: named events are delivered at once, in the order of subscription. */
export class Events {
  #subscriptions: Subscription[] = [];

  /** Calls `listener` with the data of each event of this name, until it is unsubscribed or `owner` is gone. */
  on<T = unknown>(name: string, listener: (data: T) => void, owner?: Owner): Unsubscribe {
    const subscription: Subscription = { name, listener: listener as (data: unknown) => void, owner, removed: false };
    this.#subscriptions.push(subscription);
    return () => {
      subscription.removed = true;
      this.#sweep();
    };
  }

  /** Calls the listeners of this name. An error in one is logged and doesn't stop the others. */
  send(name: string, data?: unknown): void {
    for (const subscription of [...this.#subscriptions]) {
      if (subscription.owner && !subscription.owner.alive) subscription.removed = true;
      if (!subscription.removed && subscription.name === name)
        attempt(`A listener of "${name}"`, () => subscription.listener(data));
    }
    this.#sweep();
  }

  /** Removes all listeners. */
  clear(): void {
    this.#subscriptions = [];
  }

  #sweep(): void {
    this.#subscriptions = this.#subscriptions.filter(({ removed }) => !removed);
  }
}

/** The game's own events. The platform also sends `'hide'` and `'show'` when the page is hidden and shown again. */
export const gameEvents = new Events();

/** The device's one event: `'motion'`, with a `Motion` reading, while `setMotion` is on. */
export const deviceEvents = new Events();
