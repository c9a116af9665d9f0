import type { BrowserContextOptions, Page } from 'playwright-core';
import { createLogger, createServer } from 'vite';
import { launch } from './chromium';
import { GamePage } from './page';

/** One server and one browser, for as many pages as are needed. */
export interface Run {
  /** The address of the game's page. */
  readonly home: string;
  /**
   * @param address below the game's page: `?level=LevelKa9_3`
   * @param prepare done with the page before it loads
   */
  open(address: string, options?: BrowserContextOptions, prepare?: (page: Page) => Promise<unknown>): Promise<GamePage>;
  /** An empty page. */
  page(options?: BrowserContextOptions): Promise<Page>;
  end(): Promise<void>;
}

/** With the sources as they are now. */
export async function startRun(): Promise<Run> {
  const launched = launch();
  const server = await createServer({
    // What every page needs is made ready while the browser starts.
    server: { port: 0, hmr: false, watch: null, warmup: { clientFiles: ['src/main.ts', 'test/pageApi.ts'] } },
    // Servers that run at the same time would take each other's prepared packages away.
    cacheDir: '.tmp/vite-runs',
    optimizeDeps: { include: ['pixi.js'], noDiscovery: true },
    customLogger: briefly(),
  });
  const [browser] = await Promise.all([launched, server.listen()]);
  const home = server.resolvedUrls?.local[0] as string;
  return {
    home,
    open: async (address, options, prepare) => {
      const page = await browser.newPage(options);
      await prepare?.(page);
      return GamePage.open(page, `${home}${address}`, options?.hasTouch);
    },
    page: (options) => browser.newPage(options),
    end: async () => {
      await Promise.all([browser.close(), server.close()]);
    },
  };
}

/** One line for each file that doesn't compile. */
function briefly() {
  const told = new Set<string>();
  const logger = createLogger('error');
  logger.error = (message) => {
    const [line = ''] = message.split('\n');
    if (!told.has(line)) console.error(line);
    told.add(line);
  };
  return logger;
}
