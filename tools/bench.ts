// The figures that we keep, taken from a build for tests: npm run bench [-- LevelKa9_3 ...]
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { build, preview } from 'vite';
import { engine } from '#engine/engine';
import { open } from '#play';
import { scenes } from '../src/game/level/levels/levels_A/index';
import { launch } from '../test/browser/chromium';

const phone = { width: 390, height: 664 };
const outDir = '.tmp/bench';
const levels = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(scenes);

await build({ mode: 'test', logLevel: 'error', build: { outDir } });
const [server, browser] = await Promise.all([
  preview({ build: { outDir }, preview: { port: 0 }, logLevel: 'error' }),
  launch(),
]);
const home = server.resolvedUrls?.local[0] as string;

await fetched();
await frames();
await entering();
await Promise.all([browser.close(), server.close()]);

/** What a first visit fetches before the start scene shows. */
async function fetched(): Promise<void> {
  const page = await browser.newPage({ viewport: phone });
  const files: Promise<number>[] = [];
  page.on('requestfinished', async (request) => {
    if (!['image', 'font', 'media'].includes(request.resourceType()) && !/\/res\/|\.mp3$/.test(request.url()))
      files.push(request.response().then(async (answer) => gzipSync((await answer?.body()) ?? '').length));
  });
  await page.goto(home);
  await page.waitForFunction(() => window.game?.scene() === 'StartScene');
  const all = (await Promise.all(files)).reduce((sum, size) => sum + size, 0);
  tell('Fetched before the start scene, compressed, without pictures and fonts', all / 1000, 'KB', 350);
  await page.close();
}

async function frames(): Promise<void> {
  const page = await begin('?scene=SmallScene&still');
  const small = await page.evaluate(() => window.game.frame());
  tell('Code for a frame of the small scene', small, 'ms', 2);
  const costs = [];
  for (const level of levels) {
    await go(page, level);
    costs.push({ level, ms: await page.evaluate(() => window.game.frame()) });
  }
  const heaviest = costs.sort((a, b) => b.ms - a.ms)[0];
  if (heaviest) tell(`Code for a frame of the heaviest level, ${heaviest.level}`, heaviest.ms, 'ms', 2);
  await page.close();
}

/**
 * From the tap on a level until it can be touched, beyond the waits that the game makes on purpose.
 * Each is opened for the first time in this page, so that fetching and reading its code counts.
 */
async function entering(): Promise<void> {
  const page = await begin('?scene=SmallScene');
  let slowest = { level: '', seconds: Number.NEGATIVE_INFINITY };
  for (const level of levels) {
    await go(page, 'SmallScene');
    const seconds = (await page.evaluate((level) => window.game.enter(level), level)) - (await ownWaits(level));
    if (seconds > slowest.seconds) slowest = { level, seconds };
  }
  tell(`Into the slowest level, ${slowest.level}`, slowest.seconds, 's', 0.4);
  await page.close();
}
async function ownWaits(level: string): Promise<number> {
  (await open(level)).ready();
  return engine.clock.now;
}

async function begin(address: string): Promise<Page> {
  const page = await browser.newPage({ viewport: phone });
  await page.goto(home + address);
  await page.waitForFunction(() => window.game?.scene() === 'SmallScene');
  return page;
}
function go(page: Page, scene: string): Promise<void> {
  return page.evaluate(async (scene) => {
    await window.game.open(`?scene=${scene}`);
    // First its pictures come, then it becomes ready.
    await window.game.pass(0.5);
    await window.game.pass(1);
  }, scene);
}

function tell(what: string, value: number, unit: string, most: number): void {
  console.log(`${what}: ${Number(value.toPrecision(2))} ${unit} (${value < most ? 'below' : 'ABOVE'} ${most})`);
  if (value >= most) process.exitCode = 1;
}
