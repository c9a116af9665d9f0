/** What the engine asks of the place that it runs in: a browser, or a test. */
import type { LogSink } from './log';
import type { TextBox } from './textBox';

export interface Platform {
  /** From 0 up to, not including, 1. */
  random(): number;
  date(): Date;
  readonly log: LogSink;
  /** Asks anew for a module that did not load, where asking in the same way is of no use. */
  importAgain?(error: unknown): Promise<object>;
  /** The width of the stage that the window shows now, from `NARROWEST` to `WIDEST`. */
  stageWidth(): number;
  readonly pictures: {
    /** Fetches the file once; it is kept for the whole run. */
    load(url: string, done: (error?: Error) => void): void;
  };
  readonly sound: {
    effect(name: string): void;
    music(name: string | undefined): void;
  };
  /** May throw at any call, or hold anything. */
  readonly storage: {
    getItem(key: string): string | null;
    setItem(key: string, value: string): void;
    removeItem(key: string): void;
    clear(): void;
  };
  /** Loads the page anew: after a release the files that it knows may be gone. */
  reload(): void;
  motion(on: boolean): void;
  vibrate(): void;
  readonly textField: {
    open(box: TextBox): void;
    close(box: TextBox): void;
  };
}
