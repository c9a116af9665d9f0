import { readFileSync, statSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { hashOf } from './cache.ts';

interface Source {
  /** Changes with every save, so that an untouched file is not read again. */
  readonly stamp: string;
  readonly hash: string;
  readonly imports: readonly string[];
}

/** Hashes source files together with all project files that they import. */
export class Sources {
  readonly #known = new Map<string, Source>();

  /** @param root paths are hashed as seen from this folder, so that all checkouts agree */
  constructor(private readonly root: string) {}

  /** A hash of a file and of everything that it imports, directly or not, as of the last `refresh`. */
  hashOf(file: string): string {
    const files = new Set([file]);
    for (const one of files) for (const imported of this.#source(one).imports) files.add(imported);
    return hashOf([...files].map((one) => this.#source(one).hash).join());
  }

  /**
   * Forgets the files that were saved, created or removed since they were read. Returns their paths and those of their
   * importers, in which an import may now lead to another file.
   */
  refresh(): string[] {
    const known = [...this.#known];
    const changed = new Set(known.filter(([file, { stamp }]) => stamp !== stampOf(file)).map(([file]) => file));
    for (const file of changed) this.#known.delete(file);
    const importers = known.filter(([, { imports }]) => imports.some((file) => changed.has(file)));
    return [...changed, ...importers.map(([file]) => file)];
  }

  #source(file: string): Source {
    let source = this.#known.get(file);
    if (!source) {
      const stamp = stampOf(file);
      const text = stamp ? readFileSync(file, 'utf8') : '';
      source = { stamp, hash: hashOf(relative(this.root, file), text), imports: importsOf(file, text) };
      this.#known.set(file, source);
    }
    return source;
  }
}

/** Empty where there is no such file. */
function stampOf(file: string): string {
  const stats = statSync(file, { throwIfNoEntry: false });
  return stats?.isFile() ? `${stats.ino} ${stats.size} ${stats.ctimeMs}` : '';
}

/** Finds `from './a'`, `import './a'` and `import('./a')`. The first group is set for an import of types alone. */
const IMPORT = /(\b(?:import|export) type\s[^;'"]*?)?\b(?:from|import)\s*\(?\s*['"]([.#][^'"]*)['"]/g;

/** The project files that a module may import. Those that don't exist count too, since they may be created later. */
function importsOf(file: string, text: string): string[] {
  if (file.endsWith('.json')) return [];
  return [...text.matchAll(IMPORT)].flatMap(([, typesOnly, name = '']) => {
    if (typesOnly) return [];
    const path = name.startsWith('#') ? aliased(name) : resolve(dirname(file), name).replace(/\?.*/, '');
    if (!path) return [];
    return /\.(ts|js|json)$/.test(path) ? [path] : [`${path}.ts`, `${path}/index.ts`];
  });
}

const packageFile = fileURLToPath(new URL('../package.json', import.meta.url));
const aliases: Record<string, string> = JSON.parse(readFileSync(packageFile, 'utf8')).imports;

/** The file behind a name like `#draw` or `#shell/pictures`, by `imports` in package.json. */
function aliased(name: string): string | undefined {
  const [first, ...rest] = name.split('/');
  const path = aliases[name] ?? aliases[`${first}/*`]?.replace('*', rest.join('/'));
  return path && resolve(dirname(packageFile), path);
}
