/** What the game remembers: text by key. No fault of the store reaches the game. */
import { engine } from './engine';
import { log } from './log';

function ask<T>(what: string, act: () => T, instead: T): T {
  try {
    return act();
  } catch (error) {
    if (!engine.storageFailed)
      log.warn(`Storage failed to ${what}; from now on the game remembers until the page closes:`, error);
    engine.storageFailed = true;
    return instead;
  }
}

/** Absent reads as ''. */
export function read(key: string): string {
  return engine.unsaved.get(key) ?? ask(`read "${key}"`, () => engine.platform.storage.getItem(key), null) ?? '';
}
export function write(key: string, value: string): void {
  const kept = ask(
    `write "${key}"`,
    () => {
      engine.platform.storage.setItem(key, value);
      return true;
    },
    false,
  );
  if (kept) engine.unsaved.delete(key);
  else engine.unsaved.set(key, value);
}
export function eraseAll(): void {
  engine.unsaved.clear();
  ask('erase everything', () => engine.platform.storage.clear(), undefined);
}
export function erase(key: string): void {
  engine.unsaved.delete(key);
  const gone = ask(
    `erase "${key}"`,
    () => {
      engine.platform.storage.removeItem(key);
      return true;
    },
    false,
  );
  if (!gone) engine.unsaved.set(key, '');
}
