import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join, resolve, sep } from 'node:path';
import { fileURLToPath } from 'node:url';
import { hashOf, writeAtomically } from './cache.ts';
import type { Manifest } from './manifest.ts';
import { type Picture, type Register, register } from './register.ts';
import { Sources } from './sources.ts';
import { Worker, type WorkerOptions } from './worker.ts';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** Inputs of every manifest: the jobs (which import drawing kit, renderer and catalogue) and the packages' versions. */
const COMMON_INPUTS = [here('jobs.ts'), here('../package-lock.json')];

/** The folder of the drawn pictures, from the root. */
const DRAWN = '.cache/pictures';

export interface StoreOptions extends WorkerOptions {
  /** The folders whose recipes count, from the root. Default: those of the game and of the samples of its tests. */
  readonly folders?: readonly string[];
  /** How many worker processes share many recipes files. Together they need up to 2 GB. Default: 1. */
  readonly processes?: number;
}

/** A worker process takes a second to start, which fewer recipes files than these are not worth. */
const FILES_PER_PROCESS = 50;

/** Options for a short job on many pictures: it may use all cores, and up to four processes. */
export function allCores(): Pick<StoreOptions, 'processes' | 'threads'> {
  const cores = availableParallelism();
  const processes = Math.min(4, Math.ceil(cores / 2));
  return { processes, threads: Math.ceil(cores / processes) };
}

/**
 * The pictures of all recipes files in some folders. Manifests are cached in `.cache/manifests` and drawn pictures in
 * `.cache/pictures`, so a recipe runs only when its sources have changed or its picture has never been drawn.
 */
export class PictureStore {
  readonly #root: string;
  readonly #folders: readonly string[];
  readonly #sources: Sources;
  readonly #workers: readonly Worker[];
  /** How many of the workers share the present number of recipes files. */
  #sharing = 1;
  /** The manifests of the last `read` by their cache key, with an error for each file that could not be run. */
  #manifests = new Map<string, Manifest | Error>();
  #lastRead: Promise<Register> | undefined;

  /** @param root the folder that holds `src` and `.cache`. Default: the project's. */
  constructor(root = here('..'), { folders = ['src', 'test/samples'], processes = 1, ...options }: StoreOptions = {}) {
    this.#root = resolve(root);
    this.#folders = folders.filter((folder) => existsSync(join(this.#root, folder)));
    this.#sources = new Sources(this.#root);
    this.#workers = Array.from({ length: processes }, () => new Worker(options));
  }

  /** The pictures as their files stand on disk now. Needs no file watcher, and is cheap when nothing has changed. */
  read(): Promise<Register> {
    const read = () => this.#read();
    this.#lastRead = this.#lastRead?.then(read, read) ?? read();
    return this.#lastRead;
  }

  /** The result of the last `read`, without another look at the disk. */
  latest(): Promise<Register> {
    return this.#lastRead ?? this.read();
  }

  /** The path of a picture's file in the cache. Draws the picture if it isn't there. */
  async fileOf(picture: Picture): Promise<string> {
    const folder = join(this.#root, DRAWN);
    if (this.isDrawn(picture)) return join(folder, picture.cacheName);
    return this.#workerFor(picture.file)
      .draw(join(this.#root, picture.file), picture, folder)
      .catch(({ message }: Error) => {
        throw new Error(`${picture.file}: Cannot draw ${picture.name} (${picture.address}): ${message}`);
      });
  }

  /** Whether the cache has the picture. */
  isDrawn(picture: Picture): boolean {
    return existsSync(join(this.#root, DRAWN, picture.cacheName));
  }

  /** Ends the worker processes that run. */
  close(): void {
    for (const worker of this.#workers) worker.close();
  }

  async #read(): Promise<Register> {
    this.#refreshSources();
    const common = COMMON_INPUTS.map((file) => this.#sources.hashOf(file));
    const found = this.#recipesFiles();
    this.#sharing = Math.min(this.#workers.length, Math.ceil(found.length / FILES_PER_PROCESS));
    const files = found.map((file) => {
      const key = hashOf(this.#sources.hashOf(join(this.#root, file)), ...common);
      return { file, key, known: this.#manifests.get(key) ?? this.#cached(key) };
    });
    const read = await Promise.all(
      files.map(async (one) => ({ ...one, manifest: one.known ?? (await this.#run(one.file)) })),
    );
    const made = read.filter(({ known }) => !known);
    // After a save in the meantime it is unknown which text was run, and a wrong manifest would stay cached for good.
    if (made.length > 0 && this.#refreshSources()) return this.#read();
    for (const { key, manifest } of made)
      if (!(manifest instanceof Error)) await writeAtomically(this.#manifestFile(key), JSON.stringify(manifest));
    this.#manifests = new Map(read.map(({ key, manifest }) => [key, manifest]));
    return register(read.map(({ file, manifest }) => [file, manifest]));
  }

  /** Returns whether any source has changed. */
  #refreshSources(): boolean {
    const changed = this.#sources.refresh();
    if (changed.length > 0) for (const worker of this.#workers) worker.forget(changed);
    return changed.length > 0;
  }

  #recipesFiles(): string[] {
    return this.#folders
      .flatMap((folder) =>
        readdirSync(join(this.#root, folder), { recursive: true, encoding: 'utf8' }).map(
          (path) => `${folder}/${path.replaceAll(sep, '/')}`,
        ),
      )
      .filter((file) => /\/(\w+\.)?pictures\.ts$/.test(file))
      .sort();
  }

  #run(file: string): Promise<Manifest | Error> {
    return this.#workerFor(file)
      .describe(join(this.#root, file))
      .catch((error: Error) => error);
  }

  /** The same process for a file each time, since it keeps the recipes that it has loaded. */
  #workerFor(file: string): Worker {
    return this.#workers[Number.parseInt(hashOf(file).slice(0, 8), 16) % this.#sharing] as Worker;
  }

  #cached(key: string): Manifest | undefined {
    const file = this.#manifestFile(key);
    return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
  }

  #manifestFile(key: string): string {
    return join(this.#root, '.cache/manifests', `${key}.json`);
  }
}
