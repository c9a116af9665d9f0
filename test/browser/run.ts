import { stripVTControlCharacters } from 'node:util';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { createLogger, createServer, type Logger, type ViteDevServer } from 'vite';
import { launch } from './chromium';
import { GamePage } from './page';

/** One dev server and one browser, for as many pages as are needed. The pages ask for reduced motion. */
export interface Run {
  /** The URL of the game's page. */
  readonly home: string;
  readonly server: ViteDevServer;
  readonly browser: Browser;
  /**
   * Opens the game in a new page with its own storage.
   * @param address appended to `home`: `?level=LevelKa9_3`
   * @param prepare called with the page before it loads
   */
  open(address: string, options?: BrowserContextOptions, prepare?: (page: Page) => Promise<unknown>): Promise<GamePage>;
  /** Opens an empty page. */
  page(options?: BrowserContextOptions): Promise<Page>;
  /** Closes browser and server. */
  end(): Promise<void>;
}

export interface RunOptions {
  /** Where Vite keeps the packages that it has prepared. A server that stays up needs a folder of its own. */
  readonly cacheDir?: string;
  /** Receives each error of the server, such as a file that doesn't compile. Default: `console.error`. */
  readonly onError?: (message: string) => void;
}

/** Starts a dev server on a free loopback port, and a browser. The server watches no files. */
export async function startRun({
  cacheDir = '.tmp/vite-runs',
  onError = console.error,
}: RunOptions = {}): Promise<Run> {
  const launched = launch();
  const server = await createServer({
    // The modules that every page needs are compiled while the browser starts.
    server: { port: 0, hmr: false, watch: null, warmup: { clientFiles: ['src/main.ts', 'test/pageApi.ts'] } },
    cacheDir,
    optimizeDeps: { include: ['pixi.js'], noDiscovery: true },
    customLogger: errorLogger(onError),
  });
  const [browser] = await Promise.all([launched, server.listen()]);
  const home = server.resolvedUrls?.local[0] as string;
  // Idle motion would make every screenshot differ.
  const newPage = (options?: BrowserContextOptions) => browser.newPage({ reducedMotion: 'reduce', ...options });
  return {
    home,
    server,
    browser,
    open: async (address, options, prepare) => {
      const page = await newPage(options);
      try {
        await prepare?.(page);
        return await GamePage.open(page, `${home}${address}`, options?.hasTouch);
      } catch (error) {
        await page.close();
        throw error;
      }
    },
    page: newPage,
    end: async () => {
      await Promise.all([browser.close(), server.close()]);
    },
  };
}

/** A logger that passes on errors alone, without colours, stack traces and the queries of retries. */
function errorLogger(onError: (message: string) => void): Logger {
  const logger = createLogger('error');
  logger.error = (message) => {
    // The same error comes again when a page asks for the file.
    if (message.startsWith('Pre-transform error')) return;
    onError(
      stripVTControlCharacters(message).replace(/^Internal server error: |\n\s+(at|Plugin:) .*|\?again=\d+/g, ''),
    );
  };
  return logger;
}
