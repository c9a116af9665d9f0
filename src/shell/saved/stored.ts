/** Typed values in storage, which give a usable value whatever the storage holds. */
import { gameEvents } from '#engine/events';
import { read, write } from '#engine/storage';

/** A value in storage, under one key. */
export interface Stored<T> {
  /** Reads the value. Missing or damaged data gives a default, never an error. */
  get(): T;
  /** Sends `SavedEvent.Update`, then writes the value. */
  set(value: T): void;
  /** Writes the result of `get` back if storage holds something else. Returns whether it wrote. */
  repair(): boolean;
}

/** The saved game's events on `gameEvents`. `Update` precedes each write; the others carry the new count of keys. */
export const SavedEvent = {
  Update: 'GameConfigEventUpdate',
  UpdateVirtualCoinKey: 'GameConfigEventUpdateVirtualcoinkey',
  UpdatePropTipsCard: 'GameConfigEventUpdatePropTipsCard',
} as const;

/**
 * A stored whole number that starts as `initial`. Text that is no number reads as `unreadable` (default: `initial`).
 */
export function storedNumber(key: string, initial: number, unreadable = initial): Stored<number> {
  initItem(key, String(initial));
  return stored(key, (text) => (text === '' ? initial : (wholeNumber(text) ?? unreadable)), String);
}

/** A stored boolean, written as 1 or 0, that starts as `initial`. Default: false. */
export function storedFlag(key: string, initial = false): Stored<boolean> {
  initItem(key, initial ? '1' : '0');
  return stored(
    key,
    (text) => Boolean(wholeNumber(text)),
    (flag) => (flag ? '1' : '0'),
  );
}

/**
 * A value stored as JSON. `normalize` makes a valid value of what was parsed, which may be old, partial or undefined.
 */
export function storedRecord<T>(key: string, normalize: (found: unknown) => T): Stored<T> {
  return stored(key, (text) => normalize(parsed(text)), JSON.stringify);
}

/** Writes `initial` under a key that is still empty, without sending an event. */
export function initItem(key: string, initial: string): void {
  if (read(key) === '') write(key, initial);
}

/** The whole number that a text begins with, if any. */
export function wholeNumber(text: string): number | undefined {
  const number = Number.parseInt(text, 10);
  return Number.isFinite(number) ? number : undefined;
}

/** Returns `found` if it is an object other than an array. */
export function recordIn(found: unknown): Readonly<Record<string, unknown>> | undefined {
  return found !== null && typeof found === 'object' && !Array.isArray(found)
    ? (found as Record<string, unknown>)
    : undefined;
}

/** The number at `path` inside parsed data of unknown shape, if there is one. */
export function numberIn(found: unknown, ...path: (string | number)[]): number | undefined {
  const value = path.reduce<unknown>(
    (part, step) => (part as Record<string, unknown> | undefined | null)?.[step],
    found,
  );
  return typeof value === 'number' ? value : undefined;
}

/** The numbers in a parsed array; an empty list for anything else. */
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

/** The value that a text holds as JSON; undefined if it is damaged. */
export function parsed(text: string): unknown {
  // Most records of a new player are empty, and an error for each would slow down the start.
  if (text === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
