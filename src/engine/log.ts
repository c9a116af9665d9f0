/** The developers' log, and `attempt`, which keeps one error from stopping the game. */

/** How serious a log entry is. An `'error'` makes a level's play fail. */
export type LogLevel = 'info' | 'warn' | 'error';

/** Writes one log entry: to the console in a browser, into a list under test. */
export type LogSink = (level: LogLevel, ...words: readonly unknown[]) => void;

let write: LogSink = () => {};

/** Sets where the log is written. Until then entries are dropped. */
export function logTo(sink: LogSink): void {
  write = sink;
}

/** The log for developers; players never see it. */
export const log = {
  /** Logs an ordinary event. */
  info: (...words: readonly unknown[]): void => write('info', ...words),
  /** Logs something unexpected that the game copes with. */
  warn: (...words: readonly unknown[]): void => write('warn', ...words),
  /** Logs a fault. An error makes a level's play fail. */
  error: (...words: readonly unknown[]): void => write('error', ...words),
};

/** Calls `callback` and returns its result. If it throws, logs "<what> failed:" and returns `undefined`. */
export function attempt<T>(what: string, callback: () => T): T | undefined {
  try {
    return callback();
  } catch (error) {
    log.error(`${what} failed:`, error);
    return undefined;
  }
}
