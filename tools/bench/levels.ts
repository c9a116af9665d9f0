/**
 * Measures levels in a build for tests, at the machine's full speed: the code of a frame, the time to get in, memory.
 */
import type { Browser, Page } from 'playwright-core';
import { build } from 'vite';
import { engine } from '#engine/engine';
import { open } from '#play';
import { serveBuild } from '../../test/browser/built';
import { check, median, note, rounded } from './figures';
import { benchMemory } from './memory';

const OUT_DIR = '.tmp/bench/tests';
const FRAME_LIMIT_MS = 2;

/** Opens each level once in one page, so that fetching and reading its code counts, and prints the figures. */
export async function benchLevels(browser: Browser, levels: readonly string[]): Promise<void> {
  await build({ mode: 'test', logLevel: 'error', build: { outDir: OUT_DIR } });
  const server = await serveBuild(OUT_DIR);
  const page = await browser.newPage({ viewport: { width: 390, height: 664 } });
  await page.goto(`${server.home}?scene=SmallScene`);
  await page.waitForFunction(() => window.game?.scene() === 'SmallScene');
  const smallScene = await frame(page);
  const results = [];
  for (const level of levels) {
    const seconds = (await page.evaluate((level) => window.game.enter(level), level)) - (await fixedWaits(level));
    results.push({ level, seconds, frame: await frame(page) });
  }
  await page.close();

  const heaviest = results.reduce((a, b) => (b.frame > a.frame ? b : a));
  const slowest = results.reduce((a, b) => (b.seconds > a.seconds ? b : a));
  console.log(`In ${levels.length} ${levels.length === 1 ? 'level' : 'levels'}`);
  check('code for a drawn frame of the small test scene', smallScene, 'ms', FRAME_LIMIT_MS);
  check(`code for a drawn frame of the heaviest level, ${heaviest.level}`, heaviest.frame, 'ms', FRAME_LIMIT_MS);
  check("into a level, median, beyond the game's fixed waits", median(results.map((one) => one.seconds)), 's', 0.4);
  note(`the slowest single time was ${rounded(slowest.seconds)} s, into ${slowest.level}`);
  await benchMemory(browser, server.home);
  await server.close();
}

/** Milliseconds of code for a frame of the running scene, once its pictures and its top bar are there. */
function frame(page: Page): Promise<number> {
  return page.evaluate(async () => {
    await window.game.pass(1);
    await window.game.pass(0.5);
    return window.game.frame();
  });
}

/** Seconds that a level takes to become ready when nothing has to be loaded. */
async function fixedWaits(level: string): Promise<number> {
  (await open(level)).ready();
  return engine.clock.now;
}
