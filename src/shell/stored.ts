import { gameEvents } from '#engine/events';
import { read, write } from '#engine/storage';

/** A value that outlives the run. Whatever the store holds, `get` answers something the game can go on with. */
export interface Stored<T> {
  get(): T;
  set(value: T): void;
}

/** A whole number; a text without one counts as `unreadable`. */
export function storedNumber(key: string, initial: number, unreadable = initial): Stored<number> {
  return stored(key, (text) => (text === '' ? initial : (wholeNumber(text) ?? unreadable)), String);
}

export function storedFlag(key: string): Stored<boolean> {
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
  const initial = read(key) === '' ? print(parse('')) : undefined;
  if (initial !== undefined) write(key, initial);
  return {
    get: () => parse(read(key)),
    set(value) {
      gameEvents.send('GameConfigEventUpdate');
      write(key, print(value) ?? '');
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
