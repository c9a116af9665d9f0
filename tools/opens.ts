// Opens the game that `npm run build` has written to `dist` as a player's browser does, also over a network that fails:
//   npm run opens
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { serveBuild } from '../test/browser/built';
import { browserPath, launch } from '../test/browser/chromium';
import { makeOld, OLDEST_BROWSERS } from '../test/browser/oldestBrowsers';
import { startProxy } from '../test/browser/proxy';

declare global {
  interface Window {
    /** Each character that was drawn, in order, by whether its font file had arrived. */
    drawn: { inGameFont: string; inDeviceFont: string };
  }
}

const TIMEOUT_MS = 60_000;
const GAME_CHUNK = '**/game-*.js';

const checks: Record<string, (page: Page, home: string) => Promise<void>> = {
  async 'The game opens, and its first level has its font in advance'(page, home) {
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', (error) => errors.push(error.message));
    await untilStartScene(page, () => page.goto(home));
    // On a busy machine, what the first level needs may be requested late.
    await page.waitForTimeout(1000);
    await page.waitForLoadState('networkidle');
    await page.evaluate(() => document.fonts.ready);
    // An empty page has one colour, and so no entropy.
    assert((await sharp(await page.screenshot()).stats()).entropy > 1, 'Nothing is drawn');
    await page.evaluate(() => Object.assign(window.drawn, { inGameFont: '', inDeviceFont: '' }));
    // The start button. The level's top bar comes last, and says in which order the level is.
    await page.mouse.click(195, 493);
    await page.waitForFunction(() => Object.values(window.drawn).some((text) => text.includes('模式')));
    const { inGameFont, inDeviceFont } = await page.evaluate(() => window.drawn);
    assert.deepEqual({ errors, inDeviceFont }, { errors: [], inDeviceFont: '' });
    assert.match(inGameFont, /\p{Script=Han}/u);
  },

  ...Object.fromEntries(
    OLDEST_BROWSERS.map((old) => [
      `The game opens with what ${old} can do`,
      async (page: Page, home: string) => {
        await makeOld(page, old);
        await untilStartScene(page, () => page.goto(home));
      },
    ]),
  ),

  async 'The game starts without its fonts, and redraws its labels when they arrive'(page, home) {
    await page.route('**/*.woff2', async (route) => {
      await page.waitForFunction(() => window.drawn.inDeviceFont.includes('开始游戏'));
      await route.continue();
    });
    await page.goto(home, { waitUntil: 'commit' });
    await page.waitForFunction(() => window.drawn.inGameFont.includes('开始游戏'));
  },

  async 'The game opens after the early request for the levels has failed'(page, home) {
    await page.route('**/levels-*.js', (route) => route.abort(), { times: 1 });
    await untilStartScene(page, () => page.goto(home));
  },

  async 'The game says that the network is slow, and opens, when the early request for the levels hangs'(page, home) {
    await page.route('**/levels-*.js', () => {}, { times: 1 });
    await untilStartScene(page, async () => {
      await page.goto(home);
      await page.waitForFunction(() => Object.values(window.drawn).join().includes('网络有点慢'));
    });
  },

  // The retry reads the level's address from the built code, which no other test runs.
  async 'A level whose code hangs opens when the player presses again'(page, home) {
    await page.route(/LevelSorn17_305-[^/]*\.js$/, () => {});
    await untilStartScene(page, () => page.goto(home));
    const opened = page.waitForRequest('**/levelTopBar-*.js');
    while (!(await Promise.race([opened, page.waitForTimeout(2000)]))) await page.mouse.click(195, 493);
  },

  async 'A player finds the level again when a release takes away the code of the open page'(page, home) {
    let released = false;
    const path = (asked: string) =>
      released ? asked.replace(/^\/assets/, '/gone').replace(/^\/new/, '/assets') : asked;
    const proxy = await startProxy(home, path, (asked, file) =>
      released && asked === '/' ? Buffer.from(String(file).replaceAll('./assets/', './new/')) : file,
    );
    await untilStartScene(page, () => page.goto(proxy.home));
    await page.waitForLoadState('networkidle');
    released = true;
    await Promise.all([page.waitForEvent('load'), pressStart(page)]);
    // Only a level's top bar says in which order it is.
    await page.waitForFunction(() => window.drawn?.inGameFont.includes('模式'));
    proxy.close();
  },

  async 'A player finds the level again when a release renames its pictures while the page is open'(page, home) {
    let [released, renamed] = [false, true];
    const path = (asked: string) =>
      renamed && asked.includes('/LevelSorn17_305/') ? '/gone' : asked.replace(/^\/new/, '/assets');
    const proxy = await startProxy(home, path, (asked, file) =>
      released && asked === '/' ? Buffer.from(String(file).replaceAll('./assets/', './new/')) : file,
    );
    await untilStartScene(page, () => page.goto(proxy.home));
    released = true;
    await Promise.all([page.waitForEvent('load'), pressStart(page)]);
    renamed = false;
    await page.waitForFunction(() => window.drawn?.inGameFont.includes('模式'));
    proxy.close();
  },

  async "A file that arrives cut off once does not stay in the browser's cache"(page, home) {
    // The entry, a level, a chunk that the picker imports, and a font.
    const whole = new Map<string, string>();
    const proxy = await startProxy(home, undefined, (asked, file) => {
      if (!/\/(game|LevelSorn17_305|selector|chinese0)-[^/?]*$/.test(asked) || whole.has(asked)) return file;
      whole.set(asked, String(file));
      return file.subarray(0, file.length / 2);
    });
    await page.goto(proxy.home);
    await untilStartScene(page, () => page.getByText('没有打开，点这里再试一次').click());
    await pressStart(page);
    await page.waitForFunction(() => window.drawn.inGameFont.includes('模式'));
    await page.waitForLoadState('networkidle');
    const cached = (url: string) => fetch(url, { cache: 'force-cache' }).then((answer) => answer.text());
    assert.equal(whole.size, 4);
    for (const [url, code] of whole) assert.equal(await page.evaluate(cached, url), code, url);
    proxy.close();
  },

  "The button to try again works when the game's code does not arrive": (page, home) => retry(page, home),
  "The button to try again works when a chunk that the game's code imports does not arrive": (page, home) =>
    retry(page, home, 'import "./missing.js";'),
  "The button to try again works when the game's code arrives cut off": (page, home) => retry(page, home, 'class {'),
};

/** Answers the first request for the game's code with this text, or not at all, and presses the button that shows. */
async function retry(page: Page, home: string, body?: string): Promise<void> {
  await page.route(
    GAME_CHUNK,
    (route) => (body ? route.fulfill({ body, contentType: 'text/javascript' }) : route.abort()),
    {
      times: 1,
    },
  );
  await page.goto(home);
  await untilStartScene(page, () => page.getByText('没有打开，点这里再试一次').click());
}

/**
 * Does `act`, and waits until the start scene is ready, which is when it preloads the picker, and the title is gone.
 */
async function untilStartScene(page: Page, act: () => Promise<unknown>): Promise<void> {
  const [preload] = await Promise.all([page.waitForRequest('**/levelSelectSceneV2-*.js'), act()]);
  await preload.response();
  await page.locator('#title').waitFor({ state: 'detached' });
}

/** Presses the start button of a start scene that has just opened: a new scene takes no touch at first. */
async function pressStart(page: Page): Promise<void> {
  await page.waitForTimeout(2000);
  await page.mouse.click(195, 493);
}

/** Runs in the page, and fills `window.drawn`. */
function recordDrawnText(): void {
  window.drawn = { inGameFont: '', inDeviceFont: '' };
  const { fillText } = CanvasRenderingContext2D.prototype;
  CanvasRenderingContext2D.prototype.fillText = function (text, x, y) {
    window.drawn[document.fonts.check(this.font, text) ? 'inGameFont' : 'inDeviceFont'] += text;
    fillText.call(this, text, x, y);
  };
}

parseArgs();
if (!existsSync('dist')) {
  console.error('There is no build in `dist`: run `npm run build` first');
  process.exitCode = 2;
} else if (browserPath) {
  const [server, browser] = await Promise.all([serveBuild('dist'), launch()]);
  for (const [name, check] of Object.entries(checks)) {
    const page = await browser.newPage({ viewport: { width: 390, height: 664 } });
    page.setDefaultTimeout(TIMEOUT_MS);
    await page.addInitScript(recordDrawnText);
    try {
      await check(page, server.home);
      console.log(`ok    ${name}`);
    } catch (error) {
      console.error(`FAIL  ${name}\n${error}`);
      process.exitCode = 1;
    }
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    await page.close();
  }
  await Promise.all([browser.close(), server.close()]);
} else console.log('No Chromium on the PATH, nor in the variable CHROMIUM: the built game was not opened.');
