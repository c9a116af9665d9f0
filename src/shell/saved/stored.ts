import { gameEvents } from '#engine/events';
import { read, write } from '#engine/storage';

/** A value that outlives the run. Whatever the store holds, `get` answers something the game can go on with. */
export interface Stored<T> {
  get(): T;
  set(value: T): void;
  /** Writes what `get` answers, where the store holds something else; answers whether it did. */
  repair(): boolean;
}

/** The notices of the saved game on `gameEvents`: one before each write, and the new count of each kind of keys. */
export const SavedEvent = {
  Update: 'GameConfigEventUpdate',
  UpdateVirtualCoinKey: 'GameConfigEventUpdateVirtualcoinkey',
  UpdatePropTipsCard: 'GameConfigEventUpdatePropTipsCard',
} as const;

/** A whole number; a text without one counts as `unreadable`. */
export function storedNumber(key: string, initial: number, unreadable = initial): Stored<number> {
  initItem(key, String(initial));
  return stored(key, (text) => (text === '' ? initial : (wholeNumber(text) ?? unreadable)), String);
}

export function storedFlag(key: string, initial = false): Stored<boolean> {
  initItem(key, initial ? '1' : '0');
  return stored(
    key,
    (text) => Boolean(wholeNumber(text)),
    (flag) => (flag ? '1' : '0'),
  );
}

/** A record or a list. `mend` makes it whole from what was found: one of an earlier version, half of one, nothing. */
export function storedRecord<T>(key: string, mend: (found: unknown) => T): Stored<T> {
  return stored(key, (text) => mend(parsed(text)), JSON.stringify);
}

/** Gives an empty name its first value, without a notice. */
export function initItem(key: string, initial: string): void {
  if (read(key) === '') write(key, initial);
}

/** The whole number that a text begins with. */
export function wholeNumber(text: string): number | undefined {
  const number = Number.parseInt(text, 10);
  return Number.isFinite(number) ? number : undefined;
}

/** What was found, as a record; a list, a number and the like count as absent. */
export function recordIn(found: unknown): Readonly<Record<string, unknown>> | undefined {
  return found !== null && typeof found === 'object' && !Array.isArray(found)
    ? (found as Record<string, unknown>)
    : undefined;
}

/** The number that a record of unknown shape holds in this place. */
export function numberIn(found: unknown, ...path: (string | number)[]): number | undefined {
  const value = path.reduce<unknown>(
    (part, step) => (part as Record<string, unknown> | undefined | null)?.[step],
    found,
  );
  return typeof value === 'number' ? value : undefined;
}

export function numbersIn(found: unknown): number[] {
  return Array.isArray(found) ? found.filter((value) => typeof value === 'number') : [];
}

function stored<T>(key: string, parse: (text: string) => T, print: (value: T) => string | undefined): Stored<T> {
  const get = () => parse(read(key));

  function set(value: T): void {
    gameEvents.send(SavedEvent.Update);
    write(key, print(value) ?? '');
  }

  return {
    get,
    set,
    repair() {
      const value = get();
      if (value === undefined || print(value) === read(key)) return false;
      set(value);
      return true;
    },
  };
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
