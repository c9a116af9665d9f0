import { execFile } from 'node:child_process';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  realpathSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { LEVELS } from './levelFolders';

/** The only folder of levels in a copy, so that the tools' tests don't slow down as the game grows. */
const KEPT = `${LEVELS}/LevelKa9/1-20/`;
const isCopied = (path: string): boolean =>
  !path.startsWith(`${LEVELS}/Level`) || path.startsWith(KEPT) || KEPT.startsWith(`${path}/`);

/** A copy of the project in a temporary folder, for tests of tools that write or watch source files. */
export class ProjectCopy {
  readonly root: string;

  /** @param name the start of the folder's name */
  constructor(name = 'quorvane') {
    this.root = realpathSync(mkdtempSync(join(tmpdir(), `${name}-`)));
    const files = readdirSync('.', { withFileTypes: true }).filter((entry) => entry.isFile() && entry.name !== '.git');
    for (const path of ['pictures', 'public', 'src', 'test', 'tools', ...files.map(({ name }) => name)])
      cpSync(path, this.path(path), { recursive: true, filter: isCopied });
    mkdirSync('.cache', { recursive: true });
    for (const shared of ['node_modules', '.cache']) symlinkSync(realpathSync(shared), this.path(shared));
  }

  path(file: string): string {
    return join(this.root, file);
  }
  read(file: string): string {
    return readFileSync(this.path(file), 'utf8');
  }
  /**
   * Replaces the first match in a file, or each match of a `g` pattern, and returns a function that undoes it. Throws
   * if nothing matches.
   */
  edit(file: string, old: string | RegExp, replacement: string): () => void {
    const before = this.read(file);
    const after = before.replace(old, replacement);
    if (after === before) throw new Error(`${file} has no ${old}`);
    writeFileSync(this.path(file), after);
    return () => writeFileSync(this.path(file), before);
  }
  /** Runs `npm` with these arguments in the copy. `output` is all that was printed, errors included. */
  npm(...args: string[]): Promise<{ ok: boolean; output: string }> {
    // The tools are to run as they do for an author, not as under test.
    const env = Object.fromEntries(Object.entries(process.env).filter(([name]) => !/^(VITEST|NODE_ENV)/.test(name)));
    return new Promise((resolve) =>
      execFile('npm', ['--silent', ...args], { cwd: this.root, env }, (error, stdout, stderr) =>
        resolve({ ok: !error, output: stdout + stderr }),
      ),
    );
  }
  remove(): void {
    rmSync(this.root, { recursive: true, force: true, maxRetries: 3 });
  }
}
