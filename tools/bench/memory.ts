/** Measures what a page holds after few levels and after many: whatever grows between the two is never freed. */
import type { Browser, CDPSession, Page } from 'playwright-core';
import { scenes } from '../../src/levels/index';
import { check, note, rounded } from './figures';
import { graphicsMemory, watchGraphics } from './graphicsMemory';

const FEW = 30;
const MANY = 300;

/** What a page holds once its garbage is collected. */
interface Held {
  /** Megabytes of JavaScript. */
  readonly heap: number;
  /** Nodes of the document, with those that are no longer in it. */
  readonly nodes: number;
  readonly listeners: number;
  readonly textures: number;
  /** Megabytes on the graphics card. */
  readonly textureSize: number;
}

/** Enters 300 levels, spread over all series, in one page of a build for tests, and prints how much it grows. */
export async function benchMemory(browser: Browser, home: string): Promise<void> {
  const all = Object.keys(scenes);
  const levels = Array.from({ length: MANY }, (_, i) => all[Math.floor((i * all.length) / MANY)] as string);
  const page = await browser.newPage({ viewport: { width: 390, height: 664 } });
  await page.addInitScript(watchGraphics);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  await page.goto(`${home}?scene=SmallScene&still`);
  await page.waitForFunction(() => window.game?.scene() === 'SmallScene');
  await enter(page, levels.slice(0, FEW));
  const few = await heldBy(page, session);
  await enter(page, levels.slice(FEW));
  const many = await heldBy(page, session);
  await page.close();

  console.log(`In one page, what ${MANY} levels hold beyond what ${FEW} do`);
  // The code of a level stays, as no browser can unload a module: about 15 KB for each.
  check('JavaScript', many.heap - few.heap, 'MB', 8);
  check('nodes of the document', many.nodes - few.nodes, '', 100);
  check('listeners of the document', many.listeners - few.listeners, '', 10);
  check('textures', many.textures - few.textures, '', 5);
  check('textures', many.textureSize - few.textureSize, 'MB', 5);
  note(`in the end ${rounded(many.heap)} MB of JavaScript and ${many.textures} textures`);
}

/** Opens levels, each for long enough that its top bar and its dialogs load. */
async function enter(page: Page, levels: readonly string[]): Promise<void> {
  for (const level of levels)
    await page.evaluate(async (level) => {
      await window.game.open(`?level=${level}`);
      await window.game.pass(1.2);
    }, level);
}

/** What the page holds in a small scene, where nothing of the last level is needed any more. */
async function heldBy(page: Page, session: CDPSession): Promise<Held> {
  await page.evaluate(async () => {
    await window.game.open('?scene=SmallScene');
    await window.game.pass(1);
  });
  await session.send('HeapProfiler.collectGarbage');
  const { metrics } = await session.send('Performance.getMetrics');
  const metric = (name: string) => metrics.find((one) => one.name === name)?.value ?? Number.NaN;
  const { textures, bytes } = await page.evaluate(graphicsMemory);
  return {
    heap: metric('JSHeapUsedSize') / 1e6,
    nodes: metric('Nodes'),
    listeners: metric('JSEventListeners'),
    textures,
    textureSize: bytes / 1e6,
  };
}
