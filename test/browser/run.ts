import { stripVTControlCharacters } from 'node:util';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { createLogger, createServer, type Logger, type Plugin, type ViteDevServer } from 'vite';
import { launch } from './chromium';
import { GamePage, silence } from './page';

/** One browser, for as many pages as are needed. The pages ask for reduced motion. */
export interface Run {
  /** The URL of the game's page. */
  readonly home: string;
  readonly browser: Browser;
  /**
   * Opens the game in a new page with its own storage.
   * @param address appended to `home`: `?level=LevelKa9_3`
   * @param prepare called with the page before it loads
   */
  open(address: string, options?: BrowserContextOptions, prepare?: (page: Page) => Promise<unknown>): Promise<GamePage>;
  /** Opens an empty page. */
  page(options?: BrowserContextOptions): Promise<Page>;
  /** Closes the browser. */
  end(): Promise<void>;
}

/** A page that takes longer to load or to answer is stuck, even on a slow machine. */
const STUCK_MS = 120_000;

/**
 * Starts a browser.
 * @param server the URL of the game's page. Tests share one server: `inject('home')`.
 * @param smooth as for `launch`
 */
export async function startRun(server: string | Promise<string>, smooth = false): Promise<Run> {
  const [browser, home] = await Promise.all([launch(smooth), server]);
  const newPage = async (options?: BrowserContextOptions) => {
    // Idle motion would make every screenshot differ.
    const page = await browser.newPage({ reducedMotion: 'reduce', ...options });
    page.setDefaultTimeout(STUCK_MS);
    await silence(page);
    await page.addInitScript(fewFrames);
    return page;
  };
  return {
    home,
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
    end: () => browser.close(),
  };
}

/** Gives a page about 12 frames a second, in which the game still lives all its ticks: drawing in software is dear. */
function fewFrames(): void {
  const request = window.requestAnimationFrame;
  window.requestAnimationFrame = (callback) => window.setTimeout(() => request(callback), 66);
}

/** Source maps are half of what a page would load, and no test reads them. */
const withoutSourceMaps: Plugin = {
  name: 'without-source-maps',
  enforce: 'post',
  transform: (code) => ({ code, map: { mappings: '' } }),
};

/**
 * Starts a dev server on a free loopback port. It watches no files.
 * @param onError receives each error of the server, such as a file that doesn't compile
 */
export async function startServer(onError: (message: string) => void): Promise<ViteDevServer> {
  const server = await createServer({
    // The modules that every page needs are compiled before the first page asks for them.
    server: { port: 0, hmr: false, watch: null, warmup: { clientFiles: ['src/development.ts', 'test/pageApi.ts'] } },
    // Where Vite keeps the packages that it has prepared. The server of the tests has another folder.
    cacheDir: '.tmp/vite-look',
    optimizeDeps: {
      include: ['pixi.js'],
      noDiscovery: true,
      rolldownOptions: { output: { minify: true } },
    },
    plugins: [withoutSourceMaps],
    customLogger: errorLogger(onError),
  });
  return server.listen();
}

/** The URL of the game's page on a dev server that listens. */
export const homeOf = (server: ViteDevServer): string => server.resolvedUrls?.local[0] as string;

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
