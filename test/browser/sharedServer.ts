/** Runs once before the browser tests, and gives them all one server with the game's code as a build makes it. */
import { build, createServer, type Plugin, type Rolldown } from 'vite';
import type { TestProject } from 'vitest/node';
import { firstChunkPlugin } from '../../pictures/firstChunk';
import { fontsPlugin } from '../../pictures/fonts';
import { picturesPlugin } from '../../pictures/plugin';
import { developmentEntryPlugin } from '../developmentEntry';
import { browserPath } from './chromium';
import { BUILD_TARGETS } from './oldestBrowsers';
import { homeOf } from './run';

declare module 'vitest' {
  export interface ProvidedContext {
    /** The URL of the game's page on the shared server. Empty where there is no browser. */
    home: string;
  }
}

type Files = ReadonlyMap<string, string | Uint8Array>;

/** Builds the game with `window.game` and without pictures. Returns its files by their path on the server. */
async function builtFiles(): Promise<Files> {
  const built = await build({
    configFile: false,
    mode: 'test',
    logLevel: 'error',
    build: { ...BUILD_TARGETS, write: false, modulePreload: false },
    plugins: [developmentEntryPlugin(), picturesPlugin({ released: false }), fontsPlugin(), firstChunkPlugin()],
  });
  const { output } = built as Rolldown.RolldownOutput;
  return new Map(output.map((file) => [`/${file.fileName}`, file.type === 'chunk' ? file.code : file.source]));
}

const TYPES: Readonly<Record<string, string>> = { html: 'text/html', js: 'text/javascript', woff2: 'font/woff2' };

export default async function setup(project: TestProject): Promise<(() => Promise<void>) | undefined> {
  project.provide('home', '');
  if (!browserPath) return undefined;
  let files: Promise<Files>;
  /**
   * Not awaited: the tests without a browser can begin meanwhile. A page that is asked for waits, and tells an error.
   */
  const rebuild = async () => {
    files = builtFiles();
    files.catch(() => {});
  };
  void rebuild();
  project.onTestsRerun(rebuild);
  /** Answers for the built files. All else, such as the pictures, comes from the dev server. */
  const built: Plugin = {
    name: 'built-game',
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) => {
        const path = (request.url ?? '').replace(/\?.*/, '').replace(/\/$/, '/index.html');
        const answer = (file: string | Uint8Array | undefined) => {
          if (file === undefined) return next();
          const type = TYPES[path.split('.').at(-1) ?? ''] ?? 'application/octet-stream';
          response.setHeader('Content-Type', type).end(file);
        };
        files.then((all) => answer(all.get(path)), next);
      });
    },
  };
  const server = await createServer({
    server: { port: 0, hmr: false, watch: null },
    cacheDir: '.tmp/vite-runs',
    optimizeDeps: { noDiscovery: true },
    logLevel: 'error',
    plugins: [built],
  });
  await server.listen();
  project.provide('home', homeOf(server));
  return () => server.close();
}
