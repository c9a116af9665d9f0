import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { isDeepStrictEqual } from 'node:util';
import type { Plugin, ResolvedConfig, ViteDevServer } from 'vite';
import { COMPLETE_LEVEL, levelModule } from './levelModule.js';
import { rowOf } from './levelTexts.ts';
import { changedPictures, type Group, type Register } from './register.ts';
import { copyPictures, type ReleasedPicture, releasePictures, withVersions } from './release.ts';
import { pictureServer } from './server.ts';
import { allCores, PictureStore } from './store.ts';

/** The modules of this plugin are declared in src/virtual.d.ts. */
const PREFIX = 'virtual:pictures/';
const GROUPS: readonly Group[] = ['levels', 'screens'];
const KIT = fileURLToPath(new URL('kit/', import.meta.url));

/** The pictures plugin as tools use it: see `picturesOf`. */
export interface PicturesApi {
  /**
   * Reads the recipes files as they stand on disk now. From then on the dev server answers with their measures and
   * pictures, with or without a file watcher. `changedPictures` compares two results.
   */
  refresh(): Promise<Register>;
}

/** The pictures plugin of a dev server: `picturesOf(server.config)`. */
export const picturesOf = (config: ResolvedConfig): PicturesApi =>
  config.plugins.find(({ name }) => name === 'pictures')?.api;

export interface PicturesOptions {
  /** Whether a build holds the pictures themselves. Default: true. Without them, a dev server has to serve them. */
  readonly released?: boolean;
}

/**
 * Offers what the game has to know of its pictures as modules, and the pictures themselves: from the picture server in
 * development, as files in a build. There each level's module holds what is known of its own pictures, and its texts. A
 * broken recipe is a warning in development and fails a build.
 */
export function picturesPlugin({ released: releases = true }: PicturesOptions = {}): Plugin<PicturesApi> {
  let config: ResolvedConfig;
  let store: PictureStore;
  let server: ViteDevServer | undefined;
  let served: Register | undefined;
  let released: readonly ReleasedPicture[] = [];
  let measured: Register['measured'] | undefined;

  async function refresh(): Promise<Register> {
    const now = await store.read();
    const before = served;
    served = now;
    if (now.problems.length > 0 && !isDeepStrictEqual(now.problems, before?.problems))
      config.logger.error(`Broken recipes:\n${now.problems.join('\n')}`);
    if (server && before) update(server, before, now);
    return now;
  }

  return {
    name: 'pictures',
    api: { refresh },

    configResolved(resolved) {
      config = resolved;
      store = new PictureStore(config.root, {
        ...(config.command === 'build' && releases && { ...allCores(), folders: ['src'] }),
        stdio: config.logLevel === 'silent' ? 'ignore' : 'inherit',
      });
    },

    configureServer(started) {
      server = started;
      // Thousands of files, which other checkouts write too.
      server.watcher.unwatch(['.cache', '.tmp'].map((folder) => join(config.root, folder)));
      const refreshIfInUse = () => served && refresh().catch((error) => config.logger.error(`${error}`));
      server.watcher.on('all', (_, file) => /\.(ts|json)$/.test(file) && refreshIfInUse());
      server.middlewares.use(pictureServer(store, config.logger));
    },

    // A page that is loaded anew shows the recipes as they are, even if the watcher is late or turned off.
    async transformIndexHtml() {
      if (server) await refresh();
    },

    async buildStart() {
      if (config.command !== 'build') return;
      if (releases) released = await releasePictures(store);
      measured = withVersions((await store.latest()).measured, released);
      store.close();
    },

    resolveId: { filter: { id: new RegExp(`^${PREFIX}`) }, handler: (id) => `\0${id}` },

    load: {
      filter: { id: [new RegExp(`^\0${PREFIX}`), COMPLETE_LEVEL] },
      async handler(id) {
        const level = COMPLETE_LEVEL.exec(id)?.[1];
        if (!level) {
          const tables = measured ?? (served ?? (await refresh())).measured;
          return `export default ${JSON.stringify(tables[id.slice(PREFIX.length + 1) as Group])}`;
        }
        if (!measured) return levelModule(id);
        const tables = Object.entries(measured.levels).filter(([name]) => name.toLowerCase() === level.toLowerCase());
        const pictures = JSON.stringify(Object.fromEntries(tables));
        return levelModule(id, { texts: rowOf(level, join(dirname(id), 'texts.ts')), pictures });
      },
    },

    generateBundle() {
      const leaked = [...this.getModuleIds()].find((id) => id.startsWith(KIT));
      if (leaked) this.error(`The game imports the drawing kit: ${leaked}`);
    },

    writeBundle: ({ dir = config.build.outDir }) => copyPictures(released, dir),

    closeBundle: () => store.close(),
  };
}

/** Drops the modules whose measures have changed, and reloads the open pages if any picture has. */
function update(server: ViteDevServer, before: Register, now: Register): void {
  const resized = GROUPS.filter((group) => !isDeepStrictEqual(before.measured[group], now.measured[group]));
  for (const { moduleGraph } of Object.values(server.environments))
    for (const group of resized) {
      const module = moduleGraph.getModuleById(`\0${PREFIX}${group}`);
      if (module) moduleGraph.invalidateModule(module);
    }
  const changed = resized.length > 0 || changedPictures(before, now).length > 0;
  if (changed && server.config.server.hmr !== false) server.hot.send({ type: 'full-reload' });
}
