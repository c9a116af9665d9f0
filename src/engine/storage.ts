/** Saved text by key. Nothing here throws: what the platform's storage refuses is remembered until the page closes. */
import { engine } from './engine';
import { log } from './log';

function tryStorage<T>(what: string, callback: () => T, fallback: T): T {
  try {
    return callback();
  } catch (error) {
    if (!engine.storageFailed)
      log.warn(`Storage failed to ${what}; from now on the game remembers until the page closes:`, error);
    engine.storageFailed = true;
    return fallback;
  }
}

/** Returns the text saved under a key, or `''` if there is none. */
export function read(key: string): string {
  return engine.unsaved.get(key) ?? tryStorage(`read "${key}"`, () => engine.platform.storage.getItem(key), null) ?? '';
}

/** Saves text under a key. */
export function write(key: string, value: string): void {
  const saved = tryStorage(
    `write "${key}"`,
    () => {
      engine.platform.storage.setItem(key, value);
      return true;
    },
    false,
  );
  if (saved) engine.unsaved.delete(key);
  else engine.unsaved.set(key, value);
}

/** Erases everything that is saved. */
export function eraseAll(): void {
  engine.unsaved.clear();
  tryStorage('erase everything', () => engine.platform.storage.clear(), undefined);
}

/** Erases one key, which then reads as `''`. */
export function erase(key: string): void {
  engine.unsaved.delete(key);
  const erased = tryStorage(
    `erase "${key}"`,
    () => {
      engine.platform.storage.removeItem(key);
      return true;
    },
    false,
  );
  if (!erased) engine.unsaved.set(key, '');
}
