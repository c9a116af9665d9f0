import { readdirSync, statSync } from 'node:fs';

export interface Change {
  /** From the root of the project. */
  readonly file: string;
  /** False for a file that was added or removed. */
  readonly edited: boolean;
}

const FOLDERS = ['src', 'pictures', 'public', 'test', 'tools'];
/** The tests, and what editors keep beside the sources, have no part in a screenshot. */
const IGNORED = /\.test\.ts$|\.md$|^\.|~$/;

/**
 * Finds the project's changed files by asking the disk. A file watcher would report a save too late for a call that
 * follows at once.
 */
export class Changes {
  /** A file that was saved after the process began may have been loaded before the save, so it counts as changed. */
  #stamps = stamps(performance.timeOrigin);

  /** The changes since the last call, or since the process began. */
  take(): Change[] {
    const [before, now] = [this.#stamps, stamps()];
    this.#stamps = now;
    return [...new Set([...before.keys(), ...now.keys()])]
      .filter((file) => before.get(file) !== now.get(file))
      .map((file) => ({ file, edited: before.has(file) && now.has(file) }));
  }
}

/** For each file that was last saved before `until`, a text that changes with every save. */
function stamps(until = Number.POSITIVE_INFINITY): Map<string, string> {
  const found = new Map<string, string>();
  const visit = (folder: string) => {
    for (const entry of readdirSync(`./${folder}`, { withFileTypes: true })) {
      const path = folder + entry.name;
      if (IGNORED.test(entry.name)) continue;
      if (entry.isDirectory()) {
        if (folder || FOLDERS.includes(path)) visit(`${path}/`);
      } else if (folder || /\.(ts|json|html)$/.test(path)) {
        const stats = statSync(path, { throwIfNoEntry: false });
        if (stats && stats.ctimeMs < until) found.set(path, `${stats.ino} ${stats.size} ${stats.ctimeMs}`);
      }
    }
  };
  visit('');
  return found;
}
