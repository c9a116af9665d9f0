import { read, write } from '#engine/storage';
import { initItem, parsed } from './stored';

/** Plain access to single values in storage, by key. */
export class StoredItems {
  readonly #beforeWrite: () => void;

  /** @param beforeWrite Called before each write. Default: nothing. */
  constructor(beforeWrite = () => {}) {
    this.#beforeWrite = beforeWrite;
  }

  /** Stores `initial` if there is no text yet. Returns the text that was there. */
  readonly initItem = (key: string, initial: unknown): string | undefined => {
    const found = this.getItem(key);
    initItem(key, String(initial));
    return found;
  };

  /** The stored text; undefined if there is none. */
  readonly getItem = (key: string): string | undefined => read(key) || undefined;
  readonly setItem = (key: string, value: unknown): void => {
    this.#beforeWrite();
    write(key, String(value));
  };

  /** The value that is stored as JSON; null if there is none, or if it is damaged. */
  readonly getObjectItem = (key: string): unknown => parsed(read(key)) ?? null;
  readonly setObjectItem = (key: string, value: object): void => this.setItem(key, JSON.stringify(value));

  /** The stored text; `''` if there is none. */
  readonly getStringItem = read;
  readonly setStringItem = this.setItem;

  /** The whole number that the stored text begins with; NaN if there is none. */
  readonly getIntItem = (key: string): number => Number.parseInt(read(key), 10);
  readonly setIntItem: (key: string, value: number) => void = this.setItem;

  /** The number that the stored text begins with; NaN if there is none. */
  readonly getFloatItem = (key: string): number => Number.parseFloat(read(key));
  readonly setFloatItem: (key: string, value: number) => void = this.setItem;
}
