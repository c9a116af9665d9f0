/** What the game tells its developers. Where it is written is the platform's affair. */
export type LogLevel = 'info' | 'warn' | 'error';
export type LogSink = (level: LogLevel, ...words: readonly unknown[]) => void;

let write: LogSink = () => {};

export function logTo(sink: LogSink): void {
  write = sink;
}

export const log = {
  info: (...words: readonly unknown[]): void => write('info', ...words),
  warn: (...words: readonly unknown[]): void => write('warn', ...words),
  error: (...words: readonly unknown[]): void => write('error', ...words),
};

/** Runs one piece of game code; an error in it is logged with what was attempted and ends it alone. */
export function attempt<T>(what: string, act: () => T): T | undefined {
  try {
    return act();
  } catch (error) {
    log.error(`${what} failed:`, error);
    return undefined;
  }
}
