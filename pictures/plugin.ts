import { fileURLToPath } from 'node:url';
import { type Logger, type Plugin, runnerImport, type ViteDevServer } from 'vite';

const sizeModules = new Map<string, 'levels' | 'screens'>([
  ['virtual:pictures/levels', 'levels'],
  ['virtual:pictures/screens', 'screens'],
]);

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/**
 * Serves the game's pictures: drawn when asked for in development, all written as files in the build.
 * Their sizes are modules. Recipes are never imported here, or the server would begin anew with each changed one.
 */
export function picturesPlugin(): Plugin {
  let server: ViteDevServer | undefined;
  let logger: Logger | undefined;
  let testing = false;
  let told = '';

  const load = async <Module>(file: string): Promise<Module> =>
    server ? ((await server.ssrLoadModule(here(file))) as Module) : (await runnerImport<Module>(here(file))).module;
  /** The recipes, as they stand now. What is wrong with them is told at the start, and when it changes. */
  const host = async () => {
    const found = await load<typeof import('./host')>('host.ts');
    const problems = found.problems.join('\n');
    if (problems && problems !== told && !testing) logger?.warn(`Pictures:\n${problems}`);
    told = problems;
    return found;
  };
  const files = () => load<typeof import('./files')>('files.ts');

  return {
    name: 'pictures',

    configResolved(config) {
      logger = config.logger;
      testing = config.plugins.some(({ name }) => name === 'vitest');
    },

    async configureServer(started) {
      // The server of the tests cannot run what they need from Node.js, so they load the host like a build.
      if (testing) return;
      server = started;
      const { base } = await load<typeof import('./base')>('base.ts');
      server.middlewares.use(async (request, response, next) => {
        const path = request.url?.split('?')[0] ?? '';
        if (!path.startsWith(`/${base}`)) return next();
        try {
          const picture = (await files()).pictureAt(decodeURIComponent(path.slice(base.length + 1)));
          if (!picture) {
            response.writeHead(404).end();
          } else if (request.headers['if-none-match'] === picture.mark) {
            response.writeHead(304).end();
          } else {
            const headers = { 'Content-Type': 'image/png', 'Cache-Control': 'no-cache', ETag: picture.mark };
            response.writeHead(200, headers).end(await picture.file());
          }
        } catch (error) {
          next(error);
        }
      });
    },

    async buildStart() {
      if (!testing) await host();
    },

    resolveId: (id) => (sizeModules.has(id) ? `\0${id}` : undefined),

    async load(id) {
      const which = sizeModules.get(id.slice(1));
      if (!which) return;
      const { sizes, fileNames } = await host();
      // A page that knows the sizes is loaded anew with each changed recipe.
      for (const name of fileNames) this.addWatchFile(here(`..${name}`));
      return `export default ${JSON.stringify(sizes(which))}`;
    },

    async generateBundle() {
      const leaked = [...this.getModuleIds()].find((id) => id.startsWith(here('kit/')));
      if (leaked) this.error(`The game imports the drawing kit: ${leaked}`);
      const { base } = await load<typeof import('./base')>('base.ts');
      const { addresses, pictureAt } = await files();
      // A few at a time, taken from one list: an unpacked background takes 15 MB.
      const waiting = addresses().values();
      const draw = async () => {
        for (const address of waiting) {
          const source = await pictureAt(address)!.file();
          this.emitFile({ type: 'asset', fileName: base + address, source });
        }
      };
      await Promise.all(Array.from({ length: 16 }, draw));
    },
  };
}
